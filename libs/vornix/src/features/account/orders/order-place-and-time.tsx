import moment from "moment";
import type { ReactNode } from "react";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { IconName } from "vornix/assets/icon-names";
import { addressLines } from "vornix/features/restaurants/search/card/restaurant-address";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CardLayout } from "vornix/widgets/small/card-layout";
import { cardShadow } from "../card-shadow";

const { TOGO_DELIVERY, CATERING_DELIVERY } = ORDER_TYPES;

interface OrderPlaceAndTimeProps {
  order: CommerceOrder;
  restaurantName?: string;
}

export function OrderPlaceAndTime({ order, restaurantName }: OrderPlaceAndTimeProps) {
  const { restaurantAddres: contactDetail, orderType } = order;
  const isPhoneApp = useIsPhoneApp();
  return (
    <CardLayout
      style={cardShadow}
      alignItems="flex-start"
      bg="orderHistoryCardLayoutBackgroundColor"
      direction="row"
      mx={4}
      my={0}
      p={4}
      space={3}
    >
      <Half icon="mobile-location">
        <Text variant="order_history_details_order_from_text">{"Order From"}</Text>
        <Text variant="order_history_details_restaurant_name_text">{restaurantName}</Text>
        {contactDetail?.address && (
          <Text variant="order_history_details_restaurant_address_text">
            {addressLines({ contactDetail }).join(isPhoneApp ? " " : "\n")}
          </Text>
        )}
      </Half>
      {orderType !== TOGO_DELIVERY && (
        <Half icon="pickup-time-clock-themed">
          <Text variant="order_history_details_pickup_time_text">
            {orderType === CATERING_DELIVERY ? "Delivery Time" : "Pickup Time"}
          </Text>
          <Moment date={order.deliveryDate} time={order.deliveryTime} />
          <Moment date={order.pickupDate} time={order.pickupTime} />
        </Half>
      )}
    </CardLayout>
  );
}

const Half = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <HStack flex={1} space={2}>
    <BrandIcon alt="" height={20} iconName={icon} width={20} />
    <VStack flex={1}>{children}</VStack>
  </HStack>
);

const Moment = ({ date, time }: { date?: string; time?: string }) =>
  date ? (
    <Text variant="order_history_details_pickup_time_desc">
      {moment(date, "MM/DD/YYYY").format("MMM D, YYYY")}
      {"\n"}
      {moment(time, "hh:mm A").format("h:mm A")}
    </Text>
  ) : null;
