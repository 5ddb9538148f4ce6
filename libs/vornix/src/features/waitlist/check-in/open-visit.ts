import type { WaitListVisibility } from "./wait-list-visibility";

/** Identifies a visit, either by its token or by all three ids. */
export interface VisitLink {
  token?: string;
  corporationId?: string | number;
  locationNumber?: string | number;
  visitId?: string;
}

export const namesVisit = ({ token, corporationId, locationNumber, visitId }: VisitLink) =>
  Boolean(token || (corporationId && locationNumber && visitId));

export function isShown({ waitListVisibilityModel: model }: WaitListVisibility, link: VisitLink) {
  const { token, visitId } = link;
  if (token) return token === model.token;
  return Boolean(visitId) && visitId === model.visitID;
}

/** Loads a visit and shows its status. May then start the check-in. */
export async function openVisit(
  store: WaitListVisibility,
  { token, corporationId, locationNumber, visitId }: VisitLink,
  isNewest: () => boolean,
) {
  const { waitListVisibilityModel: model } = store;
  store.route = null;
  if (token) {
    await store.getWaitlistDataByVisitToken(token);
  } else if (corporationId && locationNumber && visitId) {
    await store.getWaitlistDataByVisitID(corporationId, locationNumber, visitId);
  } else {
    store.appMessages.showError("Something went wrong", "please check the url and try again");
    return;
  }
  if (!isNewest()) return;
  if (model.locationNumber) await store.getRestaurantDetails(model.locationNumber);
  if (!isNewest()) return;
  const status = model.visitData?.status;
  store.setUserStatus(status);
  const isFound = store.route !== "GET_WAITLIST_DETAILS_ERROR";
  if (isFound && model.isRemoteCheckinEnabled && status === "NotYetArrived") {
    await store.tryCheckIn();
  }
}
