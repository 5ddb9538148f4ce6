import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Checkbox } from "vornix/ui/form/checkbox";

const consent =
  "By checking the box, you are agreeing that your credit card information will be saved to your profile for future use by you on Korvel website and apps";

interface ConsentAreaProps {
  source?: CreditCardFlowSource;
}

/** Checkboxes for signed-in guests: save the card in the account, and make it the default card. */
export const ConsentArea = observer(function ConsentArea({ source }: ConsentAreaProps) {
  const { creditCardInfo: card } = usePayment();
  const { isLoggedIn } = useStore().user;
  if (!isLoggedIn) return null;

  const { isEditingCreditCard: isEditing, saveCreditCard: isSaved } = card;
  const save = (isSaved: boolean) =>
    runInAction(() => {
      card.saveCreditCard = isSaved;
      card.agreeDisclaimer = isSaved;
      card.isDefault = isSaved;
      // Without `fullAVSEnabledMandate`, a card that isn't saved needs only its zip code.
      if (source === CreditCardFlowSource.PAYMENT) {
        card.fullAVSEnabled = card.fullAVSEnabledMandate || isSaved;
      }
    });
  const defaultLabel = isEditing && card.isDefault ? "Default Card" : "Set as default card";
  return (
    <VStack space={4}>
      {!isEditing && (
        <Checkbox
          _text={{ color: "addCardCheckboxTextColor", fontSize: 14, lineHeight: 20 }}
          accessibilityLabel={t(
            "accessibility.checkbox.add_edit_credit_card_save_card_checkbox",
            "save card checkbox",
          )}
          alignItems="flex-start"
          isChecked={isSaved}
          onChange={save}
          variant="myAccount_checkbox_color"
        >
          {consent}
        </Checkbox>
      )}
      {isSaved && (
        <Checkbox
          _text={{ color: "saveCardCheckbox", fontSize: 14, lineHeight: 20 }}
          isChecked={card.isDefault}
          onChange={(isDefault) => {
            card.isDefault = isDefault;
          }}
          variant="myAccount_checkbox_color"
        >
          {defaultLabel}
        </Checkbox>
      )}
    </VStack>
  );
});
