import type { DineInOrder } from "./dine-in-order";

/** Gives the order up for a pickup, which begins with an empty cart. */
export async function switchToPickup({ rootStore, dineInOrderModel }: DineInOrder) {
  const { common, user, menuList, platformUtil, appMessages } = rootStore;
  const closeQuestion = () => dineInOrderModel.setSwitchFromDineInMessageVisibility(false);
  try {
    // A cart that can't be cleared has said so, and the order stays.
    if (menuList && !(await menuList.clearCart())) return closeQuestion();
    common.orderID = null;
    closeQuestion();
    await user.refreshSessionDetails();
    platformUtil.redirectToURL("/menu");
  } catch {
    closeQuestion();
    appMessages.showError("Something went wrong", "Dinein to pickup switch failed");
  }
}
