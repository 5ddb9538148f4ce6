import axios from "axios";
import { initializeSslPinning } from "react-native-ssl-public-key-pinning";
import { getEnvProps } from "vornix/foundation/environment";
import type { PinnedRequests } from "../pinned-request";

const pinnedHosts = new Set<string>();

/** Pins the host's public keys, so that the system rejects other certificates. */
async function pin(host: string) {
  if (pinnedHosts.has(host)) return;
  const publicKeyHashes = (getEnvProps().PINNED_KEY_HASHES ?? "").split(",").filter(Boolean);
  if (!publicKeyHashes.length) throw new Error("PINNED_KEY_HASHES names no keys");
  await initializeSslPinning({ [host]: { publicKeyHashes } });
  pinnedHosts.add(host);
}

export const pinnedRequests: PinnedRequests = {
  async get(url, timeout) {
    await pin(new URL(url).hostname);
    // Any status will do: a response means that the certificate was right.
    await axios.get(url, { timeout, validateStatus: () => true });
  },
};
