import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { hasText, t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { GiftCardForm } from "./gift-card-form";

interface AddGiftCardActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** The card is to pay now. Otherwise it is only kept in the account. */
  fromCheckout?: boolean;
}

/** Takes a gift card by its number. */
export const AddGiftCardActionSheet = ({
  isOpen,
  onClose,
  fromCheckout = false,
}: AddGiftCardActionSheetProps) => (
  <ActionSheetWrapper
    contentProps={{ bg: "showCreditCard_bottomSheet_BackgroundColor", p: 0 }}
    isOpen={isOpen}
    onClose={onClose}
    renderContent={
      <>
        <GiftCardDisclaimer />
        <GiftCardForm fromCheckout={fromCheckout} onClose={onClose} />
      </>
    }
    title={
      <ActionSheetViewHeader
        iconName="overlay-header-close"
        onClose={onClose}
        textVariant="addEditCCTitle"
        titleText="Add Gift Card"
      />
    }
  />
);

const disclaimerKey = "checkout.payment.mobile_pay.gift_card_disclaimer";

/** A check at the table takes fewer cards than an order. */
const GiftCardDisclaimer = observer(function GiftCardDisclaimer() {
  if (!usePayment().isMobilePayFlowActive || !hasText(disclaimerKey)) return null;
  return (
    <Text bg="role.panel" color="role.body" fontSize={13} lineHeight={18} px={5} py={3}>
      {t(disclaimerKey)}
    </Text>
  );
});
