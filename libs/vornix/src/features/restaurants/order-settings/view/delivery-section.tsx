import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface DeliverySectionProps {
  /** The name of the restaurant that prepares the order. */
  deliveryOrPickupLocationName?: string;
  /** The address may contain line breaks. */
  deliveryAddress: string;
  onClose: () => void;
}

/** The address and the restaurant of a delivery order. */
export const DeliverySection = observer(function DeliverySection(props: DeliverySectionProps) {
  const { deliveryOrPickupLocationName = "", deliveryAddress, onClose } = props;
  const { platformUtil, user } = useStore();
  const { appAttributes, orderSettingsModel } = useMenuList();
  const editAddress = () => {
    orderSettingsModel.showTimeSidebar = false;
    user.analyticsModel.isEditDelivery = true;
    onClose();
    platformUtil.navigateToRoute("/delivery/togo-delivery-address");
  };
  const brand = appAttributes?.concept?.conceptCodeDesc;
  return (
    <VStack space={3}>
      <Text fontSize={18} variant="title">
        Delivery Details
      </Text>
      <Card
        action={
          <TrackComp dataLinkInfo="cart|ordertype switch modal|togo delivery address edit cta">
            <Pressable accessibilityRole="link" hitSlop={14} onPress={editAddress}>
              <Text color="secondary.300" underline variant="togoDeliveryOrderSettingsEditCTAText">
                Edit
              </Text>
            </Pressable>
          </TrackComp>
        }
        text={deliveryAddress}
        title="Delivery Address"
      />
      <Card
        text={`${brand}, ${deliveryOrPickupLocationName}\n${orderSettingsModel.deliveryRestaurantAddress}`}
        title="Delivery From"
      />
    </VStack>
  );
});

export const Card = ({
  title,
  action,
  text,
}: {
  title: string;
  action?: ReactNode;
  text: string;
}) => (
  <Box
    bg="orderSettingsCardsBackgroundColor"
    borderColor="themeSectionSeparator"
    borderWidth={1}
    p={3}
    radiusValue={6}
    space={1}
    variant="borderRadiusValue"
  >
    <HStack justifyContent="space-between">
      <Text color="role.text" fontWeight={600}>
        {title}
      </Text>
      {action}
    </HStack>
    <Text color="togoDeliveryTextGrey">{text}</Text>
  </Box>
);
