import type { SavedCreditCard } from "vornix/api/types/payment-types";
import { bodyOf, type Call } from "../frame/call";
import { apiFailure } from "../frame/http";
import type { Routes } from "../frame/router";
import type { Guest } from "../world/guests";
import { places } from "../world/places";
import { signedIn } from "./signed-in-guest";

const MOST_GIFT_CARDS = 5;

const giftCardsOf = ({ world }: Call, { giftCards }: Guest) =>
  giftCards.map((card) => ({
    ...card,
    giftCardBalance: (world.payments.giftCards.get(card.giftCardNumber)?.balance ?? 0) / 100,
  }));

const giftCardResponse = (call: Call, guest: Guest) => ({
  response: {
    giftCards: giftCardsOf(call, guest),
    isGCLimitExceeded: guest.giftCards.length >= MOST_GIFT_CARDS,
  },
});

interface GiftCardRequest {
  giftCardNumber: string;
  giftCardName: string;
  giftCardPIN: string | null;
  giftCardInfoId: string;
}

/** Returns the gift card in the request, or undefined if its number or PIN is wrong. */
function knownGiftCard(call: Call) {
  const { giftCardNumber = "", giftCardPIN } = bodyOf<GiftCardRequest>(call);
  const card = call.world.payments.giftCards.get(giftCardNumber);
  return card && (giftCardPIN === undefined || giftCardPIN === card.pin) ? card : undefined;
}

const wrongGiftCard = () => apiFailure(400, "GC401", "Please check the card's number and PIN.");

export const walletRoutes: Routes = {
  "GET PAYMENT_METHODS": signedIn((call, guest) => ({
    response: { ...giftCardResponse(call, guest).response, creditCards: guest.creditCards },
  })),
  "GET GET_GIFT_CARDS": signedIn(giftCardResponse),
  "GET GET_CREDIT_CARDS": signedIn((_, { creditCards }) => ({ response: { creditCards } })),

  "POST CHECK_GC_BALANCE": (call) => {
    const card = knownGiftCard(call);
    return card ? { response: { giftCardBalance: card.balance / 100 } } : wrongGiftCard();
  },
  "POST SAVE_GIFT_CARD": signedIn((call, guest) => {
    const { giftCardNumber = "", giftCardName } = bodyOf<GiftCardRequest>(call);
    if (!knownGiftCard(call)) return wrongGiftCard();
    if (guest.giftCards.length >= MOST_GIFT_CARDS) {
      return apiFailure(400, "GC402", "You can't save more gift cards.");
    }
    if (!guest.giftCards.some((card) => card.giftCardNumber === giftCardNumber)) {
      const giftCardInfoId = `gc${call.world.nextId()}`;
      guest.giftCards.push({ giftCardNumber, giftCardName, giftCardInfoId });
    }
    return giftCardResponse(call, guest);
  }),
  "PUT DELETE_GIFT_CARD": signedIn((call, guest) => {
    const { giftCardInfoId } = bodyOf<GiftCardRequest>(call);
    guest.giftCards = guest.giftCards.filter((card) => card.giftCardInfoId !== giftCardInfoId);
    return giftCardResponse(call, guest);
  }),

  /** Adds a card, or replaces the one with the same token. */
  "POST ADD_CREDIT_CARD": signedIn((call, guest) => {
    const { creditCard } = bodyOf<{ creditCard: SavedCreditCard }>(call);
    if (!creditCard?.paymentCardToken) return apiFailure(400, "CC401", "Unable to add your card");
    saveCard(guest, creditCard);
    return { response: { creditCards: guest.creditCards } };
  }),
  "PUT DELETE_CREDIT_CARD": signedIn((call, guest) => {
    const { paymentCardToken } = bodyOf<SavedCreditCard>(call);
    guest.creditCards = guest.creditCards.filter(
      (card) => card.paymentCardToken !== paymentCardToken,
    );
    return { response: { creditCards: guest.creditCards } };
  }),

  /** Returns the city of a restaurant's zip code, and Orlando for all other codes. */
  "POST GET_CITY_STATE_BY_ZIPCODE": (call) => {
    const { zipCode = "" } = bodyOf<{ zipCode: string }>(call);
    const { city, state } = places.find(({ zip }) => zip === String(zipCode)) ?? places[0];
    return { city, state };
  },
};

export function saveCard(guest: Guest, card: SavedCreditCard) {
  const { paymentCardToken, creditCardType, expirationMonth, expirationYear, billingAddress } =
    card;
  const isDefault = Boolean(card.isDefault) || guest.creditCards.length === 0;
  const others = guest.creditCards
    .filter((known) => known.paymentCardToken !== paymentCardToken)
    .map((known) => ({ ...known, isDefault: known.isDefault && !isDefault }));
  guest.creditCards = [
    ...others,
    {
      paymentCardToken,
      creditCardType,
      isDefault,
      billingAddress,
      expirationMonth: String(expirationMonth).padStart(2, "0"),
      expirationYear: String(expirationYear).slice(-2).padStart(2, "0"),
    },
  ];
}
