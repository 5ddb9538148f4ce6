import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CardIcon } from "../card-form/card-icon";

/** The amount to pay, and the type of the selected card. Hidden if nothing is left to pay. */
export const ToPayBottomSnackBar = observer(function ToPayBottomSnackBar() {
  const payment = usePayment();
  if (payment.isSelectedGiftCardsSufficient) return null;
  const { selectedCreditCard, creditCardInfo, activeOtherOptionTab } = payment;
  const isNewCard = activeOtherOptionTab === OnlinePaymentTypes.CREDIT_CARD;
  const cardType =
    selectedCreditCard?.card.creditCardType ??
    (isNewCard ? creditCardInfo.numberValidationInfo.card.type : "");
  const isPartlyPaid = payment.isAnyGiftCardSelected || payment.amountPaid > 0;
  return (
    <HStack
      alignItems="center"
      height="56px"
      justifyContent="space-between"
      px={4}
      variant="snackBar"
    >
      <HStack alignItems="center" space={2}>
        {cardType ? <CardIcon type={cardType} /> : null}
        <Text variant="snackBarText">{isPartlyPaid ? "To Pay" : "Total"}</Text>
      </HStack>
      <Text variant="snackBarPrice">{payment.showFormattedPrice(payment.toPay)}</Text>
    </HStack>
  );
});
