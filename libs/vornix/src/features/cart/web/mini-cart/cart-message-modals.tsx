import { observer } from "mobx-react-lite";
import { NotQualifiedDeliveryMessage } from "vornix/features/cart/view/dialogs/not-qualified-delivery-message";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { getEnvProps } from "vornix/foundation/environment";
import { inBackground } from "vornix/foundation/guards/in-background";
import { EmptyCartMessageModal } from "./empty-cart-message-modal";
import { OrderLimitMessage } from "./order-limit-message";

/** The site's dialogs about an empty, a too small and a too large cart. */
export const CartMessageModals = observer(function CartMessageModals({
  onPickup,
}: {
  onPickup: () => void;
}) {
  const menuList = useMenuList();
  const { cartModel, orderSettingsModel } = menuList;
  const closeDelivery = () => cartModel.setNotQualifiedDeliveryMessageVisibility(false);
  return (
    <>
      <EmptyCartMessageModal
        isOpen={cartModel.isCartEmptyMessageVisible}
        onClose={() => {
          cartModel.setCartEmptyMessageVisibility(false);
          menuList.isCartShown = false;
        }}
      />
      <OrderLimitMessage
        isOpen={cartModel.isOrderLimitReachedMessageVisible}
        onClose={() => cartModel.setOrderLimitReachedMessageVisibility(false)}
        phoneNumber={
          getEnvProps().ORDER_LIMIT_PHONE_NUMBER ||
          orderSettingsModel.resturantPhoneNumberWithCountryCode
        }
      />
      <NotQualifiedDeliveryMessage
        isOpen={cartModel.isNotQualifiedDeliveryMessageVisible}
        minimumAmount={orderSettingsModel.cateringDeliveryMinOrderAmount}
        onClose={closeDelivery}
        onPickupSwtich={() => {
          closeDelivery();
          onPickup();
          inBackground(menuList.deliveryToPickupSwitch());
        }}
      />
    </>
  );
});
