import { observer } from "mobx-react-lite";
import { briefLabel } from "vornix/features/cart/times/time-labels";
import { withNonBreakingSpace } from "vornix/foundation/dates";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { OrderSettingsScreen } from "./order-settings-screen";
import { type OrderLine, useOrderLine } from "./use-order-line";

interface OrderSettingsMobileProps {
  showDateTime: boolean;
}

/** The order's restaurant, type and time, for narrow windows. */
const OrderSettingsMobile = observer(function OrderSettingsMobile({
  showDateTime,
}: OrderSettingsMobileProps) {
  const order = useOrderLine(showDateTime);
  return (
    <Box minHeight="80px" overflow="hidden">
      <BrandBackdrop fileName="order-settings-bg-texture-one" resizeMode="repeat" />
      <HStack alignItems="center" flex={1} px={4} py={2} space={3}>
        <Place {...order} />
        {order.hasTimeCell && (
          <>
            <Box bg="orderSettingsDividerMobile" height="48px" width="1px" />
            <VStack flex={1} space={1}>
              {order.hasTypeRow && <TypeRow {...order} />}
              {showDateTime && order.time !== "" && <TimeRow {...order} />}
            </VStack>
          </>
        )}
      </HStack>
    </Box>
  );
});
export default OrderSettingsMobile;

const Place = ({ isReadOnly, place, placeCaption, placePath, changePlace }: OrderLine) => (
  <HStack alignItems="center" flex={1} space={2}>
    <BrandIcon alt="location" height={16} iconName="location" width={16} />
    <VStack flex={1}>
      {!isReadOnly && (
        <Text color="orderSettingsMobile" variant="orderTypeText">
          {placeCaption}
        </Text>
      )}
      <OrderSettingsScreen
        fontSize={isReadOnly ? 13 : undefined}
        href={placePath}
        isReadOnly={isReadOnly}
        noOfLines={1}
        onPress={changePlace}
        trackedAs="mobile order settings | CHANGE LOCATION"
      >
        {place}
      </OrderSettingsScreen>
    </VStack>
  </HStack>
);

const trackedAs = "mobile order date and time | show time sidebar";

const TypeRow = ({ isReadOnly, typeLabel, changeType }: OrderLine) => (
  <HStack alignItems="center" flexWrap="wrap" space={1}>
    {!isReadOnly && (
      <Text color="orderSettingsMobile" flexShrink={0} variant="orderTypeText">
        Order Type:
      </Text>
    )}
    <OrderSettingsScreen
      isReadOnly={isReadOnly}
      noOfLines={1}
      onPress={changeType}
      trackedAs={trackedAs}
    >
      {typeLabel}
    </OrderSettingsScreen>
  </HStack>
);

const TimeRow = ({ isReadOnly, time, changeTime }: OrderLine) => (
  <HStack alignItems="center" space={2}>
    <BrandIcon alt="time" height={16} iconName="clock" width={16} />
    <OrderSettingsScreen
      isReadOnly={isReadOnly}
      noOfLines={2}
      onPress={changeTime}
      textAlign="left"
      trackedAs={trackedAs}
    >
      {isReadOnly ? time : withNonBreakingSpace(briefLabel(time))}
    </OrderSettingsScreen>
  </HStack>
);
