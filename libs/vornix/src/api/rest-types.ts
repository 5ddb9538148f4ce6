/*
 * The types and constants of the servers' messages. Each area has a namespace, such as `CartTypes`.
 */

export type * as ConfirmationTypes from "./services/confirmation-service";
export type * as ContactUsTypes from "./services/contact-us-service";
export type * as JoinEclubTypes from "./services/join-e-club-service";
export type * as LocationTypes from "./services/location-service";
export type * as PrivateDiningTypes from "./services/private-dining-service";
export * as CartTypes from "./types/cart-types";
export type * as ReceiptTypes from "./types/check-types";
export * as CheckTypes from "./types/check-types";
export * as CommonTypes from "./types/common-types";
export type * as CurbsideTypes from "./types/curbside-types";
export type * as DeliveryTypes from "./types/delivery-types";
export * as HappyHourTypes from "./types/happy-hour-types";
export * as MenuDetailsTypes from "./types/menu-details-types";
export type * as FavoriteTypes from "./types/menu-types";
export type * as RecommendationTypes from "./types/menu-types";
export * as MenuTypes from "./types/menu-types";
export type * as OrderTypes from "./types/order-types";
export type * as ReOrderTypes from "./types/order-types";
export * as PaymentTypes from "./types/payment-types";
export type * as ReservationTypes from "./types/reservation-types";
export type * as RestaurantTypes from "./types/restaurant-types";
export type * as TimesTypes from "./types/times-types";
export * as UserTypes from "./types/user-types";
export type * as WaitlistTypes from "./types/waitlist-types";
export type * as WaitlistVisibilityTypes from "./types/waitlist-types";
export * as WineListTypes from "./types/wine-list-types";
export * as WineLockerTypes from "./types/wine-locker-types";
