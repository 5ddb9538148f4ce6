import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack } from "vornix/ui/elements/stack";
import { TabHeaderButton } from "../../search/box/location-search-three-tabs";

const { CATERING_DELIVERY, TOGO_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

/** The tabs for pickup, delivery and catering. Pressing a tab doesn't change the order. */
export const SiteOrderTypeChoice = observer(function SiteOrderTypeChoice() {
  const { orderSettingsModel: settings } = useMenuList();
  const choices = [
    [settings.isPickupOrderAvailable, TOGO_PICKUP, "Pickup", "pickup"],
    [settings.isTogoDeliveryAvailable, TOGO_DELIVERY, "Delivery", "delivery"],
    [settings.isCateringDeliveryAvailable, CATERING_DELIVERY, "Catering Delivery", "catering"],
  ] as const;
  return (
    <HStack
      bg="locationSearch3Tabs"
      flex={1}
      my={2}
      radiusValue={20}
      role="tablist"
      variant="borderRadiusValue"
    >
      {choices.map(
        ([isAvailable, type, title, name]) =>
          isAvailable && (
            <TabHeaderButton
              isActive={settings.currentOrderType === type}
              key={type}
              onPress={() => {
                settings.currentOrderType = type;
              }}
              title={title}
              trackedAs={`cart|order type modal|${name} cta`}
            />
          ),
      )}
    </HStack>
  );
});
