import type { AppAttributes } from "vornix/api/types/app-attributes";
import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { inTitleCase } from "vornix/foundation/in-title-case";
import { ORDER_TYPES } from "vornix/foundation/order-types";

/** What the stores know of the guest. */
interface Guest {
  menuPath?: string;
  /** Where their restaurant has one. */
  waitlistPath?: string;
  isSignedOut?: boolean;
}

const group = (title: string, ...rows: [label: string, path: string, isThere?: boolean][]) => ({
  title,
  links: rows
    .filter(([, path, isThere = true]) => path && isThere)
    .map(([label, path]) => ({ label, path })),
});

/** What the help page leads to. These may be written in any case. */
const helpSettings = [
  "contactusEnableFaq",
  "contactusEnableContactus",
  "contactusEnableTeamMembers",
];

/** Whether the help page leads anywhere. */
export const hasHelp = ({ configs }: Partial<AppAttributes> = {}) =>
  !configs || helpSettings.some((setting) => configs[setting]?.toLowerCase() === "true");

export type MenuGroup = ReturnType<typeof group>;

/** Where a brand's site leads. What its settings haven't ruled out yet is there. */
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
