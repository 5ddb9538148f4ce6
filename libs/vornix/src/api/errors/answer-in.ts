import { firstErrorOf } from "./first-error";
import { UIError } from "./ui-error";

/** With these a gateway gives up on the service, which may still be at work. */
const gatewayStatuses = [502, 503, 504];
const isPlacedAlready = "CRT443";
const otherServiceSilent = "ERROR_REQUEST_FAILED_OR_TIMED_OUT";

/**
 * What a failed call says of the order or the payment that it carried. Only a refusal is certain: a
 * service that has failed itself may have done it all the same, and one without an answer may still
 * do it.
 */
export function answerIn(failure: unknown): "refused" | "failed" | "nothing" {
  const { code, statusCode } = firstErrorOf(failure);
  const status = (failure instanceof UIError && failure.status) || 0;
  if (gatewayStatuses.includes(status) || code === isPlacedAlready) return "nothing";
  if (!code) return status >= 400 && status < 500 ? "failed" : "nothing";
  return Number(statusCode) < 500 && code !== otherServiceSilent ? "refused" : "failed";
}
