import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import type { PreAppliedPayment } from "vornix/features/mobile-pay/check/check-payments";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CardIcon } from "../card-form/card-icon";
import { activeMobilePay } from "../paying-store";
import { PaymentTile } from "./payment-tile";

const endingIn = (card: string, { cardNumber }: PreAppliedPayment) => (
  <Text>
    {`${card} ending in `}
    <Text fontWeight={600}>{cardNumber}</Text>
  </Text>
);

interface DeductionFace {
  /** Undefined for credit cards, which have the icon of their type. */
  iconName?: IconName;
  title: (payment: PreAppliedPayment) => ReactNode;
}

/** The types of payments, in the order in which they are listed. */
const faces = new Map<PreAppliedPayment["type"], DeductionFace>([
  ["OTHER", { iconName: "cash-icon", title: () => "Cash" }],
  ["GIFT_CARD", { iconName: "gift-card-coloured", title: (paid) => endingIn("Gift Card", paid) }],
  ["CREDIT_CARD", { title: (paid) => endingIn("Credit Card", paid) }],
  ["GOOGLEPAY", { iconName: "google-pay", title: () => "Google Pay" }],
  ["APPLEPAY", { iconName: "apple", title: () => "Apple Pay" }],
  ["PAYPAL", { iconName: "paypal", title: () => "PayPal" }],
]);

interface PreAppliedDeductionsProps {
  showMinusBeforePayment?: boolean;
}

/** Lists the payments that have been made on a check. */
export const PreAppliedDeductions = observer(function PreAppliedDeductions({
  showMinusBeforePayment,
}: PreAppliedDeductionsProps) {
  const payment = usePayment();
  const check = activeMobilePay(payment)?.checkModel;
  const payments = check?.preAppliedPayments.payments ?? [];
  return [...faces].flatMap(([type, face]) =>
    payments
      .filter((paid) => paid.type === type)
      .map((paid, index) => {
        const sum = toDollars(toCents(paid.amount) + toCents(paid.tipAmount));
        return (
          <PaymentTile
            amount={`${showMinusBeforePayment ? "-" : ""}${payment.showFormattedPrice(sum)}`}
            amountProps={{ variant: "preAppliedDeductionPrice" }}
            icon={
              face.iconName ? (
                <BrandIcon height={32} iconName={face.iconName} width={32} />
              ) : (
                <CardIcon type={paid.cardName} />
              )
            }
            key={`${type} ${String(index)}`}
            title={face.title(paid)}
          />
        );
      }),
  );
});
