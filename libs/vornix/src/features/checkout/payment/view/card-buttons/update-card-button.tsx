/*
 * Saves the changes to a saved card. `update` completes the address, makes the form show its
 * errors, and only sends a valid card before leaving. The `creditCardFormFlow` it sets also
 * disables the delete button.
 */
import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CREDIT_CARD_FORM_FLOW } from "vornix/foundation/card-form";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";

interface UpdateCardButtonProps {
  title: string;
  verifyIsUpdateClicked: () => void;
  navigateBack: () => void;
}

export const UpdateCardButton = observer(function UpdateCardButton(props: UpdateCardButtonProps) {
  const { title, verifyIsUpdateClicked, navigateBack } = props;
  const payment = usePayment();
  const { creditCardInfo: card } = payment;

  async function update() {
    // Comes before the validity check, so that the check sees the completed address.
    await payment.completeAddress();
    // Must follow the wait: two quick presses can both be waiting above. The first to go on sets
    // the flow without another pause, so the second stops here.
    if (card.creditCardFormFlow !== null) return;
    card.setPaymentTokenToNull();
    verifyIsUpdateClicked();
    // The flow is still null here, so the button stays usable for another try.
    if (!card.isValid) return;
    card.creditCardFormFlow = CREDIT_CARD_FORM_FLOW.UPDATE;
    await payment.updateCreditCardAndSaveToUserProfile();
    navigateBack();
  }
  return (
    <Button
      height="56px"
      isDisabled={card.creditCardFormFlow !== null}
      ml={0}
      onPress={() => void update()}
      py={0}
      variant="addEditCreditCard_update_button"
    >
      {card.creditCardFormFlow === CREDIT_CARD_FORM_FLOW.UPDATE ? <Spinner color="white" /> : title}
    </Button>
  );
});
