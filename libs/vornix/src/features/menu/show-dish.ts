import type { PlatformUtil } from "vornix/core/platform-util";
import { PlatformType } from "vornix/foundation/platform-type";

/** Returns the path of a dish's page on the web site. */
export const dishAddress = (slug: string): string => `/menu/${slug}`;

/** Opens a dish: its screen in the app, or its page on the site. */
export function showDish(platformUtil: PlatformUtil, slug: string) {
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) {
    platformUtil.navigateToRoute("/MenuDetails", [{ name: "slug", value: slug }]);
  } else platformUtil.navigateToRoute(dishAddress(slug));
}
