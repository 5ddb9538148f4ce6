import { useEffect, useRef, useState } from "react";
import type { FlatList as NativeFlatList } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { FlatList, type FlatListProps } from "vornix/ui/elements/flat-list";
import { useCombinedRefs } from "../hooks/use-combined-refs";
import { ArrowIcon } from "../small/arrow-icon";
import { rowEnds } from "./row-ends";
import { ScrollArrow } from "./scroll-arrow";

const step = 536;
/** The time in milliseconds that the row has for its first layout. */
const measureDelay = 1000;

interface RowProps<Item> extends FlatListProps<Item> {
  /** Set this on a dark ground. */
  isOnDark?: boolean;
}

/** A row with a scroll button at each end where more items are hidden. */
export function FlatListWithNavigationButtons<Item>({ isOnDark, ...props }: RowProps<Item>) {
  const { ref, height, width } = props;
  const row = useCombinedRefs<NativeFlatList<Item>>(ref, undefined);
  const sizes = useRef({ offset: 0, width: 0, content: 0 });
  const [shown, setShown] = useState({ left: false, right: false });
  useEffect(() => {
    const look = () => {
      if (sizes.current.content > sizes.current.width) setShown({ left: false, right: true });
    };
    const timer = setTimeout(look, measureDelay);
    return () => clearTimeout(timer);
  }, []);

  const scrollBy = (distance: number) =>
    row.current?.scrollToOffset({
      animated: true,
      offset: Math.max(sizes.current.offset + distance, 0),
    });
  const background = isOnDark ? "#333333" : "sliderWithButtonsBackground";
  const arrow = { background, height: height ?? "100%" } as const;
  const stroke = isOnDark ? "white" : undefined;
  return (
    <Box
      height={height}
      onLayout={({ nativeEvent }) => {
        sizes.current.width = nativeEvent.layout.width;
      }}
      width={width}
    >
      <FlatList
        {...props}
        onContentSizeChange={(content, contentHeight) => {
          sizes.current.content = content;
          props.onContentSizeChange?.(content, contentHeight);
        }}
        onScroll={(event) => {
          sizes.current.offset = event.nativeEvent.contentOffset.x;
          const { isAtStart, isAtEnd } = rowEnds(event.nativeEvent);
          setShown({ left: !isAtStart, right: !isAtEnd });
          props.onScroll?.(event);
        }}
        ref={row}
        width="100%"
      />
      <ScrollArrow
        {...arrow}
        dataLinkInfo="flat list with nav buttons | left arrow"
        isShown={shown.left}
        onPress={() => scrollBy(-step)}
        side="left"
      >
        <ArrowIcon direction="left" stroke={stroke} />
      </ScrollArrow>
      <ScrollArrow
        {...arrow}
        dataLinkInfo="flat list with nav buttons | right arrow"
        isShown={shown.right}
        onPress={() => scrollBy(step)}
        side="right"
      >
        <ArrowIcon direction="right" stroke={stroke} />
      </ScrollArrow>
    </Box>
  );
}
