import { Logger } from "vornix/foundation/logger";

/** Logs what went wrong, by its message only: the failure itself may hold tokens and addresses. */
export function logFailure(what: string, failure: unknown) {
  const { message } = (failure ?? {}) as { message?: unknown };
  Logger.log(`${what} ${message ?? (typeof failure === "string" ? failure : "unknown failure")}`);
}
