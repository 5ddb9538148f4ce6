import { observer } from "mobx-react-lite";
import { type ComponentType, type ReactNode, useState } from "react";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { RefreshButton } from "vornix/features/checkout/payment/view/gift-cards/refresh-button";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { GiftCardLarge, type ShownGiftCard } from "./gift-card-large";

interface FrameProps {
  isOpen: boolean;
  onClose: () => void;
  children: ReactNode;
}

export interface ShowGiftCardBottomSheetProps extends Omit<FrameProps, "children"> {
  cardDetails?: ShownGiftCard;
  /** Replaces the sheet around the card. */
  frame?: ComponentType<FrameProps>;
}

const Sheet = ({ children, ...frame }: FrameProps) => (
  <ActionSheetWrapper
    {...frame}
    contentProps={{ bg: "giftCardLargeBody_BackgroundColor", p: 0 }}
    renderContent={children}
    title={
      <ActionSheetViewHeader
        backgroundColor="giftCardLargeHeader_BackgroundColor"
        iconName="overlay-header-close"
        onClose={frame.onClose}
        textVariant="sheetTitle"
        titleText="Gift Card"
      />
    }
  />
);

/** A gift card, with buttons to refresh its balance and to delete it. */
export const ShowGiftCardBottomSheet = observer(function ShowGiftCardBottomSheet(
  props: ShowGiftCardBottomSheetProps,
) {
  const { cardDetails, isOpen, onClose, frame: Frame = Sheet } = props;
  const payment = usePayment();
  const { isRefreshingBalance } = payment.giftCardInfo;
  const { isAsking, ask, isDeleting, ...question } = useDeletion(props);
  const { bottom } = useInsets();
  const refreshButton = useToken<StyleRecord>(
    "components.Button.variants",
    "myAccount_paymentOptions_giftCardDetails_refreshCTA",
  );
  return (
    <>
      <Frame isOpen={isOpen} onClose={onClose}>
        <VStack pb={`${Math.max(bottom, 20)}px`} pt={5} px={5} space={4}>
          {cardDetails && (
            <GiftCardLarge cardDetails={cardDetails} isRefreshing={isRefreshingBalance} />
          )}
          <RefreshButton
            buttonLabel="REFRESH BALANCE"
            buttonProps={{ ...refreshButton, mb: 0, minH: "44px" }}
            i18Key="button.gc.refreshBalance"
            onRefresh={() => inBackground(payment.fetchAndUpdateGiftCards())}
            refreshIcon="refresh-icon-gift-card"
            textProps={{ fontSize: 14, lineHeight: 5, variant: "gc_refreshBalance_cta_text" }}
          />
          <Button
            isDisabled={isDeleting}
            mb={0}
            onPress={ask}
            variant="myAccount_paymentOptions_gc_bs_deleteCTA"
          >
            DELETE
          </Button>
        </VStack>
      </Frame>
      <ConfirmationModal
        bodyText={`Are you sure you want to remove the gift card ending ${cardDetails?.cardNo.slice(-4)}?`}
        cancelCTAText="Cancel"
        confirmCTAText="Delete"
        hideHeaderSections
        isOpen={isAsking}
        {...question}
      />
    </>
  );
});

/** Deletes the card after the guest has confirmed. */
function useDeletion({ cardDetails, onClose }: ShowGiftCardBottomSheetProps) {
  const payment = usePayment();
  const { isBusy, once } = useSubmitLock();
  const [isAsking, setIsAsking] = useState(false);
  const id = cardDetails?.id;
  const shownId = useLatest(id);
  return {
    isAsking,
    isDeleting: isBusy,
    ask: () => setIsAsking(true),
    onCancelCTA: () => setIsAsking(false),
    onConfirmCTA: () => {
      setIsAsking(false);
      once(async () => {
        payment.giftCardInfo.giftCardToDelete = id ? { id } : null;
        await payment.deleteGiftCard();
        if (shownId.current === id) onClose();
      });
    },
  };
}
