/*
 * Draws a row of paper teeth as an SVG just above its own place in the layout. The window's width
 * serves for the first drawing, until `onLayout` reports the container's real width and
 * `zigZagPath` builds the path anew.
 */
import { useState } from "react";
import { useWindowDimensions } from "react-native";
import Svg, { Path } from "react-native-svg";
import { KVBackgroundContainer } from "./kv-background-container";
import { zigZagPath } from "./zig-zag-path";

/**
 * Exceeds the teeth's depth of 12.9466, so that none is cut off. The rest of the path, far below,
 * is clipped.
 */
const height = 16;

/** The torn upper edge of a receipt. The teeth are drawn above the element itself. */
export function KVZigZagEdge({ color = "white" }: { color?: string }) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  return (
    <KVBackgroundContainer
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      width="100%"
    >
      <Svg
        fill="none"
        height={height}
        style={{ overflow: "hidden", position: "absolute", top: -height }}
        width={width}
      >
        <Path d={zigZagPath(width)} fill={color} />
      </Svg>
    </KVBackgroundContainer>
  );
}
