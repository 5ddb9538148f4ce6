import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

const { CATERING_DELIVERY, TOGO_DELIVERY, TOGO_PICKUP } = ORDER_TYPES;

/** How the order is handed over. A choice only shows what belongs to it; nothing is saved yet. */
export const OrderTypeChoice = observer(function OrderTypeChoice() {
  const { orderSettingsModel: settings } = useMenuList();
  const { currentOrderType } = settings;
  const isDelivery = currentOrderType === CATERING_DELIVERY || currentOrderType === TOGO_DELIVERY;
  const choose = (type: number) => () => {
    settings.currentOrderType = type;
  };
  return (
    <HStack accessibilityRole="tablist" flex={1}>
      {settings.isPickupOrderAvailable && (
        <TrackComp dataLinkInfo="cart|order type modal|pickup">
          <OrderTypeButton
            icon="bag"
            isSelected={!isDelivery}
            label="Pickup"
            onPress={choose(TOGO_PICKUP)}
          />
        </TrackComp>
      )}
      {settings.isTogoDeliveryAvailable && (
        <TrackComp dataLinkInfo="cart|order type modal|delivery cta">
          <OrderTypeButton
            icon="bag"
            isSelected={currentOrderType === TOGO_DELIVERY}
            label="Delivery"
            onPress={choose(TOGO_DELIVERY)}
          />
        </TrackComp>
      )}
      {settings.isCateringDeliveryAvailable && (
        <OrderTypeButton
          icon="delivery-car"
          isSelected={currentOrderType === CATERING_DELIVERY}
          label="Delivery"
          onPress={choose(CATERING_DELIVERY)}
        />
      )}
    </HStack>
  );
});

interface OrderTypeButtonProps {
  icon: string;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

const OrderTypeButton = ({ icon, label, isSelected, onPress }: OrderTypeButtonProps) => (
  <Pressable
    accessibilityRole="tab"
    alignItems="center"
    aria-selected={isSelected}
    borderBottomWidth={2}
    borderColor={isSelected ? "primary.100" : "themeSectionSeparator"}
    direction="row"
    flex={1}
    justifyContent="center"
    minHeight="52px"
    onPress={onPress}
    space={2}
  >
    <BrandIcon height={20} iconName={`${icon}-${isSelected ? "primary" : "gray"}`} width={20} />
    <Text color={isSelected ? "primary.100" : "themeTextColor"} fontWeight={isSelected ? 500 : 400}>
      {label}
    </Text>
  </Pressable>
);
