import { publicLinks } from "vornix/api/public-links";
import type { IconName } from "vornix/assets/icon-names";
import type { Root } from "vornix/core/root";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { getEnvProps } from "vornix/foundation/environment";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { type Navigator, openRoute } from "../../../navigation/open-route";
import type { RouteName } from "../../../navigation/routes";
import { brandTabs } from "../brand-tabs";
import { openUrl } from "./open-url";
import { openTogoDelivery, openWaitlist, openWineList, openWineLocker } from "./row-actions";

interface MenuRow {
  title: string;
  iconName: IconName;
  open: () => void;
}

export const divider = "divider";

interface MenuPlace {
  store: Root;
  navigation: Navigator;
  /** Whether the menu is open above a wine screen, and not in its tab. */
  isFromWineScreen: boolean;
  openMobilePay: () => void;
}

/** Returns the rows of the More menu, from top to bottom. */
export function menuRows({ store, navigation, isFromWineScreen, openMobilePay }: MenuPlace) {
  const { common, platformUtil, user } = store;
  const attributes = common.appAttributes;
  const restaurant = knownOrderRestaurant(store);
  const isWineBrand = store.isWineListAvailable;
  const hasReservations = isSwitchedOn(attributes?.configs.reservationEnabled) && !isWineBrand;
  const isOnWaitlist = Boolean(store.joinWaitlist?.joinWaitlistModel?.waitListId);
  const environment = getEnvProps();
  const { MOBILEPAY_MORE_MENU_ENABLED, JOIN_ECLUB_PUNCHOUT_LINK } = environment;
  const hasMobilePay = MOBILEPAY_MORE_MENU_ENABLED === "true" && attributes?.isAppMobilePayEnabled;
  const isDevelopment = environment.APP_KV_SERVICES_ENV === "development";

  const row = (isShown: unknown, title: string, iconName: IconName, open: () => void) =>
    isShown ? { title, iconName, open } : null;
  const screen = (isShown: unknown, title: string, iconName: IconName, route: RouteName) =>
    row(isShown, title, iconName, () => openRoute(navigation, route));
  const page = (isShown: unknown, title: string, iconName: IconName, link?: string) =>
    row(isShown, title, iconName, () => openUrl(platformUtil, link));

  const privateDining = t("text.more.private_dining", "Private Dining");
  const waitlist = isOnWaitlist
    ? t("text.more.waitlist_joined", "View / Edit Waitlist")
    : t("text.more.jw_text", "Join Waitlist");
  const rows: (MenuRow | typeof divider | null | false)[] = [
    screen(!isWineBrand, "Menu & Order", "menu-and-order", "MenuListing"),
    screen(
      hasReservations,
      t("text.more.reserve_now", "Reservations"),
      "reserve-now",
      "ReservationsWithTopTabs",
    ),
    hasReservations && divider,
    screen(isFromWineScreen, "Home", "home-grey", "Home"),
    screen(
      isWineBrand || isFromWineScreen,
      brandTabs(store).menuLabel ?? "Menu",
      "menu-and-order",
      "MenuListing",
    ),
    screen(isFromWineScreen, "Reservation", "reservation-grey", "ReservationsWithTopTabs"),
    screen(isWineBrand, "Locations", "location-grey", "LocationsTopTabScreen"),
    row(isWineBrand, "Wine Locker", "wine-locker-grey", () => openWineLocker(store, navigation)),
    row(attributes?.isWebaheadEnabled, waitlist, "join-waitlist-grey", () =>
      openWaitlist(store, navigation),
    ),
    page(
      common.showPrivateDining && !isWineBrand,
      privateDining,
      "menu-and-order",
      publicLinks.privateDining,
    ),
    screen(!isWineBrand, "Reorder", "reorder-refresh", "ReOrder"),
    row(isWineBrand, "Wine List", "wine-list", () => openWineList(store, navigation)),
    row(
      restaurant?.features?.externalDeliveryEnabled,
      t("text.more.togo_delivery", "Togo Delivery"),
      "delivery-address-grey",
      () => openTogoDelivery(store, navigation),
    ),
    page(
      attributes?.cateringDeliveryEnabled,
      t("text.more.catering_delivery", "Catering Delivery"),
      "delivery-grey",
      publicLinks.cateringDelivery,
    ),
    row(hasMobilePay, "Mobile Pay", "mobile-pay", openMobilePay),
    divider,
    page(isWineBrand, "Private Dining", "private-dining", publicLinks.privateDining),
    page(
      true,
      isWineBrand ? "Become an Insider" : "Join eClub",
      "join-eclub",
      JOIN_ECLUB_PUNCHOUT_LINK,
    ),
    page(true, "Gift Cards", "gift-cards", publicLinks.giftCards),
    isWineBrand && divider,
    page(isWineBrand, "Recipes", "recipe", publicLinks.recipe),
    isWineBrand && divider,
    screen(user.isLoggedIn, "My Account", "my-account", "MyAccount"),
    page(isWineBrand, "Contact Us", "contact-us", publicLinks.contactUS),
    screen(true, "Settings", "settings", "Settings"),
    divider,
    row(user.isLoggedIn, "Log Out", "log-out", async () => {
      const [failure] = await handle(user.logout());
      Logger.log(failure ? `ERROR Signing out failed: ${failure}` : "Signed out");
    }),
    screen(isDevelopment, "Dev Settings", "settings", "DefaultMores"),
    isDevelopment && divider,
  ];
  return rows.filter((entry) => entry !== null && entry !== false);
}
