import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { AddGiftCardActionSheet } from "vornix/features/checkout/payment/view/gift-cards/add-gift-card-action-sheet";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TryAgain } from "vornix/widgets/small/try-again";
import { CreditDebitCards } from "./credit-debit-cards";
import { GiftCards } from "./gift-cards";
import { useAccountPayment } from "./use-account-payment";
import { useOffersCards } from "./use-offers-cards";

/** The account's payment cards and gift cards. */
export const PaymentOptions = observer(function PaymentOptions() {
  const payment = usePayment();
  const { user } = useStore();
  const offersCards = useOffersCards();
  const isPhoneApp = useIsPhoneApp();
  const bg = isPhoneApp ? "mobilePaymentsScreenBg" : undefined;
  const [isAddingGiftCard, setIsAddingGiftCard] = useState(false);
  useEffect(() => {
    payment.flow = PaymentFlow.PROFILE;
    // Earlier changes of the cards may have used up the keys.
    payment.renewKeys();
  }, [payment]);
  useAccountPayment();

  const hasCards = payment.creditCards.length > 0;
  const hasGiftCards = payment.giftCards.length > 0;
  const isEmpty = !hasCards && !hasGiftCards;
  function addGiftCard() {
    payment.giftCardInfo.reset();
    if (isPhoneApp) setIsAddingGiftCard(true);
    else user.userProfileModel.showAddGiftCardView = true;
  }
  return (
    <>
      {isEmpty && payment.cardLoads > 0 ? (
        <Center bg={bg} flex={1}>
          <Spinner color="primary.100" size="lg" />
        </Center>
      ) : isEmpty && payment.areCardsUnknown ? (
        <Box bg={bg} flex={1}>
          <TryAgain
            onTryAgain={() => void payment.fetchAndUpdatePaymentMethods()}
            text="Nothing is lost. Please try again."
            title="We can't show your cards"
          />
        </Box>
      ) : (
        <ScrollView
          bg={bg}
          contentContainerStyle={{ flexGrow: 1, paddingBottom: 32, paddingTop: 16 }}
          flex={1}
          showsVerticalScrollIndicator={false}
        >
          <VStack flexGrow={1} px={4} space={5}>
            {!isEmpty && (
              <Text variant="myAccount_paymentOptions_tapOnCard">
                {t("text.myaccount.paymentoptions.tapOnCard", "Tap on the card to see the details")}
              </Text>
            )}
            <GiftCards openGiftCardModal={addGiftCard} />
            {(hasCards || offersCards) && <Divider bg="paymentMethodDividerBackgroundColor" />}
            <CreditDebitCards />
          </VStack>
        </ScrollView>
      )}
      <AddGiftCardActionSheet
        fromCheckout={false}
        isOpen={isAddingGiftCard}
        onClose={() => setIsAddingGiftCard(false)}
      />
    </>
  );
});
