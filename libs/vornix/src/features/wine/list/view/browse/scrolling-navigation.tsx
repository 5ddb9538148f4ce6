/*
 * Draws the wine categories as a horizontal row of tabs and scrolls to the active one. The
 * categories come from the wine list model, but which one is active, and what a press does, is up
 * to the parent. A press thus changes nothing here until the parent passes another `activeItem`,
 * whose position then goes to the centering hook.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useRef } from "react";
import type { FlatList as NativeFlatList } from "react-native";
import { useCenteredItem } from "vornix/features/menu/browse/category-bar/use-centered-item";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { FlatListWithGradients } from "vornix/widgets/scrollers/flat-list-with-gradients";
import { useWineList } from "../../../use-wine";
import type { Category } from "../../group-wines";
import { wineLabel } from "../wine-label";

interface ScrollingNavigationProps {
  activeItem?: Category;
  onItemPress: (category: Category) => void;
}

/** The row of the wine list's categories, which keeps the active one in the middle. */
export const ScrollingNavigation = observer(function ScrollingNavigation(
  props: ScrollingNavigationProps,
) {
  const { activeItem, onItemPress } = props;
  const { categories } = useWineList().wineListModel;
  const row = useRef<NativeFlatList>(null);
  const activeCode = activeItem?.code;
  // The index is -1 if no category is active or its code isn't in the list. The hook returns the
  // handler for a failed scroll, which the list gets as onScrollToIndexFailed.
  const retry = useCenteredItem(
    row,
    categories.findIndex(({ code }) => code === activeCode),
  );
  // Depends on `activeCode`, so that a change of category gives the list a new renderItem and the
  // tabs are redrawn although `data` is the same.
  const draw = useCallback(
    ({ item }: { item: Category }) => (
      <CategoryTab category={item} isActive={item.code === activeCode} onPress={onItemPress} />
    ),
    [activeCode, onItemPress],
  );
  // Must stay below the hooks, which React needs in the same order on each render.
  if (!categories.length) return null;
  return (
    <Box
      bg="customMobileHeaderBG"
      borderBottomWidth={1}
      borderColor="categoryBoxBottom"
      height="48px"
    >
      <FlatListWithGradients
        contentContainerStyle={ends}
        data={categories}
        fadeColor="customMobileHeaderBG"
        horizontal
        initialNumToRender={categories.length}
        keyExtractor={codeOf}
        onScrollToIndexFailed={retry}
        ref={row}
        renderItem={draw}
        showsHorizontalScrollIndicator={false}
      />
    </Box>
  );
});

const ends = { paddingHorizontal: 4 };
const codeOf = ({ code }: Category) => code;

interface CategoryTabProps {
  category: Category;
  isActive: boolean;
  onPress: (category: Category) => void;
}

/**
 * With the row's 1px bottom border, the 47px tab fills its 48px height.
 */
const CategoryTab = ({ category, isActive, onPress }: CategoryTabProps) => (
  <Pressable
    accessibilityLabel={wineLabel(category.name)}
    accessibilityRole="button"
    aria-selected={isActive}
    borderColor={isActive ? "selectedMenuCategoryBorder" : "transparent"}
    height="47px"
    justifyContent="center"
    maxWidth="160px"
    minWidth="44px"
    mx={3}
    onPress={() => onPress(category)}
    variant="categoryActiveBorder"
  >
    <Text
      color={isActive ? "categoriesText" : "inActiveCategoriesText"}
      fontSize={14}
      noOfLines={2}
      textAlign="center"
    >
      {wineLabel(category.name)}
    </Text>
  </Pressable>
);
