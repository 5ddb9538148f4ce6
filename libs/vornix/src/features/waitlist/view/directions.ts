import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { directionsLink, mapPageLink } from "vornix/foundation/directions-link";
import { PlatformType } from "vornix/foundation/platform-type";
import { hasText, t } from "vornix/foundation/texts";

/** Opens the phone's maps app at a restaurant. */
export const showWay = (platformUtil: PlatformUtil, name: string, address?: RestaurantAddress) =>
  void platformUtil.openLink(linkToMaps(platformUtil, name, address));

const linkToMaps = (platformUtil: PlatformUtil, name: string, address?: RestaurantAddress) =>
  directionsLink(platformUtil.platformDetails().os, { name, ...address?.coordinates });

const mapPageKey = "text.restdetails.googlemaps.url";

/** The restaurant on the page of a map, where the texts name one. */
export function mapPage(name: string, address?: RestaurantAddress): string | undefined {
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
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) {
    return { onPress: () => showWay(platformUtil, name, address), role: "link" } as const;
  }
  const isAndroid = platformUtil.platformDetails().os === "Android";
  const page = isAndroid ? undefined : mapPage(name, address);
  return {
    href: page ?? linkToMaps(platformUtil, name, address),
    hrefAttrs: { rel: "noopener", target: "_blank" },
    role: "link",
  } as const;
}
