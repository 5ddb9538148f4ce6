import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack } from "vornix/ui/elements/stack";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { TypeTab } from "./type-tab";

const { CATERING_DELIVERY, TOGO_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

/** Below this window width, the icons are above the labels. */
const narrow = 375;

/** The tabs for pickup, delivery and catering. Pressing a tab doesn't change the order. */
export const OrderTypeChoice = observer(function OrderTypeChoice() {
  const { orderSettingsModel: settings } = useMenuList();
  const { currentOrderType } = settings;
  const { width } = useWindowDimensions();
  const isStacked = width < narrow;
  const isDelivery = currentOrderType === CATERING_DELIVERY || currentOrderType === TOGO_DELIVERY;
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
            isStacked={isStacked}
            label="Pickup"
            onPress={choose(TOGO_PICKUP)}
          />
        </TrackComp>
      )}
      {settings.isTogoDeliveryAvailable && (
        <TrackComp dataLinkInfo="cart|order type modal|delivery cta">
          <TypeTab
            iconName={currentOrderType === TOGO_DELIVERY ? "bag-primary" : "bag-gray"}
            isSelected={currentOrderType === TOGO_DELIVERY}
            isStacked={isStacked}
            label="Delivery"
            onPress={choose(TOGO_DELIVERY)}
          />
        </TrackComp>
      )}
      {settings.isCateringDeliveryAvailable && (
        <TypeTab
          iconName={
            currentOrderType === CATERING_DELIVERY ? "delivery-car-primary" : "delivery-car-gray"
          }
          accessibilityLabel="Catering Delivery"
          isSelected={currentOrderType === CATERING_DELIVERY}
          isStacked={isStacked}
          label="Delivery"
          onPress={choose(CATERING_DELIVERY)}
        />
      )}
    </HStack>
  );
});
