import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { AddMoreItemButton } from "../footer/add-more-item-button";
import { CheckOutButton } from "../footer/check-out-button";
import { DeliveryOrderCartheaderMessage } from "../footer/delivery-order-cart-header-message";

/** The cart's footer, with the amounts, a link to the menu and the checkout button. */
export const CartFooter = observer(function CartFooter() {
  const { platformUtil } = useStore();
  const menuList = useMenuList();
  const { cartModel, menuListModel, orderSettingsModel } = menuList;
  const { bottom } = useInsets();
  const amount = Number((cartModel.checkoutButtonDisplayAmount || 0).toFixed(2));
  const checkOut = () => {
    if (!orderSettingsModel.currentRestaurant) platformUtil.navigateToRoute("/PreferredLocation");
    else if (!cartModel.isCheckoutLoading) {
      inBackground(menuList._loadSmartRecommendationForCheckOut());
    }
  };
  return (
    <VStack bg="mobileAppAuthBg" pb={`${Math.max(bottom, 12)}px`} pt={3} px={4} shadow={5}>
      <DeliveryOrderCartheaderMessage />
      <AddMoreItemButton
        onPress={() => platformUtil.navigateToRoute("MenuStack/Menu/MenuListing")}
      />
      <CheckOutButton
        isCheckoutEnabled
        itemsCount={cartModel.noOfCartItems}
        loading={false}
        onPress={checkOut}
        orderType={menuListModel.orderType}
        totalPrice={menuListModel.showFormattedPrice(amount)}
      />
    </VStack>
  );
});
