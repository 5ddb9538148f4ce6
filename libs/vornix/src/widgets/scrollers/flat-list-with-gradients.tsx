import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { FlatList, type FlatListProps } from "vornix/ui/elements/flat-list";
import type { Color } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { hexToRgba } from "../layout/hex-to-rgba";
import { WebGradient } from "../media/web-gradient";
import { rowEnds } from "./row-ends";

interface FlatListWithGradientsProps<Item> extends FlatListProps<Item> {
  /** The background that the row fades into. */
  fadeColor?: Color;
}

/** A row that fades out at each end until the guest scrolls there. */
export function FlatListWithGradients<Item>(props: FlatListWithGradientsProps<Item>) {
  const { fadeColor, ...list } = props;
  const [ends, setEnds] = useState({ isAtStart: true, isAtEnd: false });
  return (
    <Box flexShrink={1} width="100%">
      <FlatList
        {...list}
        onScroll={(event) => {
          const next = rowEnds(event.nativeEvent);
          const isSame = next.isAtStart === ends.isAtStart && next.isAtEnd === ends.isAtEnd;
          if (!isSame) setEnds(next);
          props.onScroll?.(event);
        }}
      />
      <Fade color={fadeColor} isShown={!ends.isAtStart} side="left" />
      <Fade color={fadeColor} isShown={!ends.isAtEnd} side="right" />
    </Box>
  );
}

const edge = "scrollingNavigationFlatlistStartingGradientStartColor";
const inside = "scrollingNavigationFlatlistStartingGradientEndColor";

interface FadeProps {
  color?: Color;
  side: "left" | "right";
  isShown: boolean;
}

function Fade({ color, side, isShown }: FadeProps) {
  const isPhoneApp = useIsPhoneApp();
  const webColor = useToken("colors", color ?? "startBgColor", "transparent") as string;
  const isLeft = side === "left";
  const [outer, inner]: Color[] = color ? [color, hexToRgba(webColor, 0) as Color] : [edge, inside];
  const colors = isLeft ? [outer, inner] : [inner, outer];
  return (
    <Box
      bg={isPhoneApp ? { linearGradient: { colors, start: [0, 0], end: [1, 0] } } : undefined}
      bottom={0}
      opacity={isShown ? 1 : 0}
      pointerEvents="none"
      position="absolute"
      testID={`${side}-fade`}
      top={0}
      width={isPhoneApp ? "12px" : "50px"}
      {...{ [side]: 0 }}
    >
      <WebGradient
        angle={isLeft ? "to right" : "to left"}
        endColor="transparent"
        height="100%"
        startColor={webColor}
        width={50}
      />
    </Box>
  );
}
