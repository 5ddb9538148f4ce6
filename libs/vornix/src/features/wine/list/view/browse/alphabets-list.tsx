/*
 * Lists a category's groups in alphabetical order beside a column of letters that jump to their
 * first row. The groups come from the wine list model and pass through alphabetOf, which returns
 * the sorted rows together with the letters' positions in them. A press on a row is handed back to
 * the model as a filter, and scrolling is reported through the animated value that the parent
 * passes in.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useMemo, useRef } from "react";
import type { Animated } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LongList, type LongListRef } from "vornix/widgets/scrollers/long-list";
import { useWineList } from "../../../use-wine";
import type { SubCategory } from "../../group-wines";
import { alphabetOf } from "./alphabet";
import { useScrollReport } from "./use-scroll-report";

/** The alphabetical list of a category's groups, such as grapes or regions. */
export const AlphabetsList = observer(function AlphabetsList(props: { scrollY: Animated.Value }) {
  const { wineListModel: model } = useWineList();
  const { subCategoriesList } = model;
  // The letter indexes are valid for `rows`, not for the model's unsorted list, so the LongList
  // must be given `rows`. The memo keeps the array the same until the model supplies another list.
  const { rows, letters } = useMemo(() => alphabetOf(subCategoriesList ?? []), [subCategoriesList]);
  const list = useRef<LongListRef>(null);
  const onScroll = useScrollReport(props.scrollY, rows, list);

  const choose = useCallback(
    ({ key, value }: SubCategory) => {
      // Read at the time of the press, so the callback needs no dependency on the active category.
      const { code, name } = model.activeCategory ?? {};
      // Pairings are grouped by code, so `key` is passed instead of the name the guest sees; other
      // categories pass the visible value with the category's name.
      if (code === "pairings") model.onFilterControlPress(key, "PAIRINGS", true, true);
      else model.onFilterControlPress(value, name as "VARIETAL", true, true);
    },
    [model],
  );
  const draw = useCallback(
    ({ item }: { item: SubCategory }) => <AlphabetsListItem item={item} onItemPress={choose} />,
    [choose],
  );
  return (
    <HStack bg="wineListResultsContainerBackgroundColor" flex={1}>
      <Box flex={1}>
        <LongList
          data={rows}
          estimatedItemSize={rowHeight}
          keyExtractor={keyOf}
          onScroll={onScroll}
          ref={list}
          renderItem={draw}
          showsVerticalScrollIndicator={false}
        />
      </Box>
      <Box justifyContent="space-evenly" py={2} width="44px">
        {letters.map(({ title, index }) => (
          <Pressable
            accessibilityLabel={`Go to ${title}`}
            accessibilityRole="button"
            alignItems="center"
            flex={1}
            justifyContent="center"
            key={title}
            maxHeight="44px"
            onPress={() => void list.current?.scrollToIndex({ animated: true, index })}
          >
            <Text
              color="wineListResultsIndexLetterTextColor"
              fontSize={13}
              fontWeight={600}
              lineHeight={16}
              textAlign="center"
              width="20px"
            >
              {title}
            </Text>
          </Pressable>
        ))}
      </Box>
    </HStack>
  );
});

/**
 * Used both as the list's estimate and as the real height of a row, so the two stay equal when it
 * is changed.
 */
const rowHeight = 52;
const keyOf = ({ key }: SubCategory) => key;

interface AlphabetsListItemProps {
  item: SubCategory;
  onItemPress: (item: SubCategory) => void;
}

const AlphabetsListItem = ({ item, onItemPress }: AlphabetsListItemProps) => (
  <Pressable
    accessibilityRole="button"
    bg="wineListResultsContainerBackgroundColor"
    borderBottomWidth={1}
    borderColor="wineListResultsListItemDividerColor"
    height={`${rowHeight}px`}
    justifyContent="center"
    ml={4}
    onPress={() => onItemPress(item)}
  >
    <Text color="alphabetsListItemTextColor" fontSize={16} noOfLines={1}>
      {item.value}
    </Text>
  </Pressable>
);
