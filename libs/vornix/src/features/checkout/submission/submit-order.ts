import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { UIError } from "vornix/api/errors/ui-error";
import { inBackground } from "vornix/foundation/guards/in-background";
import { runSafely } from "vornix/foundation/guards/run-safely";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { onRestaurantClock } from "vornix/foundation/time-zones";
import { withinTime } from "vornix/foundation/timing";
import { reportEclubOptIn } from "../after-order/eclub-report";
import {
  reportAndKeepLooking,
  reportOrderAfterReload,
  untilReloaded,
} from "../after-order/find-sent-orders";
import { finishOrder } from "../after-order/finish-order";
import type { Checkout } from "../checkout";
import type { Payment } from "../payment/payment";
import { orderRequest } from "../request/order-request";
import { completeContact } from "../request/wallet-contact";
import { isCheckExpired, showCheckExpired } from "../start/check-expiry";
import { rememberSentSuite } from "../start/delivery-address";
import { hasMovedElsewhere, hasOrderMoved, showOrderMoved } from "../start/moved-order";
import { collectPayments } from "./collect-payments";
import {
  findPlacedOrder,
  type PlacedOrder,
  showOrderInDoubt,
  unknownOutcomeDialog,
} from "./find-order";
import { isTimeOffered } from "./full-slot";
import { showPaymentFailure } from "./payment-failures";
import { showFailedOrder, showFullSlot, showRefusal } from "./refusals";
import { sendOrder } from "./send-order";
import { ordersUnderWay, sentOrdersOf } from "./sent-orders";
import type { SubmitResult } from "./submit-result";
import { checkOrder } from "./validation";

/** Places the checkout's order. Shows a failure to the guest. */
export function submitOrder(store: Checkout): Promise<SubmitResult> {
  const { orderGate, cartOrder, rootStore } = store;
  const { user } = rootStore;
  const orderId = cartOrder?.orderId ?? "";
  const running = orderGate.resultOf(orderId);
  if (running) return running;
  const submitted = orderGate.pass(orderId, async (open) => {
    const underWay = ordersUnderWay(rootStore);
    underWay.add(orderId);
    const [failure, order] = await handle(findOrPlace(store, orderId));
    // The app may have reloaded while the order was waiting for RETRY.
    const hasReloaded = rootStore.user !== user;
    if (order) {
      const sent = !hasReloaded && sentOrdersOf(rootStore).claim(orderId);
      if (sent) await finishOrder(rootStore, order, sent.emailId);
      underWay.delete(orderId);
      if (hasReloaded) inBackground(reportOrderAfterReload(rootStore, orderId));
      return { status: "SUCCESS" };
    }
    open();
    // The order may have got another time since an earlier try. If the time is full, the sheet opens.
    store.cancelCapacityError();
    if (hasReloaded) await untilReloaded(rootStore);
    const told = reportAndKeepLooking(rootStore, orderId, () => reportFailure(store, failure));
    underWay.delete(orderId);
    const result = await told;
    if (result.faultCode !== "sessionExpired") store.analyticsFailedSubmitOrderEvent();
    return result;
  });
  return rootStore.cover(submitted);
}

/** Places the order, unless an earlier try with an unknown result turns out to have placed it. */
async function findOrPlace(store: Checkout, orderId: string): Promise<PlacedOrder> {
  const { rootStore } = store;
  const agreed = billOf(store.payment);
  if (await sentOrdersOf(rootStore).isInDoubt(orderId)) {
    const token = await rootStore.user.getTokenSilentIfLoggedIn();
    const placed = await findPlacedOrder(rootStore, orderId, token, true);
    if (placed) return placed;
  }
  if (isCheckExpired(store)) throw new Obstacle("sessionExpired");
  if (!checkOrder(store)) throw new Obstacle("FORM_INVALID");
  if (!(await isTimeOffered(store))) throw new Obstacle("CAPACITY_ERROR");
  return payAndSend(store, agreed);
}

/** Returns the total, who pays it, and how much the gift cards leave to pay. */
function billOf(payment: Payment) {
  const { appliedGiftCards, isPayAtRest, selectedCreditCard, toPay } = payment;
  const { isSmartPaySelected: isByWallet, orderTotalIncludingGratuity: total } = payment;
  const payers = appliedGiftCards.map(({ card }) => card.giftCardNumber);
  const card = selectedCreditCard?.card.paymentCardToken ?? payment.activeOtherOptionTab;
  if (toPay > 0) payers.push(isPayAtRest ? payment.activePaymentTab : card);
  return { payers, total, toPay, isByWallet };
}
type Bill = ReturnType<typeof billOf>;

/** Thrown if the order can't be sent yet. The message is the fault code. */
class Obstacle extends Error {
  override name = "Obstacle";
}

/** Returns the time that the checkout shows. For a courier, it is the time to collect the order. */
function dueTime(store: Checkout): ClockTime {
  const { timeModel, orderInstructionModel, rootStore } = store;
  const { deliveryGroup, restaurantDetails } = rootStore.user.sessionDetails ?? {};
  const dropOff = orderInstructionModel.deliveryDropOffDateTime;
  if (deliveryGroup?.scheduledSelected && dropOff) {
    return onRestaurantClock(dropOff, restaurantDetails);
  }
  const { due, wanted } = timeModel;
  return store.isToGoDelivery || !due ? wanted.time : due.time;
}

/** Thrown if the guest can't pay as chosen. `cause` says why. The order wasn't sent. */
class Unpaid extends Error {
  override name = "Unpaid";
}

/** `agreed` is what the guest has seen, and a wallet has approved. */
async function payAndSend(store: Checkout, agreed: Bill) {
  const { rootStore, cartOrder } = store;
  // Wait for running changes of the order, such as a new time or a coupon.
  await store.orderChanges.next(async () => {});
  const request = orderRequest(store, dueTime(store));
  const movedElsewhere = hasMovedElsewhere(store);
  const [cause, payments] = await handle(preparePayments(store, agreed));
  if (cause) throw new Unpaid("", { cause });
  const { paymentCollection, contact = {}, correlationId } = payments;
  const order = { ...completeContact(request, contact), correlationId, paymentCollection };
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  if ((await movedElsewhere) || hasOrderMoved(store)) throw new Obstacle("ORDER_MOVED");
  // After a reload, the guest may be signed out and wouldn't see the result.
  if (store.isReplaced) throw new Error("The app has reloaded before the order was sent");
  if ("address2" in order) rememberSentSuite(store, order.address2);
  const send = () => ApiServices.Cart.submitOrder(order, token);
  const placed = await sendOrder(rootStore, order, token, send);
  if (order.brandOptin) runSafely(() => reportEclubOptIn(store));
  return { ...placed, orderType: cartOrder?.orderType };
}

async function preparePayments(store: Checkout, agreed: Bill) {
  const { payment, rootStore } = store;
  const fingerprinted = rootStore.platformUtil.getDFPSessionId();
  const [, fingerprint] = await handle(withinTime(fingerprinted, 5_000));
  const payments = await collectPayments(store);
  const { payers, total, toPay } = billOf(payment);
  // A coupon may have made the order cheaper, but a wallet has approved this very amount.
  const isRestAgreed = agreed.isByWallet ? toPay === agreed.toPay : toPay <= agreed.toPay;
  const isSumAgreed = isRestAgreed && total <= agreed.total;
  // Saved cards that load late on the site select the default card.
  const arePayersAgreed = payers.every((payer) => agreed.payers.includes(payer));
  if (!isSumAgreed || !arePayersAgreed) throw new Error("The guest has agreed to another payment");
  return { ...payments, correlationId: fingerprint || "" };
}

async function reportFailure(store: Checkout, failure: unknown): Promise<SubmitResult> {
  if (failure instanceof Obstacle) {
    const { message } = failure;
    if (message === "sessionExpired") showCheckExpired(store);
    if (message === "ORDER_MOVED") showOrderMoved(store);
    const faultCode = message === "CAPACITY_ERROR" ? await showFullSlot(store) : message;
    return { status: "ERROR", faultCode };
  }
  if (failure instanceof Unpaid) return showPaymentFailure(store, failure.cause);
  if (store.isToGoDelivery) {
    runInAction(() => {
      store.formState._isQuoteValid = false;
      store.formState._isQuoteUpdated = false;
    });
  }
  if (failure instanceof UIError) return showRefusal(store, failure);
  if (failure instanceof UnknownOutcome) {
    showOrderInDoubt(store.rootStore, store.cartOrder?.orderId);
    const { message } = unknownOutcomeDialog();
    return { status: "ERROR", faultCode: "OUTCOME_UNKNOWN", reason: message };
  }
  Logger.log(failure);
  showFailedOrder(store);
  return { status: "ERROR", faultCode: "ORDER_PROCESSING_ERROR" };
}
