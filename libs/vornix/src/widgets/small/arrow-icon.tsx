import type { SvgProps } from "react-native-svg";
import { Path } from "react-native-svg";
import { Box } from "vornix/ui/elements/box";
import { Icon } from "vornix/ui/elements/icon";
import type { KitProps } from "vornix/ui/style/style-types";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";

interface ArrowIconProps {
  direction?: string;
  /** The distance from the open ends to the tip. */
  width?: number;
  /** The distance between the two open ends. */
  height?: number;
  stroke?: KitProps["stroke"];
  strokeWidth?: number;
  strokeLineCap?: SvgProps["strokeLinecap"];
}

const paths: Record<string, ((w: number, h: number) => string) | undefined> = {
  left: (w, h) => `M${w} 0L0 ${h / 2}L${w} ${h}`,
  right: (w, h) => `M0 ${h}L${w} ${h / 2}L0 0`,
  up: (w, h) => `M0 ${w}L${h / 2} 0L${h} ${w}`,
  down: (w, h) => `M0 0L${h / 2} ${w}L${h} 0`,
};

/** A chevron. Renders nothing if `direction` isn't left, right, up or down. */
export function ArrowIcon(props: ArrowIconProps) {
  const { direction = "", width = 11, height = 18 } = props;
  const { stroke = "#020001", strokeWidth = 2, strokeLineCap = "round" } = props;
  const isPhoneApp = useIsPhoneApp();
  const path = paths[direction];
  if (!path) return null;
  const isUpright = direction === "up" || direction === "down";
  const [w, h] = isUpright ? [height, width] : [width, height];
  return (
    <Box p={isPhoneApp && isUpright ? "4px" : 0}>
      <Icon
        height={`${h}px`}
        overflow="visible"
        stroke={stroke}
        strokeLinecap={strokeLineCap}
        strokeWidth={strokeWidth}
        viewBox={`0 0 ${w} ${h}`}
        width={`${w}px`}
      >
        <Path d={path(width, height)} fill="none" />
      </Icon>
    </Box>
  );
}
