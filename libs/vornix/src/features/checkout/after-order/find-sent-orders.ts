import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { lookUpOrder, unknownOutcomeDialog } from "../submission/find-order";
import { sentOrdersOf } from "../submission/sent-orders";
import { finishOrder } from "./finish-order";
import { tellOfOrder } from "./tell-of-order";

/** Ten minutes in all: before each round, so many seconds. */
const pauses = [0, 1, 2, 3, 5, 10, 20, 20, ...Array<number>(9).fill(60)];
/** After so many milliseconds, no service is at work on an order any more. */
const longestWork = 10 * 60_000;

/**
 * Looks for orders that were on their way when the app or the page ended, or of which nobody could
 * say what had become. The guest of one that stands learns of it after all; an account's order waits
 * for its own guest. A newer search takes the place of an older one.
 */
export async function findSentOrders(rootStore: Root) {
  const { appMessages, user } = rootStore;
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
    const isInDoubt = appMessages.subTitles?.[0] === unknownOutcomeDialog().message;
    if (isInDoubt) appMessages.showErrorDialog = false;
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
  for (const { orderId, emailId, sentAt } of own) {
    const order = await lookUpOrder(orderId, token);
    if (order?.submittedDate) return { order, emailId };
    if (order && Date.now() - sentAt > longestWork) await sentOrders.forget(orderId);
  }
  return "unclear";
}
