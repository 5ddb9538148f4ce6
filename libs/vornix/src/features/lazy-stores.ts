import { lazyStore, type StoreFactories } from "vornix/core/page-stores";

export const lazyStores = {
  orderStatus: lazyStore(
    () => import("./orders/tracking/order-status"),
    ({ OrderStatus }, root) => new OrderStatus(root),
  ),
  dineInOrder: lazyStore(
    () => import("./orders/dine-in/dine-in-order"),
    ({ DineInOrder }, root) => new DineInOrder(root),
  ),
  orderConfirmation: lazyStore(
    () => import("./orders/confirmation/order-confirmation"),
    ({ OrderConfirmation }, root) => new OrderConfirmation(root),
  ),
  checkout: lazyStore(
    () => import("./checkout/checkout"),
    ({ Checkout }, root) => new Checkout(root),
  ),
  mobilePay: lazyStore(
    () => import("./mobile-pay/mobile-pay"),
    ({ MobilePay }, root) => new MobilePay(root),
  ),
  wineList: lazyStore(
    () => import("./wine/list/wine-list"),
    ({ WineList }, root) => new WineList(root),
  ),
  wineLocker: lazyStore(
    () => import("./wine/locker/wine-locker"),
    ({ WineLocker }, root) => new WineLocker(root),
  ),
  waitListVisibility: lazyStore(
    () => import("./waitlist/check-in/wait-list-visibility"),
    ({ WaitListVisibility }, root) => new WaitListVisibility(root),
  ),
} satisfies StoreFactories;
