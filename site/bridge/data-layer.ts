import type { Analytics } from "vornix/core/platform-util";
import { flattenObjectWithDot } from "vornix/foundation/flatten-object";

interface PublishedEvent extends Record<string, unknown> {
  eventType: string;
}

/** The record of the visit that the page publishes for the scripts of others. */
const published = () => {
  const page = globalThis as { digitalData?: { event?: PublishedEvent[] } };
  page.digitalData ??= {};
  return page.digitalData;
};

/** The site sends no analytics itself: it publishes each event, and scripts of others read them. */
export const dataLayer: Analytics = {
  dispatchEvent(_kind, name, data) {
    if (!data) return;
    const layer = published();
    layer.event = [...(layer.event ?? []), { ...data, eventType: name }];
  },
  getMarketingCloudId: async () => undefined,
  flattenObjectWithDot,
};
