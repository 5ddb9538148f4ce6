import { loadedLater, type StoreFactories } from "vornix/core/page-stores";
import { Payment } from "./checkout/payment/payment";
import { Delivery } from "./delivery/delivery";
import { MenuList } from "./menu/menu-list/menu-list";
import { Curbside } from "./orders/curbside/curbside";
import { Reservation } from "./reservations/reservation";
import { Restaurant } from "./restaurants/restaurant";
import { JoinWaitlist } from "./waitlist/join-waitlist";

/**
 * The stores that no feature offers yet. Their slots of the root store stay empty, and whoever asks
 * them gets nothing. Whoever builds one takes its name out here and adds it below.
 */
type NotBuiltYet =
  | "gcCheckout"
  | "payNow"
  | "privateDining"
  | "contactUs"
  | "receiptPortal"
  | "liveMusic"
  | "happyHour";

/** How the store of each feature is made. The app hands this to its root store. */
export const pageStores: Required<Omit<StoreFactories, NotBuiltYet>> = {
  restaurant: (root) => new Restaurant(root),
  menuList: (root, flags) => new MenuList(root, flags),
  delivery: (root, { isTogo }) => new Delivery(root, isTogo),
  payment: (root) => new Payment(root),
  reservation: (root) => new Reservation(root),
  curbside: (root) => new Curbside(root),
  joinWaitlist: (root, flags) => new JoinWaitlist(root, flags.fromLocationSearch),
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
};
