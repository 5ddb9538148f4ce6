import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** The delivery address, with a button to change the order's settings. */
export const DeliveryLine = observer(function DeliveryLine() {
  const { orderSettingsModel: settings } = useMenuList();
  const change = () => {
    if (!settings.isOrderSettingsReadOnly) settings.showTimeSidebar = true;
  };
  return (
    <HStack alignItems="center" flexShrink={1} space={2}>
      <BrandIcon alt="Delivery Address Icon" height={22} iconName="delivery-address-2" width={30} />
      <Button minHeight="44px" onPress={change} variant="unstyled">
        <Text underline variant="togoDeliveryOrderSettingsText">
          Delivery
        </Text>
      </Button>
      <Text flexShrink={1} noOfLines={1} variant="togoDeliveryOrderSettingsAddressText">
        {settings.deliveryOrPickupLocationName}
      </Text>
    </HStack>
  );
});
