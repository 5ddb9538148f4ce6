import { Path } from "react-native-svg";
import { Icon } from "vornix/ui/elements/icon";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

export function PlusIcon() {
  const size = useIsNarrow() ? "8px" : "16px";
  return (
    <Icon height={size} stroke="plusIconColor" strokeWidth={2} viewBox="0 0 16 16" width={size}>
      <Path d="M8 0V16M0 8H16" fill="none" />
    </Icon>
  );
}
