import { UIError, type UIErrorEntry } from "./ui-error";

/** Returns the first error of a failure, or an empty record. */
export const firstErrorOf = (failure: unknown): Partial<UIErrorEntry> =>
  (failure instanceof UIError && failure.errors?.[0]) || {};

/** Returns the failure's message for guests, but never a message of the HTTP client. */
export const errorMessageOf = (failure: unknown) =>
  firstErrorOf(failure instanceof UIError ? failure : new UIError(failure)).message;
