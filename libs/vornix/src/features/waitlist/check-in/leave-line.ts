import ApiServices from "vornix/api/api-services";
import { restaurantPath } from "vornix/features/restaurants/restaurant-path";
import { handle } from "vornix/foundation/handle";
import { forgetEntryOfVisit } from "../entry/stored-entry";
import { isRefused, showRefusal } from "./visit-faults";
import type { WaitListVisibility } from "./wait-list-visibility";

/** Cancels the visit. Returns false on failure. */
export async function leaveLine(store: WaitListVisibility) {
  const { waitListVisibilityModel: model, rootStore, appMessages, visitKey } = store;
  const { visitId } = visitKey;
  if (store.hasStatus("Cancelled")) {
    model.showLeaveWaitlistModal = false;
    return true;
  }
  rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "waitlistCancel", {});
  const [failure, response] = await handle(
    ApiServices.Waitlist.cancelVisit({ ...visitKey, checkVisitArrivalStatus: false }),
  );
  if (isRefused(response)) {
    showRefusal(appMessages, "leave", failure);
    return false;
  }
  const page = `${restaurantPath(model.restaurantDetails)}?from=cancel_waitlist`;
  // The guest may have opened another visit meanwhile.
  if (model.visitID === visitId) {
    store.endCheckIn();
    store.rememberStatus("Cancelled");
    model.showLeaveWaitlistModal = false;
    if (!store.isApp) {
      store.route = null;
      rootStore.platformUtil.navigateToRoute(page);
    }
  }
  if (store.isApp) await forgetEntryOfVisit(rootStore, visitId);
  return true;
}
