import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import type { Checkout } from "../checkout";
import { type CardPayment, cardEntry } from "../payment/payloads/card-payments";
import type { Payment } from "../payment/payment";
import {
  applePayContact,
  type Contact,
  googlePayContact,
  payPalContact,
} from "../request/wallet-contact";
import { applePayEntry, googlePayEntry, payPalEntry } from "../request/wallet-entries";
import { tokenizeEnteredCard } from "./tokenize-card";

interface CollectedPayments {
  paymentCollection: object[];
  /** The guest's contact details from the wallet. */
  contact?: Contact;
}

/**
 * Returns the payments for the order. Also requests the token of a new card, or validates the
 * entered security code of a saved one. Rejects if the guest can't pay as chosen.
 */
export async function collectPayments(store: Checkout): Promise<CollectedPayments> {
  const { payment } = store;
  if (payment.orderTotalIncludingGratuity <= 0 || payment.isPayAtRest) {
    return { paymentCollection: [payment.payAtRestaurantPayload] };
  }
  if (payment.activeOtherOptionTab === OnlinePaymentTypes.CREDIT_CARD) await provideToken(store);
  // Read all amounts without an `await` in between, so that they add up.
  const giftCards = payment.isAnyGiftCardSelected ? [payment.gcPaymentPayload] : [];
  if (payment.isSelectedGiftCardsSufficient) return { paymentCollection: giftCards };
  const savedCard = payment.savedCCPaymentPayload;
  const { entry, contact } = savedCard ? { entry: cardEntry(savedCard) } : payTheRest(payment);
  if (savedCard?.paymentCVV) await checkSecurityCode(store, savedCard);
  return { paymentCollection: [...giftCards, entry], contact };
}

async function provideToken(store: Checkout) {
  const card = store.payment.creditCardInfo;
  if (!card.isValid) throw new Error("The card is incomplete");
  await tokenizeEnteredCard(store);
  if (card.isCCError) throw new Error("The card has no token");
}

function payTheRest(payment: Payment): { entry: object; contact?: Contact } {
  switch (payment.activeOtherOptionTab) {
    case OnlinePaymentTypes.CREDIT_CARD:
      return { entry: cardEntry(payment.formCCPaymentPayload) };
    case OnlinePaymentTypes.PAYPAL:
      if (!payment.payPalData?.tokenData) throw new Error("PayPal hasn't approved");
      return { entry: payPalEntry(payment), contact: payPalContact(payment) };
    case OnlinePaymentTypes.APPLE_PAY:
      if (!payment.applePayAuthorization) throw new Error("Apple Pay hasn't approved");
      return { entry: applePayEntry(payment), contact: applePayContact(payment) };
    case OnlinePaymentTypes.GOOGLE_PAY:
      if (!payment.googlePayAuthorization) throw new Error("Google Pay hasn't approved");
      return { entry: googlePayEntry(payment), contact: googlePayContact(payment) };
    default:
      throw new Error("Nothing is chosen to pay with");
  }
}

function checkSecurityCode({ payment, appAttributes, cartOrder }: Checkout, card: CardPayment) {
  const { paymentCorrelationId, partialAVSmerchantID } = appAttributes ?? {};
  return payment.validateSecurityCode(
    paymentCorrelationId,
    cartOrder?.orderId ?? "",
    "TOGO",
    card,
    partialAVSmerchantID,
  );
}
