import { StyleSheet, View } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { BoxProps } from "./create-box";

const kind = defineElement("Divider", "view", { baseStyle: { bg: "gray.300" } });

/** A horizontal line, or a vertical one if `orientation` is "vertical". */
export function Divider(props: BoxProps) {
  const { native, style, props: all } = useElement(kind, props);
  const { orientation = "horizontal" } = all;
  return (
    <View
      aria-orientation={orientation}
      role="separator"
      {...native}
      style={[lines[orientation], style]}
    />
  );
}

const lines = StyleSheet.create({
  horizontal: { height: 1, width: "100%" },
  vertical: { alignSelf: "stretch", width: 1 },
});
