import type { ParamsOf } from "./screen-params";
import type { screens } from "./screens";

/**
 * Routes by the navigator that contains them. For some brands, `ReservationsWithTopTabs` is in the
 * root stack instead.
 */
const nestedRoutes = {
  AppStack: ["Home", "MenuStack", "ReservationsWithTopTabs", "Location", "More"],
  MenuStack: ["MenuListing", "GuestFavorite", "ReOrder"],
  More: [
    "Profile",
    "DefaultMores",
    "MyAccount",
    "Settings",
    "EditProfileInfo",
    "PaymentOptions",
    "OrderHistory",
    "DeleteAccount",
  ],
  CheckoutStack: ["OrderDetails", "Payment"],
  AuthStack: [
    "Login",
    "SocialLink",
    "ForgotPassword",
    "CreateAccount",
    "CreateAccountForAppleSignin",
    "CheckYourMail",
    "ResetPassword",
    "ConfirmPassword",
    "Auth.BiometricAuth",
  ],
  GiftWine: ["SelectWine", "AddRecipient", "AddMessage"],
  WineListStack: ["WineListSelectLocation", "WineListLocation", "WineFilter", "WineDetails"],
  WineLockerStack: [
    "WineLockerLanding",
    "WineLockerOnboarding",
    "WineLockerConfirmation",
    "LockerDetails",
    "LockerHistory",
    "WineGiftNotification",
    "WineGiftThankYou",
    "WineGiftDetails",
    "WineGiftAccepted",
  ],
} as const;

/** The routes of a navigator, with their parameters. */
export type RoutesOf<Navigator extends keyof typeof nestedRoutes> = {
  [Name in (typeof nestedRoutes)[Navigator][number]]: ParamsOf<Name>;
};

/** The name of a screen or a navigator. */
export type RouteName =
  | keyof typeof screens
  | keyof typeof nestedRoutes
  | (typeof nestedRoutes)[keyof typeof nestedRoutes][number];

/** The routes that `openRoute` tries instead if the brand has no such tab. */
export const fallbackRoutes: Partial<Record<RouteName, RouteName>> = {
  Location: "LocationsTopTabScreen",
};

const navigatorOf = new Map(
  (Object.entries(nestedRoutes) as [RouteName, readonly RouteName[]][]).flatMap(
    ([navigator, routes]) => routes.map((route) => [route, navigator] as const),
  ),
);

/** Returns the path to a route from the root stack: `["AppStack", "More", "Settings"]`. */
export function findPath(route: RouteName): RouteName[] {
  const navigator = navigatorOf.get(route);
  return navigator ? [...findPath(navigator), route] : [route];
}
