import { runInAction } from "mobx";
import { CreditCardModel } from "vornix/core/account/credit-card-model";
import { CouponModel } from "../forms/coupon-model";
import { GratuityModel } from "../forms/gratuity-model";
import { pick } from "../request/pick";
import { chooseAgain, chosenCards } from "./cards/chosen-cards";
import type { Payment } from "./payment";

/*
 * A link can lead guests from the payment of their order to the check of their table, and one store
 * serves both. The check begins with forms of its own. Afterwards the order has its payment back in
 * the same moment, without asking the services: its guest may press the button at once.
 */

/** All that belongs to one payment alone. The guest's cards stay, but not the choice of them. */
const ownFields = [
  "flow",
  "_allowedPaymentMethods",
  "activePaymentTab",
  "_activeOtherOptionTab",
  "isCCPaymentDisabled",
  "isPayPalEnabled",
  "isApplePayEnabled",
  "isGooglePayEnabled",
  "isGiftCardPaymentEnabled",
  "requestPhoneNumberFromAppleOrGooglePay",
  "requestShippingFieldsFromAppleOrGooglePay",
  "paymentCVVEnabled",
  "savedGiftCardsLimit",
  "orderPriceInfo",
  "_tippableAmount",
  "restOfTip",
  "subTotalWithoutItemDiscount",
  "gratuityModel",
  "creditCardInfo",
  "couponModel",
  "giftCardInfo",
  "formSubmitted",
  "ccFormSubmitted",
  "applePayErrored",
  "googlePayErrored",
  "payPalErrored",
  "isGCFailureLimitReached",
  "fallbackReasonCode",
  "orderSessionRSARetryCount",
  "applePayAuthorization",
  "googlePayAuthorization",
  "payPalData",
] as const satisfies (keyof Payment)[];

interface Waiting {
  fields: Partial<Payment>;
  cards: ReturnType<typeof chosenCards>;
  isLoggedIn: boolean;
}

const waiting = new WeakMap<Payment, Waiting>();

/** Makes the store ready for a check, unless it is already. */
export function setPaymentAside(payment: Payment) {
  if (waiting.has(payment)) return;
  const { common, platformUtil, user } = payment.rootStore;
  const { isLoggedIn, userProfile } = user;
  runInAction(() => {
    const cards = chosenCards(payment);
    waiting.set(payment, { fields: pick(payment, ownFields), cards, isLoggedIn });
    // The tip of an order is kept on the phone, that of a check isn't.
    payment.gratuityModel = new GratuityModel(platformUtil);
    payment.creditCardInfo = new CreditCardModel();
    payment.couponModel = new CouponModel();
    payment.startGiftCardForm();
    payment.forgetChosenCards();
    void payment.reset();
    payment._processAppAttributes(common.appAttributes);
    payment._processUserProfile(isLoggedIn, userProfile);
  });
}

/** Nobody waits any more: the order is placed, or its guest has left the checkout. */
export function forgetWaitingPayment(payment: Payment) {
  const before = waiting.get(payment);
  if (!before) return;
  before.fields.flow = null;
  before.fields.creditCardInfo?.resetCreditCardModel();
  before.cards = { creditCard: undefined, giftCards: [] };
}

/**
 * Whether an answer about the order finds the store with a check. What waits is out of date then, and
 * the checkout starts anew afterwards.
 */
export function comesTooLate(payment: Payment): boolean {
  if (!payment.isMobilePayFlowActive) return false;
  forgetWaitingPayment(payment);
  return true;
}

/** Gives the store back to who has waited. */
export function takePaymentBack(payment: Payment) {
  const before = waiting.get(payment);
  if (!before) return;
  waiting.delete(payment);
  const { isLoggedIn, userProfile } = payment.rootStore.user;
  runInAction(() => {
    payment.forgetChosenCards();
    chooseAgain(payment, before.cards);
    Object.assign(payment, before.fields);
    if (isLoggedIn !== before.isLoggedIn) payment._processUserProfile(isLoggedIn, userProfile);
  });
}
