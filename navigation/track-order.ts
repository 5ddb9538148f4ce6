import { type Navigator, openRoute } from "./open-route";

/** Opens an order's tracking, as a link does. Without a token, the last confirmed order opens. */
export const trackOrder = (from: Navigator, shortToken?: string | null) =>
  openRoute(from, "OrderTracking", { params: JSON.stringify({ shortToken }) });
