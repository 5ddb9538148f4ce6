/** Returns the events in the global `digitalData`. Other scripts may have added them. */
export const publishedEvents = (): unknown[] =>
  (globalThis as { digitalData?: { event?: unknown[] } }).digitalData?.event ?? [];
