import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useLayoutEffect, useState } from "react";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { SavedCardEntry } from "vornix/features/checkout/payment/cards/saved-card-entry";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { AddEditCreditCard } from "vornix/features/checkout/payment/view/card-form/add-edit-credit-card";
import { t } from "vornix/foundation/texts";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { CardFormScreen } from "./card-form-screen";
import { useOwnCardForm } from "./use-account-payment";

interface ShowCreditCardBottomSheetProps {
  /** The card's index in the account's list when the guest pressed it. */
  cardIndex: number;
  /** Closes the sheet or dialog around the form on the web site. */
  onCrossTap?: () => void;
}

export const ShowCreditCardBottomSheet = (props: ShowCreditCardBottomSheetProps) => (
  <CardFormScreen title={t("title.myAccount.editCreditCard_details", "Edit Credit/Debit Card")}>
    <SavedCardForm {...props} />
  </CardFormScreen>
);

/**
 * The component that uses a card form. On the site, turning the phone replaces it: the new one mounts
 * before the old one has gone.
 */
const owners = new WeakMap<CreditCardModel, object>();

/** The form that changes or deletes a saved card. */
export const SavedCardForm = observer(function SavedCardForm(
  props: ShowCreditCardBottomSheetProps,
) {
  const { creditCards } = usePayment();
  const form = useOwnCardForm();
  const [opened] = useState<SavedCardEntry | undefined>(creditCards[props.cardIndex]);
  const token = opened?.card.paymentCardToken;
  // The list may load again while the guest is typing. The form then keeps its values.
  useLayoutEffect(() => {
    const owner = {};
    owners.set(form, owner);
    if (!token || form.savedCardPaymentToken !== token) {
      form.resetCreditCardModel();
      if (opened) fillForm(form, opened);
    }
    return () => {
      if (owners.get(form) === owner) form.resetCreditCardModel();
    };
  }, [form, opened, token]);

  const place = creditCards.findIndex(({ card }) => card.paymentCardToken === token);
  const isInUse = useIsFocusedHook() && form.creditCardFormFlow === null;
  if (place < 0 && isInUse) {
    return (
      <Center flex={1} px={8}>
        <Text color="role.muted" textAlign="center">
          {"This card isn't saved in your account any more."}
        </Text>
      </Center>
    );
  }
  return <AddEditCreditCard cardIndex={place} closeSheet={props.onCrossTap} />;
});

function fillForm(form: CreditCardModel, { card, isDefault }: SavedCardEntry) {
  runInAction(() => {
    form.setIsEditingCreditCard();
    form.firstAndLastName = card.nameOnCard ?? "";
    form.expiry = `${card.expirationMonth}/${card.expirationYear}`;
    form.saveCreditCard = true;
    form.savedCardPaymentToken = card.paymentCardToken;
    form.savedCardType = card.creditCardType ?? "";
    form.billingAddress = card.billingAddress;
    form.isDefault = isDefault;
  });
}
