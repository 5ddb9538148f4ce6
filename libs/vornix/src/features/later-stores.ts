import { loadedLater, type StoreFactories } from "vornix/core/page-stores";

/** The stores whose code neither the app nor the web site needs at its start. */
export const laterStores = {
  orderStatus: loadedLater(
    () => import("./orders/tracking/order-status"),
    ({ OrderStatus }, root) => new OrderStatus(root),
  ),
  dineInOrder: loadedLater(
    () => import("./orders/dine-in/dine-in-order"),
    ({ DineInOrder }, root) => new DineInOrder(root),
  ),
  orderConfirmation: loadedLater(
    () => import("./orders/confirmation/order-confirmation"),
    ({ OrderConfirmation }, root) => new OrderConfirmation(root),
  ),
  checkout: loadedLater(
    () => import("./checkout/checkout"),
    ({ Checkout }, root) => new Checkout(root),
  ),
  mobilePay: loadedLater(
    () => import("./mobile-pay/mobile-pay"),
    ({ MobilePay }, root) => new MobilePay(root),
  ),
  wineList: loadedLater(
    () => import("./wine/list/wine-list"),
    ({ WineList }, root) => new WineList(root),
  ),
  wineLocker: loadedLater(
    () => import("./wine/locker/wine-locker"),
    ({ WineLocker }, root) => new WineLocker(root),
  ),
  waitListVisibility: loadedLater(
    () => import("./waitlist/check-in/wait-list-visibility"),
    ({ WaitListVisibility }, root) => new WaitListVisibility(root),
  ),
} satisfies StoreFactories;
