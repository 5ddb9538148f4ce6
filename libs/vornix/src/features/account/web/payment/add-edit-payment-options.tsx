/*
 * Connects flags of the profile model to dialogs for credit cards and gift cards, one flag to a
 * dialog. The dialogs are mounted together and observe their own flags, so setting a flag is
 * enough to open one. Closing lowers the flag, and the credit card dialogs also tidy the shared
 * payment state. Which saved card appears depends on the index that the payment models hold.
 */
import { observer } from "mobx-react-lite";
import { type ComponentProps, useMemo } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { AddEditCreditCard } from "vornix/features/checkout/payment/view/card-form/add-edit-credit-card";
import { GiftCardForm } from "vornix/features/checkout/payment/view/gift-cards/gift-card-form";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { t } from "vornix/foundation/texts";
import { OpenedGiftCard } from "../../payment/gift-cards";
import { AccountFrame } from "../account-frame";
import { OpenedCreditCard } from "./opened-credit-card";

/** The forms for the account's cards. The lists of cards open them. */
export const AddEditPaymentOptions = () => (
  <>
    <NewCard />
    <SavedCard />
    <NewGiftCard />
    <SavedGiftCard />
  </>
);

/**
 * Shared by both credit card frames. The form for a new card takes the background of its scroll
 * view from here too.
 */
const cardFrame = {
  bodyColor: "addEditCreditCard_scrollView_backgroundColor",
  headerColor: "paymentOptionsAddEditCCModalHeaderBackgroundColor",
  height: "min(70vh, 640px)",
} as const;

const NewCard = observer(function NewCard() {
  const { userProfileModel: model } = useStore().user;
  const { creditCardInfo: form } = usePayment();
  // Runs for a close from the frame and from the form alike. The form's state lives in the payment
  // model and would outlive the dialog without the reset.
  const close = () => {
    model.showAddCreditCardView = false;
    form.resetCreditCardModel();
  };
  return (
    <AccountFrame
      {...cardFrame}
      isOpen={model.showAddCreditCardView}
      onClose={close}
      title="Add New Credit/Debit Card"
    >
      <AddEditCreditCard
        closeSheet={close}
        scrollViewProps={{ bg: cardFrame.bodyColor }}
        source={CreditCardFlowSource.USER_PROFILE}
      />
    </AccountFrame>
  );
});

const SavedCard = observer(function SavedCard() {
  const { userProfileModel: model } = useStore().user;
  const { creditCardInfo: form } = usePayment();
  // `OpenedCreditCard` remembers the last pressed index itself, so clearing it here doesn't empty
  // the form while the frame closes.
  const close = () => {
    model.showEditCreditCardView = false;
    form.cardIndexToLoadDetails = null;
  };
  return (
    <AccountFrame
      {...cardFrame}
      isOpen={model.showEditCreditCardView}
      onClose={close}
      title={t("title.myAccount.editCreditCard_details", "Edit Credit/Debit Card")}
    >
      <OpenedCreditCard onCrossTap={close} />
    </AccountFrame>
  );
});

const NewGiftCard = observer(function NewGiftCard() {
  const { userProfileModel: model } = useStore().user;
  const close = () => {
    model.showAddGiftCardView = false;
  };
  return (
    <AccountFrame
      headerColor="paymentOptionsAddEditGCModalHeaderBackgroundColor"
      isOpen={model.showAddGiftCardView}
      onClose={close}
      title="Add Gift Card"
    >
      <GiftCardForm fromCheckout={false} onClose={close} />
    </AccountFrame>
  );
});

const SavedGiftCard = observer(function SavedGiftCard() {
  const { userProfileModel: model } = useStore().user;
  const { giftCardInfo, giftCards } = usePayment();
  const { showEditGiftCardView: isOpen } = model;
  const { cardIndexToLoadDetails: index } = giftCardInfo;
  // Keeps the id, because the list may change while the card is shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the index at the time of the press counts
  const id = useMemo(() => {
    // Index 2 gives the third entry of the list. A closed dialog, a null index or an index past
    // the end gives no entry, and the id becomes an empty string. Because `isOpen` is a
    // dependency, opening the same index again looks the card up afresh.
    const entry = isOpen && index !== null ? giftCards[index] : undefined;
    return String(entry?.card.giftCardInfoId ?? "");
  }, [isOpen, index]);
  return (
    <OpenedGiftCard
      frame={GiftCardFrame}
      id={id}
      onClose={() => {
        model.showEditGiftCardView = false;
      }}
    />
  );
});

/**
 * Defined outside the component so that its identity stays the same between renders. React would
 * remount the frame and its contents if it got a new component function each time.
 */
const GiftCardFrame = (
  props: Pick<ComponentProps<typeof AccountFrame>, "isOpen" | "onClose" | "children">,
) => (
  <AccountFrame
    {...props}
    bodyColor="giftCardLargeBody_webModalBackgroundColor"
    headerColor="paymentOptionsAddEditGCModalHeaderBackgroundColor"
    title="Edit Gift Card"
  />
);
