import { memo } from "react";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { FlatList } from "vornix/ui/elements/flat-list";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { FlatListWithNavigationButtons } from "vornix/widgets/scrollers/flat-list-with-navigation-buttons";
import { FallbackCarousel } from "./fallback-carousel";
import { type RecommendationRowProps, RecommendedItem } from "./recommended-item";

interface RecommendationsSliderProps extends RecommendationRowProps {
  items: readonly DecodedMenuItem[];
}

export const RecommendationsSlider = memo(function RecommendationsSlider({
  items,
  ...row
}: RecommendationsSliderProps) {
  const isWide = !useIsNarrow();
  if (row.showCarousel) return <FallbackCarousel items={items} {...row} />;
  // In the search, wide windows need buttons to scroll the row with a mouse.
  const Row = row.isMenuSearch && isWide ? FlatListWithNavigationButtons : FlatList;
  return (
    <Row
      contentContainerStyle={content}
      data={items}
      extraData={row}
      horizontal={row.from !== "frequently-order"}
      initialNumToRender={3}
      keyExtractor={({ id }, index) => `${id}${index}`}
      keyboardShouldPersistTaps="handled"
      maxToRenderPerBatch={3}
      renderItem={({ item, index }) => <RecommendedItem index={index} item={item} {...row} />}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      windowSize={7}
    />
  );
});

/** The top padding leaves room for the cards' ribbons. */
const content = { gap: 12, paddingBottom: 12, paddingHorizontal: 20, paddingTop: 6 };
