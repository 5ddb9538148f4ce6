import axios from "axios";
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from "vitest";
import { hashCode } from "vornix/foundation/hash-code";
import { Config } from "./config";
import { Core } from "./core";
import { endpoints } from "./endpoints";
import { sendJSON, startTestServer } from "./test-server";

let server: Awaited<ReturnType<typeof startTestServer>>;
let config: Config;
let core: Core;

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

beforeEach(() => {
  server.received.length = 0;
  server.respondWith((_, response) => sendJSON(response, { response: "done" }));
  config = new Config();
  config.setAPIPrefix(server.url);
  config.setDefaultAPIPrefix(server.url);
  config.setCommonHeaders({ origin: server.url, "x-source-channel": "APP" });
  config.setCommonQueryParams({ locale: "en_CA" });
  core = new Core(config, axios.create());
});

const get = (url: string, params?: object, headers?: Record<string, string>) =>
  core.client.get(url, { params, headers });

describe("addresses and parameters", () => {
  it.each([
    [
      "fills a placeholder, which stays in the query; the template's locale overrides the common one",
      endpoints.RESTAURANT_DETAILS,
      { restaurantNumber: 12 },
      "/api/restaurants/12?locale=en_US&restaurantNumber=12",
    ],
    [
      "prefers the service's own locale",
      endpoints.RESTAURANT_DETAILS,
      { locale: "fr_CA", restaurantNumber: 12 },
      "/api/restaurants/12?locale=fr_CA&restaurantNumber=12",
    ],
    [
      "leaves out empty parameters",
      endpoints.WAITLIST,
      { a: 0, b: false, c: "", d: null, e: "0", f: ["x", "y&z"] },
      "/api/waitlist?locale=en_CA&e=0&f=x&f=y%26z",
    ],
    [
      "puts a wine list's address on the default host",
      endpoints.GET_WINE_LIST,
      {},
      "/winelist?locale=en_CA",
    ],
    [
      "keeps a value inside its segment of the path",
      endpoints.REMOVE_RESTAURANT_FROM_FAVORITES,
      { restaurantNumber: "../../order/cart?x=$&" },
      "/api/favorite/location/..%2F..%2Forder%2Fcart%3Fx%3D%24%26?locale=en_CA&restaurantNumber=..%2F..%2Forder%2Fcart%3Fx%3D%24%26",
    ],
    [
      "never steps up in the path",
      endpoints.REMOVE_RESTAURANT_FROM_FAVORITES,
      { restaurantNumber: ".." },
      "/api/favorite/location/{restaurantNumber}?locale=en_CA&restaurantNumber=..",
    ],
    [
      "sends each parameter once if the template's query is malformed",
      endpoints.REMOVE_BAG_FEE,
      { locale: "en_US", orderId: "o1" },
      "/api/order/bagFee?locale=en_US&orderId=o1",
    ],
  ])("%s", async (_, template, params, expected) => {
    await get(template, params);
    expect(decodeBraces(server.received[0].url)).toBe(expected);
  });

  const decodeBraces = (url: string) => url.replace("%7B", "{").replace("%7D", "}");

  it("keeps the environment's name apart from the common parameters", async () => {
    config.setCommonQueryParams({ locale: "en_US", env: "uat" });
    await get(endpoints.CART);
    config.setEnvironment("production");
    config.setAPIPrefix(server.url);
    await get(endpoints.CART);
    expect(server.received.map(({ url }) => url)).toEqual([
      "/api/order/cart?environment=uat&locale=en_US",
      "/api/order/cart?locale=en_US",
    ]);
  });
});

describe("headers", () => {
  it("identifies the endpoint by its template, and overrides the service's headers in any case", async () => {
    await get(endpoints.CATEGORY_MENU_ITEMS, {}, { "X-Source-Channel": "WEB", "x-api-id": "1" });
    expect(server.received[0].headers).toMatchObject({
      "x-api-id": hashCode(endpoints.CATEGORY_MENU_ITEMS),
      "x-source-channel": "APP",
      origin: server.url,
    });
  });

  it("leaves the headers to browsers that they don't let pages set", async () => {
    vi.stubGlobal("document", {});
    await get(endpoints.CART, {}, { "User-Agent": "Vornix" });
    vi.unstubAllGlobals();
    const { headers } = server.received[0];
    expect(headers).not.toHaveProperty("origin");
    expect(headers["user-agent"]).not.toBe("Vornix");
  });

  it("noTag drops the identifying headers, but not the origin", async () => {
    await get(endpoints.CART, { noTag: true });
    const { headers, url } = server.received[0];
    expect(url).toContain("noTag=true");
    expect(headers.origin).toBe(server.url);
    expect(Object.keys(headers).filter((name) => name.startsWith("x-"))).toEqual([]);
  });

  it("sends none of the group's headers to an outside service", async () => {
    const outside = server.url.replace("127.0.0.1", "localhost");
    await get(`${outside}/places/x.json?language=en-GB`, { access_token: "t" });
    const { headers, url } = server.received[0];
    expect(url).toBe("/places/x.json?language=en-GB&access_token=t");
    expect(headers).not.toHaveProperty("x-api-id");
    expect(headers).not.toHaveProperty("origin");
  });
});

describe("responses", () => {
  it("rejects with the commerce server's error under status 200", async () => {
    const errorResponse = { fault: [{ faultCode: "sessionExpired" }] };
    server.respondWith((_, response) => sendJSON(response, { errorResponse }));
    await expect(get(endpoints.CART)).rejects.toMatchObject({ response: { data: errorResponse } });
  });

  it.each([
    ["no JSON", "{ broken", null],
    ["an error page", "<html>Bad gateway</html>", null],
    ["nothing", "", ""],
  ])("have no data for %s", async (_, body, data) => {
    server.respondWith((_, response) => {
      response.writeHead(200, { "Content-Type": "application/json" }).end(body);
    });
    expect((await get(endpoints.CART)).data).toBe(data);
  });
});

describe("interceptors", () => {
  it("the core's own still runs first on requests and last on responses after others are added", async () => {
    const seen: string[] = [];
    const addStep = (name: string) => {
      const request = core.registerRequestInterceptor((config) => {
        seen.push(`${name} out ${config.headers["X-API-ID"] ? "prepared" : "raw"}`);
        return config;
      });
      const response = core.registerResponseInterceptor((answer) => {
        seen.push(`${name} back`);
        answer.data = { errorResponse: { fault: [] } };
        return answer;
      });
      return { request, response };
    };
    addStep("first");
    const second = addStep("second");
    await expect(get(endpoints.CART)).rejects.toHaveProperty("response.data.fault");
    expect(seen).toEqual([
      "second out prepared",
      "first out prepared",
      "first back",
      "second back",
    ]);

    seen.length = 0;
    core.deRegisterRequestInterceptor(second.request);
    core.deRegisterResponseInterceptor(second.response);
    expect(() => core.deRegisterRequestInterceptor(core.coreRequestHandlerIndex)).toThrow(
      "Invalid Idx passed",
    );
    await get(endpoints.CART).catch(() => {});
    expect(seen).toEqual(["first out prepared", "first back"]);

    seen.length = 0;
    core.resetInterceptors();
    expect((await get(endpoints.CART)).data).toEqual({ response: "done" });
    expect(server.received.at(-1)?.headers).toHaveProperty("x-api-id");
    expect(seen).toEqual([]);
  });
});

it("offers helpers for addresses, bodies and keys", () => {
  const address = "/menu?size=a&size=b&text=caf%C3%A9#top";
  expect(core.getUrlParams(address)).toEqual({ size: ["a", "b"], text: "café" });
  expect(core.procesResponseData('{"a":1}')).toEqual({ a: 1 });
  expect(core.decodeBase64(core.base64Encode("key"))).toBe("key");
  expect(core.decodeBase64("no key")).toBeNull();
  expect(core.extractCertificateFromPEM("-----BEGIN CERTIFICATE-----abc")).toBe("abc");
});

describe("encrypted bodies", () => {
  const options = { RSAPublicKey: "public", PEM: certificate("abc"), privateKey: "private" };
  function certificate(body: string) {
    return `-----BEGIN CERTIFICATE-----\n${body}\n-----END CERTIFICATE-----`;
  }
  const post = (data: unknown, headers = { enc: "true" }) =>
    core.client.post(endpoints.LOGIN, data, { headers });

  beforeEach(() => {
    config.setMessageEncryptionOpts(options);
    config.setMessageEncryptionUtil({
      encryptPayload: async (text, key, body) => `<x>${btoa(text)} ${key} ${body.trim()}</x>`,
      decryptPayload: async (document) => atob(document.slice(3, -4)),
    });
  });

  it.each([
    ["a record", { a: 1 }, `<x>${btoa('{"a":1}')} public abc</x>`],
    ["JSON text", ' {"a": 1} ', `<x>${btoa('{"a":1}')} public abc</x>`],
    ["a complete document", "  <é/> ", "<é/>"],
    ["nothing", undefined, ""],
  ])("are encrypted if necessary: %s", async (_, body, expected) => {
    await post(body);
    const { headers, body: sent } = server.received[0];
    expect(sent).toBe(expected);
    expect(headers["content-type"] === "application/xml").toBe(expected !== "");
    expect(headers).not.toHaveProperty("enc");
  });

  it("are sent unencrypted if encryption fails, and not at all if they are invalid JSON", async () => {
    config.setMessageEncryptionUtil({ encryptPayload: () => Promise.reject(new Error("no key")) });
    await post({ a: 1 });
    expect(server.received[0]).toMatchObject({ body: '{"a":1}' });
    expect(server.received[0].headers).not.toHaveProperty("enc");
    await expect(post("{ broken")).rejects.toBeInstanceOf(SyntaxError);
    expect(server.received).toHaveLength(1);
  });

  it("encrypted responses are decrypted, and their errors reject the call", async () => {
    const respondWith = (body: unknown) =>
      server.respondWith((_, response) => {
        response.writeHead(200, { "Content-Type": "application/xml" });
        response.end(`<x>${btoa(JSON.stringify(body))}</x>`);
      });
    respondWith({ successResponse: 1 });
    expect((await post({})).data).toEqual({ successResponse: 1 });
    respondWith({ errorResponse: { fault: [] } });
    await expect(post({})).rejects.toEqual(
      expect.objectContaining({ response: { data: { fault: [] } } }),
    );
    config.setMessageEncryptionUtil({ decryptPayload: () => Promise.reject(new Error("no")) });
    expect((await post({})).data).toMatch(/^<x>/);
  });
});
