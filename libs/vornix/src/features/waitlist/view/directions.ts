import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { directionsLink, mapPageLink } from "vornix/foundation/directions-link";
import { PlatformType } from "vornix/foundation/platform-type";
import { hasText, t } from "vornix/foundation/texts";

/** What makes a control lead out of the app. On the site it is a link that opens another tab. */
export const leadOut = (platformUtil: PlatformUtil, address: string) =>
  platformUtil.PLATFORM_TYPE === PlatformType.APP
    ? ({ onPress: () => void platformUtil.openLink(address), role: "link" } as const)
    : ({
        href: address,
        hrefAttrs: { rel: "noopener", target: "_blank" },
        role: "link",
      } as const);

const linkToMaps = (platformUtil: PlatformUtil, name: string, address?: RestaurantAddress) =>
  directionsLink(platformUtil.platformDetails().os, { name, ...address?.coordinates });

const mapPageKey = "text.restdetails.googlemaps.url";

/** The restaurant on the page of a map, where the texts name one. */
function mapPage(name: string, address?: RestaurantAddress): string | undefined {
  if (!hasText(mapPageKey)) return;
  const { street1, city, stateCode, zipCode } = address ?? {};
  const brand = t("text.restdetails.googlemaps.brandname", "");
  return mapPageLink(t(mapPageKey), [name, brand, street1, city, stateCode, zipCode]);
}

/**
 * Makes a control lead to a restaurant: `<Pressable {...wayTo(platformUtil, name, address)}>` opens
 * the phone's maps app, and is a link to a map's page on the site.
 */
export function wayTo(platformUtil: PlatformUtil, name: string, address?: RestaurantAddress) {
  const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
  const hasMaps = isApp || platformUtil.platformDetails().os === "Android";
  const page = hasMaps ? undefined : mapPage(name, address);
  return leadOut(platformUtil, page ?? linkToMaps(platformUtil, name, address));
}

/** The same, but wherever there is a map's page it leads to that. */
export const wayToPage = (platformUtil: PlatformUtil, name: string, address?: RestaurantAddress) =>
  leadOut(platformUtil, mapPage(name, address) ?? linkToMaps(platformUtil, name, address));
