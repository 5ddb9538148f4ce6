import { type ReactNode, useEffect, useRef } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { useHorizontalScroll } from "vornix/widgets/hooks/use-horizontal-scroll";

interface SidewaysRowProps<Item> {
  items: readonly Item[];
  nameOf: (item: Item) => string;
  draw: (item: Item) => ReactNode;
  /** The index of the item at which the row starts. */
  startAt: number;
  /** Shows the start of the row for a moment, then scrolls to `startAt`. */
  showsStart?: boolean;
  accessibilityLabel: string;
}

const firstLook = 500;

/** A row of radio buttons that scrolls sideways. */
export function SidewaysRow<Item>(props: SidewaysRowProps<Item>) {
  const { items, nameOf, draw, showsStart = false, accessibilityLabel } = props;
  const row = useRef<NativeScrollView>(null);
  const [dragged, , isDragged] = useHorizontalScroll(false);
  const places = useRef<number[]>([]);
  const startAt = useRef(props.startAt);

  function goToStart() {
    const x = places.current[startAt.current];
    if (startAt.current > 0 && x !== undefined) row.current?.scrollTo({ animated: showsStart, x });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once on mount
  useEffect(() => {
    if (!showsStart) return;
    const timer = setTimeout(goToStart, firstLook);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ScrollView
      accessibilityLabel={accessibilityLabel}
      contentContainerStyle={spaced}
      horizontal
      ref={(scroller: NativeScrollView | null) => {
        row.current = scroller;
        dragged.current = scroller as HTMLElement | null;
      }}
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
    >
      {items.map((item, index) => (
        <Box
          key={nameOf(item)}
          pointerEvents={isDragged ? "none" : undefined}
          onLayout={({ nativeEvent }) => {
            const isNew = places.current[index] === undefined;
            places.current[index] = nativeEvent.layout.x;
            if (isNew && !showsStart && index === startAt.current) goToStart();
          }}
        >
          {draw(item)}
        </Box>
      ))}
    </ScrollView>
  );
}

const spaced = { paddingHorizontal: 10, paddingVertical: 10 } as const;
