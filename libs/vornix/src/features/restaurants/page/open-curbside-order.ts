import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { getEnvProps } from "vornix/foundation/environment";

const source = CurbsideCheckinSource.KV_MOBILE_APP_HOME;

/**
 * Opens the check-in of the guest's curbside order, or the order's details if check-in isn't
 * available.
 */
export function openCurbsideOrder({ curbside, platformUtil }: Root) {
  const order = curbside?.curbsideModel;
  if (!order?.isCheckInAvailable) {
    platformUtil.navigateToRoute("OrderHistoryDetails", {
      orderNumber: order?.orderID,
      restaurantName: order?.restaurant?.restaurantName,
      isCurbside: true,
    });
  } else if (getEnvProps().CURBSIDE_FLOW_DISABLED === "true") {
    const site = ApiServices.Config.getDefaultAPIPrefix();
    platformUtil.redirectToURL(`${site}${order.checkInURL}&source=${source}`);
  } else {
    platformUtil.navigateToRoute("/CurbsideCheckin", [{ name: "checkInSource", value: source }]);
  }
}
