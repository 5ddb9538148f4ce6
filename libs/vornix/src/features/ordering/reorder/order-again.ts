import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { addDish, sendDish } from "../cart/add-dish";
import type { DishToAdd } from "../cart/add-request";
import { reportAdd } from "../cart/report-add";
import { unconfirmedAdd } from "../errors/cart-errors";
import type { MenuList } from "../menu-list";
import { askForRestaurant } from "../restaurant/ask-for-restaurant";
import { askToConfirm } from "../times/confirm";
import { preparePastOrder, showFailure } from "./past-orders";

/**
 * Resolves with true if the dishes can be added now. Otherwise, shows what the guest must do first.
 */
async function isReady(store: MenuList, orderAgain: () => Promise<unknown>): Promise<boolean> {
  const { cartModel, orderSettingsModel } = store;
  if (askForRestaurant(store, orderAgain)) return false;
  if (!orderSettingsModel.locationTimeConfirmed) {
    await askToConfirm(store, orderAgain);
    return false;
  }
  if (!cartModel.isOrderTypeGiftCard) return true;
  cartModel.setGiftCardPresentMessageVisibility(true);
  return false;
}

type Request = NonNullable<
  ReturnType<MenuList["orderHistoryModel"]["getRequiredAddAllToCartData"]>
>[number];

const dishOf = (request: Omit<Request, "isUnavailable" | "itemCourse">): DishToAdd => ({
  productId: request.productId,
  skuId: request.catalogRefIds,
  selectedIds: request.selectedIds,
  quantity: request.quantity,
  instructions: request.itemInstructions,
  guestName: request.guestName,
  fromPage: "reorder",
  addedFrom: "reorder",
});

/** Adds one dish of a past order to the cart. */
export async function orderDishAgain(store: MenuList, orderId: string, itemId: string) {
  const { orderHistoryModel } = store;
  orderHistoryModel.setCurrentOrderDetails({ orderId, itemId });
  const request = orderHistoryModel.getRequiredAddToCartData(orderId, itemId);
  if (!request || !(await isReady(store, () => orderDishAgain(store, orderId, itemId)))) return;
  await addDish(store, dishOf(request), { showsMessage: true });
}

/** Adds all available dishes of a past order to the cart. */
export async function orderAllAgain(store: MenuList, orderId: string) {
  const { appMessages, orderHistoryModel } = store;
  orderHistoryModel.setCurrentOrderDetails({ orderId });
  if (!(await isReady(store, () => orderAllAgain(store, orderId)))) return;
  // The list of past orders may have been reloaded meanwhile.
  const [failure] = await handle(preparePastOrder(store, orderId));
  if (failure) return showFailure(appMessages);
  const requests = orderHistoryModel.getRequiredAddAllToCartData(orderId) ?? [];
  const available = requests.filter(({ isUnavailable }) => !isUnavailable);
  const missing = requests.filter(({ isUnavailable }) => isUnavailable);
  if (!missing.length) {
    await addAll(store, available);
    return;
  }
  const names = missing.map(
    ({ productId }) => `-${orderHistoryModel.getItemName(orderId, productId)}\n`,
  );
  appMessages.showError(
    "Item(s) Not Available",
    `One or more of the items that you are trying to reorder from your original order are not currently available.\n\nIf you proceed the following items will not be added to the cart : \n\n${names.join("")}`,
    null,
    {
      undismissible: true,
      cancelBtnText: "Cancel",
      okBtnText: "Continue",
      okBtnOnClick: () => void addAll(store, available),
    },
  );
}

/**
 * Adds the dishes one after another, so that all go into the same order. After a failure, it
 * continues with the next one.
 */
async function addAll(store: MenuList, requests: Request[]) {
  const { cartModel, appMessages } = store;
  let added = 0;
  let isUncertain = false;
  for (const request of requests) {
    const dish = { ...dishOf(request), course: request.itemCourse };
    try {
      const { order } = await sendDish(store, dish);
      added += 1;
      const line = order.commerceItems?.at(-1);
      if (line) reportAdd(store, dish, line, true);
    } catch (failure) {
      Logger.log(failure);
      isUncertain ||= failure instanceof UnknownOutcome;
    }
  }
  if (added) {
    cartModel.setCurrentItemAddedToCart(cartModel._cart?.commerceItems?.slice(-added));
    store.showItemAddedMessage();
  }
  if (isUncertain) {
    const { title, message } = unconfirmedAdd();
    appMessages.showError(title, message);
  } else if (added < requests.length) {
    const text = "Some of the items could not be added to the cart.";
    appMessages.showError("Something went wrong", text);
  }
}
