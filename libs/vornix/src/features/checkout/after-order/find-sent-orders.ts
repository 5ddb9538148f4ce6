import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { PlatformType } from "vornix/foundation/platform-type";
import { lookUpOrder, unknownOutcomeDialog } from "../submission/find-order";
import { finishOrder } from "./finish-order";

/** Ten minutes in all: before each round, so many seconds. */
const pauses = [0, 1, 2, 3, 5, 10, 20, 20, ...Array<number>(9).fill(60)];
/** After so many milliseconds, no service is at work on an order any more. */
const longestWork = 10 * 60_000;

/**
 * Looks for orders that were on their way when the app ended, or of which nobody could say what had
 * become. The guest of one that stands gets its confirmation after all; an account's order waits for
 * its own guest. A newer search takes the place of an older one. On the web site each page would
 * begin a search, and be left for the confirmation.
 */
export async function findSentOrders(rootStore: Root) {
  const { payment, platformUtil } = rootStore;
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) return;
  const isNewest = payment?.orderSearches.start();
  const isWanted = () => rootStore.payment === payment && isNewest?.();
  for (const pause of pauses) {
    if (pause) await new Promise((next) => setTimeout(next, pause * 1000));
    // The start of the app comes first.
    await when(() => !rootStore.initInProgress && !rootStore.reloadInProgress);
    if (!isWanted() || !(await lookOnce(rootStore, isWanted))) return;
  }
}

/** Answers whether there is something left to look for. */
async function lookOnce(rootStore: Root, isWanted: () => boolean | undefined) {
  const { appMessages, payment, user } = rootStore;
  const guest = user.isLoggedIn ? user.userProfile?.userId : undefined;
  const sent = (await payment?.sentOrders.open()) ?? [];
  const own = sent.filter(({ userId }) => !userId || userId === guest);
  const token = own.length ? await user.getTokenSilentIfLoggedIn() : null;
  for (const { orderId, emailId, sentAt } of own) {
    const order = await lookUpOrder(orderId, token);
    if (!isWanted()) return false;
    if (order?.submittedDate && payment?.sentOrders.claim(orderId)) {
      if (appMessages.title === unknownOutcomeDialog().title) appMessages.showErrorDialog = false;
      await finishOrder(rootStore, order, emailId);
    } else if (order && Date.now() - sentAt > longestWork)
      await payment?.sentOrders.forget(orderId);
  }
  return own.length > 0;
}
