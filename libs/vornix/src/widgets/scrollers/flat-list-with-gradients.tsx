import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { FlatList, type FlatListProps } from "vornix/ui/elements/flat-list";
import { useToken } from "vornix/ui/style/use-token";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { WebGradient } from "../media/web-gradient";
import { rowEnds } from "./row-ends";

/** A row that fades out at each end where it goes on. */
export function FlatListWithGradients<Item>(props: FlatListProps<Item>) {
  const [ends, setEnds] = useState({ isAtStart: true, isAtEnd: false });
  return (
    <Box flexShrink={1} width="100%">
      <FlatList
        {...props}
        onScroll={(event) => {
          const next = rowEnds(event.nativeEvent);
          const isSame = next.isAtStart === ends.isAtStart && next.isAtEnd === ends.isAtEnd;
          if (!isSame) setEnds(next);
          props.onScroll?.(event);
        }}
      />
      <Fade isShown={!ends.isAtStart} side="left" />
      <Fade isShown={!ends.isAtEnd} side="right" />
    </Box>
  );
}

const edge = "scrollingNavigationFlatlistStartingGradientStartColor";
const inside = "scrollingNavigationFlatlistStartingGradientEndColor";

function Fade({ side, isShown }: { side: "left" | "right"; isShown: boolean }) {
  const isPhoneApp = useIsPhoneApp();
  const webColor = useToken("colors", "startBgColor", "transparent") as string;
  const isLeft = side === "left";
  const colors = isLeft ? ([edge, inside] as const) : ([inside, edge] as const);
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
