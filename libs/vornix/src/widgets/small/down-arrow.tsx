import { Path } from "react-native-svg";
import { Icon } from "vornix/ui/elements/icon";
import { useToken } from "vornix/ui/style/use-token";

export function DownArrow() {
  const color = useToken("colors", "downArrowColor", "#821A2E");
  return (
    <Icon height="8px" viewBox="0 0 12 8" width="12px">
      <Path d="M1 1L6 6L11 1" fill="none" stroke={color} strokeLinecap="round" strokeWidth={1.5} />
    </Icon>
  );
}
