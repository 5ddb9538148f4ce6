import type { WaitListVisibility } from "./wait-list-visibility";

export function describePage(store: WaitListVisibility, page: string) {
  const pageName = `${store.concept.toLowerCase()}|${page}`;
  store.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
}

/** Sets the visit's data for analytics. It replaces earlier data. */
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
