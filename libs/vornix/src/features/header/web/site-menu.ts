import type { AppAttributes } from "vornix/api/types/app-attributes";
import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { inTitleCase } from "vornix/foundation/in-title-case";
import { ORDER_TYPES } from "vornix/foundation/order-types";

interface Guest {
  menuPath?: string;
  /** The waitlist has no link if this is empty. */
  waitlistPath?: string;
  isSignedOut?: boolean;
}

const group = (title: string, ...rows: [label: string, path: string, isThere?: boolean][]) => ({
  title,
  links: rows
    .filter(([, path, isThere = true]) => path && isThere)
    .map(([label, path]) => ({ label, path })),
});

/**
 * The settings that enable the parts of the help page. Their values may be in upper or lower case.
 */
const helpSettings = [
  "contactusEnableFaq",
  "contactusEnableContactus",
  "contactusEnableTeamMembers",
];

/**
 * Returns whether the help page has any enabled part. Also true before the settings have loaded.
 */
export const hasHelp = ({ configs }: Partial<AppAttributes> = {}) =>
  !configs || helpSettings.some((setting) => configs[setting]?.toLowerCase() === "true");

export type MenuGroup = ReturnType<typeof group>;

/**
 * Returns the links of a brand's site, without those that its settings disable. Settings that
 * haven't loaded yet disable none.
 */
export function siteMenu(
  brand: string,
  settings: Partial<AppAttributes> = {},
  { menuPath = "/menu", waitlistPath = "", isSignedOut }: Guest = {},
): MenuGroup[] {
  const { availableOrderTypes = [], privateDiningURLPath = "" } = BRAND_RULE_TABLE[brand] ?? {};
  const { configs } = settings;
  const { cateringDeliveryEnabled = !configs, isWebMobilePayEnabled = !configs } = settings;
  const hasCatering = availableOrderTypes.includes(ORDER_TYPES.CATERING_DELIVERY);
  const has = (setting: string) => !configs || configs[setting] === "true";
  const events = inTitleCase(privateDiningURLPath.slice(1));
  return [
    group(
      "Order",
      ["Menu", menuPath],
      ["Order Again", "/reorder"],
      ["Delivery", "/delivery/togo-delivery-address"],
      ["Catering", "/delivery/catering-delivery-address", hasCatering && cateringDeliveryEnabled],
    ),
    group(
      "Visit",
      ["Restaurants", "/locations/location-search"],
      ["Reservations", "/reservations", has("reservationEnabled")],
      ["Waitlist", waitlistPath],
      [events, `${privateDiningURLPath}/home`, has("showPrivateDining")],
    ),
    group(
      "At the Restaurant",
      ["Happy Hour", "/happy-hour", has("isHappyHourEnabled")],
      ["Live Music", "/live-music", has("isLiveMusicEnabled")],
      ["Pay Your Check", "/pay", isWebMobilePayEnabled],
    ),
    group(
      "For Guests",
      [isSignedOut ? "Log In" : "My Account", "/customer-service/account-profile"],
      ["Join Our eClub", "/customer-service/join-eclub"],
      ["Find Your Receipt", "/receipt"],
      ["Help", "/help", hasHelp(settings)],
    ),
  ];
}
