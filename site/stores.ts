import { lazyStore, type StoreFactories } from "vornix/core/page-stores";
import { lazyStores } from "vornix/features/lazy-stores";
import { siteStores } from "vornix/features/site-stores";

/** How the site's stores are made: each page loads the code of its own. */
export const stores: StoreFactories = {
  ...lazyStores,
  restaurant: lazyStore(
    () => import("vornix/features/restaurants/restaurant"),
    ({ Restaurant }, root) => new Restaurant(root),
  ),
  menuList: lazyStore(
    () => {
      // By itself, so that the browser reads its code in two steps.
      import("vornix/features/ordering/menu-list-state").catch(() => {});
      return import("vornix/features/ordering/menu-list");
    },
    ({ MenuList }, root, flags) => new MenuList(root, { ...flags, opensBeforeMenu: true }),
  ),
  delivery: lazyStore(
    () => import("vornix/features/delivery/delivery"),
    ({ Delivery }, root, { isTogo }) => new Delivery(root, isTogo),
  ),
  orderPayment: lazyStore(
    () => import("vornix/features/checkout/payment/payment"),
    ({ Payment }, root) => new Payment(root),
  ),
  reservation: lazyStore(
    () => import("vornix/features/reservations/reservation"),
    ({ Reservation }, root) => new Reservation(root),
  ),
  curbside: lazyStore(
    () => import("vornix/features/orders/curbside/curbside"),
    ({ Curbside }, root) => new Curbside(root),
  ),
  joinWaitlist: lazyStore(
    () => import("vornix/features/waitlist/join-waitlist"),
    ({ JoinWaitlist }, root, flags) => new JoinWaitlist(root, flags.fromLocationSearch),
  ),
  ...siteStores,
};
