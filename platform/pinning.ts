import { getEnvProps } from "vornix/foundation/environment";
import { handle } from "vornix/foundation/handle";
import { isValidHttpUrl } from "vornix/foundation/validation";
import type { PinnedRequests } from "./device/pinned-request";
import { logFailure } from "./log-failure";

const TIMEOUT = 10_000;

/**
 * Checks the certificate of the services if the build has pinning enabled. Returns true if the
 * check failed.
 */
export async function sslPinningVerified(url: string, requests: PinnedRequests): Promise<boolean> {
  if (getEnvProps().SSL_PINNING_ENABLED !== "true" || !isValidHttpUrl(url)) return false;
  const [failure] = await handle(requests.get(url, TIMEOUT));
  if (failure) logFailure("The services could not be verified:", failure);
  return failure !== null;
}
