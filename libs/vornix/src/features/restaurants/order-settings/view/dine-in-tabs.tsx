import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { dayLabel } from "./day-label";
import { openRestaurantChoice } from "./open-restaurant-choice";

/** The tab for the current dine-in order, with its restaurant and day. */
export const OATab = observer(function OATab({ onClose }: { onClose: () => void }) {
  const { platformUtil } = useStore();
  const { orderSettingsModel, timeModel } = useMenuList();
  const { currentRestaurant, deliveryOrPickupLocationName } = orderSettingsModel;
  const change = () => {
    onClose();
    openRestaurantChoice(platformUtil, currentRestaurant);
  };
  return (
    <VStack space={4}>
      <Text fontSize={18} role="heading" variant="title">
        Order Ahead For Dine In
      </Text>
      <Pressable
        alignItems="center"
        borderColor="mobileOrderSettingsOptionStackBorderColor"
        borderWidth={1}
        direction="row"
        onPress={change}
        p={3}
        radiusValue={6}
        space={3}
        variant="borderRadiusValue"
      >
        <BrandIcon height={20} iconName="location-pin-brandcolor" width={20} />
        <Box flex={1}>
          <Text color="role.muted" fontSize="xs">
            Location
          </Text>
          <Text color="role.text">{deliveryOrPickupLocationName}</Text>
          <Text color="role.muted">{currentRestaurant?.address?.address1}</Text>
        </Box>
        <Text color="secondary.300" fontWeight={500}>
          Change
        </Text>
      </Pressable>
      <HStack alignItems="center" bg="menuItemCardBg" minHeight="48px" px={3} space={3}>
        <BrandIcon height={20} iconName="calendar" width={20} />
        <Text color="role.text">{dayLabel(timeModel)}</Text>
      </HStack>
    </VStack>
  );
});

/** The tab that explains what happens if the order becomes a pickup. */
export const PickupTab = () => (
  <VStack space={4}>
    <Text color="role.body">
      {t(
        "text.oa_pickup_switch_unfinished",
        "Your cart contains an unfinished order and you are attempting to change your order type",
      )}
    </Text>
    <Text color="role.body">
      {t(
        "text.oa_pickup_switch_inprogress",
        "If you have an order in progress, your cart will be cleared and start a new order as some menu items may not be available",
      )}
    </Text>
    <Text color="role.text" fontWeight={500}>
      {t("text.oa_pickup_switch_question", "Would you like to switch your order type to Pickup?")}
    </Text>
  </VStack>
);
