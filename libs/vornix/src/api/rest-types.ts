/**
 * The words of the servers' messages, one namespace for each area. Screens and stores reach them
 * as `CartTypes.ITEM_COURSE`, beside the API client.
 */
export * as CartTypes from "./types/cart-types";
export * as CheckTypes from "./types/check-types";
export * as CommonTypes from "./types/common-types";
export * as HappyHourTypes from "./types/happy-hour-types";
export * as MenuDetailsTypes from "./types/menu-details-types";
export * as MenuTypes from "./types/menu-types";
export * as PaymentTypes from "./types/payment-types";
export * as UserTypes from "./types/user-types";
export * as WineListTypes from "./types/wine-list-types";
export * as WineLockerTypes from "./types/wine-locker-types";
