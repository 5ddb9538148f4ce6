import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { GiftCardForm } from "./gift-card-form";

interface AddGiftCardActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Whether the card is added during a payment, not in the account. */
  fromCheckout?: boolean;
}

/** The form for adding a gift card, in a sheet or inside the page. */
export const AddGiftCardActionSheet = observer(function AddGiftCardActionSheet({
  isOpen,
  onClose,
  fromCheckout = false,
}: AddGiftCardActionSheetProps) {
  const isApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  const payment = usePayment();
  useEffect(() => {
    if (isOpen) payment.giftCardInfo.reset();
  }, [isOpen, payment]);
  const bg = "showCreditCard_bottomSheet_BackgroundColor";
  const title = (
    <ActionSheetViewHeader
      iconName="overlay-header-close"
      onClose={onClose}
      textVariant="sheetTitle"
      titleText="Add Gift Card"
    />
  );
  const form = (
    <>
      <GiftCardDisclaimer />
      <GiftCardForm fromCheckout={fromCheckout} onClose={onClose} />
    </>
  );
  if (isApp || isNarrow || payment.isMobilePayFlowActive)
    return (
      <ActionSheetWrapper
        contentProps={{ bg, p: 0 }}
        isOpen={isOpen}
        onClose={onClose}
        renderContent={form}
        title={title}
      />
    );
  return (
    isOpen && (
      <Box
        bg={bg}
        borderColor="weekDayBorderColor"
        borderWidth={1}
        radiusValue={8}
        variant="borderRadiusValue"
      >
        {title}
        {form}
      </Box>
    )
  );
});

const disclaimerKey = "checkout.payment.mobile_pay.gift_card_disclaimer";

/** A note about gift cards in Mobile Pay. */
const GiftCardDisclaimer = observer(function GiftCardDisclaimer() {
  if (!usePayment().isMobilePayFlowActive || !hasText(disclaimerKey)) return null;
  return (
    <Box bg="role.panel" px={5} py={3}>
      <Text color="role.body" fontSize={13} lineHeight={18}>
        {t(disclaimerKey)}
      </Text>
    </Box>
  );
});
