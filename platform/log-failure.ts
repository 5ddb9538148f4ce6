import { Logger } from "vornix/foundation/logger";

/** Logs only the error's message: the error itself may contain tokens and URLs. */
export function logFailure(what: string, failure: unknown) {
  const { message } = (failure ?? {}) as { message?: unknown };
  Logger.log(`${what} ${message ?? (typeof failure === "string" ? failure : "unknown failure")}`);
}
