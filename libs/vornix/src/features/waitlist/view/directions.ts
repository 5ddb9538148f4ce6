import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { directionsLink, mapPageLink } from "vornix/foundation/directions-link";
import { PlatformType } from "vornix/foundation/platform-type";
import { hasText, t } from "vornix/foundation/texts";

/**
 * Returns the props of a control that opens a URL outside the app. On the site, the control is a
 * link that opens a new tab.
 */
export const externalLinkProps = (platformUtil: PlatformUtil, address: string) =>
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

/** Returns the restaurant's URL on a map's web site, if the texts define such a site. */
function mapPage(name: string, address?: RestaurantAddress): string | undefined {
  if (!hasText(mapPageKey)) return;
  const { street1, city, stateCode, zipCode } = address ?? {};
  const brand = t("text.restdetails.googlemaps.brandname", "");
  return mapPageLink(t(mapPageKey), [name, brand, street1, city, stateCode, zipCode]);
}

/**
 * Returns the props of a control that shows a restaurant on a map:
 *
 *     <Pressable {...directionsProps(platformUtil, name, address)}>
 *
 * The control opens a maps app or a map's web site.
 */
export function directionsProps(
  platformUtil: PlatformUtil,
  name: string,
  address?: RestaurantAddress,
) {
  const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
  const hasMaps = isApp || platformUtil.platformDetails().os === "Android";
  const page = hasMaps ? undefined : mapPage(name, address);
  return externalLinkProps(platformUtil, page ?? linkToMaps(platformUtil, name, address));
}

/** Like `directionsProps`, but prefers the map's web site on all devices. */
export const mapPageProps = (
  platformUtil: PlatformUtil,
  name: string,
  address?: RestaurantAddress,
) =>
  externalLinkProps(
    platformUtil,
    mapPage(name, address) ?? linkToMaps(platformUtil, name, address),
  );
