/**
 * The events in the published data layer, the global `digitalData`. Other scripts may have added
 * some, so the next data layer keeps them.
 */
export const publishedEvents = (): unknown[] =>
  (globalThis as { digitalData?: { event?: unknown[] } }).digitalData?.event ?? [];
