import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { findPlacedOrder, unknownOutcomeDialog } from "../submission/find-order";
import { finishOrder } from "./finish-order";

/**
 * The app has ended while an order was on its way, or nobody could say what became of it. If it
 * stands, its guest gets the confirmation after all. An account's order waits for its own guest.
 */
export async function findSentOrder(rootStore: Root) {
  const { appMessages, payment, user } = rootStore;
  const sent = await payment?.sentOrder.read();
  const userId = user.isLoggedIn ? user.userProfile?.userId : undefined;
  if (!sent || (sent.userId && sent.userId !== userId)) return;
  const token = await user.getTokenSilentIfLoggedIn();
  const [, placed] = await handle(findPlacedOrder(sent.orderId, token));
  if (!placed) return;
  await when(() => !rootStore.initInProgress && !rootStore.reloadInProgress);
  // Stores that have started anew look for it themselves.
  if (rootStore.payment !== payment || !payment?.sentOrder.claim(sent.orderId)) return;
  if (appMessages.title === unknownOutcomeDialog().title) appMessages.showErrorDialog = false;
  await finishOrder(rootStore, placed, sent.emailId);
}
