/*
 * Lists the complete order from the store in a column of 35% width, which fills the row beside the
 * 65% that the page gives to its cards.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { OrderSummaryCard } from "vornix/features/cart/view/order-summary/order-summary-card";
import { Box } from "vornix/ui/elements/box";

/** The ordered dishes and their price, shown beside the cards in wide windows of the site. */
export const OrderInFull = observer(function OrderInFull() {
  const { orderConfirmation } = useStore();
  // Without this data nothing is rendered, so the column's place in the row stays empty.
  if (!orderConfirmation) return null;
  const { breadSticksModel, orderConfirmationModel: model } = orderConfirmation;
  return (
    <Box mt={16} pr={5} width="35%">
      <OrderSummaryCard
        breadStickItems={breadSticksModel.breadStickItems}
        cartItems={model.cartItems}
        items={model.orderInfo.items}
        orderType={model.orderInfo.orderType}
        priceInfo={model.priceInfo}
        totalBreadCount={breadSticksModel.totalBreadCount}
      />
    </Box>
  );
});
