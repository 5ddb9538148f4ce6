import type { StoreFactories } from "vornix/core/page-stores";
import { MenuList } from "vornix/features/ordering/menu-list";
import { Payment } from "./checkout/payment/payment";
import { Delivery } from "./delivery/delivery";
import { lazyStores } from "./lazy-stores";
import { Curbside } from "./orders/curbside/curbside";
import { Reservation } from "./reservations/reservation";
import { Restaurant } from "./restaurants/restaurant";
import type { siteStores } from "./site-stores";
import { JoinWaitlist } from "./waitlist/join-waitlist";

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
