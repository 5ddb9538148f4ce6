import { runInAction } from "mobx";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { Checkout } from "../checkout";
import { renewQuote } from "../times/delivery-quote";

/** Returns whether the guest can continue from the order's details to the payment. */
export function areDetailsValid(store: Checkout) {
  const { orderInstructionModel, pickupInfoModel, timeModel, contactInfoModel } = store;
  const isPhoneNeeded = orderInstructionModel.isToGoDeliveryOrder;
  return (
    orderInstructionModel.isValid &&
    pickupInfoModel.isValid &&
    timeModel.isValid &&
    (!isPhoneNeeded || contactInfoModel.isPhoneValid)
  );
}

/** Like `areDetailsValid`, but also shows the first missing detail. */
export function checkDetails(store: Checkout) {
  if (store.isOrderDetailsValid) return true;
  countAttempt(store);
  const { appMessages, orderInstructionModel, pickupInfoModel, contactInfoModel } = store;
  const { isMobile } = store.rootStore;
  if (!store.timeModel.isValid) store.timeModel.handleInvalidModel(appMessages);
  else if (!orderInstructionModel.isValid) {
    orderInstructionModel.handleInvalidModel(isMobile);
    orderInstructionModel.setShowError(true);
  } else if (!pickupInfoModel.isValid) {
    pickupInfoModel.handleInvalidModel(appMessages, isMobile);
    orderInstructionModel.setShowError(true);
  } else {
    contactInfoModel.handleInvalidModel(appMessages, isMobile);
    contactInfoModel.showPhoneErrorForExternalDelivery = true;
  }
  return false;
}

export function isPageValid(store: Checkout) {
  return (
    store.ageConfirmModel.isValid &&
    store.payment.isValid &&
    store.orderInstructionModel.isValid &&
    store.pickupInfoModel.isValid &&
    store.contactInfoModel.isValid &&
    store.timeModel.isValid &&
    (!store.isToGoDelivery || store.formState._isQuoteValid)
  );
}

/**
 * Returns whether the order can be sent now. If not, shows the first missing detail, or renews the
 * delivery partner's quote.
 */
export function checkOrder(store: Checkout) {
  if (store.isValid && !store.payment.lacksChoice) {
    if (!needsNewQuote(store)) return true;
    inBackground(renewQuote(store));
    return false;
  }
  countAttempt(store);
  const { appMessages, contactInfoModel, payment, ageConfirmModel } = store;
  const { isMobile } = store.rootStore;
  // With a wallet, an empty contact form can be valid, because the wallet provides the details.
  if (!contactInfoModel.isPhoneValid && !contactInfoModel.isValid) {
    contactInfoModel.handleInvalidModel(appMessages, isMobile);
  } else if (!store.timeModel.isValid) store.timeModel.handleInvalidModel(appMessages);
  else if (!store.orderInstructionModel.isValid) {
    store.orderInstructionModel.handleInvalidModel(isMobile);
  } else if (!store.pickupInfoModel.isValid) {
    store.pickupInfoModel.handleInvalidModel(appMessages, isMobile);
  } else if (!payment.isValid || payment.lacksChoice) {
    payment.handleInvalidModel(appMessages, isMobile);
  } else if (!contactInfoModel.isValid) contactInfoModel.handleInvalidModel(appMessages, isMobile);
  else if (!ageConfirmModel.isValid) ageConfirmModel.handleInvalidModel(appMessages);
  else inBackground(renewQuote(store));
  return false;
}

/**
 * Returns whether a delivery still has its first quote, and this one is for another restaurant or
 * for "as soon as possible".
 */
function needsNewQuote(store: Checkout) {
  const { isToGoDelivery, formState, timeModel, rootStore } = store;
  if (!isToGoDelivery || formState._isQuoteUpdated) return false;
  if (isQuoteOfOtherRestaurant(store)) return true;
  const { scheduledSelected } = rootStore.user.sessionDetails?.deliveryGroup ?? {};
  // Don't check `togoDeliveryAsapSelected`: a delivery loses it when it moves to another
  // restaurant, and another device may have requested the quote.
  return !scheduledSelected && timeModel.togoDeliveryAsapEnabled;
}

function isQuoteOfOtherRestaurant(store: Checkout) {
  const { orderInstructionModel, quotedRestaurant: quoted, restaurantNumber } = store;
  if (!quoted || quoted.quoteId !== orderInstructionModel.togoDeliveryQuote?.quoteId) return false;
  return quoted.restaurantNumber !== String(restaurantNumber);
}

function countAttempt({ formState, rootStore }: Checkout) {
  runInAction(() => {
    formState.submitCount += 1;
  });
  rootStore.common.accordionModel.setFormSubmitted();
}
