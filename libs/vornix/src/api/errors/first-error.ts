import { UIError, type UIErrorEntry } from "./ui-error";

/** What a service says of its failure; the first reason is the one that counts. */
export const firstErrorOf = (failure: unknown): Partial<UIErrorEntry> =>
  (failure instanceof UIError && failure.errors?.[0]) || {};
