import ApiServices from "vornix/api/api-services";
import type { DineInOrder } from "./dine-in-order";

/** Loads a placed order for its confirmation. Opens the menu if there is no such order. */
export async function showPlacedOrder(store: DineInOrder, orderId?: string | null) {
  const isNewest = store.confirmations.start();
  if (!orderId) return store.redirectToMenuPage();
  const token = await store.rootStore.user.getTokenSilentIfLoggedIn();
  const placed = await ApiServices.Confirmation.getLastOrder(orderId, token);
  if (!isNewest()) return;
  if (!placed?.order) return store.redirectToMenuPage();
  store.dineInConfirmationModel.setLastOrderData(placed);
  store.setCartItems(placed.order.commerceItems);
}
