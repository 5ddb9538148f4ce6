import { runInAction } from "mobx";
import { UIError } from "vornix/api/errors/ui-error";
import { type DateValue, toMoment } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import type { Checkout } from "../checkout";
import { type OrderRequest, orderRequest } from "../request/order-request";
import { completeContact } from "../request/wallet-contact";
import { collectPayments } from "./collect-payments";
import { showFailedOrder } from "./refusals";
import { type PlacedOrder, sendOrder, UnknownOutcome } from "./send-order";
import type { SubmitResult } from "./submit-result";

/**
 * Turns the filled checkout into a placed order. Every failure shows itself to the guest before the
 * result comes, and the result never rejects.
 */
export function submitOrder(store: Checkout): Promise<SubmitResult> {
  const { orderGate, cartOrder } = store;
  const orderId = cartOrder?.orderId ?? "";
  const running = orderGate.resultOf(orderId);
  if (running) return running;
  if (store._validateIsCheckExpired()) {
    store._showSessionExpire();
    return Promise.resolve({ status: "ERROR", faultCode: "sessionExpired" });
  }
  if (!store.validateSubmitOrder()) {
    store.analyticsFailedSubmitOrderEvent();
    return Promise.resolve({ status: "ERROR", faultCode: "FORM_INVALID" });
  }
  return orderGate.pass(orderId, async (open) => {
    const request = orderRequest(store, dueTime(store));
    const [failure, placed] = await handle(payAndSend(store, request));
    if (!failure) {
      await finishOrder(store, request, placed);
      return { status: "SUCCESS" };
    }
    open();
    const result = await tellFailure(store, failure);
    store.analyticsFailedSubmitOrderEvent();
    return result;
  });
}

function dueTime({ timeModel, orderInstructionModel, rootStore }: Checkout): DateValue {
  if (rootStore.user.sessionDetails?.deliveryGroup?.scheduledSelected) {
    return toMoment(orderInstructionModel.deliveryDropOffDateTime);
  }
  return timeModel.currentTimeSlot?.startTimeInMs ?? Date.now();
}

async function payAndSend(store: Checkout, request: OrderRequest): Promise<PlacedOrder> {
  const { platformUtil, user, network } = store.rootStore;
  const [, fingerprint] = await handle(platformUtil.getDFPSessionId());
  const { paymentCollection, contact = {} } = await collectPayments(store);
  const order = {
    ...completeContact(request, contact),
    correlationId: fingerprint || "",
    paymentCollection,
  };
  return sendOrder(order, await user.getTokenSilentIfLoggedIn(), network);
}

async function tellFailure(store: Checkout, failure: unknown): Promise<SubmitResult> {
  const isRefusal = failure instanceof UIError;
  if (!isRefusal && !(failure instanceof UnknownOutcome)) {
    return store.processTheProcessingError(failure);
  }
  if (store.isToGoDelivery) {
    runInAction(() => {
      store.formState._isQuoteValid = false;
      store.formState._isQuoteUpdated = false;
    });
  }
  if (isRefusal) return store.parseSubmitOrderAPIErrors(failure);
  const reason = t(
    "checkout.submitOrderUnknown.message",
    "We couldn't find out whether your order went through. Please place it again: you won't be charged twice.",
  );
  showFailedOrder(store, reason);
  return { status: "ERROR", faultCode: "ORDER_PROCESSING_ERROR", reason };
}

/** The order is placed: whatever fails from here on doesn't change that. */
async function finishOrder(store: Checkout, request: OrderRequest, placed: PlacedOrder) {
  const { locationModel, timeModel, isToGoDelivery, rootStore } = store;
  const { user } = rootStore;
  runInAction(() => {
    timeModel.isCapacityError = false;
    if (!("address2" in request)) return;
    locationModel.deliveryAddressTwo = "";
    user.userProfileModel.setSuiteSynced("false");
  });
  if (request.brandOptin) store.analyticsEclubCheck();
  await store.cleanupAfterCheckoutSucess();

  // Nobody waits for the rest, and the confirmation opens whatever comes of it.
  if (store.isApp && !isToGoDelivery) {
    const { checkReferencePOS, orderId } = placed;
    inBackground(store.createGeoFence(checkReferencePOS, orderId, request.emailId));
  }
  if (user.isLoggedIn) inBackground(renewProfile(store));
  store.redirectToConfirmationPage(placed.orderId);
}

async function renewProfile({ rootStore: { user } }: Checkout) {
  const profile = await user.getCurrentUserProfile();
  if (profile) user.userProfile = profile;
}
