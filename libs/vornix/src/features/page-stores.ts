import type { StoreFactories } from "vornix/core/page-stores";
import { Payment } from "vornix/features/checkout/payment/payment";
import { Delivery } from "vornix/features/delivery/delivery";
import { MenuList } from "vornix/features/ordering/menu-list";
import { Curbside } from "vornix/features/orders/curbside/curbside";
import { Reservation } from "vornix/features/reservations/reservation";
import { Restaurant } from "vornix/features/restaurants/restaurant";
import { JoinWaitlist } from "vornix/features/waitlist/join-waitlist";
import { lazyStores } from "./lazy-stores";
import type { siteStores } from "./site-stores";

/** Functions that create the stores, except for stores that only web sites have. */
export const pageStores: Required<Omit<StoreFactories, keyof typeof siteStores>> = {
  restaurant: (root) => new Restaurant(root),
  menuList: (root, flags) => new MenuList(root, flags),
  delivery: (root, { isTogo }) => new Delivery(root, isTogo),
  orderPayment: (root) => new Payment(root),
  reservation: (root) => new Reservation(root),
  curbside: (root) => new Curbside(root),
  joinWaitlist: (root, flags) => new JoinWaitlist(root, flags.fromLocationSearch),
  ...lazyStores,
};
