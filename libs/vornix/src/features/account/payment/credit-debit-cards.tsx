import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CardTileRow } from "vornix/features/checkout/payment/view/card-tile";
import { CreditDebitCard } from "vornix/features/checkout/payment/view/saved-cards/credit-debit-card";
import { AlertMessage } from "vornix/features/delivery/view/details/alert-message";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { AddCardButton } from "./add-card-button";
import { centredText, SavedCardsHeader } from "./saved-cards-header";
import { useOffersCards } from "./use-offers-cards";

/** The account's credit and debit cards. */
export const CreditDebitCards = observer(function CreditDebitCards() {
  const { creditCards, isCCPaymentDisabled: isDisabled } = usePayment();
  const offersCards = useOffersCards();
  const { add, open } = useCardForms();
  if (!creditCards.length) {
    return (
      <>
        {offersCards && (
          <VStack py={4} space={2}>
            <Text
              aria-level={2}
              role="heading"
              variant="myAccount_paymentOptions_noSavedCards_title"
            >
              {t("title.myAccount.paymentOptions.noSavedCreditCards", "Credit/Debit Card")}
            </Text>
            <Text _web={centredText} variant="myAccount_paymentOptions_noSavedCreditCards_message">
              {t(
                "text.myaccount.paymentoptions.addcreditcard",
                "You have no saved credit/debit cards.",
              )}
            </Text>
            <AddCardButton
              dataLinkInfo="add new card cta"
              iconName="card"
              isDisabled={isDisabled}
              onPress={add}
              title="Add New Credit/Debit Card"
            />
          </VStack>
        )}
        {isDisabled && <UnableToProcessCreditDebitCardError />}
      </>
    );
  }
  const addNew = {
    isDisabled,
    label: "Add new credit or debit card",
    onPress: add,
    text: t("text.myaccount.paymentOptions.creditDebitCards.addNew", "ADD NEW"),
  };
  return (
    <VStack>
      {isDisabled && <UnableToProcessCreditDebitCardError />}
      <SavedCardsHeader
        addNew={offersCards ? addNew : undefined}
        title="Saved Credit/Debit Card"
        variant="myAccount_paymentOptions_savedCreditCards_title"
      />
      <CardTileRow>
        {creditCards.map(({ card, isDefault, hasExpired }, index) => (
          <CreditDebitCard
            cardNo={card.paymentCardToken}
            cardType={card.creditCardType}
            holderName={card.nameOnCard}
            isDefault={isDefault}
            isDisabled={isDisabled}
            isExpired={hasExpired}
            key={card.paymentCardToken}
            onPress={() => !isDisabled && open(index)}
            validThru={`${card.expirationMonth}/${card.expirationYear}`}
          />
        ))}
      </CardTileRow>
    </VStack>
  );
});

/**
 * Returns the functions that open the forms for a new and a saved card. The app has screens for
 * them. Web pages open them by flags in the profile model.
 */
function useCardForms() {
  const { platformUtil, user } = useStore();
  const { creditCardInfo } = usePayment();
  const isPhoneApp = useIsPhoneApp();
  const { userProfileModel: model } = user;
  return {
    add() {
      creditCardInfo.resetCreditCardModel();
      const source = [{ name: "source", value: CreditCardFlowSource.USER_PROFILE }];
      if (isPhoneApp) platformUtil.navigateToRoute("AddCard", source);
      else model.showAddCreditCardView = true;
    },
    open(index: number) {
      const place = [{ name: "cardIndex", value: index }];
      if (isPhoneApp) return platformUtil.navigateToRoute("ShowCreditCard", place);
      creditCardInfo.cardIndexToLoadDetails = index;
      model.showEditCreditCardView = true;
    },
  };
}

const UnableToProcessCreditDebitCardError = () => (
  <AlertMessage
    alertMessage={t(
      "text.myaccount.paymentOptions.creditDebitCards.error",
      "Unfortunately, We are unable to process Credit / Debit Cards.",
    )}
    show
  />
);
