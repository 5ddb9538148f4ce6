import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import { toInteger } from "vornix/foundation/conversions";
import { getEnvProps } from "vornix/foundation/environment";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import { isPickedUp } from "../check/check-summary";
import { namePage } from "./check-in-events";
import type { Curbside } from "./curbside";

interface Load {
  isNewest(): boolean;
  /** True to keep the guest's input and, if the load fails, the check, if the order is the same. */
  isRefresh: boolean;
}

/** How many times a failed request for a check is repeated. */
export const checkRetries = () => toInteger(getEnvProps().APP_CHECK_SUMMARY_API_RETRY_COUNT, 2);

export async function loadCheck(
  store: Curbside,
  token: string | null | undefined,
  { isNewest, isRefresh }: Load,
) {
  const { curbsideModel: model, analyticsModel, rootStore } = store;
  if (!token) return fail(store);
  const [failure, check] = await handle(
    ApiServices.Curbside.getCheckSummary(token, checkRetries()),
  );
  if (!isNewest()) return;
  // The model may still hold another order's vehicle and parking spot.
  const isSameOrder = model.curbsideToken === token;
  const keepsInput = isRefresh && isSameOrder;
  if (keepsInput && !check?.orderSummary) return;
  if (!isSameOrder) model.forgetParking();
  model.resetModel();
  if (failure) {
    const isApp = rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
    if (!isApp) namePage(store, "curbside check in token error page");
    return fail(store);
  }
  if (!check?.orderSummary) return;
  showCheck(store, check, keepsInput);
  model.curbsideToken = token;

  const { locationNumber } = check.orderSummary;
  const [, restaurant] = await handle(
    ApiServices.Restaurant.getRestaurantDetailsByNumber(locationNumber ?? ""),
  );
  if (!isNewest()) return;
  const isKnown = String(model.restaurant?.restaurantNumber) === String(locationNumber);
  if (!restaurant && keepsInput && isKnown) return;
  if (!restaurant) return fail(store, "Restaurant API ERROR");
  const { inputMode } = model;
  runInAction(() => {
    model.setRestaurantData(restaurant);
    if (keepsInput) model.inputMode = inputMode;
  });
  analyticsModel.setRestaurantDetailData(restaurant);
  namePage(store, "curbside check in page");
}

/** Replaces the check's summary with the status "ERROR". */
function fail(store: Curbside, reason = "ERROR") {
  runInAction(() => {
    store.curbsideModel.checkSummary = { orderSummary: { orderStatus: "ERROR" } };
  });
  report(store, reason);
}

function showCheck(store: Curbside, check: CheckSummary, keepsInput: boolean) {
  const { curbsideModel: model, analyticsModel } = store;
  const orderStatus = statusOf(check);
  report(store, orderStatus);
  const { vehicleType, vehicleColor } = model;
  runInAction(() => {
    model.setCheckSummaryData({
      ...check,
      orderSummary: { ...check.orderSummary, orderStatus },
    });
    if (keepsInput) Object.assign(model, { vehicleType, vehicleColor });
  });
  analyticsModel.setCurbsideTransaction(model.curbsideTransaction);
}

/** Returns the status in the response or, after a check-in, "CHECKED_IN" or "CHECK_CLOSED". */
function statusOf({ orderSummary }: CheckSummary) {
  if (!orderSummary?.checkInDateTime) return orderSummary?.orderStatus;
  return isPickedUp(orderSummary.orderStatus) ? "CHECK_CLOSED" : "CHECKED_IN";
}

const report = ({ rootStore }: Curbside, checkSummary?: string) =>
  rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "curbsideLoaded", { checkSummary });
