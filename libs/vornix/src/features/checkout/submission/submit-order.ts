import { runInAction } from "mobx";
import { UIError } from "vornix/api/errors/ui-error";
import { type DateValue, toMoment } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import { watchArrival } from "../after-order/arrival-fence";
import { cleanUpAfterOrder } from "../after-order/clean-up";
import { reportEclubOptIn } from "../after-order/eclub-report";
import type { Checkout } from "../checkout";
import { type OrderRequest, orderRequest } from "../request/order-request";
import { completeContact } from "../request/wallet-contact";
import { isCheckExpired, showCheckExpired } from "../start/check-expiry";
import { answerInTime } from "./answer-in-time";
import { collectPayments } from "./collect-payments";
import { showPaymentFailure } from "./payment-failures";
import { showFailedOrder, showRefusal } from "./refusals";
import { type PlacedOrder, sendOrder, UnknownOutcome } from "./send-order";
import type { SubmitResult } from "./submit-result";
import { checkOrder } from "./validation";

/**
 * Turns the filled checkout into a placed order. Every failure shows itself to the guest before the
 * result comes, and the result never rejects.
 */
export function submitOrder(store: Checkout): Promise<SubmitResult> {
  const { orderGate, cartOrder } = store;
  const orderId = cartOrder?.orderId ?? "";
  const running = orderGate.resultOf(orderId);
  if (running) return running;
  if (isCheckExpired(store)) {
    showCheckExpired(store);
    return Promise.resolve({ status: "ERROR", faultCode: "sessionExpired" });
  }
  if (!checkOrder(store)) {
    store.analyticsFailedSubmitOrderEvent();
    return Promise.resolve({ status: "ERROR", faultCode: "FORM_INVALID" });
  }
  return orderGate.pass(orderId, async (open) => {
    const [failure, order] = await handle(payAndSend(store));
    if (!failure) {
      await finishOrder(store, order.request, order.placed);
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

/** The guest can't pay as chosen; the cause says why. Nothing has been sent. */
class Unpaid extends Error {
  override name = "Unpaid";
}

async function payAndSend(store: Checkout) {
  const { user, network } = store.rootStore;
  const request = orderRequest(store, dueTime(store));
  const [cause, payments] = await handle(answerInTime(preparePayments(store), network));
  if (cause) throw new Unpaid("", { cause });
  const { paymentCollection, contact = {}, correlationId } = payments;
  const order = { ...completeContact(request, contact), correlationId, paymentCollection };
  const token = await answerInTime(user.getTokenSilentIfLoggedIn(), network);
  return { request, placed: await sendOrder(order, token, network) };
}

async function preparePayments(store: Checkout) {
  const { payment, orderChanges, rootStore } = store;
  const [, fingerprint] = await handle(rootStore.platformUtil.getDFPSessionId());
  // A coupon or a bag that is still on its way changes what there is to pay.
  const { toPay } = payment;
  await orderChanges.next(async () => {});
  const payments = await collectPayments(store);
  if (payments.contact && payment.toPay !== toPay) {
    throw new Error("The wallet has approved another amount");
  }
  return { ...payments, correlationId: fingerprint || "" };
}

async function tellFailure(store: Checkout, failure: unknown): Promise<SubmitResult> {
  if (failure instanceof Unpaid) return showPaymentFailure(store, failure.cause);
  if (store.isToGoDelivery) {
    runInAction(() => {
      store.formState._isQuoteValid = false;
      store.formState._isQuoteUpdated = false;
    });
  }
  if (failure instanceof UIError) return showRefusal(store, failure);
  const result: SubmitResult = { status: "ERROR", faultCode: "ORDER_PROCESSING_ERROR" };
  if (failure instanceof UnknownOutcome) {
    result.reason = t(
      "checkout.submitOrderUnknown.message",
      "We couldn't find out whether your order went through. Please place it again: you won't be charged twice.",
    );
  } else Logger.log(failure);
  showFailedOrder(store, result.reason);
  return result;
}

/** The order is placed: whatever fails from here on doesn't change that. */
async function finishOrder(store: Checkout, request: OrderRequest, placed: PlacedOrder) {
  const { locationModel, timeModel, payment, isToGoDelivery, rootStore } = store;
  const { user, network } = rootStore;
  payment.spendGiftCards();
  runInAction(() => {
    timeModel.isCapacityError = false;
    if (!("address2" in request)) return;
    locationModel.deliveryAddressTwo = "";
    user.userProfileModel.setSuiteSynced("false");
  });
  if (request.brandOptin) reportEclubOptIn(store);
  await handle(answerInTime(cleanUpAfterOrder(store), network));

  // Nobody waits for the rest, and the confirmation opens whatever comes of it.
  if (store.isApp && !isToGoDelivery) {
    const { checkReferencePOS, orderId } = placed;
    inBackground(watchArrival(store, checkReferencePOS, orderId, request.emailId));
  }
  if (user.isLoggedIn) inBackground(renewProfile(store));
  store.redirectToConfirmationPage(placed.orderId);
}

async function renewProfile({ rootStore: { user } }: Checkout) {
  const profile = await user.getCurrentUserProfile();
  if (profile) user.userProfile = profile;
}
