import { type DateValue, formatAMPM } from "vornix/foundation/dates";
import type { Curbside } from "./curbside";

/* The analytics events of the check-in. */

export function checkInRecord({ curbsideModel: model, rootStore }: Curbside) {
  const { pushNotificationPermissionGranted } = rootStore.user;
  return {
    sourceType: model.checkInSource,
    pushNotificationEnabled: String(pushNotificationPermissionGranted),
    orderId: model.orderID,
    geoLocationEnabled: String(Boolean(model.restaurant?.features?.enableGeoFence)),
    ATGorderId: model.orderID,
    restaurantNum: model.checkSummary?.orderSummary?.locationNumber,
    VoskOrderId: model.voskOrderID,
    orderType: "TOGO",
  };
}

export function timedCheckInRecord(store: Curbside) {
  const { curbsideCheckInTime, curbsideModel } = store;
  const { geoFenceEntryTimestamp } = curbsideModel;
  return {
    ...checkInRecord(store),
    ...(curbsideCheckInTime && { geofenceCheckinTime: curbsideCheckInTime }),
    ...(geoFenceEntryTimestamp && { geofenceEntryTimeStamp: geoFenceEntryTimestamp }),
  };
}

/** Sets the page to which analytics assigns the following events. */
export function namePage({ analyticsModel, curbsideModel }: Curbside, name: string) {
  const page = `${curbsideModel.brandName}|${name}`;
  analyticsModel.setPageAnalyticsDetails({ pageName: page, pageType: page });
}

const flat = ({ rootStore }: Curbside, curbside: object) =>
  rootStore.platformUtil.flattenObjectWithDot({ curbside });

/**
 * Reports the page view. Sends a second event if a location permission is missing, or before the
 * first check-in.
 */
export function reportPage(store: Curbside) {
  const { analyticsModel, rootStore } = store;
  const { user, common } = rootStore;
  const record = timedCheckInRecord(store);
  analyticsModel.dispatchCurbsideCheckinEvent("curbside check in page", flat(store, record));

  const brand = common.appAttributes?.concept?.conceptCodeDesc;
  const view = (name: string, geoLocationError: string) =>
    analyticsModel.dispatchCurbsideCheckinEvent(
      `${brand} | ${name}`,
      flat(store, { ...record, geoLocationError }),
    );
  if (!user.foregroundLocationPermissionGranted || !user.backgroundLocationPermissionGranted) {
    view("location disabled", "Ask guest to enable geo location");
  } else if (!("geofenceCheckinTime" in record)) {
    view(
      "location Enabled -outside readius",
      "Ask guest to check in when they are closer to location",
    );
  }
}

export function reportSuccess(store: Curbside) {
  const { isParkingSpotAvailable: spot, parkingDescription, checkSummary } = store.curbsideModel;
  const record = {
    ...timedCheckInRecord(store),
    spotNumber: spot ? String(spot) : parkingDescription || undefined,
    pickupTime: pickupTimeOf(store),
    orderTotal: `$${checkSummary?.orderSummary?.totalAmount}`,
  };
  namePage(store, "curbside checkin success page");
  store.analyticsModel.setCurbsideAnalyticsData(record);
  store.analyticsModel.dispatchCurbsideCheckinEvent(
    "curbside check in success page",
    flat(store, record),
  );
}

export function reportFailure(store: Curbside) {
  const { parkingSpotNumberVisible, parkingSpotValue, parkingDescription } = store.curbsideModel;
  const record = {
    ...timedCheckInRecord(store),
    spotNumber: parkingSpotNumberVisible ? String(parkingSpotValue) : parkingDescription,
    pickupTime: pickupTimeOf(store),
  };
  namePage(store, "curbside checkin error page");
  store.analyticsModel.setCurbsideAnalyticsData(record);
  store.analyticsModel.dispatchCurbsideCheckinErrorEvent(
    "curbside check in error page",
    flat(store, record),
  );
}

function pickupTimeOf({ curbsideModel }: Curbside) {
  const pickup = curbsideModel.checkSummary?.orderSummary?.pickUpDateTime as DateValue | undefined;
  return pickup && formatAMPM(pickup);
}
