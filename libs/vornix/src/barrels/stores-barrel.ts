/*
 * The store classes with their models and error tables, for the group's own web pages. Features add
 * their stores.
 */
export { Base } from "vornix/core/base";
export { Common } from "vornix/core/common/common";
export { Messages } from "vornix/core/messages/messages";
export { Network } from "vornix/core/network/network";
export { User } from "vornix/core/user/user";
export { Checkout } from "vornix/features/checkout/checkout";
export { Payment } from "vornix/features/checkout/payment/payment";
export { GCCheckout } from "vornix/features/checkout/web/gift-cards/gc-checkout";
export { Delivery } from "vornix/features/delivery/delivery";
export { ContactUs } from "vornix/features/help/web/contact-us";
export { MobilePay } from "vornix/features/mobile-pay/mobile-pay";
export { Route } from "vornix/features/mobile-pay/route";
export { FETCH_TIME_TYPE } from "vornix/features/ordering/fetch-time-type";
export { MenuList } from "vornix/features/ordering/menu-list";
export { OrderConfirmation } from "vornix/features/orders/confirmation/order-confirmation";
export { DineInOrder } from "vornix/features/orders/dine-in/dine-in-order";
export { PrivateDining } from "vornix/features/private-dining/web/private-dining";
export { ReceiptPortal } from "vornix/features/receipt/web/receipt-portal";
export { Restaurant } from "vornix/features/restaurants/restaurant";
export { WaitListVisibityRoute } from "vornix/features/waitlist/check-in/check-in-routes";
export { WaitListVisibility as waitListVisibility } from "vornix/features/waitlist/check-in/wait-list-visibility";
export { JoinWaitlist } from "vornix/features/waitlist/join-waitlist";
export { PageRoot as Root } from "vornix/features/web/page-root";
export { WineList } from "vornix/features/wine/list/wine-list";
export { WineLocker } from "vornix/features/wine/locker/wine-locker";
export { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
export * from "./models-barrel";
