import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { defineElement } from "../style/element-kind";
import { useElement } from "../style/kit-context";
import type { KitProps } from "../style/style-types";

const kind = defineElement(
  "Spinner",
  "view",
  { defaultProps: { size: "sm" }, baseStyle: { color: "primary.100" } },
  ["animating", "hidesWhenStopped"],
);

interface SpinnerProps extends KitProps, Omit<ActivityIndicatorProps, keyof KitProps> {}

/** A loading spinner. With `size` "lg", it is large. */
export function Spinner(props: SpinnerProps) {
  const { native, style, colors, props: all } = useElement(kind, props);
  const size = all.size === "lg" || all.size === "large" ? "large" : "small";
  return (
    <ActivityIndicator
      accessibilityLabel="Loading"
      accessible
      color={colors.color}
      role="progressbar"
      size={typeof all.size === "number" ? all.size : size}
      {...native}
      style={style}
    />
  );
}
