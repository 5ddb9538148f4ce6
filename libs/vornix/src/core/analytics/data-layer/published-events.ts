/**
 * The app publishes the data layer as the global `digitalData`. Others may have put events into
 * that, which the next data layer keeps.
 */
export const publishedEvents = (): unknown[] =>
  (globalThis as { digitalData?: { event?: unknown[] } }).digitalData?.event ?? [];
