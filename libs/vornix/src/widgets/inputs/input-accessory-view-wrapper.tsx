import type { ReactNode } from "react";
import { InputAccessoryView, Platform } from "react-native";
import { useToken } from "vornix/ui/style/use-token";

interface InputAccessoryViewWrapperProps {
  /** The field names it: `<Input inputAccessoryViewID={nativeID} />`. */
  nativeID: string;
  /** A colour of the theme. */
  backgroundColor?: string;
  children: ReactNode;
}

/** Stands above an iPhone's keyboard; other phones have nothing of the kind. */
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
