import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { PaymentMethods } from "vornix/foundation/payment-flow";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useKeyboardListeners } from "vornix/widgets/hooks/use-keyboard";
import type { SavedCardEntry } from "../../cards/saved-card-entry";
import { CardTileRow, tileWidth } from "../card-tile";
import { CreditDebitCard } from "./credit-debit-card";
import { SecurityCodeRow } from "./security-code-row";

/** The saved credit and debit cards of the guest's account. */
export const CreditDebitCards = observer(function CreditDebitCards() {
  const { creditCards } = usePayment();
  const [isTyping, setIsTyping] = useState(false);
  useKeyboardListeners({ handleKeyboardStateChange: setIsTyping });
  if (!creditCards.length) return null;
  return (
    <VStack>
      <Text role="heading" variant="paymentMethodsText">
        Saved Credit/Debit Card
      </Text>
      <CardTileRow isScrollDisabled={isTyping}>
        {creditCards.map((entry) => (
          <SavedCard entry={entry} key={entry.card.paymentCardToken} />
        ))}
      </CardTileRow>
    </VStack>
  );
});

const SavedCard = observer(function SavedCard({ entry }: { entry: SavedCardEntry }) {
  const payment = usePayment();
  const { card, isDefault, hasExpired, isSelected } = entry;
  const isDisabled =
    entry.isDisabled || payment.isSelectedGiftCardsSufficient || payment.isCCPaymentDisabled;

  function choose() {
    if (isDisabled || isSelected) return;
    runInAction(() => {
      payment.selectCreditCard(entry);
      payment.activePaymentTab = PaymentMethods.ONLINE;
    });
  }
  return (
    <VStack space={2} width={tileWidth}>
      <CreditDebitCard
        cardNo={card.paymentCardToken}
        cardType={card.creditCardType}
        holderName={card.nameOnCard}
        isDefault={isDefault}
        isDisabled={isDisabled}
        isExpired={hasExpired}
        isSelected={isSelected && !isDisabled}
        onPress={choose}
        validThru={`${card.expirationMonth}/${card.expirationYear}`}
      />
      {isSelected && hasExpired && (
        <Text color="themeErrorTextColor" fontSize={12} textAlign="center">
          {t("creditCardExpiredMsg")}
        </Text>
      )}
      {isSelected && !isDisabled && payment.paymentCVVEnabled && <SecurityCodeRow entry={entry} />}
    </VStack>
  );
});
