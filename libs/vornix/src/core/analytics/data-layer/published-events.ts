/**
 * Returns the events in the published data layer, the global `digitalData`. Other scripts may have
 * added some, so each new data layer includes them.
 */
export const publishedEvents = (): unknown[] =>
  (globalThis as { digitalData?: { event?: unknown[] } }).digitalData?.event ?? [];
