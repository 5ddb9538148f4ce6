import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { AddressDetails } from "../card-form/address-details";
import { CardDetails } from "../card-form/card-details";
import { ConsentArea } from "../card-form/consent-area";
import { SecurityBanner } from "../card-form/security-banner";
import { PaymentMethodCard } from "./payment-method-card";
import { paymentOptionCardsDetails } from "./payment-options";

/** A selectable payment method. Selecting "Credit/Debit Card" shows the form for a new card. */
export const PaymentOption = observer(function PaymentOption({
  paymentOptionKey: type,
}: {
  paymentOptionKey: OnlinePaymentTypes;
}) {
  const payment = usePayment();
  const { assistText, paymentMethod, title } = paymentOptionCardsDetails[type];
  const isCard = type === OnlinePaymentTypes.CREDIT_CARD;
  const isDisabled =
    payment.isSelectedGiftCardsSufficient || (isCard && payment.isCCPaymentDisabled);
  const isSelected =
    !isDisabled &&
    payment.activePaymentTab === paymentMethod &&
    payment.activeOtherOptionTab === type;
  const hint = isSelected && assistText?.();
  const choose = () =>
    runInAction(() => {
      payment.activePaymentTab = paymentMethod;
      payment.activeOtherOptionTab = type;
    });
  return (
    <VStack space={2}>
      <Box
        bg="checkoutCardsBg"
        borderColor={isSelected ? "role.accent" : "weekDayBorderColor"}
        borderWidth={1}
        opacity={isDisabled ? 0.5 : 1}
        overflow="hidden"
        radiusValue={8}
        variant="borderRadiusValue"
      >
        <Pressable
          accessibilityLabel={title}
          aria-checked={isSelected}
          isDisabled={isDisabled}
          onPress={choose}
          role="radio"
        >
          <PaymentMethodCard isSelected={isSelected} paymentOptionKey={type} />
        </Pressable>
        {isCard && isSelected && <NewCard />}
      </Box>
      {hint ? (
        <Text
          aria-hidden
          color="mobilePaymentMethodAssistTextColor"
          fontSize={12}
          lineHeight={16}
          px={1}
        >
          {hint}
        </Text>
      ) : null}
      {isCard && isSelected && <InvalidCard />}
    </VStack>
  );
});

const NewCard = observer(function NewCard() {
  const part = { isSubmitClicked: usePayment().ccFormSubmitted };
  return (
    <VStack pb={5} pt={1} px={4} space={5} variant="myAccount_add_edit_credit_card_wrapper">
      <SecurityBanner />
      <CardDetails {...part} />
      <AddressDetails {...part} />
      <ConsentArea source={CreditCardFlowSource.PAYMENT} />
    </VStack>
  );
});

/** Shown if the card has a token, but its form is invalid. */
const InvalidCard = observer(function InvalidCard() {
  const { isValid, paymentToken } = usePayment().creditCardInfo;
  if (isValid || !paymentToken) return null;
  return (
    <Text color="role.error" fontSize={12} px={1}>
      Credit / Debit Card Details are Invalid
    </Text>
  );
});
