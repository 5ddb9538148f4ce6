import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack } from "vornix/ui/elements/stack";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { TypeTab } from "./type-tab";

const { TOGO_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

/**
 * How the order is handed over. A choice only shows what belongs to it; nothing is saved yet. The
 * phone offers no catering: its address and its guests are entered on the web site.
 */
export const OrderTypeChoice = observer(function OrderTypeChoice() {
  const { orderSettingsModel: settings } = useMenuList();
  const isDelivery = settings.currentOrderType === TOGO_DELIVERY;
  const choose = (type: number) => () => {
    settings.currentOrderType = type;
  };
  return (
    <HStack accessibilityRole="tablist" flex={1}>
      {settings.isPickupOrderAvailable && (
        <TrackComp dataLinkInfo="cart|order type modal|pickup">
          <TypeTab
            iconName={isDelivery ? "bag-gray" : "bag-primary"}
            isSelected={!isDelivery}
            label="Pickup"
            onPress={choose(TOGO_PICKUP)}
          />
        </TrackComp>
      )}
      {settings.isTogoDeliveryAvailable && (
        <TrackComp dataLinkInfo="cart|order type modal|delivery cta">
          <TypeTab
            iconName={isDelivery ? "delivery-car-primary" : "delivery-car-gray"}
            isSelected={isDelivery}
            label="Delivery"
            onPress={choose(TOGO_DELIVERY)}
          />
        </TrackComp>
      )}
    </HStack>
  );
});
