import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { sentOrdersOf } from "../submission/sent-orders";
import { findSentOrders } from "./find-sent-orders";
import { wordsOfLast } from "./tell-of-order";

/** Whoever is told something earlier than that doesn't see it, or not for long. */
export const untilStarted = (rootStore: Root) =>
  when(
    () =>
      !rootStore.initInProgress && !rootStore.reloadInProgress && rootStore.reloadFailure === null,
  );

/**
 * An order stands, and the app has started anew while it was on its way: the search leads its guest to
 * the confirmation. An account's order waits for its own guest, so who has sent it hears only that.
 */
export async function tellAfterNewStart(rootStore: Root, orderId: string) {
  await untilStarted(rootStore);
  const { appMessages } = rootStore;
  const sentOrders = sentOrdersOf(rootStore);
  const isIt = (order: { orderId: string }) => order.orderId === orderId;
  const isUntold = (await sentOrders.open()).some(isIt);
  const isOfGuest = (await sentOrders.openOfGuest()).some(isIt);
  if (isUntold && !isOfGuest) {
    const [title, message] = wordsOfLast();
    appMessages.showSuccess(title, message);
    const { subTitles } = appMessages;
    sentOrders.retractions.set(orderId, () => {
      if (appMessages.subTitles === subTitles) appMessages.showSuccessDialog = false;
    });
  }
  inBackground(findSentOrders(rootStore));
}
