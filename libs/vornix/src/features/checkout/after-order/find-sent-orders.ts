import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { lookUpOrder } from "../submission/find-order";
import { ordersUnderWay, sentOrdersOf } from "../submission/sent-orders";
import { finishOrder } from "./finish-order";
import { tellOfOrder, wordsOfLast } from "./tell-of-order";

/** Ten minutes in all: before each round, so many seconds. */
const pauses = [0, 1, 2, 3, 5, 10, 20, 20, ...Array<number>(9).fill(60)];
/** After so many milliseconds, no service is at work on an order any more. */
const longestWork = 10 * 60_000;
/** A refused order is looked for so long only: nearly every refusal is what it seems. */
const longestDoubt = 60_000;

/**
 * Tells the guest that their order has failed, and looks for it all the same: when a connection breaks,
 * browsers send a call again unseen, and the refusal may be that of the copy. If the order stands, what
 * `tell` has shown gives way to the confirmation.
 */
export async function tellAndLookOn<Result>(
  rootStore: Root,
  orderId: string,
  tell: () => Result | Promise<Result>,
) {
  const { appMessages, common } = rootStore;
  // Each dialog has a list of its own, whatever it says.
  const shown = () => ({ words: appMessages.subTitles, popUp: common.deliveryErrorPopUp });
  const before = shown();
  const result = await tell();
  const own = shown();
  const isOwn = (part: keyof typeof own) =>
    own[part] !== before[part] && own[part] === shown()[part];
  sentOrdersOf(rootStore).retractions.set(orderId, () => {
    if (isOwn("words")) {
      appMessages.showErrorDialog = false;
      appMessages.showSuccessDialog = false;
    }
    if (isOwn("popUp")) common.showDeliveryErrorPopUp(null);
  });
  inBackground(findSentOrders(rootStore));
  return result;
}

/** Resolves once a reload of the app is over: it closes all dialogs. */
export const untilReloaded = (rootStore: Root) =>
  when(
    () =>
      !rootStore.initInProgress && !rootStore.reloadInProgress && rootStore.reloadFailure === null,
  );

/**
 * Reports an order that is placed after the app has reloaded. The search opens its confirmation. If its
 * member is signed out by now, a dialog only says that the last order is placed.
 */
export async function tellAfterReload(rootStore: Root, orderId: string): Promise<void> {
  await untilReloaded(rootStore);
  const { user } = rootStore;
  const sentOrders = sentOrdersOf(rootStore);
  const isIn = (orders: { orderId: string }[]) => orders.some((sent) => sent.orderId === orderId);
  const isHidden = isIn(await sentOrders.open()) && !isIn(await sentOrders.openOfGuest());
  const [title, message] = wordsOfLast();
  await tellAndLookOn(rootStore, orderId, () => {
    if (isHidden) rootStore.appMessages.showSuccess(title, message);
  });
  if (isHidden || !user.isLoggedIn) return;
  // If the phone doesn't recognise the member, another reload signs them out and closes the dialog.
  await when(() => user.isAuthenticated === true || rootStore.reloadInProgress);
  if (!user.isAuthenticated) await tellAfterReload(rootStore, orderId);
}

/**
 * Looks for orders that were on their way when the app or the page ended, or of which nobody could
 * say what had become. The guest of one that stands learns of it after all; an account's order waits
 * for its own guest. A newer search takes the place of an older one.
 */
export async function findSentOrders(rootStore: Root) {
  const { user } = rootStore;
  const sentOrders = sentOrdersOf(rootStore);
  const isNewest = sentOrders.searches.start();
  const isWanted = () => isNewest() && rootStore.user === user;
  for (const pause of pauses) {
    if (pause) await new Promise((next) => setTimeout(next, pause * 1000));
    // The start of the app comes first.
    await when(() => !rootStore.initInProgress && !rootStore.reloadInProgress);
    const found = isWanted() && (await lookOnce(rootStore));
    if (!found || !isWanted()) return;
    if (found === "unclear" || !sentOrders.claim(found.order.orderId)) continue;
    sentOrders.retractions.get(found.order.orderId)?.();
    await tellOfOrder(rootStore, found.order, found.emailId);
  }
}

/** Leads the guest to the confirmation of an order that stands already. Answers whether there is one. */
export async function confirmSentOrder(rootStore: Root) {
  const found = await lookOnce(rootStore);
  if (!found || found === "unclear") return false;
  const isUntold = sentOrdersOf(rootStore).claim(found.order.orderId);
  if (isUntold) await finishOrder(rootStore, found.order, found.emailId);
  return Boolean(isUntold);
}

/** The first of the guest's orders that stands, or nothing when there is none left to look for. */
async function lookOnce(rootStore: Root) {
  const sentOrders = sentOrdersOf(rootStore);
  const own = await sentOrders.openOfGuest();
  if (!own.length) return null;
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  for (const sent of own) {
    const { orderId, emailId, sentAt, isRefused } = sent;
    // The guest goes on meanwhile, with another card say.
    const order = await lookUpOrder(orderId, token, { noSpinner: true, failsFast: isRefused });
    if (order?.submittedDate) {
      // The app may end before the confirmation opens.
      if (isRefused) await sentOrders.setRefused(orderId, false);
      return { order, emailId };
    }
    const isOver = Date.now() - sentAt > (isRefused ? longestDoubt : longestWork);
    // RETRY may have sent it again only now.
    if (order && isOver && !ordersUnderWay(rootStore).has(orderId)) await sentOrders.giveUp(sent);
  }
  return "unclear";
}
