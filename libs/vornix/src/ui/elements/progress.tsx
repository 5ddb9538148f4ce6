import { View } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { BoxProps } from "./create-box";

const kind = defineElement("Progress", "view", {
  baseStyle: {
    bg: "gray.200",
    color: "primary.100",
    height: 2,
    overflow: "hidden",
    rounded: "full",
  },
});

interface ProgressProps extends BoxProps {
  /** From 0 to 100. */
  value: number;
}

export function Progress(props: ProgressProps) {
  const { native, style, colors } = useElement(kind, props);
  const value = Math.min(100, Math.max(0, props.value || 0));
  return (
    <View
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(value)}
      role="progressbar"
      {...native}
      style={style}
    >
      <View style={{ backgroundColor: colors.color, height: "100%", width: `${value}%` }} />
    </View>
  );
}
