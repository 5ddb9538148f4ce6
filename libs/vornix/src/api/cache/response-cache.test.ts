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

/** Responses that the cache accepts. */
const good = {
  appInit: { appConfigData: { configs: { a: "1" } } },
  details: { restaurant: { restaurantNumber: 1 } },
  wines: { wines: [{ wineID: "w1" }] },
  dayParts: { successResponse: { productsDayPartInfo: [] } },
};

const keep = (config: InternalAxiosRequestConfig, data: unknown, headers = {}) =>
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
  it("returns the response to the same request until it expires", async () => {
    const details = request("RESTAURANT_DETAILS", { restaurantNumber: 1, locale: "en_US" });
    await keep(details, good.details);
    vi.advanceTimersByTime(30_000);
    const reordered = request("RESTAURANT_DETAILS", { locale: "en_US", restaurantNumber: 1 });
    expect(await find(reordered)).toEqual(good.details);
    expect(await find(request("RESTAURANT_DETAILS", { restaurantNumber: 2 }))).toBeUndefined();
    vi.advanceTimersByTime(1);
    expect(await find(details)).toBeUndefined();
    expect(memory.local.size).toBe(0);
  });

  it("deletes expired responses when it keeps another one", async () => {
    const search = (latitude: number) => request("SEARCH_RESTAURANT", { latitude });
    await keep(search(1), { restaurants: [{}] });
    vi.advanceTimersByTime(100_001);
    await keep(search(2), { restaurants: [{}] });
    await vi.waitFor(() => expect(memory.local.size).toBe(2));
  });

  it("expires even if the phone's clock is set back", async () => {
    const menu = request("CATEGORY_MENU_ITEMS", { restaurantNum: 1 });
    await keep(menu, { categories: [{ id: "c1" }] });
    vi.setSystemTime(Date.now() - 24 * 60 * 60 * 1000);
    expect(await find(menu)).toBeUndefined();
  });

  it.each<[string, InternalAxiosRequestConfig, unknown, object?]>([
    ["an error under status 200", request("APP_INIT"), { errorResponse: { fault: [] } }],
    ["an error page", request("APP_INIT"), "<html>"],
    ["an empty response", request("APP_INIT"), ""],
    ["an empty record", request("APP_INIT"), {}],
    ["an empty list", request("CATEGORY_MENU_ITEMS"), []],
    ["a list of errors", request("GET_WINE_LIST"), { errors: [{ errorCode: "500" }] }],
    ["errors beside no hits", request("SEARCH_RESTAURANT"), { errors: [{}], restaurants: [] }],
    ["a menu without categories", request("CATEGORY_MENU_ITEMS"), { categories: [] }],
    ["a restaurant that is null", request("RESTAURANT_DETAILS"), { restaurant: null }],
    ["the response to a change", request("APP_INIT", {}, "post"), good.appInit],
    ["an endpoint without a policy", request("CART"), {}],
    ["a response from the cache", request("APP_INIT"), good.appInit, { CACHED: "true" }],
  ])("never caches %s", async (_, config, data, headers = {}) => {
    await keep(config, data, headers);
    expect(memory.local.size + memory.session.size).toBe(0);
  });

  it("caches a search without hits", async () => {
    await keep(request("SEARCH_RESTAURANT"), { restaurants: [] });
    expect(await find(request("SEARCH_RESTAURANT"))).toEqual({ restaurants: [] });
  });

  it("caches no session cookie", async () => {
    await keep(request("APP_INIT"), good.appInit, { "Set-Cookie": "JSESSIONID=s3cret" });
    expect(memory.local.size).toBe(2);
    expect([...memory.local.values()].join()).not.toContain("s3cret");
  });

  it("is skipped if its storage fails or holds invalid data", async () => {
    await keep(request("APP_INIT"), good.appInit);
    for (const key of memory.local.keys()) memory.local.set(key, '{"expiryTime":');
    expect(await find(request("APP_INIT"))).toBeUndefined();
    memory.platform.getFromLocalStorage = () => Promise.reject(new Error("locked"));
    expect(await find(request("APP_INIT"))).toBeUndefined();
  });

  it("removes expired entries, and never clears the whole storage", async () => {
    memory.local.set("USER_PROFILE", "{}");
    await clearExpiredCacheEntries(memory.platform);
    await keep(request("APP_INIT"), good.appInit);
    await keep(request("GET_WINE_LIST"), good.wines);
    await keep(request("MENU_DAY_PART_API"), good.dayParts);
    await clearExpiredCacheEntries(memory.platform);
    expect([memory.local.size, memory.session.size]).toEqual([5, 2]);
    vi.advanceTimersByTime(2_000_000);
    await clearExpiredCacheEntries(memory.platform);
    expect([memory.local.size, memory.session.size]).toEqual([3, 0]);
    expect(memory.local.has("USER_PROFILE")).toBe(true);
    expect(await find(request("GET_WINE_LIST"))).toEqual(good.wines);
  });
});
