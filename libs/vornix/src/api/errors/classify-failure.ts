import { firstErrorOf } from "./first-error";
import { UIError } from "./ui-error";

/** Statuses from a gateway. The service behind it may still be working on the call. */
const gatewayStatuses = [502, 503, 504];
/** Error codes that leave the outcome unclear. */
const doubtfulCodes = ["CRT443", "ERROR_REQUEST_FAILED_OR_TIMED_OUT"];

/** Whether the failed call was a retry. The first try may have succeeded nevertheless. */
export const isFromRetry = (failure: unknown) =>
  failure instanceof UIError && Boolean(failure.isFromRetry);

/**
 * Returns "refused" if the service has rejected the first try. After "failed" the outcome is
 * unclear, and after "nothing" the service may still be working on the call.
 */
export function classifyFailure(failure: unknown): "refused" | "failed" | "nothing" {
  const { code, statusCode } = firstErrorOf(failure);
  const status = (failure instanceof UIError && failure.status) || 0;
  if (gatewayStatuses.includes(status)) return "nothing";
  if (!code) return status >= 400 && status < 500 ? "failed" : "nothing";
  if (isFromRetry(failure) || doubtfulCodes.includes(code)) return "failed";
  return Number(statusCode) < 500 ? "refused" : "failed";
}
