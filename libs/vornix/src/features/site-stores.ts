import { lazyStore, type StoreFactories } from "vornix/core/page-stores";

/** The stores that only web sites have. In the phone app, they are null. */
export const siteStores = {
  gcCheckout: lazyStore(
    () => import("vornix/features/checkout/web/gift-cards/gc-checkout"),
    ({ GCCheckout }, root) => new GCCheckout(root),
  ),
  payNow: lazyStore(
    () => import("vornix/features/mobile-pay/web/pay-now"),
    ({ PayNow }, root) => new PayNow(root),
  ),
  privateDining: lazyStore(
    () => import("vornix/features/private-dining/web/private-dining"),
    ({ PrivateDining }, root) => new PrivateDining(root),
  ),
  contactUs: lazyStore(
    () => import("vornix/features/help/web/contact-us"),
    ({ ContactUs }, root) => new ContactUs(root),
  ),
  receiptPortal: lazyStore(
    () => import("vornix/features/receipt/web/receipt-portal"),
    ({ ReceiptPortal }, root) => new ReceiptPortal(root),
  ),
  liveMusic: lazyStore(
    () => import("vornix/features/live-music/web/live-music"),
    ({ LiveMusic }, root) => new LiveMusic(root),
  ),
  happyHour: lazyStore(
    () => import("vornix/features/happy-hour/web/happy-hour"),
    ({ HappyHour }, root) => new HappyHour(root),
  ),
} satisfies StoreFactories;
