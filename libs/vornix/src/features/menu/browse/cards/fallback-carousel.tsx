import { useState } from "react";
import { useWindowDimensions } from "react-native";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { Box } from "vornix/ui/elements/box";
import { FlatList, type FlatListProps } from "vornix/ui/elements/flat-list";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { FlatListWithNavigationButtons } from "vornix/widgets/scrollers/flat-list-with-navigation-buttons";
import { type RecommendationRowProps, RecommendedItem } from "./recommended-item";

const cardWidth = 210;
const gap = 12;
/** In wide windows, the carousel is at most this wide per dish. */
const widthPerDish = 320;
const page = cardWidth + gap;

const WideRow = <Item,>(props: FlatListProps<Item>) => (
  <FlatListWithNavigationButtons isOnDark {...props} />
);

/** A carousel of dishes on a dark ground. In narrow windows, it centers one dish at a time. */
export function FallbackCarousel({
  items,
  ...row
}: RecommendationRowProps & { items: readonly DecodedMenuItem[] }) {
  const { width: window } = useWindowDimensions();
  const isPaged = useIsNarrow();
  const width = isPaged ? window : Math.min(items.length * widthPerDish, window * 0.9);
  const [current, setCurrent] = useState(0);
  const Row = isPaged ? FlatList : WideRow;
  const shown = isPaged ? cardWidth : items.length * page - gap;
  return (
    <Box alignSelf="center" space={3}>
      <Row
        contentContainerStyle={{
          gap,
          paddingHorizontal: Math.max(20, (width - shown) / 2),
          paddingTop: 6,
        }}
        data={items}
        decelerationRate="fast"
        extraData={row}
        horizontal
        keyExtractor={({ id }, index) => `${id}${index}`}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / page))}
        renderItem={({ item, index }) => <RecommendedItem index={index} item={item} {...row} />}
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
        snapToInterval={page}
        width={`${width}px`}
      />
      {isPaged && (
        <HStack justifyContent="center" space={2}>
          {items.map(({ id }, index) => (
            <Box
              bg={index === current ? "backgroundWhite" : "#4A4A4A"}
              boxSize="8px"
              // biome-ignore lint/suspicious/noArrayIndexKey: the row may contain a dish twice
              key={`${id}${index}`}
              rounded="full"
            />
          ))}
        </HStack>
      )}
    </Box>
  );
}
