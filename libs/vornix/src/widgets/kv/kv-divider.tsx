/*
 * Draws a separator bar. The size becomes the width of an upright bar and the height of a lying
 * one.
 */
import type { BoxProps } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import type { Color } from "vornix/ui/style/style-types";
import { DesignToken } from "./design-token";

interface KVDividerProps extends Omit<BoxProps, "color" | "size"> {
  color?: Color;
  /** The thickness in points. */
  size?: number;
}

export function KVDivider(props: KVDividerProps) {
  const { color = DesignToken.color.sectionSeparator, size = 12, ...divider } = props;
  const thickness = `${size}px`;
  const isUpright = divider.orientation === "vertical";
  // The caller's props come last, so an explicit `width` or `height` replaces the computed
  // thickness.
  return (
    <Divider
      bgColor={color}
      {...(isUpright ? { width: thickness } : { height: thickness })}
      {...divider}
    />
  );
}
