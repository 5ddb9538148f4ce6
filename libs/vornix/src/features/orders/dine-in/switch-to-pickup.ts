import type { DineInOrder } from "./dine-in-order";

/** Clears the dine-in order, so that a pickup order can start. */
export async function switchToPickup({ rootStore, dineInOrderModel }: DineInOrder) {
  const { common, user, menuList, platformUtil, appMessages } = rootStore;
  const { restaurantForPickup } = dineInOrderModel;
  const closeQuestion = () => dineInOrderModel.setSwitchFromDineInMessageVisibility(false);
  try {
    // If the cart can't be cleared, `clearCart` shows the error and the order stays.
    if (menuList && !(await menuList.clearCart())) return closeQuestion();
    common.orderID = null;
    closeQuestion();
    await user.refreshSessionDetails();
    if (restaurantForPickup) await menuList?.selectRestaurant(restaurantForPickup);
    platformUtil.redirectToURL("/menu");
  } catch {
    closeQuestion();
    appMessages.showError("Something went wrong", "Dinein to pickup switch failed");
  }
}
