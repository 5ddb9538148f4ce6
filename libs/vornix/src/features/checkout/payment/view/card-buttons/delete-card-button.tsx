/*
 * Draws the delete button and the dialog that guards it. A press only opens the dialog; confirming
 * runs `remove`, which marks the deletion in the shared `creditCardFormFlow`, waits for the
 * request, leaves the form and clears the model. The update button reads the same field, so while
 * one of the two is at work, both are disabled.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CREDIT_CARD_FORM_FLOW } from "vornix/foundation/card-form";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";

interface DeleteCardButtonProps {
  title: string;
  /** The card's index in `payment.creditCards`. */
  cardIndex: number;
  navigateBack: () => void;
}

/** Deletes a saved card from the account once the guest has confirmed it. */
export const DeleteCardButton = observer(function DeleteCardButton(props: DeleteCardButtonProps) {
  const { title, cardIndex, navigateBack } = props;
  const payment = usePayment();
  const { creditCardInfo: card } = payment;
  const [isAsking, setIsAsking] = useState(false);

  async function remove() {
    setIsAsking(false);
    // The button's disabled state can't stop a confirmation in a dialog that is already open, so a
    // running request is checked for again here.
    if (card.creditCardFormFlow !== null) return;
    // Set before the wait, so that a second call stops at the check above and the spinner shows.
    card.creditCardFormFlow = CREDIT_CARD_FORM_FLOW.DELETE;
    await payment.deleteCreditCardFromUserProfile({ cardIndex });
    // Leave first, then reset: the reset ends editing, which would turn a form still in view into
    // one for a new card.
    navigateBack();
    card.resetCreditCardModel();
  }
  return (
    <>
      <Button
        height="56px"
        isDisabled={card.creditCardFormFlow !== null}
        onPress={() => setIsAsking(true)}
        py={0}
        variant="addEditCreditCard_delete_button"
      >
        {card.creditCardFormFlow === CREDIT_CARD_FORM_FLOW.DELETE ? (
          <Spinner color="secondary.300" />
        ) : (
          title
        )}
      </Button>
      <ConfirmationModal
        bodyText="Are you sure you want to delete this credit card?"
        headerText="Delete credit card"
        isOpen={isAsking}
        onCancelCTA={() => setIsAsking(false)}
        onConfirmCTA={() => void remove()}
      />
    </>
  );
});
