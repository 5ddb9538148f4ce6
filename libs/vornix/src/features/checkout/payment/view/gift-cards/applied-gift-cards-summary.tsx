import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import type { GiftCardEntry } from "../../cards/gift-card-entry";

/** Lists what each gift card pays, and the amount that remains. */
export const AppliedGiftCardsSummary = observer(function AppliedGiftCardsSummary() {
  const { appliedGiftCards } = usePayment();
  const { appAttributes } = useStore().common;
  if (!appliedGiftCards.length || !appAttributes?.isDisplayGCPaymentOption) return null;
  return (
    <VStack bg="role.panel" p={4} radiusValue={8} space={2} variant="borderRadiusValue">
      <Text color="role.text" fontSize={14} fontWeight={500}>
        {`${appliedGiftCards.length} Gift Card(s) Applied`}
      </Text>
      {appliedGiftCards.map((entry) => (
        <AppliedGiftCard entry={entry} key={entry.card.giftCardNumber} />
      ))}
      <OutstandingAmount />
    </VStack>
  );
});

function AppliedGiftCard({ entry }: { entry: GiftCardEntry }) {
  const payment = usePayment();
  const { card, isSavedCard, amountUsed } = entry;
  return (
    <HStack alignItems="center" space={2}>
      <Text color="role.body" flexShrink={1} fontSize={14}>
        {`Ending With ${card.giftCardNumber.slice(-4)}`}
      </Text>
      {!isSavedCard && (
        <>
          <Box bg="role.line" height="14px" width="1px" />
          <Pressable onPress={() => payment.removeGiftCard(entry)} {...extraTouchArea(8)}>
            <Text color="secondary.300" fontSize={14} fontWeight={500}>
              Remove
            </Text>
          </Pressable>
        </>
      )}
      <Text color="role.text" flexGrow={1} fontSize={14} fontWeight={500} textAlign="right">
        {`-\u00a0$${amountUsed.toFixed(2)}`}
      </Text>
    </HStack>
  );
}

const accounts: Partial<Record<OnlinePaymentTypes, string>> = {
  [OnlinePaymentTypes.PAYPAL]: "PayPal Account",
  [OnlinePaymentTypes.APPLE_PAY]: "Apple Pay Account",
  [OnlinePaymentTypes.GOOGLE_PAY]: "Google Pay Account",
};

const OutstandingAmount = observer(function OutstandingAmount() {
  const payment = usePayment();
  if (!payment.isAnyGiftCardSelected || payment.isSelectedGiftCardsSufficient) return null;
  const { activeOtherOptionTab, selectedGCRemainingBal } = payment;
  const isValid = payment.isValid && !payment.lacksChoice;
  const account = accounts[activeOtherOptionTab] ?? "Credit/Debit Card";
  return (
    <Text accessibilityLiveRegion="polite" color="role.body" fontSize={13} lineHeight={18} mt={1}>
      {isValid
        ? "The outstanding amount of "
        : "Please apply another payment method for the outstanding amount of "}
      <Text color="role.text" fontWeight={700}>
        {`$${Math.abs(selectedGCRemainingBal).toFixed(2)}`}
      </Text>
      {isValid && ` will be charged from your ${account}.`}
    </Text>
  );
});
