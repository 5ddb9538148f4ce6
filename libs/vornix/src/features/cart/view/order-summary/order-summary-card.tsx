import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { CardLayout } from "vornix/widgets/small/card-layout";
import { BreadSticksBanner } from "../bread/bread-sticks-banner";
import { CartItem } from "../item-row/cart-item";
import { type OrderPrices, OrderTotalSection } from "./order-total-section";
import { PastOrderInstructions } from "./past-order-instructions";
import { SpecialInstructions } from "./special-instructions";

interface OrderSummaryCardProps {
  cartItems?: CartItemRow[];
  /** Instructions and other notes on the order. */
  items?: { title: string; subTitle: string }[];
  breadStickItems?: BreadSticksModel["breadStickItems"];
  totalBreadCount?: number;
  priceInfo?: OrderPrices;
  orderType?: number;
  fromOrderHistory?: boolean;
  orderNumber?: string;
  /** With `fromOrderHistory`, reads the payments from the curbside store. */
  showCurbsideDetails?: boolean;
  /** Contains the order whose instructions are shown with `fromOrderHistory`. */
  orderDetail?: Pick<LastOrder, "order"> | null;
  /** Removes the card's right margin. */
  addCustomStyles?: boolean;
}

/**
 * The content of a placed order. In narrow windows, only its lines, unless `fromOrderHistory` is
 * set.
 */
export function OrderSummaryCard(props: OrderSummaryCardProps) {
  const { cartItems = [], fromOrderHistory, priceInfo = {}, orderType } = props;
  const isNarrow = useIsNarrow();
  const lines = (
    <VStack space={5}>
      {cartItems.map((line) => (
        <CartItem key={line.id} cartItem={line} hideBottomControls id={line.id} inOrderDetails />
      ))}
    </VStack>
  );
  if (fromOrderHistory) {
    const { orderNumber, showCurbsideDetails } = props;
    return (
      <VStack space={4}>
        {lines}
        <PastOrderInstructions order={props.orderDetail?.order} />
        <OrderTotalSection
          fromOrderHistory={fromOrderHistory}
          orderNumber={orderNumber}
          orderType={orderType}
          priceInfo={priceInfo}
          showCurbsideDetails={showCurbsideDetails}
        />
      </VStack>
    );
  }
  if (isNarrow) return lines;
  return (
    <CardLayout
      bg="podBackground"
      mr={props.addCustomStyles ? 0 : 5}
      p={5}
      space={4}
      variant="confirmationCardLayout"
    >
      {/* `p={0}` overrides the padding that some themes give this title. */}
      <Text p={0} variant="confirmationOrderDetailsTitle">
        {t("orderconf-order-details-lbl")}
      </Text>
      {lines}
      {(props.items ?? []).map((item) => (
        <SpecialInstructions key={item.title} style="orderConfirmation" {...item} />
      ))}
      <Divider bg="orderConfirmationDivider" />
      <BreadSticksBanner
        breadStickItems={props.breadStickItems}
        pageName="confirmation"
        totalBreadCount={props.totalBreadCount}
      />
      <OrderTotalSection orderType={orderType} priceInfo={priceInfo} />
    </CardLayout>
  );
}
