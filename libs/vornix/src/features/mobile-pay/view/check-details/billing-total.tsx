import { observer } from "mobx-react-lite";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import { useMobilePay } from "../../use-mobile-pay";

/** The check's subtotal, tax and total. */
export const BillingTotal = observer(function BillingTotal() {
  const { checkModel, payment } = useMobilePay();
  const { tax, gratuityAlreadyPaid } = payment.orderPriceInfo ?? {};
  const total =
    toCents(payment.remainingOrderTotal) +
    toCents(checkModel.preAppliedPayments.cumulativeAmount) +
    toCents(gratuityAlreadyPaid);
  return (
    <VStack alignItems="flex-end" space={2}>
      <BillingTile amount={checkModel.subtotalOnPrintedCheck} label="Subtotal" />
      <BillingTile amount={Number(tax ?? 0)} label="Sales Tax" />
      <BillingTile
        amount={toDollars(total)}
        label="Total"
        textProps={{ fontSize: 24, fontWeight: 500, lineHeight: 30 }}
      />
      <Text color="role.muted" fontSize={13}>
        (Does not include Gratuity)
      </Text>
    </VStack>
  );
});

interface BillingTileProps {
  label: string;
  amount: number;
  textProps?: TextProps;
}

const BillingTile = ({ label, amount, textProps }: BillingTileProps) => (
  <HStack space={4}>
    <Text textAlign="right" variant="cdBillingTileText" {...textProps}>
      {label}
    </Text>
    <Text minW="88px" textAlign="right" variant="cdBillingTileText" {...textProps}>
      {amount.toFixed(2)}
    </Text>
  </HStack>
);
