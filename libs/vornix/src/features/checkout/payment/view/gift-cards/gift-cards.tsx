import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { PaymentMethods } from "vornix/foundation/payment-flow";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { GiftCardEntry } from "../../cards/gift-card-entry";
import { CardTileRow } from "../card-tile";
import { AppliedGiftCardsSummary } from "./applied-gift-cards-summary";
import { GiftCard } from "./gift-card";

interface GiftCardsProps {
  openGiftCardModal: () => void;
}

export const GiftCards = observer(function GiftCards({ openGiftCardModal }: GiftCardsProps) {
  const payment = usePayment();
  const { common, user } = useStore();
  const saved = payment.giftCards.filter(({ isSavedCard }) => isSavedCard);
  if (!common.appAttributes?.isDisplayGCPaymentOption) return null;

  const hasTiles =
    saved.length > 0 && common.appAttributes.configs?.display_profile_gift_cards === "true";
  const isFull =
    payment.isSelectedGiftCardsSufficient ||
    payment.isMaxGCLimit ||
    payment.isGCFailureLimitReached;
  const addButton = {
    isDisabled: isFull,
    onPress: () => openGiftCardModal(),
    opacity: isFull ? 0.5 : 1,
  };
  return (
    <VStack space={3}>
      {hasTiles ? (
        <VStack>
          <HStack alignItems="center" justifyContent="space-between">
            <Text role="heading" variant="paymentMethodsText">
              Gift Cards
            </Text>
            <Pressable {...addButton} {...extraTouchArea(14)}>
              <Text color="secondary.300" fontSize={14} fontWeight={500}>
                ADD NEW
              </Text>
            </Pressable>
          </HStack>
          {user.isLoggedIn && (
            <CardTileRow>
              {saved.map((entry) => (
                <SavedGiftCard entry={entry} key={entry.card.giftCardNumber} />
              ))}
            </CardTileRow>
          )}
        </VStack>
      ) : (
        <Pressable
          alignItems="center"
          bg="checkoutCardsBg"
          borderColor="weekDayBorderColor"
          borderWidth={1}
          flexDirection="row"
          minH="60px"
          px={3}
          radiusValue={8}
          space={3}
          variant="borderRadiusValue"
          {...addButton}
        >
          <BrandIcon height={36} iconName="gift-card-coloured" width={36} />
          <Text color="role.text" fontSize={16} fontWeight={400}>
            Pay with Gift Card
          </Text>
        </Pressable>
      )}
      <AppliedGiftCardsSummary />
    </VStack>
  );
});

const SavedGiftCard = observer(function SavedGiftCard({ entry }: { entry: GiftCardEntry }) {
  const payment = usePayment();
  const { card, isSelected } = entry;
  const isUnneeded = !isSelected && payment.isSelectedGiftCardsSufficient;

  function choose() {
    if (entry.isDisabled || isUnneeded) return;
    if (!isSelected && payment.isMaxGCLimit) {
      payment.showMaxGCExceededPopup();
      return;
    }
    runInAction(() => {
      payment.selectGiftCard(entry, !isSelected);
      payment.activePaymentTab = PaymentMethods.ONLINE;
    });
  }
  return (
    <GiftCard
      availableBalance={card.giftCardBalance}
      cardNo={card.giftCardNumber}
      isDisabled={entry.isDisabled || isUnneeded}
      isRefreshing={payment.giftCardInfo.isRefreshingBalance}
      isSelected={isSelected}
      onPress={choose}
      onRefreshBalance={() => void payment.fetchAndUpdateGiftCards()}
    />
  );
});
