import { observer } from "mobx-react-lite";
import { CartHeader } from "vornix/features/menu/browse/header/cart-header";
import { MenuStackBanners } from "vornix/features/menu/browse/header/menu-banners";
import { MenuIsMissing } from "vornix/features/menu/browse/waiting/menu-is-missing";
import { MenuListingSkeleton } from "vornix/features/menu/browse/waiting/menu-listing-skeleton";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { type Navigator, openRoute } from "../../navigation/open-route";
import type { ScreenParams } from "../../navigation/screen-params";
import { MenuTopTabs, TopTabsSkeleton } from "./menu-top-tabs";
import { usePreOrderStart } from "./use-pre-order-start";
import { useRestaurantChoice } from "./use-restaurant-choice";

export interface MenuStackProps {
  navigation: Navigator & {
    addListener(event: "state", act: (event: { data: unknown }) => void): () => void;
  };
  route: { params?: ScreenParams["MenuStack"] };
}

export const MenuStack = observer(function MenuStack({ navigation, route }: MenuStackProps) {
  const menuList = useMenuList();
  const { categories } = menuList.menuListModel;
  const { isStarting, isDineIn } = usePreOrderStart(route.params);
  const isLoading = isStarting || menuList.loading.menuList;
  useRestaurantChoice(navigation, isDineIn && (isLoading || !categories.length));

  const openCart = () => {
    menuList.cartModel.setItemAddedToCartMessageVisibility(false);
    openRoute(navigation, "Cart");
  };
  return (
    <Box bg="menuListingScrollBackground" flex={1}>
      <CartHeader
        hidePickupTime={menuList.hidePickupTime}
        menuHeader
        rightIconPressHandler={openCart}
      />
      <MenuStackBanners />
      {!isLoading && categories.length > 0 ? (
        <MenuTopTabs navigation={navigation} />
      ) : (
        <>
          <TopTabsSkeleton tab={route.params?.screen} />
          <MenuIsMissing isLoading={isLoading}>
            <MenuListingSkeleton />
          </MenuIsMissing>
        </>
      )}
    </Box>
  );
});
