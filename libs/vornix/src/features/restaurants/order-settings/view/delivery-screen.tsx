import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { DeliverySection } from "./delivery-section";
import { DeliverySwitchSection } from "./delivery-switch-section";
import { saveChosenTime } from "./save-time";

interface DeliveryScreenProps {
  onClose: () => void;
}

/**
 * The settings for "Delivery": the order's address, or the question whether to switch to delivery.
 */
export const DeliveryScreen = observer(function DeliveryScreen({ onClose }: DeliveryScreenProps) {
  const { platformUtil, user } = useStore();
  const menuList = useMenuList();
  const { menuListModel, orderSettingsModel: settings } = menuList;
  if (user.sessionDetails?.orderContext?.orderTypeValue === settings.currentOrderType) {
    return (
      <DeliverySection
        deliveryAddress={settings.deliveryOrPickupLocationAddress}
        deliveryOrPickupLocationName={settings.currentRestaurant?.restaurantName}
        onClose={onClose}
      />
    );
  }
  const confirm = () => {
    const { orderType } = menuListModel;
    if (orderType === ORDER_TYPES.TOGO_DELIVERY) {
      inBackground(saveChosenTime(menuList));
      return;
    }
    const type = user.analyticsModel.getOrderTypeString(orderType);
    platformUtil.dispatchEvent(
      "AnalyticsEvent",
      `cart|order type modal|${type} to togo delivery switch cta`,
      { analyticsPayload: { orderType: `${type} to togo delivery` } },
    );
    onClose();
    platformUtil.navigateToRoute("/delivery/togo-delivery-address");
  };
  return <DeliverySwitchSection onDeliveryConfirmPress={confirm} />;
});
