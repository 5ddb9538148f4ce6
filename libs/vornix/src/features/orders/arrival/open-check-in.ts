import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { getEnvProps } from "vornix/foundation/environment";
import { readAwaitedOrder } from "../check/awaited-order";

const source = CurbsideCheckinSource.KV_GEO_FENCE_PUSH;

/** Opens the check-in page if the phone awaits an order. */
export async function openCheckIn({ platformUtil, curbside }: Root) {
  const order = await readAwaitedOrder(platformUtil);
  if (!order) return;
  const { checkReference = "", curbsideEnabled } = order;
  if (getEnvProps().CURBSIDE_FLOW_DISABLED !== "true") {
    const params: { name: string; value: string }[] = [{ name: "checkInSource", value: source }];
    if (curbsideEnabled === "true") params.push({ name: "tokenId", value: checkReference });
    platformUtil.navigateToRoute("/CurbsideCheckin", params);
    return;
  }
  if (curbside) {
    await curbside.loadCheck(checkReference);
    curbside.curbsideModel.checkInSource = source;
    curbside.dispatchCurbsideInitialAnalyticsOnMount();
  }
  const site = ApiServices.Config.getDefaultAPIPrefix();
  const query = `source=${source}&tkn=${encodeURIComponent(checkReference)}`;
  platformUtil.redirectToURL(`${site}/customer-service/curbside-checkin/?${query}`);
}
