import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { NotQualifiedDeliveryMessage } from "./not-qualified-delivery-message";
import { OrderLimitModal } from "./order-limit-modal";

/** The app's dialogs about an order's limits. */
export const OrderLimits = observer(function OrderLimits() {
  const menuList = useMenuList();
  const { cartModel, orderSettingsModel } = menuList;
  const closeDelivery = () => cartModel.setNotQualifiedDeliveryMessageVisibility(false);
  return (
    <>
      <OrderLimitModal
        isOpen={cartModel.isOrderLimitReachedMessageVisible}
        onClose={() => cartModel.setOrderLimitReachedMessageVisibility(false)}
        phoneNumber={orderSettingsModel.resturantPhoneNumberWithCountryCode}
      />
      <NotQualifiedDeliveryMessage
        isOpen={cartModel.isNotQualifiedDeliveryMessageVisible}
        minimumAmount={orderSettingsModel.cateringDeliveryMinOrderAmount}
        onClose={closeDelivery}
        onPickupSwtich={() => {
          closeDelivery();
          inBackground(menuList.deliveryToPickupSwitch());
        }}
      />
    </>
  );
});
