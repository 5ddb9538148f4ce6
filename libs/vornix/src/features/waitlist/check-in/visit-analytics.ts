import type { WaitListVisibility } from "./wait-list-visibility";

/* What analytics learns of a check-in. */

export function describePage(store: WaitListVisibility, page: string) {
  const pageName = `${store.concept.toLowerCase()}|${page}`;
  store.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
}

/** Replaces what was known of the visit. */
export function describeVisit(store: WaitListVisibility, more: object = {}) {
  const { visitIdLocalStatus, visitData, token } = store.waitListVisibilityModel;
  store.analyticsModel.setWaitListData({
    position: String(visitIdLocalStatus?.initialPosition ?? ""),
    numberOfGuests: String(visitData?.partySize ?? ""),
    waitTime: visitData?.quote?.exactTime,
    token,
    ...more,
  });
}
