import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { keepForCheckIn, keepForReorder } from "./keep-order";
import type { OrderConfirmation } from "./order-confirmation";

/**
 * Loads a placed order for its confirmation. Reports it as a purchase, unless it was the last one
 * reported.
 */
export async function showOrder(store: OrderConfirmation, orderId?: string | null) {
  const { rootStore, analyticsModel, orderConfirmationModel: model } = store;
  const { user } = rootStore;
  const isNewest = store.loads.start();
  if (!orderId) return store.redirectToMenuPage();
  const token = await user.getTokenSilentIfLoggedIn();
  const placed = await ApiServices.Confirmation.getLastOrder(orderId, token);
  if (!isNewest()) return;
  if (!placed?.order?.priceInfo?.amount) return store.redirectToMenuPage();

  const { order } = placed;
  fill(store, placed, order);
  if (!model._restaurantDetail) inBackground(loadRestaurant(store, order, isNewest));
  if (!user.isLoggedIn) inBackground(keepForReorder(store));
  if (store.isApp) inBackground(keepForCheckIn(store));
  if (order.orderType === ORDER_TYPES.TOGO_DELIVERY) {
    analyticsModel.setDeliveryEstimate(model.timeEstimate);
  }
  if (await isUncounted(store, order.orderId)) setTimeout(() => countPurchase(store, order));
}

function fill(store: OrderConfirmation, placed: LastOrder, order: CommerceOrder) {
  const { analyticsModel, orderConfirmationModel: model, breadSticksModel } = store;
  runInAction(() => {
    analyticsModel.setLastOrderDetails(placed);
    model.resetModel();
    model.setLastOrderData(placed);
    store.feedModels();
    store.setCartItems(order.commerceItems);
    breadSticksModel.cartItems = order.commerceItems;
  });
}

async function loadRestaurant(
  { orderConfirmationModel: model }: OrderConfirmation,
  { restaurantNum }: CommerceOrder,
  isNewest: () => boolean,
) {
  if (!restaurantNum) return;
  const restaurant = await ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNum);
  if (isNewest() && !model._restaurantDetail) model.setRestaurantDetailData(restaurant);
}

const countedKey = storageKeys.CONFIRMED_ORDER;

/**
 * Resolves with false if this order was the last one reported. Session storage keeps its id,
 * because web pages can be reloaded.
 */
async function isUncounted(store: OrderConfirmation, orderId: string) {
  const { platformUtil } = store.rootStore;
  if (store.countedOrder === orderId) return false;
  store.countedOrder = orderId;
  const [, counted] = await handle(platformUtil.getFromSessionStorage(countedKey));
  if (counted === orderId) return false;
  inBackground(platformUtil.saveInSessionStorage(countedKey, orderId));
  return true;
}

function countPurchase(store: OrderConfirmation, order: CommerceOrder) {
  const { orderId, restaurantId, restaurantNum, specialInstruction } = order;
  store.orderConfirmEvent(orderId, restaurantId, restaurantNum, specialInstruction);
  store.analyticsModel.dispatchPurchase();
}
