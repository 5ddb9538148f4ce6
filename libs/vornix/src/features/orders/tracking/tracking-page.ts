import ApiServices from "vornix/api/api-services";
import type { PlatformUtil } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";

/** An order's page on the group's web site. */
export const trackingPath = (token?: string | null) =>
  `/customer-service/order-status?tkn=${encodeURIComponent(token ?? "")}`;

/**
 * Follows an order: here, or on the web site where this app doesn't track.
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
