import { observer } from "mobx-react-lite";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import { PaymentTile } from "vornix/features/checkout/payment/view/summary/payment-tile";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { useMobilePay } from "../../use-mobile-pay";

export const CheckSummary = observer(function CheckSummary() {
  const { payment } = useMobilePay();
  const { rawSubTotal, tax, gratuityAlreadyPaid } = payment.orderPriceInfo ?? {};
  const { couponDiscount } = payment.couponModel;
  const write = (amount?: number | null) => payment.showFormattedPrice(amount);
  const total = toDollars(toCents(payment.orderTotal) + toCents(gratuityAlreadyPaid));
  return (
    <VStack space={1}>
      <Text mb={2} role="heading" variant="checkSummaryTitle">
        Check Summary
      </Text>
      <Row amount={write(rawSubTotal)} title="Subtotal" />
      {couponDiscount !== null && <Row amount={`-${write(couponDiscount)}`} title="Discount" />}
      <Row amount={write(tax)} title="Tax" />
      {Number(gratuityAlreadyPaid) > 0 && (
        <Row amount={write(gratuityAlreadyPaid)} title="Gratuity" />
      )}
      <Row amount={write(total)} title="Total" variant="totalPriceText" />
    </VStack>
  );
});

interface RowProps {
  title: string;
  amount: string;
  variant?: VariantName;
}

const Row = ({ title, amount, variant }: RowProps) => (
  <PaymentTile
    amount={amount}
    amountProps={{ variant: variant ?? "checkSummaryPriceText" }}
    title={title}
    titleProps={{ variant: variant ?? "checkSummaryBodyText" }}
  />
);
