import type { Analytics } from "vornix/core/platform-util";
import { flattenObjectWithDot } from "vornix/foundation/flatten-object";

interface PublishedEvent extends Record<string, unknown> {
  eventType: string;
}

/** The global object in which third-party scripts find the visit's events. */
const published = () => {
  const page = globalThis as { digitalData?: { event?: PublishedEvent[] } };
  page.digitalData ??= {};
  return page.digitalData;
};

export const dataLayer: Analytics = {
  dispatchEvent(_kind, name, data) {
    if (!data) return;
    const layer = published();
    layer.event = [...(layer.event ?? []), { ...data, eventType: name }];
  },
  getMarketingCloudId: async () => undefined,
  flattenObjectWithDot,
};
