import ApiServices from "vornix/api/api-services";
import type { PlatformUtil } from "vornix/core/platform-util";

/** Opens a page in the browser. A link without a host is a page of the brand's web site. */
export function openUrl({ redirectToURL }: PlatformUtil, link?: string | null) {
  if (!link) return;
  redirectToURL(
    link.startsWith("http") ? link : `${ApiServices.Config.getDefaultAPIPrefix()}${link}`,
  );
}
