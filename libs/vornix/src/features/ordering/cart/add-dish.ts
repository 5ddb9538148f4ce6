import type { CartAnswer } from "vornix/api/types/order-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { unlessItFails } from "vornix/foundation/guards/unless-it-fails";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";
import { followLeadTime } from "../times/another-day";
import { addOnce } from "./add-once";
import { addRequest, type DishToAdd } from "./add-request";
import { keepOrder, keepOrderType, tokenOf } from "./keep-order";
import { reportAdd } from "./report-add";

interface AfterAdd {
  showsMessage?: boolean;
  checksOut?: boolean;
}

/** Puts one dish into the cart, and tells the guest. */
export async function addDish(store: MenuList, dish: DishToAdd, after: AfterAdd = {}) {
  const { cartModel, menuListModel, menuDetailModel, timeModel, rootStore } = store;
  const [failure, answer] = await handle(sendDish(store, dish));
  cartModel.setIsAddToCartLoading(false);
  menuListModel.setCurrentAddToCartLoadingItemID();
  cartModel.toggleCartContainerLoader(false);
  if (failure) {
    const tryAgain = () => addDish(store, dish, after);
    inBackground(store.handleOrderError(failure, { productId: dish.productId, tryAgain }));
    return;
  }
  cartModel.toggleEditMenuCustomizationModal(false);
  menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
  cartModel.toggleSmartRecommendationMenuListModal(false);
  const line = answer.order.commerceItems?.at(-1);
  if (line) {
    cartModel.setCurrentItemAddedToCart([line]);
    unlessItFails(() => reportAdd(store, dish, line));
  }

  if (answer.isAsapSelected) {
    await handle(followLeadTime(store, Number(answer.leadTime)));
  }
  timeModel.setCartLeadTime(answer.leadTime);
  menuDetailModel.specialInstructions = "";
  menuDetailModel.label = "";
  menuDetailModel.setIsItemCourseSwitched(false);
  menuDetailModel.quantity = 1;
  if (after.checksOut) inBackground(store.tryCheckout());
  if (after.showsMessage) store.showItemAddedMessage();
  if (dish.fromPage === "menu-detail") rootStore.platformUtil.navigateToRoute("/menu");
}

/** Sends a dish to the order, or begins one with it. */
export async function sendDish(store: MenuList, dish: DishToAdd): Promise<CartAnswer> {
  const { common, user } = store.rootStore;
  const token = await tokenOf(store);
  return store.orderChanges.next(async () => {
    const isFirst = !common.orderID;
    const answer = await addOnce(store, addRequest(store, dish), token);
    keepOrder(store, answer.order);
    keepOrderType(store, answer.order);
    common.orderID = answer.order.orderId;
    store.timeModel.setOrderID(answer.order.orderId);
    if (isFirst) user.updateSessionOrderContext(answer);
    return answer;
  });
}
