import { type AxiosError, isAxiosError } from "axios";

/**
 * Summarises a failed call for the log. Don't log the failure itself: it can contain the guest's
 * token, password or card.
 */
export function summarizeFailure(failure: AxiosError) {
  const { config, code, message } = failure;
  return [
    config?.method?.toUpperCase(),
    pathOf(config?.url),
    code,
    responseStatus(failure),
    message,
  ]
    .filter(Boolean)
    .join(" ");
}

const pathOf = (address = "") => address.replace(/^https?:\/\/[^/?#]*/, "").split(/[?#]/)[0];

/** The HTTP status of a failed call, or undefined without a complete response. */
export function responseStatus(failure: unknown) {
  const response = isAxiosError(failure) ? failure.response : undefined;
  return response?.data === undefined ? undefined : response.status;
}
