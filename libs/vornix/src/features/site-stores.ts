import { lazyStore, type StoreFactories } from "vornix/core/page-stores";

/** The stores that only web sites have. In the phone app, they are null. */
export const siteStores = {
  gcCheckout: lazyStore(
    () => import("./checkout/web/gift-cards/gc-checkout"),
    ({ GCCheckout }, root) => new GCCheckout(root),
  ),
  payNow: lazyStore(
    () => import("./mobile-pay/web/pay-now"),
    ({ PayNow }, root) => new PayNow(root),
  ),
  privateDining: lazyStore(
    () => import("./private-dining/web/private-dining"),
    ({ PrivateDining }, root) => new PrivateDining(root),
  ),
  contactUs: lazyStore(
    () => import("./help/web/contact-us"),
    ({ ContactUs }, root) => new ContactUs(root),
  ),
  receiptPortal: lazyStore(
    () => import("./receipt/web/receipt-portal"),
    ({ ReceiptPortal }, root) => new ReceiptPortal(root),
  ),
  liveMusic: lazyStore(
    () => import("./live-music/web/live-music"),
    ({ LiveMusic }, root) => new LiveMusic(root),
  ),
  happyHour: lazyStore(
    () => import("./happy-hour/web/happy-hour"),
    ({ HappyHour }, root) => new HappyHour(root),
  ),
} satisfies StoreFactories;
