import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { CardTileRow } from "vornix/features/checkout/payment/view/card-tile";
import { GiftCard } from "vornix/features/checkout/payment/view/gift-cards/gift-card";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { getGiftCardDataObjForUI } from "vornix/widgets/layout/gift-card-data";
import { AddCardButton } from "./add-card-button";
import { GiftCardLimit } from "./gift-card-limit";
import { centredText, SavedCardsHeader } from "./saved-cards-header";
import {
  ShowGiftCardBottomSheet,
  type ShowGiftCardBottomSheetProps,
} from "./show-gift-card-bottom-sheet";
import { useOffersCards } from "./use-offers-cards";

interface GiftCardsProps {
  openGiftCardModal: () => void;
}

/** The account's gift cards. */
export const GiftCards = observer(function GiftCards({ openGiftCardModal }: GiftCardsProps) {
  const { creditCards, giftCards, savedGiftCardsLimit } = usePayment();
  const offersCards = useOffersCards();
  if (giftCards.length > 0) return <SavedGiftCards openGiftCardModal={openGiftCardModal} />;
  const isAlone = creditCards.length === 0 && !offersCards;
  return (
    <VStack flex={isAlone ? 1 : undefined} justifyContent="center" py={4} space={2}>
      <Text aria-level={2} role="heading" variant="myAccount_paymentOptions_noSavedCards_title">
        {t("title.myAccount.paymentOptions.noSavedGiftCards", "Gift Card")}
      </Text>
      <Text _web={centredText} variant="myAccount_paymentOptions_noSavedGiftCards_message">
        {t("text.myaccount.paymentoptions.addgiftcard", "You have no saved gift cards.")}
      </Text>
      {savedGiftCardsLimit ? (
        <AddCardButton
          dataLinkInfo="add new gift card cta"
          iconName="gift-card-coloured-variant01"
          onPress={openGiftCardModal}
          title="Add New Gift Card"
        />
      ) : null}
    </VStack>
  );
});

const SavedGiftCards = observer(({ openGiftCardModal }: GiftCardsProps) => {
  const payment = usePayment();
  const { isRefreshingBalance } = payment.giftCardInfo;
  const { userProfileModel: model } = useStore().user;
  const isPhoneApp = useIsPhoneApp();
  const [opened, setOpened] = useState("");
  const [isFull, setIsFull] = useState(false);
  const refresh = () => inBackground(payment.fetchAndUpdateGiftCards());
  const addNew = {
    dataLinkInfo: " add new gift card cta",
    label: "Add new gift card",
    onPress: () => (payment.canAddGiftCard ? openGiftCardModal() : setIsFull(true)),
    text: t("text.myaccount.paymentOptions.giftCards.addNew", "ADD NEW"),
  };
  /** Web pages open the card by a flag in the profile model. */
  function open(entry: (typeof payment.giftCards)[number]) {
    if (isPhoneApp) return setOpened(String(entry.card.giftCardInfoId));
    payment.giftCardInfo.cardIndexToLoadDetails = payment.giftCards.indexOf(entry);
    model.showEditGiftCardView = true;
  }
  return (
    <VStack>
      <SavedCardsHeader
        addNew={payment.savedGiftCardsLimit ? addNew : undefined}
        title="Gift Card"
        variant="myAccount_paymentOptions_savedGiftCards_title"
      />
      <CardTileRow>
        {payment.giftCards
          .filter(({ isSavedCard }) => isSavedCard)
          .map((entry) => (
            <GiftCard
              availableBalance={entry.card.giftCardBalance}
              cardNo={entry.card.giftCardNumber}
              isRefreshing={isRefreshingBalance}
              key={entry.card.giftCardInfoId}
              onPress={() => open(entry)}
              onRefreshBalance={refresh}
            />
          ))}
      </CardTileRow>
      <HStack mt={4} space={3}>
        <Text color="role.text" fontSize={12} fontWeight={600}>
          {"NOTE"}
        </Text>
        <Text color="role.muted" flex={1} fontSize={12} lineHeight="18px">
          {t(
            "text.account.paymentoptions.giftcard.note",
            "Please retain your Gift Card for use in restaurant. Gift Cards saved to your account can only be used for Online Orders.",
          )}
        </Text>
      </HStack>
      <OpenedGiftCard id={opened} onClose={() => setOpened("")} />
      <GiftCardLimit isOpen={isFull} onClose={() => setIsFull(false)} />
    </VStack>
  );
});

interface OpenedGiftCardProps extends Pick<ShowGiftCardBottomSheetProps, "frame" | "onClose"> {
  id: string;
}

/** Shows a gift card. A deleted card stays visible while its sheet closes. */
export const OpenedGiftCard = observer(({ id, ...sheet }: OpenedGiftCardProps) => {
  const entry = usePayment().giftCards.find(({ card }) => String(card.giftCardInfoId) === id);
  const [last, setLast] = useState(entry);
  if (entry && entry !== last) setLast(entry);
  const shown = entry ?? last;
  return (
    <ShowGiftCardBottomSheet
      cardDetails={shown ? getGiftCardDataObjForUI(shown) : undefined}
      isOpen={Boolean(entry)}
      {...sheet}
    />
  );
});
