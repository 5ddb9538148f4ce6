import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { BreadSticksBanner } from "vornix/features/cart/view/bread/bread-sticks-banner";
import { AddMoreItemButton } from "vornix/features/cart/view/footer/add-more-item-button";
import { CheckOutButton } from "vornix/features/cart/view/footer/check-out-button";
import { DeliveryOrderCartheaderMessage } from "vornix/features/cart/view/footer/delivery-order-cart-header-message";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { VStack } from "vornix/ui/elements/stack";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { BehindSpinner } from "./behind-spinner";
import { CartContainer } from "./cart-container";

/** The props of the message to guests with large orders. */
export interface CartMessages {
  restPhoneNumber?: string;
  showCartMessage: boolean;
  togoThresholdAmount?: number;
}

interface CartBodyProps extends CartMessages {
  onAddMore: () => void;
}

/** The cart's lines, and its footer with the amounts and the checkout button. */
export const CartBody = observer(function CartBody({ onAddMore, ...messages }: CartBodyProps) {
  const { breadSticksModel, cartModel } = useMenuList();
  const { cartItems, deliveryCartMessage } = cartModel;
  const isBusy = cartModel.showCartContainerLoader || cartModel.isCartDetailsLoading;
  const isFilled = cartItems.length > 0;
  return (
    <BehindSpinner isBusy={isBusy}>
      {(isFilled || !isBusy) && (
        <CartContainer
          {...messages}
          cartItems={cartItems}
          deliveryCartMessage={deliveryCartMessage}
        />
      )}
      {isFilled && (
        <>
          <BreadSticksBanner
            breadStickItems={breadSticksModel.breadStickItems}
            pageName="minicart"
            showUpsellLink
            totalBreadCount={breadSticksModel.totalBreadCount}
          />
          <Footer onAddMore={onAddMore} />
        </>
      )}
    </BehindSpinner>
  );
});

const Footer = observer(function Footer({ onAddMore }: Pick<CartBodyProps, "onAddMore">) {
  const { platformUtil } = useStore();
  const menuList = useMenuList();
  const { cartModel, menuListModel, orderSettingsModel } = menuList;
  const amount = Number((cartModel.checkoutButtonDisplayAmount || 0).toFixed(2));
  const checkOut = () => {
    if (!orderSettingsModel.currentRestaurant) platformUtil.goToURL("/menu");
    else inBackground(menuList._loadSmartRecommendationForCheckOut());
  };
  return (
    <VStack borderColor="checkoutBorderColor" borderTopWidth={1} pb={3} pt={3} px={4} shadow={5}>
      <DeliveryOrderCartheaderMessage />
      <AddMoreItemButton defaultCategory={menuListModel.defaultCategoryCode} onPress={onAddMore} />
      <TrackComp dataLinkInfo="cart | checkout button">
        <CheckOutButton
          isCheckoutEnabled={cartModel.isCheckoutEnabled}
          itemsCount={cartModel.noOfCartItems}
          loading={cartModel.isCheckoutLoading}
          onPress={checkOut}
          orderType={menuListModel.orderType}
          totalPrice={amount ? menuListModel.showFormattedPrice(amount) : undefined}
        />
      </TrackComp>
    </VStack>
  );
});
