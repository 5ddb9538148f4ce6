import { lazyStore, type StoreFactories } from "vornix/core/page-stores";

export const lazyStores = {
  orderStatus: lazyStore(
    () => import("vornix/features/orders/tracking/order-status"),
    ({ OrderStatus }, root) => new OrderStatus(root),
  ),
  dineInOrder: lazyStore(
    () => import("vornix/features/orders/dine-in/dine-in-order"),
    ({ DineInOrder }, root) => new DineInOrder(root),
  ),
  orderConfirmation: lazyStore(
    () => import("vornix/features/orders/confirmation/order-confirmation"),
    ({ OrderConfirmation }, root) => new OrderConfirmation(root),
  ),
  checkout: lazyStore(
    () => import("vornix/features/checkout/checkout"),
    ({ Checkout }, root) => new Checkout(root),
  ),
  mobilePay: lazyStore(
    () => import("vornix/features/mobile-pay/mobile-pay"),
    ({ MobilePay }, root) => new MobilePay(root),
  ),
  wineList: lazyStore(
    () => import("vornix/features/wine/list/wine-list"),
    ({ WineList }, root) => new WineList(root),
  ),
  wineLocker: lazyStore(
    () => import("vornix/features/wine/locker/wine-locker"),
    ({ WineLocker }, root) => new WineLocker(root),
  ),
  waitListVisibility: lazyStore(
    () => import("vornix/features/waitlist/check-in/wait-list-visibility"),
    ({ WaitListVisibility }, root) => new WaitListVisibility(root),
  ),
} satisfies StoreFactories;
