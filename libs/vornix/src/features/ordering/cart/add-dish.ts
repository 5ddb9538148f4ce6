import type { CartResponse } from "vornix/api/types/order-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { unlessItFails } from "vornix/foundation/guards/unless-it-fails";
import { UnknownOutcome } from "vornix/foundation/guards/until-known";
import { handle } from "vornix/foundation/handle";
import { showCartError, unconfirmedAdd } from "../errors/cart-errors";
import type { MenuList } from "../menu-list";
import { followLeadTime } from "../times/another-day";
import { addOnce, untilItComes } from "./add-once";
import { addRequest, type DishToAdd } from "./add-request";
import { keepOrder, keepOrderType, tokenOf } from "./keep-order";
import { reportAdd } from "./report-add";

interface AfterAdd {
  showsMessage?: boolean;
  checksOut?: boolean;
}

/** Puts one dish into the cart, and tells the guest. */
export async function addDish(store: MenuList, dish: DishToAdd, after: AfterAdd = {}) {
  const { cartModel, menuListModel } = store;
  const [failure, answer] = await handle(sendDish(store, dish));
  cartModel.setIsAddToCartLoading(false);
  menuListModel.setCurrentAddToCartLoadingItemID();
  cartModel.toggleCartContainerLoader(false);
  if (!failure) return goOn(store, dish, after, answer);
  const tryAgain = () => addDish(store, dish, after);
  inBackground(showCartError(store, failure, { productId: dish.productId, tryAgain }));
  if (failure instanceof UnknownOutcome) inBackground(tellWhenItComes(store, dish, after));
}

async function goOn(store: MenuList, dish: DishToAdd, after: AfterAdd, answer: CartResponse) {
  const { cartModel, menuListModel, menuDetailModel, timeModel, rootStore } = store;
  cartModel.toggleEditMenuCustomizationModal(false);
  menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
  cartModel.toggleSmartRecommendationMenuListModal(false);
  takeLine(store, dish, answer);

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

function takeLine(store: MenuList, dish: DishToAdd, { order }: CartResponse) {
  const line = order.commerceItems?.at(-1);
  if (!line) return;
  store.cartModel.setCurrentItemAddedToCart([line]);
  unlessItFails(() => reportAdd(store, dish, line));
}

/** Its guest reads that it isn't certain, or has gone on already and may be anywhere. */
async function tellWhenItComes(store: MenuList, dish: DishToAdd, after: AfterAdd) {
  const answer = await untilItComes(store);
  if (!answer) return;
  const { appMessages } = store;
  if (appMessages.showErrorDialog && appMessages.subTitles?.[0] === unconfirmedAdd().message) {
    appMessages.showErrorDialog = false;
    await goOn(store, dish, after, answer);
    return;
  }
  takeLine(store, dish, answer);
  store.showItemAddedMessage();
}

/** Sends a dish to the order, or begins one with it. */
export async function sendDish(store: MenuList, dish: DishToAdd): Promise<CartResponse> {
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
