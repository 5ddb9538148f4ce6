import { observer } from "mobx-react-lite";
import moment from "moment";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { useStore } from "vornix/core/use-store";
import { OrderSummaryCard } from "vornix/features/cart/view/order-summary/order-summary-card";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { CardLayout } from "vornix/widgets/small/card-layout";
import { cardShadow } from "../card-shadow";
import { NoOrder } from "./no-order";
import { type OrderActions, OrderButton } from "./order-button";
import { OrderPlaceAndTime } from "./order-place-and-time";
import { pastOrderPrices } from "./past-order-prices";

export interface OrderHistoryDetailsProps extends OrderActions {
  /** Both default to those of the order that the guest has chosen from the list. */
  orderNumber?: string;
  restaurantName?: string;
  /** Shows the order of the curbside store instead of one from the history. */
  isCurbside?: boolean;
}

export const OrderHistoryDetailsComponent = observer(function OrderHistoryDetailsComponent(
  props: OrderHistoryDetailsProps,
) {
  const { isCurbside = false, onReorder, onTrackOrder } = props;
  const { curbside, user } = useStore();
  const { orderHistoryModel } = useMenuList();
  const { orderHistoryDetails: chosen } = user.userProfileModel;
  const orderNumber = props.orderNumber ?? chosen?.orderNumber;
  const summary = isCurbside
    ? curbside?.curbsideModel.orderSummary
    : orderHistoryModel.currentOrderHistoryItemSummary;
  const order = summary?.order;
  return (
    <Box bg="orderHistoryDetailsBGColor" flex={1}>
      {order ? (
        <>
          <ScrollView
            contentContainerStyle={{ paddingBottom: 24, paddingTop: 20 }}
            flex={1}
            showsVerticalScrollIndicator={false}
          >
            <VStack space={4}>
              <Heading
                orderNumber={orderNumber}
                placedAt={isCurbside ? order.submittedDate : chosen?.submittedDate}
              />
              <OrderPlaceAndTime
                order={order}
                restaurantName={props.restaurantName ?? chosen?.restaurantName}
              />
              <Text px={5} variant="order_history_details_your_order_text">
                {"Your Order"}
              </Text>
              <Dishes
                isCurbside={isCurbside}
                order={order}
                orderNumber={orderNumber}
                summary={summary}
              />
            </VStack>
          </ScrollView>
          <OrderButton
            isCurbside={isCurbside}
            onReorder={onReorder}
            onTrackOrder={onTrackOrder}
            order={order}
          />
        </>
      ) : (
        <NoOrder isCurbside={isCurbside} orderNumber={orderNumber} />
      )}
    </Box>
  );
});

interface HeadingProps {
  orderNumber?: string;
  placedAt?: number;
}

const Heading = observer(({ orderNumber, placedAt }: HeadingProps) => {
  const brandName = useBrandName();
  return (
    <HStack alignItems="center" px={5} space={3} variant="orderHistoryDetails_basicDetails_HStack">
      <BrandImage alt="" fileName="green-bg-tick" height="30px" width="30px" />
      <VStack flex={1}>
        <Text flex={0} mx={0} variant="order_history_details_text">
          {`Your ${brandName} Order `}
          <Text variant="order_history_details_order_number_text">{`#${orderNumber}`}</Text>
        </Text>
        {placedAt ? (
          <Text variant="order_history_details_text2">
            {`Placed on ${moment(placedAt).format("MMM D, YYYY, h:mm a")}`}
          </Text>
        ) : null}
      </VStack>
    </HStack>
  );
});

interface DishesProps {
  order: CommerceOrder;
  orderNumber?: string;
  isCurbside: boolean;
  summary?: LastOrder | null;
}

const Dishes = observer(({ order, orderNumber, isCurbside, summary }: DishesProps) => (
  <CardLayout bg="orderHistoryCardLayoutBackgroundColor" mx={4} my={0} p={4} style={cardShadow}>
    <OrderSummaryCard
      cartItems={useMenuList().cartModel.getCartItemsFromCommerceItems(order.commerceItems)}
      fromOrderHistory
      orderDetail={summary}
      orderNumber={orderNumber}
      orderType={order.orderType}
      priceInfo={pastOrderPrices(order)}
      showCurbsideDetails={isCurbside}
    />
  </CardLayout>
));
