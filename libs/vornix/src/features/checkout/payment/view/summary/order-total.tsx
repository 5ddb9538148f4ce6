import { observer } from "mobx-react-lite";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { VStack } from "vornix/ui/elements/stack";
import { activeMobilePay } from "../paying-store";
import { PaymentTile } from "./payment-tile";
import { PreAppliedDeductions } from "./pre-applied-deductions";

/**
 * The total. For a check that is partly paid, also lists the earlier payments and the amount due.
 */
export const OrderTotal = observer(function OrderTotal() {
  const payment = usePayment();
  const check = activeMobilePay(payment)?.checkModel;
  const { orderTotalIncludingGratuity: due, orderPriceInfo } = payment;
  const paid = check?.preAppliedPayments.cumulativeAmount ?? 0;
  const whole = toCents(due) + toCents(paid) + toCents(orderPriceInfo?.gratuityAlreadyPaid);
  const line = (title: string, amount: number) => (
    <PaymentTile
      amount={payment.showFormattedPrice(amount)}
      amountProps={{ variant: "paymentTilePrice" }}
      title={title}
      titleProps={{ variant: "paymentTileTitle" }}
    />
  );
  const isPartlyPaid = payment.isAnyGiftCardSelected || payment.amountPaid !== 0;
  return (
    <VStack px={4} py={4} space={2}>
      {line("Total", paid > 0 ? toDollars(whole) : due)}
      {check && <PreAppliedDeductions showMinusBeforePayment />}
      {paid > 0 && line(isPartlyPaid ? "Amount Due" : "Total", due)}
    </VStack>
  );
});
