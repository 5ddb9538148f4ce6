import { observer } from "mobx-react-lite";
import moment from "moment";
import type { ProfileOrder } from "vornix/api/types/user-types";
import { EmptyScreen } from "vornix/features/menu/browse/reorder/reorder-prompts";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { withoutNulls } from "vornix/foundation/lists";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { FlatList } from "vornix/ui/elements/flat-list";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { OrderHistoryItemCard } from "./order-history-item-card";

const { CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;

export const OrderHistory = observer(function OrderHistory() {
  const { orderHistoryModel } = useMenuList();
  const { userProfileOrders, recentOrderBasicDetails, previousOrdersBasicDetails } =
    orderHistoryModel;
  const bg = useIsNarrow() ? "mobileOrderHistoryBackgroundColor" : "webOrderHistoryBackgroundColor";
  if (!userProfileOrders?.length) {
    return (
      <Box bg={bg} flex={1}>
        <EmptyScreen />
      </Box>
    );
  }
  return (
    <FlatList
      bg={bg}
      contentContainerStyle={{ paddingHorizontal: 8, paddingVertical: 12 }}
      data={[...withoutNulls([recentOrderBasicDetails]), ...previousOrdersBasicDetails]}
      flex={1}
      initialNumToRender={10}
      keyExtractor={({ id }, index) => `${id}${index}`}
      maxToRenderPerBatch={8}
      renderItem={drawOrder}
      showsVerticalScrollIndicator={false}
      windowSize={15}
    />
  );
});

function drawOrder({ item: order }: { item: ProfileOrder }) {
  const items = order.items ?? [];
  const { orderType } = order;
  const isDelivered = orderType === CATERING_DELIVERY || orderType === TOGO_DELIVERY;
  const [date, time] = isDelivered
    ? [order.deliveryDate, order.deliveryTime]
    : [order.pickupDate, order.pickupTime];
  return (
    <OrderHistoryItemCard
      imagesStack={withoutNulls(items.map(({ productLargeImageUrl }) => productLargeImageUrl))}
      orderId={order.orderId}
      orderNumber={order.orderNumber}
      orderPrice={String(order.amount ?? "")}
      orderTitle={items.map(({ productDisplayName }) => productDisplayName).join(", ")}
      pickupDate={moment(date, "MM/DD/YYYY").format("MMM D, YYYY")}
      pickupTime={moment(time, "hh:mm A").format("h:mm A")}
      restaurantName={order.restaurantName}
      submittedDate={order.submittedDate}
    />
  );
}
