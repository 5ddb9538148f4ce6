/*
 * Picks the buttons under the card form from the payment store. While a saved card is being
 * edited, the guest gets the delete button and, if the settings allow it, the update button;
 * otherwise the add button. No request starts here: each button does its own work and uses the
 * callbacks passed down to show errors and to leave the form. As an observer, the row switches as
 * soon as `isEditingCreditCard` changes.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import type { CreditCardFlowSource } from "vornix/foundation/card-form";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useKeyboardHeight } from "vornix/widgets/hooks/use-keyboard";
import { scaling } from "vornix/widgets/layout/scaling";
import { removePaddingIfKeyboardOpen } from "vornix/widgets/layout/screen-edges";
import { AddCardButton } from "./add-card-button";
import { DeleteCardButton } from "./delete-card-button";
import { UpdateCardButton } from "./update-card-button";

interface AddEditCreditCardButtonProps {
  /**
   * Goes to the add button only; deleting and updating leave through `navigateBack`.
   */
  closeSheet?: () => void;
  navigateBack: () => void;
  source?: CreditCardFlowSource;
  /** Called when the guest submits the form, so that the form shows its errors. */
  handleIsAddUpdateClicked: () => void;
  cardIndex?: number;
}

/** The buttons below the card form. */
export const AddEditCreditCardButton = observer(function AddEditCreditCardButton(
  props: AddEditCreditCardButtonProps,
) {
  // Without an index, -1 stands for no saved card, as no array entry has that position. Only the
  // delete button reads it.
  const { closeSheet, navigateBack, source, handleIsAddUpdateClicked, cardIndex = -1 } = props;
  const { isEditingCreditCard } = usePayment().creditCardInfo;
  const { appAttributes } = useStore().common;
  const { bottom } = useInsets();
  const space = removePaddingIfKeyboardOpen(bottom, useKeyboardHeight(), scaling.vs(10));
  // The setting is text, so only the exact string "true" counts. With missing attributes, the
  // update button is hidden and the delete button stays. The add button doesn't depend on this
  // check.
  const canUpdate = appAttributes?.configs?.enableMyAccountAddCreditCard === "true";
  return (
    <HStack
      borderColor="role.line"
      borderTopWidth={1}
      pb={`${space}px`}
      pt={3}
      px={5}
      space={3}
      variant="myAccount_add_edit_credit_card_cta_wrapper"
    >
      {isEditingCreditCard ? (
        <>
          <DeleteCardButton cardIndex={cardIndex} navigateBack={navigateBack} title="DELETE" />
          {canUpdate && (
            <UpdateCardButton
              navigateBack={navigateBack}
              title="UPDATE"
              verifyIsUpdateClicked={handleIsAddUpdateClicked}
            />
          )}
        </>
      ) : (
        <AddCardButton
          closeSheet={closeSheet}
          navigateBack={navigateBack}
          source={source}
          verifyIsAddClicked={handleIsAddUpdateClicked}
        />
      )}
    </HStack>
  );
});
