import { AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { hashCode } from "vornix/foundation/hash-code";
import { type EndpointKey, endpoints } from "../endpoints";
import { createMemoryCachePlatform } from "./memory-cache-platform";
import { cacheResponse, clearExpiredCacheEntries, lookupCache } from "./response-cache";

let memory: ReturnType<typeof createMemoryCachePlatform>;

beforeEach(() => {
  memory = createMemoryCachePlatform();
  vi.useFakeTimers({ toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

function request(key: EndpointKey, params = {}, method = "get"): InternalAxiosRequestConfig {
  const headers = new AxiosHeaders({ "X-API-ID": hashCode(endpoints[key]) });
  return { headers, params, method };
}

const keep = (
  config: InternalAxiosRequestConfig,
  data: unknown = { restaurant: 1 },
  headers = {},
) =>
  cacheResponse(
    {
      data,
      status: 200,
      statusText: "OK",
      headers: new AxiosHeaders(headers),
      config,
    } as AxiosResponse,
    memory.platform,
  );
const find = async (config: InternalAxiosRequestConfig) =>
  (await lookupCache(config, memory.platform))?.response.data;

describe("the response cache", () => {
  it("answers the same question until its time is over", async () => {
    const details = request("RESTAURANT_DETAILS", { restaurantNumber: 1, locale: "en_US" });
    await keep(details);
    vi.advanceTimersByTime(30_000);
    const reordered = request("RESTAURANT_DETAILS", { locale: "en_US", restaurantNumber: 1 });
    expect(await find(reordered)).toEqual({ restaurant: 1 });
    expect(await find(request("RESTAURANT_DETAILS", { restaurantNumber: 2 }))).toBeUndefined();
    vi.advanceTimersByTime(1);
    expect(await find(details)).toBeUndefined();
    expect(memory.local.size).toBe(0);
  });

  it.each<[string, InternalAxiosRequestConfig, unknown, object?]>([
    ["an error under status 200", request("APP_INIT"), { errorResponse: { fault: [] } }],
    ["an error page", request("APP_INIT"), "<html>"],
    ["an empty answer", request("APP_INIT"), ""],
    ["the answer to a change", request("APP_INIT", {}, "post"), {}],
    ["an endpoint without a policy", request("CART"), {}],
    ["what came from the cache", request("APP_INIT"), {}, { CACHED: "true" }],
  ])("never keeps %s", async (_, config, data, headers = {}) => {
    await keep(config, data, headers);
    expect(memory.local.size + memory.session.size).toBe(0);
  });

  it("keeps no session cookie", async () => {
    await keep(request("APP_INIT"), {}, { "Set-Cookie": "JSESSIONID=s3cret" });
    expect([...memory.local.values()].join()).not.toContain("s3cret");
  });

  it("asks the servers when its storage fails or holds anything else", async () => {
    await keep(request("APP_INIT"));
    for (const key of memory.local.keys()) memory.local.set(key, '{"expiryTime":');
    expect(await find(request("APP_INIT"))).toBeUndefined();
    memory.platform.getFromLocalStorage = () => Promise.reject(new Error("locked"));
    expect(await find(request("APP_INIT"))).toBeUndefined();
  });

  it("clears what is over, and never the whole storage", async () => {
    memory.local.set("USER_PROFILE", "{}");
    await clearExpiredCacheEntries(memory.platform);
    await keep(request("APP_INIT"));
    await keep(request("GET_WINE_LIST"));
    await keep(request("MENU_DAY_PART_API"));
    await clearExpiredCacheEntries(memory.platform);
    expect([memory.local.size, memory.session.size]).toEqual([5, 2]);
    vi.advanceTimersByTime(2_000_000);
    await clearExpiredCacheEntries(memory.platform);
    expect([memory.local.size, memory.session.size]).toEqual([3, 0]);
    expect(memory.local.has("USER_PROFILE")).toBe(true);
    expect(await find(request("GET_WINE_LIST"))).toEqual({ restaurant: 1 });
  });
});
