import { type Ref, useLayoutEffect, useState } from "react";
import type { View } from "react-native";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useHorizontalScroll } from "../hooks/use-horizontal-scroll";
import { ArrowIcon } from "../small/arrow-icon";
import { ScrollArrow } from "./scroll-arrow";

const step = 200;
/** The right button is shown if at least this many pixels are hidden to the right. */
const minHidden = 5;

interface HStackWithArrowsProps extends BoxProps {
  /** The buttons' height in points. The default is the row's height. */
  parentHeight?: number;
  /** Moves the buttons up, in points. */
  offsetTop?: number;
}

/** A row of a web page that a mouse can drag, with scroll buttons at its ends. */
export function HStackWithArrows(props: HStackWithArrowsProps) {
  const { parentHeight, offsetTop, children, ...stack } = props;
  const [fits, setFits] = useState(true);
  const [shown, setShown] = useState({ left: false, right: false });
  const [row, offset, isDragged] = useHorizontalScroll(fits);

  // Runs after every render, because each can change the row's width.
  useLayoutEffect(() => {
    const { scrollWidth = 0, clientWidth = 0 } = row.current ?? {};
    const left = offset !== 0;
    const right = scrollWidth - Math.trunc(offset) - clientWidth >= minHidden;
    setFits(scrollWidth <= clientWidth);
    if (left !== shown.left || right !== shown.right) setShown({ left, right });
  });
  const scrollBy = (distance: number) =>
    row.current?.scrollBy({ behavior: "smooth", left: distance });
  const arrow = {
    background: "hStackArrowsBg",
    height: parentHeight ? `${parentHeight}px` : "100%",
    offsetTop,
  } as const;
  return (
    <Box width="100%">
      <Box ref={row as unknown as Ref<View>} style={scroller}>
        <HStack {...stack} pointerEvents={isDragged ? "none" : "auto"}>
          {children}
        </HStack>
      </Box>
      <ScrollArrow {...arrow} isShown={shown.left} onPress={() => scrollBy(-step)} side="left">
        <ArrowIcon direction="left" height={12} stroke="hStackArrowsColor" width={6} />
      </ScrollArrow>
      <ScrollArrow {...arrow} isShown={shown.right} onPress={() => scrollBy(step)} side="right">
        <ArrowIcon direction="right" height={12} stroke="hStackArrowsColor" width={6} />
      </ScrollArrow>
    </Box>
  );
}

const scroller = { overflowX: "auto", scrollbarWidth: "none" } as object;
