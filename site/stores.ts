import { lazyStore, type StoreFactories } from "vornix/core/page-stores";
import { lazyStores } from "vornix/features/lazy-stores";
import { siteStores } from "vornix/features/site-stores";

/** The factories of the site's stores. A store's code loads when a page needs it. */
export const stores: StoreFactories = {
  ...lazyStores,
  restaurant: lazyStore(
    () => import("vornix/features/restaurants/restaurant"),
    ({ Restaurant }, root) => new Restaurant(root),
  ),
  menuList: lazyStore(
    () => {
      // Imported separately, so that the browser parses the code in two steps.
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
