import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { ScrollToTop } from "vornix/widgets/scrollers/scroll-to-top";
import { MenuCategoryNavigation } from "../category-bar/menu-category-navigation";
import { ReOrderOption } from "../reorder/re-order-option";
import { DeliveryOffer } from "./delivery-offer";
import { MenuFooter } from "./menu-footer";
import { MenuRowView } from "./menu-row-view";
import type { MenuRow } from "./menu-rows";
import { useCategoryFollower } from "./use-category-follower";
import { useMenuRows } from "./use-menu-rows";

/** The app's menu, with a bar of its categories above the dishes. */
export const MenuListing = observer(function MenuListing() {
  const menuList = useMenuList();
  const { defaultCategoryCode } = menuList.menuListModel;
  const rows = useMenuRows();
  const { list, goTo, onScroll, onUserScroll } = useCategoryFollower(rows);
  useEffect(() => menuList.dispatchMenuBrowseEvent(), [menuList]);
  useEffect(() => {
    if (defaultCategoryCode) goTo(defaultCategoryCode);
  }, [defaultCategoryCode, goTo]);

  return (
    <Box bg="menuListingScrollBackground" flex={1}>
      <CategoryBar onItemPress={goTo} />
      <LongList
        data={rows}
        estimatedItemSize={249}
        getItemType={kindOf}
        keyExtractor={keyOf}
        ListFooterComponent={
          <>
            <MenuFooter />
            <ScrollToTop
              scrollToTopFunction={() => void list.current?.scrollToOffset({ offset: 0 })}
            />
          </>
        }
        ListHeaderComponent={LastMeal}
        onScroll={onScroll}
        onUserScroll={onUserScroll}
        ref={list}
        renderItem={drawRow}
        showsVerticalScrollIndicator={false}
      />
      <DeliveryOffer />
    </Box>
  );
});

const kindOf = ({ kind }: MenuRow) => kind;
const keyOf = ({ key }: MenuRow) => key;
const drawRow = ({ item }: { item: MenuRow }) => <MenuRowView row={item} />;

/** A separate observer, so that a change of the current category doesn't re-render the list. */
const CategoryBar = observer(({ onItemPress }: { onItemPress: (code: string) => void }) => (
  <MenuCategoryNavigation
    activeItem={useMenuList().menuListModel.currentCategoryCode}
    onItemPress={onItemPress}
  />
));

const LastMeal = observer(() => {
  const { recentOrder } = useMenuList().orderHistoryModel;
  return recentOrder ? (
    <Box pt={2} px={4}>
      <ReOrderOption data={recentOrder} />
    </Box>
  ) : null;
});
