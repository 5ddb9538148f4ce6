import { type ReactElement, useEffect, useRef } from "react";
import type { FlatList as NativeFlatList } from "react-native";
import { FlatList } from "vornix/ui/elements/flat-list";

interface SidewaysRowProps<Item> {
  items: readonly Item[];
  nameOf: (item: Item) => string;
  draw: (item: Item) => ReactElement;
  /** What `draw` reads beside the item. */
  chosen: string;
  /** The place to which the row moves once the guest has seen that there is more. */
  startAt: number;
  accessibilityLabel: string;
}

const firstLook = 500;

/** Buttons beside one another, of which one is chosen. */
export function SidewaysRow<Item>(props: SidewaysRowProps<Item>) {
  const { items, nameOf, draw, chosen, startAt, accessibilityLabel } = props;
  const row = useRef<NativeFlatList<Item>>(null);
  const start = useRef(startAt);
  useEffect(() => {
    if (start.current <= 0) return;
    const timer = setTimeout(
      () => row.current?.scrollToIndex({ animated: true, index: start.current }),
      firstLook,
    );
    return () => clearTimeout(timer);
  }, []);
  return (
    <FlatList
      accessibilityLabel={accessibilityLabel}
      contentContainerStyle={spaced}
      data={items}
      extraData={chosen}
      horizontal
      initialNumToRender={items.length}
      keyExtractor={nameOf}
      // It isn't drawn yet: the row stays where it is.
      onScrollToIndexFailed={() => {}}
      ref={row}
      renderItem={({ item }) => draw(item)}
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
    />
  );
}

const spaced = { paddingHorizontal: 10, paddingVertical: 10 } as const;
