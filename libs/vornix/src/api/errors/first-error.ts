import { UIError, type UIErrorEntry } from "./ui-error";

/** What a service says of its failure; the first reason is the one that counts. */
export const firstErrorOf = (failure: unknown): Partial<UIErrorEntry> =>
  (failure instanceof UIError && failure.errors?.[0]) || {};

/** What a failure says to guests, if anything: the HTTP client's own words are for machines. */
export const wordsIn = (failure: unknown) =>
  firstErrorOf(failure instanceof UIError ? failure : new UIError(failure)).message;
