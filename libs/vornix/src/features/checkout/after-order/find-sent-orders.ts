import { when } from "mobx";
import { showUntilClosed } from "vornix/core/messages/until-closed";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { lookUpOrder } from "../submission/find-order";
import { ordersUnderWay, sentOrdersOf } from "../submission/sent-orders";
import { finishOrder } from "./finish-order";
import { lastOrderTexts, reportFoundOrder } from "./report-found-order";

/** Seconds to wait before each look-up: ten minutes in all. */
const pauses = [0, 1, 2, 3, 5, 10, 20, 20, ...Array<number>(9).fill(60)];
/** An order whose result is unknown is given up after this many milliseconds at the earliest. */
const maxProcessingTime = 10 * 60_000;
/** A rejected order is given up after this many milliseconds at the earliest. */
const maxRejectedTime = 60_000;

/**
 * Calls `report`, which may open a dialog about the order, and keeps looking for the order in the
 * background. If the order turns out to be placed, closes the dialog and reports the order.
 */
export async function reportAndKeepLooking<Result>(
  rootStore: Root,
  orderId: string,
  report: () => Result | Promise<Result>,
) {
  const { appMessages, common } = rootStore;
  const shown = () => ({ dialog: appMessages.dialogNumber, popUp: common.deliveryErrorPopUp });
  const before = shown();
  const result = await report();
  const own = shown();
  const isOwn = (part: keyof typeof own) =>
    own[part] !== before[part] && own[part] === shown()[part];
  sentOrdersOf(rootStore).retractions.set(orderId, () => {
    if (isOwn("dialog")) {
      appMessages.showErrorDialog = false;
      appMessages.showSuccessDialog = false;
    }
    if (isOwn("popUp")) common.showDeliveryErrorPopUp(null);
  });
  inBackground(findSentOrders(rootStore));
  return result;
}

/** Waits for a running reload of the app, which would close a dialog that opens earlier. */
export const untilReloaded = (rootStore: Root) =>
  when(
    () =>
      !rootStore.initInProgress && !rootStore.reloadInProgress && rootStore.reloadFailure === null,
  );

/**
 * Reports a placed order after the app has reloaded. If the order belongs to an account that isn't
 * signed in, a dialog says only that the last order was placed.
 */
export async function reportOrderAfterReload(rootStore: Root, orderId: string): Promise<void> {
  await untilReloaded(rootStore);
  const { user } = rootStore;
  const sentOrders = sentOrdersOf(rootStore);
  const isIn = (orders: { orderId: string }[]) => orders.some((sent) => sent.orderId === orderId);
  const isHidden =
    isIn(await sentOrders.unreported()) && !isIn(await sentOrders.unreportedOfGuest());
  await reportAndKeepLooking(rootStore, orderId, () => {
    if (!isHidden) return;
    const { appMessages } = rootStore;
    inBackground(showUntilClosed(appMessages, "success", lastOrderTexts(), { waits: true }));
  });
  if (isHidden || !user.isLoggedIn) return;
  // If the phone doesn't recognise the member, the app signs them out and reloads. Then report
  // again.
  await when(() => user.isAuthenticated === true || rootStore.reloadInProgress);
  if (!user.isAuthenticated) await reportOrderAfterReload(rootStore, orderId);
}

/**
 * Looks up the sent orders repeatedly, and reports those that were placed. Skips the orders of
 * accounts that aren't signed in. A new search ends the previous one.
 */
export async function findSentOrders(rootStore: Root) {
  const { user } = rootStore;
  const sentOrders = sentOrdersOf(rootStore);
  const isNewest = sentOrders.searches.start();
  const isWanted = () => isNewest() && rootStore.user === user;
  for (const pause of pauses) {
    if (pause) await new Promise((next) => setTimeout(next, pause * 1000));
    // Wait for a running start or reload of the app.
    await when(() => !rootStore.initInProgress && !rootStore.reloadInProgress);
    const found = isWanted() && (await lookOnce(rootStore));
    if (!found || !isWanted()) return;
    if (found === "unclear" || !sentOrders.claim(found.order.orderId)) continue;
    sentOrders.retractions.get(found.order.orderId)?.();
    await reportFoundOrder(rootStore, found.order, found.emailId);
  }
}

/** Opens the confirmation if a sent order turns out to be placed. Returns whether it did so. */
export async function confirmSentOrder(rootStore: Root) {
  const found = await lookOnce(rootStore);
  if (!found || found === "unclear") return false;
  const isUntold = sentOrdersOf(rootStore).claim(found.order.orderId);
  if (isUntold) await finishOrder(rootStore, found.order, found.emailId);
  return Boolean(isUntold);
}

/**
 * Looks up the guest's sent orders, and returns the first that was placed. Returns null if there is
 * no order to look up, and "unclear" if none is known to be placed.
 */
async function lookOnce(rootStore: Root) {
  const sentOrders = sentOrdersOf(rootStore);
  const own = await sentOrders.unreportedOfGuest();
  if (!own.length) return null;
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  for (const sent of own) {
    const { orderId, emailId, sentAt, isRefused } = sent;
    // No spinner: the guest may be trying another card meanwhile.
    const order = await lookUpOrder(orderId, token, { noSpinner: true, failsFast: isRefused });
    if (order?.submittedDate) {
      // While the order counts as rejected, a restart of the app could sign the guest out.
      if (isRefused) await sentOrders.setRefused(orderId, false);
      return { order, emailId };
    }
    const isOver = Date.now() - sentAt > (isRefused ? maxRejectedTime : maxProcessingTime);
    // RETRY may just have sent the order again.
    if (order && isOver && !ordersUnderWay(rootStore).has(orderId)) await sentOrders.giveUp(sent);
  }
  return "unclear";
}
