import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Alert } from "vornix/ui/overlay/alert";
import { useScrollTarget } from "vornix/widgets/scrollers/scroll-targets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { AddGiftCardActionSheet } from "../gift-cards/add-gift-card-action-sheet";
import { GiftCards } from "../gift-cards/gift-cards";
import { CreditDebitCards } from "../saved-cards/credit-debit-cards";
import { OtherPaymentMethods } from "./other-payment-methods";

/**
 * The payment methods for an order or a check: gift cards and saved cards first, then all others.
 */
export const PaymentMethods = observer(function PaymentMethods() {
  const payment = usePayment();
  const { isLoggedIn } = useStore().user;
  const [isAddingGiftCard, setIsAddingGiftCard] = useState(false);
  const place = useScrollTarget("paymentMethods");
  const { allowedPaymentMethods, isCCPaymentDisabled } = payment;
  const isOnline = ["BOTH", "PAY_ONLINE"].includes(allowedPaymentMethods);
  const hasOwnCards =
    payment.creditCards.length > 0 && payment.giftCards.some(({ isSavedCard }) => isSavedCard);
  return (
    <VStack
      onLayout={({ nativeEvent }) => payment.setErrorsYPosition("cvvError", nativeEvent.layout.y)}
      px={4}
      py={5}
      ref={place}
      space={4}
    >
      {isCCPaymentDisabled && !isLoggedIn && <UnableToProcessCreditDebitCardError />}
      <Text color="role.heading" fontSize={20} role="heading" variant="title">
        Payment Methods
      </Text>
      {isOnline && payment.isGiftCardPaymentEnabled && (
        <GiftCards openGiftCardModal={() => setIsAddingGiftCard(true)} />
      )}
      <AddGiftCardActionSheet
        fromCheckout
        isOpen={isAddingGiftCard}
        onClose={() => setIsAddingGiftCard(false)}
      />
      {isOnline && <CreditDebitCards />}
      {isCCPaymentDisabled && isLoggedIn && <UnableToProcessCreditDebitCardError />}
      {hasOwnCards && (
        <Text role="heading" variant="paymentMethodsText">
          Other Payment Methods
        </Text>
      )}
      <OtherPaymentMethods />
      <Divider bg="paymentMethodDividerBackgroundColor" mt={2} />
    </VStack>
  );
});

/** Shown while card payment is disabled. Other payment methods still work. */
export const UnableToProcessCreditDebitCardError = () => (
  <Alert bg="themeErrorColor" radiusValue={8} variant="borderRadiusValue">
    <BrandIcon height={20} iconName="exclamation" width={20} />
    <Text color="themeErrorTextColor" flex={1} fontSize={14} lineHeight={20}>
      {outOfOrder}
    </Text>
  </Alert>
);

const outOfOrder =
  "Unfortunately, We are unable to process Credit / Debit Card Payments right now. Please use any other Payment Methods.";
