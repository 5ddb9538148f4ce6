import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { ActionSheetView } from "../sheets/action-sheet-view";
import { ActionSheetViewHeader } from "../sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "../sheets/action-sheet-wrapper";

/** What the sheet tells the form for a card. */
interface CardFormProps {
  source: CreditCardFlowSource;
  closeSheet: () => void;
  scrollViewProps?: StyleRecord;
}

interface AddEditCreditCardActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  source: CreditCardFlowSource;
  /** The form belongs to the payment feature, which shared widgets don't know. */
  cardForm: ComponentType<CardFormProps>;
}

/**
 * The form for a card in a sheet, as narrow windows of the web site show it. When it closes, the
 * next card starts with an empty form, and a card entered for an order is the chosen way to pay.
 */
export const AddEditCreditCardActionSheet = observer(function AddEditCreditCardActionSheet(
  props: AddEditCreditCardActionSheetProps,
) {
  const { isOpen, onClose, source, cardForm: CardForm } = props;
  const { payment } = useStore();

  useEffect(() => {
    if (isOpen || !payment) return;
    if (source === CreditCardFlowSource.USER_PROFILE) {
      payment.creditCardInfo?.resetCreditCardModel?.();
    } else if (!payment.creditCardInfo?.isCreditCardFormDetailsEmpty) {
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
  const frame = { isOpen, onClose, title };
  if (payment?.isMobilePayFlowActive) {
    return (
      <ActionSheetWrapper
        {...frame}
        renderContent={<CardForm closeSheet={onClose} source={source} />}
      />
    );
  }
  return (
    <ActionSheetView
      {...frame}
      contentProps={{ bg: "showCreditCard_bottomSheet_BackgroundColor", p: 0 }}
      renderContent={
        <CardForm
          closeSheet={onClose}
          scrollViewProps={{ bg: "addEditCreditCard_scrollView_backgroundColor" }}
          source={source}
        />
      }
    />
  );
});
