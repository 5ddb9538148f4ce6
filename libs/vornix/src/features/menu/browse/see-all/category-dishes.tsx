import { observer } from "mobx-react-lite";
import { useCallback, useMemo } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { LongList } from "vornix/widgets/scrollers/long-list";
import type { AddHandler } from "../cards/card-props";
import { MenuListingView } from "../cards/menu-listing-view";
import { useDishOpener } from "../cards/use-dish-opener";
import { useQuickAdd } from "../cards/use-quick-add";
import { MenuRowView } from "../listing/menu-row-view";
import type { MenuRow } from "../listing/menu-rows";
import { useMenuRows } from "../listing/use-menu-rows";

/** The dishes of one category, with sticky headings for its subcategories. */
export const CategoryDishes = observer(function CategoryDishes({ code }: { code: string }) {
  const { categories } = useMenuList().menuListModel;
  const menuRows = useMenuRows();
  const rows = useMemo(
    () =>
      menuRows.filter(
        ({ categoryIndex, kind }) =>
          categories[categoryIndex]?.code === code && kind !== "category",
      ),
    [categories, menuRows, code],
  );
  const headings = useMemo(
    () => rows.flatMap(({ kind }, index) => (kind === "sub-category" ? index : [])),
    [rows],
  );
  const quickAdd = useQuickAdd();
  const { openDish } = useDishOpener();
  const add: AddHandler = useCallback(
    (isSimple, id, slug) => (isSimple ? quickAdd(isSimple, id, slug) : openDish(slug)),
    [quickAdd, openDish],
  );
  const draw = useCallback(({ item }: { item: MenuRow }) => <Row add={add} row={item} />, [add]);
  return (
    <LongList
      contentContainerStyle={headings.length ? content : contentWithGap}
      data={rows}
      estimatedItemSize={249}
      keyExtractor={keyOf}
      renderItem={draw}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={headings}
    />
  );
});

const content = { paddingBottom: 24 };
const contentWithGap = { paddingBottom: 24, paddingTop: 16 };
const keyOf = ({ key }: MenuRow) => key;

function Row({ row, add }: { row: MenuRow; add: AddHandler }) {
  if (row.kind === "sub-category") {
    return (
      <Box bg="role.card" justifyContent="center" mb={3} minHeight="44px" px={4} shadow={1}>
        <Text accessibilityRole="header" fontSize={16} noOfLines={1} textTransform="uppercase">
          {row.subCategory.name}
        </Text>
      </Box>
    );
  }
  if (row.kind !== "dishes" || row.isInformation) return <MenuRowView row={row} />;
  return (
    <Box alignItems="center" px={{ base: 4, md: 0 }}>
      <MenuListingView items={row.items} onAddBtnPress={add} />
    </Box>
  );
}
