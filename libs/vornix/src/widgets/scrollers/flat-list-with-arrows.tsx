import { useRef, useState } from "react";
import type { FlatList as NativeFlatList } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { FlatList, type FlatListProps } from "vornix/ui/elements/flat-list";
import { useToken } from "vornix/ui/style/use-token";
import { useCombinedRefs } from "../hooks/use-combined-refs";
import { WebGradient } from "../media/web-gradient";
import { BrandIcon } from "../small/brand-icon";
import { rowEnds } from "./row-ends";
import { ScrollArrow } from "./scroll-arrow";

const step = 160;

interface FlatListWithArrowsProps<Item> extends FlatListProps<Item> {
  /** Reports whether the row fills its container. */
  setRednerCaret?: (isWider: boolean) => void;
}

/** A row with a scroll button at each end where more items are hidden. */
export function FlatListWithArrows<Item>(props: FlatListWithArrowsProps<Item>) {
  const { ref, height, setRednerCaret } = props;
  const row = useCombinedRefs<NativeFlatList<Item>>(ref, undefined);
  const sizes = useRef({ offset: 0, width: 0, content: 0 });
  const isWider = useRef<boolean>(undefined);
  const [shown, setShown] = useState({ left: false, right: true });

  function measure(size: { width: number } | { content: number }) {
    Object.assign(sizes.current, size);
    const { offset, width, content } = sizes.current;
    if (!width || !content) return;
    const overflows = width <= content;
    setShown({ left: overflows && offset > 0, right: width + offset < content - 1 });
    if (isWider.current !== overflows) setRednerCaret?.(overflows);
    isWider.current = overflows;
  }
  const scrollBy = (distance: number) =>
    row.current?.scrollToOffset({
      animated: true,
      offset: Math.max(sizes.current.offset + distance, 0),
    });
  const arrow = { background: "startBgColor", height } as const;
  return (
    <Box
      flexShrink={1}
      onLayout={({ nativeEvent }) => measure({ width: nativeEvent.layout.width })}
      width="100%"
    >
      <FlatList
        onContentSizeChange={(content) => measure({ content })}
        {...props}
        onScroll={(event) => {
          sizes.current.offset = event.nativeEvent.contentOffset.x;
          const { isAtStart, isAtEnd } = rowEnds(event.nativeEvent);
          if (shown.left === isAtStart || shown.right === isAtEnd)
            setShown({ left: !isAtStart, right: !isAtEnd });
          props.onScroll?.(event);
        }}
        ref={row}
      />
      <ScrollArrow
        {...arrow}
        dataLinkInfo="flat list with arrows | left arrow"
        fade={<ArrowFade angle="to right" />}
        isShown={shown.left}
        onPress={() => scrollBy(-step)}
        side="left"
      >
        <BrandIcon height={13} iconName="left-arrow" width={15} />
      </ScrollArrow>
      <ScrollArrow
        {...arrow}
        dataLinkInfo="flat list with arrows | right arrow"
        fade={<ArrowFade angle="to left" />}
        isShown={shown.right}
        onPress={() => scrollBy(step)}
        side="right"
      >
        <BrandIcon height={13} iconName="right-arrow" width={15} />
      </ScrollArrow>
    </Box>
  );
}

/** Fades the row behind a scroll button on web pages. */
function ArrowFade({ angle }: { angle: "to left" | "to right" }) {
  const color = useToken("colors", "startBgColor", "transparent") as string;
  return (
    <Box
      bottom={0}
      pointerEvents="none"
      position="absolute"
      top={0}
      {...{ [angle === "to right" ? "left" : "right"]: 0 }}
    >
      <WebGradient
        angle={angle}
        endColor="transparent"
        height="100%"
        opacity="37.67%"
        startColor={color}
        width={150}
      />
    </Box>
  );
}
