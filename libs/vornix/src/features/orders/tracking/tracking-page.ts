import ApiServices from "vornix/api/api-services";
import type { PlatformUtil } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";

/** The path of an order's tracking page on the web site. */
export const trackingPath = (token?: string | null) =>
  `/customer-service/order-status?tkn=${encodeURIComponent(token ?? "")}`;

/**
 * Opens an order's tracking in the app, or on the web site if the app's tracking is switched off.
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
