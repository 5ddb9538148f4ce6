import { useCallback } from "react";
import type { MenuSearchEntry } from "vornix/features/menu/listing/search-index";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { SearchItemCard } from "./search-item-card";

interface SearchResultsProps {
  searchValue: string;
  data: readonly MenuSearchEntry[];
  /** Scrolls the menu to a category. */
  handleNavigateToCategory: (code: string) => void;
}

const idOf = ({ id }: MenuSearchEntry) => id;

export function SearchResults(props: SearchResultsProps) {
  const { searchValue, data, handleNavigateToCategory } = props;
  const isWide = !useIsNarrow();
  const draw = useCallback(
    ({ item }: { item: MenuSearchEntry }) => (
      <SearchItemCard
        handleNavigateToCategory={handleNavigateToCategory}
        item={item}
        searchValue={searchValue}
      />
    ),
    [searchValue, handleNavigateToCategory],
  );
  return (
    <Box
      alignSelf="center"
      bg="menuSearchResultContainerBG"
      flex={1}
      width={isWide ? "71%" : "100%"}
    >
      <LongList
        bounces={false}
        data={data}
        estimatedItemSize={110}
        key={searchValue}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        keyExtractor={idOf}
        renderItem={draw}
        showsVerticalScrollIndicator={isWide}
      />
    </Box>
  );
}
