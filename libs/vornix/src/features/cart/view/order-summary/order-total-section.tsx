import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import type { OrderConfirmationModel } from "vornix/features/orders/confirmation/order-confirmation-model";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { FeesInfo } from "./fees-info";
import { paymentLine } from "./payment-line";
import { TotalItem } from "./total-item";

export type OrderPrices = Partial<OrderConfirmationModel["priceInfo"]>;

interface OrderTotalSectionProps {
  priceInfo: OrderPrices;
  /** Defaults to the order type in the confirmation store. */
  orderType?: number;
  fromOrderHistory?: boolean;
  orderNumber?: string;
  /** With `fromOrderHistory`, reads the payments from the curbside store. */
  showCurbsideDetails?: boolean;
}

/** The prices of an order, and its payments. */
export const OrderTotalSection = observer(function OrderTotalSection(
  props: OrderTotalSectionProps,
) {
  const { priceInfo, fromOrderHistory } = props;
  const isNarrow = useIsNarrow();
  const { common, orderConfirmation } = useStore();
  const write = usePriceWriter(fromOrderHistory);
  const payments = usePayments(props);

  const orderType =
    props.orderType ?? orderConfirmation?.orderConfirmationModel.orderInfo.orderType;
  const isToGoDelivery = orderType === ORDER_TYPES.TOGO_DELIVERY;
  const { couponCode, couponDiscount, deliveryFee, orderTotal, tax, serviceFee } = priceInfo;
  const isDeliveredFree = Boolean(couponCode && common.getIsFreeDeliveryApplicable(couponCode));
  const line = (name: string, amount: number | null | undefined, more = {}) =>
    amount ? (
      <TotalItem amount={write(amount)} fromOrderHistory={fromOrderHistory} name={name} {...more} />
    ) : null;
  return (
    <Box>
      {line(t("label.subtotal"), priceInfo.subtotal)}
      {line(t("label.baggingfee"), priceInfo.bagFee)}
      {line(t("label.delivery_fee"), deliveryFee, { isStruckOut: isDeliveredFree })}
      {isToGoDelivery &&
        line("Taxes and Fees", priceInfo.taxesAndFees, {
          children: <FeesInfo serviceFee={write(serviceFee)} tax={write(tax)} />,
        })}
      {line(t("label.mobilepay.add_gratutity"), priceInfo.gratuity)}
      {!isToGoDelivery && line(t("label.taxes"), tax)}
      {line(t("label.coupon_code_applied"), couponDiscount, {
        amount: `- ${write(couponDiscount)}`,
      })}
      {fromOrderHistory && <Rule />}
      {orderTotal ? (
        <HStack alignItems="center" justifyContent="space-between" my={2}>
          <Text fromOrderHistory={fromOrderHistory} variant="confirmationOrderTotalLabel">
            {t("label.total")}
          </Text>
          <Text fromOrderHistory={fromOrderHistory} variant="confirmationOrderTotal">
            {write(orderTotal)}
          </Text>
        </HStack>
      ) : null}
      {(isNarrow || fromOrderHistory) && <Rule />}
      <Text fromOrderHistory={fromOrderHistory} mb={1} variant="confirmationPaymentDetailsTitle">
        {t("orderconf-pay-details-lbl")}
      </Text>
      {payments.map((payment, index) => {
        const described = paymentLine(payment);
        return (
          described && (
            <TotalItem
              key={String(index)}
              amount={write(payment.amount)}
              fromOrderHistory={fromOrderHistory}
              {...described}
            />
          )
        );
      })}
    </Box>
  );
});

const Rule = () => <Divider bg="orderConfirmationDivider" my={2} />;

function usePriceWriter(fromOrderHistory = false) {
  const { menuList, orderConfirmation } = useStore();
  return (amount: number | null | undefined): string => {
    const isPlaced = orderConfirmation || fromOrderHistory;
    if (isPlaced) return menuList?.menuListModel.showFormattedPriceForOrderHistory(amount) ?? "";
    return menuList?.menuListModel.formatPrice(amount ?? 0) ?? "";
  };
}

function usePayments({ fromOrderHistory, showCurbsideDetails }: OrderTotalSectionProps) {
  const { curbside, menuList, orderConfirmation } = useStore();
  const payments = !fromOrderHistory
    ? orderConfirmation?.orderConfirmationModel.getPaymentDetails
    : showCurbsideDetails
      ? curbside?.curbsideModel.orderSummary?.order?.paymentDetails
      : menuList?.orderHistoryModel.getPaymentDetails();
  return payments ?? [];
}
