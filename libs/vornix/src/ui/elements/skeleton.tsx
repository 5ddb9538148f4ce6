import { View } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { BoxProps } from "./create-box";
import { Pulse } from "./pulse";

const kind = defineElement("Skeleton", "view", {
  baseStyle: {
    endColor: "gray.200",
    height: 10,
    overflow: "hidden",
    startColor: "gray.100",
    width: "100%",
  },
});

export interface SkeletonProps extends BoxProps {
  /** Shows the children instead of the placeholder. */
  isLoaded?: boolean;
}

/** A loading placeholder, which pulses from `startColor` to `endColor`. */
export function Skeleton(props: SkeletonProps) {
  const { native, style, colors } = useElement(kind, props);
  if (props.isLoaded) return props.children;
  return (
    <View {...native} aria-hidden style={[style, { backgroundColor: colors.startColor }]}>
      <Pulse color={colors.endColor ?? "transparent"} />
    </View>
  );
}
