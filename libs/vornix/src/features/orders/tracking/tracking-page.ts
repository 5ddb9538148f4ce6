import ApiServices from "vornix/api/api-services";
import type { PlatformUtil } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";

/** The path of an order's tracking page on the web site. */
export const trackingPath = (token?: string | null) =>
  `/customer-service/order-status?tkn=${encodeURIComponent(token ?? "")}`;

/**
 * Calls `trackHere` to open an order's tracking. If the app's tracking is switched off, opens the
 * web site's instead.
 *
 *     trackOrder(platformUtil, token, () => platformUtil.navigateToRoute("/OrderTracking"));
 */
export function trackOrder(
  platformUtil: PlatformUtil,
  token: string | null | undefined,
  trackHere: () => void,
) {
  if (getEnvProps().ORDER_TRACKING_FLOW_DISABLED !== "true") trackHere();
  else platformUtil.redirectToURL(ApiServices.Config.getDefaultAPIPrefix() + trackingPath(token));
}
