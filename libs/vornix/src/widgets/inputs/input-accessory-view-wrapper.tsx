import type { ReactNode } from "react";
import { InputAccessoryView, Platform } from "react-native";
import { useToken } from "vornix/ui/style/use-token";

interface InputAccessoryViewWrapperProps {
  /** Pass the same ID to the field: `<Input inputAccessoryViewID={nativeID} />`. */
  nativeID: string;
  /** A colour token of the theme. */
  backgroundColor?: string;
  children: ReactNode;
}

/** Shows its children above an iPhone's keyboard. Renders nothing on other platforms. */
export function InputAccessoryViewWrapper(props: InputAccessoryViewWrapperProps) {
  const { nativeID, backgroundColor = "role.section", children } = props;
  const [color] = useToken("colors", [backgroundColor]);
  if (Platform.OS !== "ios") return null;
  return (
    <InputAccessoryView backgroundColor={color} nativeID={nativeID}>
      {children}
    </InputAccessoryView>
  );
}
