import type { CartResponse } from "vornix/api/types/order-types";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { runSafely } from "vornix/foundation/guards/run-safely";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { showCartError, unconfirmedAdd } from "../errors/cart-errors";
import type { MenuList } from "../menu-list";
import { followLeadTime } from "../times/another-day";
import { addOnce, findUnclearAdd } from "./add-once";
import { addRequest, type DishToAdd } from "./add-request";
import { keepOrder, keepOrderType, tokenOf } from "./keep-order";
import { reportAdd } from "./report-add";

interface AfterAdd {
  showsMessage?: boolean;
  checksOut?: boolean;
}

/** Adds a dish to the cart. Shows an error if that fails. */
export async function addDish(store: MenuList, dish: DishToAdd, after: AfterAdd = {}) {
  const { cartModel, menuListModel } = store;
  const [failure, response] = await handle(sendDish(store, dish));
  cartModel.setIsAddToCartLoading(false);
  menuListModel.setCurrentAddToCartLoadingItemID();
  cartModel.toggleCartContainerLoader(false);
  if (!failure) return finishAdd(store, dish, after, response);
  const tryAgain = () => addDish(store, dish, after);
  inBackground(showCartError(store, failure, { productId: dish.productId, tryAgain }));
  if (failure instanceof UnknownOutcome) inBackground(reportWhenAdded(store, dish, after));
}

async function finishAdd(
  store: MenuList,
  dish: DishToAdd,
  after: AfterAdd,
  response: CartResponse,
) {
  const { cartModel, menuListModel, menuDetailModel, timeModel, rootStore } = store;
  cartModel.toggleEditMenuCustomizationModal(false);
  menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
  cartModel.toggleSmartRecommendationMenuListModal(false);
  reportLine(store, dish, response);

  if (response.isAsapSelected) {
    await ignoreFailure(followLeadTime(store, Number(response.leadTime)));
  }
  timeModel.setCartLeadTime(response.leadTime);
  if (after.checksOut) inBackground(store.tryCheckout());
  if (after.showsMessage) store.showItemAddedMessage();
  if (dish.fromPage !== "menu-detail") return;
  menuDetailModel.specialInstructions = "";
  menuDetailModel.label = "";
  menuDetailModel.setIsItemCourseSwitched(false);
  menuDetailModel.quantity = 1;
  rootStore.platformUtil.navigateToRoute("/menu");
}

function reportLine(store: MenuList, dish: DishToAdd, { order }: CartResponse) {
  const line = order.commerceItems?.at(-1);
  if (!line) return;
  store.cartModel.setCurrentItemAddedToCart([line]);
  runSafely(() => reportAdd(store, dish, line));
}

/**
 * Keeps looking for the dish in the cart after an add without a clear result. Tells the guest once
 * it is there.
 */
async function reportWhenAdded(store: MenuList, dish: DishToAdd, after: AfterAdd) {
  const response = await findUnclearAdd(store);
  if (!response) return;
  const { appMessages } = store;
  if (appMessages.showErrorDialog && appMessages.subTitles?.[0] === unconfirmedAdd().message) {
    appMessages.showErrorDialog = false;
    await finishAdd(store, dish, after, response);
    return;
  }
  reportLine(store, dish, response);
  store.showItemAddedMessage();
}

/** Adds a dish to the order, or starts an order with it. */
export async function sendDish(store: MenuList, dish: DishToAdd): Promise<CartResponse> {
  const { common, user } = store.rootStore;
  const token = await tokenOf(store);
  return store.orderChanges.next(async () => {
    const isFirst = !common.orderID;
    const response = await addOnce(store, addRequest(store, dish), token);
    keepOrder(store, response.order);
    keepOrderType(store, response.order);
    common.orderID = response.order.orderId;
    store.timeModel.setOrderID(response.order.orderId);
    if (isFirst) user.updateSessionOrderContext(response);
    return response;
  });
}
