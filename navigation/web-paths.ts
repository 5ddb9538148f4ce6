import type { RouteParams } from "vornix/core/platform-util";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { destructureRouteParams } from "./route-params";
import type { RouteName } from "./routes";

/* Stores and widgets open pages by a path. This file maps the paths to the phone's screens. */

/** For paths that are the route's own name. */
const pathsByName = (names: RouteName[]) => Object.fromEntries(names.map((name) => [name, name]));

const withoutParams: Record<string, RouteName> = {
  "/commerce/checkout": "CheckoutStack",
  "/JoinWaitlist": "JoinWaitlist",
  "/WaitlistDetails": "WaitlistDetails",
  "/LocationChangeOverlay": "LocationChangeOverlay",
  "/Location": "Location",
  "/LocationsTopTabScreen": "LocationsTopTabScreen",
  "/ReserveTable": "ReserveTable",
  "MenuStack/Menu/MenuListing": "MenuListing",
  "/delivery/restaurant-date-and-time": "RestaurantDateTime",
  "/delivery/catering-delivery-address": "DeliveryAddress",
  "/delivery/togo-delivery-address": "TogoDelivery",
  "/OrderTracking": "OrderTracking",
  "/order-ahead/checkout": "DineInPreOrderCheckout",
  "/Cart": "Cart",
  "/MobilePay": "MobilePay",
  "/AuthStack": "AuthStack",
  "/reservations/reservation-confirmation": "ReservationConfirmation",
  "/reservations/edit-details": "ReserveTable",
  "/DeliveryRestaurantAndTime": "DeliveryRestaurantAndTime",
  MyReservations: "MyReservations",
  ChangeFirstName: "ChangeFirstName",
  ChangeLastName: "ChangeLastName",
  ChangeMobileNumber: "ChangeMobileNumber",
  ChangeBirthday: "ChangeBirthday",
  ChangePassword: "ChangePassword",
  CreateAccountConfirmation: "CreateAccountConfirmation",
};

const withParams: Record<string, RouteName> = {
  "/menu": "MenuStack",
  "/home": "Home",
  "/commerce/order-confirmation": "OrderConfirmation",
  "/WaitlistVisibility": "WaitlistVisibility",
  "/MenuDetails": "MenuDetails",
  "/CurbsideCheckin": "CurbsideCheckin",
  "/order-ahead/confirmation/": "DineInPreOrderConfirmation",
  "/RestaurantDetails": "RestaurantDetails",
  "/WineListLocation": "WineListLocation",
  "/WineDetails": "WineDetails",
  "/WineDetailsModal": "WineDetailsModal",
  "/ReservationsWithTopTabsInBottomTab": "ReservationsWithTopTabs",
  "/ReservationsWithTopTabsAsAScreen": "ReservationsWithTopTabs",
  "/ActiveCallScreen": "ActiveCallScreen",
  EditEmail: "EditEmail",
  MyAccount: "MyAccount",
  OrderHistoryDetails: "OrderHistoryDetails",
  AddCard: "AddCard",
  ShowCreditCard: "ShowCreditCard",
  ...pathsByName([
    "WineFilter",
    "AddRecipient",
    "GiftWine",
    "WineGiftConfirmation",
    "WineLockerLanding",
    "WineLockerConfirmation",
    "LockerDetails",
    "LockerHistory",
    "WineGiftNotification",
    "WineGiftThankYou",
    "WineGiftDetails",
    "WineGiftAccepted",
    "Keyholders",
    "AddKeyholder",
  ]),
};

export interface Destination {
  name: RouteName;
  params?: object;
}

export function findDestination(path: string, params?: RouteParams): Destination | null {
  if (path === "/PreferredLocation") {
    return { name: "PreferredLocation", params: destructureRouteParams(params) };
  }
  if (path === "/AddCheckoutCreditCard") {
    return { name: "AddCard", params: { source: CreditCardFlowSource.PAYMENT } };
  }
  if (Object.hasOwn(withParams, path)) return { name: withParams[path], params };
  return Object.hasOwn(withoutParams, path) ? { name: withoutParams[path] } : null;
}
