import { AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";
import { readJson } from "vornix/foundation/guards/read-json";
import { hashCode } from "vornix/foundation/hash-code";
import { type CachePolicy, cachePolicyOf } from "./cache-policies";
import { type CachePlatform, type CacheStorage, cacheStorage } from "./cache-storage";

/*
 * Caches the responses of the endpoints in `cache-policies.ts`. Failures of the storage are
 * ignored.
 */

interface CacheEntry {
  /** In milliseconds since the epoch. */
  expiryTime: number;
  response: Pick<AxiosResponse, "data" | "status" | "statusText" | "headers"> & { config: null };
}

const EXPIRY = ":EXPIRY";

export async function lookupCache(
  request: InternalAxiosRequestConfig,
  platform: CachePlatform,
): Promise<CacheEntry | null> {
  const policy = policyFor(request);
  if (!policy) return null;
  try {
    const storage = cacheStorage(platform, policy.storage);
    const key = keyOf(request);
    const entry = readJson(await storage.read(key), isEntry);
    if (!entry) return null;
    const timeLeft = entry.expiryTime - Date.now();
    // If more time is left than a new entry has, the device's clock was set back.
    if (timeLeft >= 0 && timeLeft <= policy.ttl) return entry;
    await storage.remove([key, key + EXPIRY]);
  } catch {}
  return null;
}

export async function cacheResponse(response: AxiosResponse, platform: CachePlatform) {
  const policy = policyFor(response.config);
  if (!policy || response.headers.CACHED || !isSuccess(response.data, policy)) return;
  const { data, status, statusText } = response;
  const headers = new AxiosHeaders(response.headers as AxiosHeaders);
  headers.delete("set-cookie");
  const expiryTime = Date.now() + policy.ttl;
  const entry: CacheEntry = {
    expiryTime,
    response: { data, status, statusText, headers, config: null },
  };
  try {
    const storage = cacheStorage(platform, policy.storage);
    const key = keyOf(response.config);
    await storage.save(key, JSON.stringify(entry));
    await storage.save(key + EXPIRY, String(expiryTime));
  } catch {}
  // Otherwise a long run of the app could fill the storage, which the guest's own data needs.
  void clearExpiredCacheEntries(platform);
}

/** Makes the request resolve with the cached response instead of going to the servers. */
export function wrapCacheAdapter(entry: CacheEntry, request: InternalAxiosRequestConfig) {
  request.adapter = async (config) => ({
    ...entry.response,
    headers: { ...entry.response.headers, CACHED: "true" },
    config,
  });
  return request;
}

export async function clearExpiredCacheEntries(platform: CachePlatform) {
  for (const kind of ["session", "local"] as const) {
    try {
      await clearExpired(cacheStorage(platform, kind));
    } catch {}
  }
}

async function clearExpired(storage: CacheStorage) {
  const expiryKeys = (await storage.keys()).filter((key) => key.indexOf(EXPIRY) > 0);
  if (expiryKeys.length === 0) return;
  const [first, ...others] = (await storage.readAll(expiryKeys))
    .filter(([, time]) => Number.parseInt(time ?? "", 10) < Date.now())
    .flatMap(([key]) => [key.slice(0, key.indexOf(EXPIRY)), key]);
  if (first) await storage.remove([first, ...others]);
}

function policyFor(request: InternalAxiosRequestConfig): CachePolicy | undefined {
  return request.method?.toLowerCase() === "get"
    ? cachePolicyOf(request.headers["X-API-ID"])
    : undefined;
}

const keyOf = ({ headers, params, data }: InternalAxiosRequestConfig) =>
  [headers["X-API-ID"], hashCode(params), ...(data ? [hashCode(data)] : [])].join(":");

/** Also returns false for text, such as an HTML error page. */
function isSuccess(data: unknown, policy: CachePolicy) {
  if (typeof data !== "object" || data === null) return false;
  const body = data as Record<string, unknown>;
  const errors = [body.errorResponse, body.errors].flat();
  return !errors.some(Boolean) && policy.isComplete(body);
}

const isEntry = (value: unknown): value is CacheEntry =>
  typeof (value as CacheEntry | null)?.expiryTime === "number" &&
  Boolean((value as CacheEntry).response);
