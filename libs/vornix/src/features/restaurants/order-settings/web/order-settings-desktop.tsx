import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { DeliveryLine } from "./delivery-line";
import { OrderSettingsScreen } from "./order-settings-screen";
import { type OrderLine, useOrderLine } from "./use-order-line";

interface OrderSettingsDesktopProps {
  showDateTime: boolean;
}

/** The order's restaurant, type and time, for wide windows. */
const OrderSettingsDesktop = observer(function OrderSettingsDesktop({
  showDateTime,
}: OrderSettingsDesktopProps) {
  const order = useOrderLine(showDateTime);
  return (
    <HStack alignItems="center" px={4} py={2} space={4}>
      {order.isDelivered ? <DeliveryLine /> : <Place {...order} />}
      {order.hasTimeCell && (
        <>
          <Box bg="orderSettingsDivider" height="40px" width="1px" />
          <VStack>
            {order.hasTypeRow && <TypeRow {...order} />}
            {showDateTime && order.time ? <TimeRow {...order} /> : <Box boxSize="16px" />}
          </VStack>
        </>
      )}
    </HStack>
  );
});
export default OrderSettingsDesktop;

const Place = ({ isReadOnly, place, placeCaption, placePath, changePlace }: OrderLine) => (
  <Line alt="location" iconName="location">
    <VStack>
      {!isReadOnly && (
        <Text color="orderSettingsDesktop" variant="topPaddingText">
          {placeCaption}
        </Text>
      )}
      <OrderSettingsScreen
        href={placePath}
        isReadOnly={isReadOnly}
        onPress={changePlace}
        trackedAs={`desktop order settings | ${place}`}
      >
        {place}
      </OrderSettingsScreen>
    </VStack>
  </Line>
);

const TypeRow = ({ isReadOnly, typeLabel, changeType }: OrderLine) => (
  <Line alt="time" iconName="bag">
    {!isReadOnly && (
      <Text color="orderSettingsDesktop" variant="orderSettingsTypeText">
        Order Type:
      </Text>
    )}
    <OrderSettingsScreen isReadOnly={isReadOnly} onPress={changeType}>
      {typeLabel}
    </OrderSettingsScreen>
  </Line>
);

const TimeRow = ({ isReadOnly, time, changeTime }: OrderLine) => (
  <Line alt="time" iconName="clock">
    <OrderSettingsScreen isReadOnly={isReadOnly} onPress={changeTime}>
      {time}
    </OrderSettingsScreen>
  </Line>
);

interface LineProps {
  iconName: IconName;
  alt: string;
  children: ReactNode;
}

const Line = ({ children, ...icon }: LineProps) => (
  <HStack alignItems="center" space={2}>
    <BrandIcon {...icon} height={16} width={16} />
    {children}
  </HStack>
);
