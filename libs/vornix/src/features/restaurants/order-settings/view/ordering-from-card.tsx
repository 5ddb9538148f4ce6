import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { openRestaurantChoice } from "./open-restaurant-choice";
import type { OrderSettingsProps } from "./order-settings";
import { SettingRow } from "./setting-row";

type OrderingFromCardProps = Pick<OrderSettingsProps, "fromHeader" | "onClose">;

/** The order's restaurant. A press opens the choice of another one. */
export const OrderingFromCard = observer(function OrderingFromCard(props: OrderingFromCardProps) {
  const { fromHeader = false, onClose } = props;
  const { platformUtil } = useStore();
  const menuList = useMenuList();
  const { currentRestaurant, deliveryOrPickupLocationName } = menuList.orderSettingsModel;
  const change = () => {
    if (menuList.isApp) openRestaurantChoice(platformUtil, currentRestaurant, fromHeader);
    else inBackground(menuList.openLocationSearchModal());
    onClose();
  };
  return (
    <VStack space={2}>
      <Text color="role.muted" fontSize="xs">
        Ordering from
      </Text>
      <SettingRow
        actionIcon="edit"
        iconName="location-pin-brandcolor"
        onPress={change}
        text={`${deliveryOrPickupLocationName} -  ${currentRestaurant?.address?.address1 ?? ""}`}
      />
    </VStack>
  );
});
