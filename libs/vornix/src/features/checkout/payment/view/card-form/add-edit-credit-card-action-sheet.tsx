/*
 * Shows the card form in one of two sheet components and tidies up the payment store when the
 * sheet closes. The parent owns `isOpen`; the effect reacts to it, so closing has the same result
 * whichever way the parent was told. What happens then depends on `source`: the account resets the
 * form, a payment keeps it and switches the payment tabs.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useScreenPayment } from "vornix/core/use-screen-payment";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import { ActionSheetView } from "vornix/widgets/sheets/action-sheet-view";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { AddEditCreditCard } from "./add-edit-credit-card";

interface AddEditCreditCardActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  source: CreditCardFlowSource;
}

/**
 * The card form in a sheet. In the account, closing the sheet clears the form. During a payment, it
 * selects the entered card.
 */
export const AddEditCreditCardActionSheet = observer(function AddEditCreditCardActionSheet(
  props: AddEditCreditCardActionSheetProps,
) {
  const { isOpen, onClose, source } = props;
  // The store of the surrounding screen, which can differ from the one in the root store. It may
  // be absent, and then closing changes nothing.
  const payment = useScreenPayment();

  // Also runs on the first render. A sheet mounted closed, over a form with card details,
  // therefore selects the card at once.
  useEffect(() => {
    if (isOpen || !payment) return;
    if (source === CreditCardFlowSource.USER_PROFILE) {
      payment.creditCardInfo?.resetCreditCardModel?.();
    } else if (!payment.creditCardInfo?.isCreditCardFormDetailsEmpty) {
      // Reached only if something was entered, so closing an empty form keeps the guest's earlier
      // choice of tab. Both levels are set: the online tab, and the card option within it.
      payment.activePaymentTab = PaymentMethods.ONLINE;
      payment.activeOtherOptionTab = OnlinePaymentTypes.CREDIT_CARD;
    }
  }, [isOpen, payment, source]);

  const isForAccount = source === CreditCardFlowSource.USER_PROFILE;
  const title = (
    <ActionSheetViewHeader
      iconName="overlay-header-close"
      onClose={onClose}
      textVariant="sheetTitle"
      titleText={isForAccount ? "Add New Credit/Debit Card" : "Credit/Debit Card"}
    />
  );
  // Both kinds of sheet take the same state, close handler and header; only the content and its
  // colours differ.
  const frame = { isOpen, onClose, title };
  if (payment?.isMobilePayFlowActive) {
    return (
      <ActionSheetWrapper
        {...frame}
        renderContent={<AddEditCreditCard closeSheet={onClose} source={source} />}
      />
    );
  }
  return (
    <ActionSheetView
      {...frame}
      contentProps={{ bg: "showCreditCard_bottomSheet_BackgroundColor", p: 0 }}
      renderContent={
        <AddEditCreditCard
          closeSheet={onClose}
          scrollViewProps={{ bg: "addEditCreditCard_scrollView_backgroundColor" }}
          source={source}
        />
      }
    />
  );
});
