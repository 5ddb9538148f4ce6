import type { PlatformUtil } from "vornix/core/platform-util";
import { PlatformType } from "vornix/foundation/platform-type";

/** The page of a dish on the web site. */
export const dishAddress = (slug: string): string => `/menu/${slug}`;

/** Opens the page of a dish, which is a screen in the app. */
export function showDish(platformUtil: PlatformUtil, slug: string) {
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) {
    platformUtil.navigateToRoute("/MenuDetails", [{ name: "slug", value: slug }]);
  } else platformUtil.navigateToRoute(dishAddress(slug));
}
