import { firstErrorOf } from "./first-error";
import { UIError } from "./ui-error";

/** With these a gateway gives up on the service, which may still be at work. */
const gatewayStatuses = [502, 503, 504];
/** The order may be placed already, or the service hasn't heard from another one. */
const doubtfulCodes = ["CRT443", "ERROR_REQUEST_FAILED_OR_TIMED_OUT"];

/** RETRY has sent the call again, so its failure says nothing of the first try. */
export const isOfCopy = (failure: unknown) =>
  failure instanceof UIError && Boolean(failure.isOfCopy);

/**
 * What a failed call says of the order or the payment that it carried. Only the refusal of a first
 * try can be told as it comes: a service that has failed itself may have done it all the same, and one
 * without an answer may still do it.
 */
export function classifyFailure(failure: unknown): "refused" | "failed" | "nothing" {
  const { code, statusCode } = firstErrorOf(failure);
  const status = (failure instanceof UIError && failure.status) || 0;
  if (gatewayStatuses.includes(status)) return "nothing";
  if (!code) return status >= 400 && status < 500 ? "failed" : "nothing";
  if (isOfCopy(failure) || doubtfulCodes.includes(code)) return "failed";
  return Number(statusCode) < 500 ? "refused" : "failed";
}
