import axios, { AxiosError, type InternalAxiosRequestConfig } from "axios";
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from "vitest";
import { createMemoryCachePlatform } from "vornix/api/cache/memory-cache-platform";
import { Config } from "vornix/api/config";
import { Core } from "vornix/api/core";
import { defaultClient } from "vornix/api/default-client";
import { endpoints } from "vornix/api/endpoints";
import { sendJSON, startTestServer } from "vornix/api/test-server";
import { Logger } from "vornix/foundation/logger";
import {
  requestInterceptorConfig,
  responseErrorConfig,
  responseInterceptorConfig,
  setup,
} from "./interceptors";
import { Network } from "./network";

let server: Awaited<ReturnType<typeof startTestServer>>;
let network: Network;
let core: Core;

beforeAll(async () => {
  server = await startTestServer();
  defaultClient.setMaxRPS(1000);
});
afterAll(() => server.close());

beforeEach(() => {
  server.received.length = 0;
  server.respondWith(({ url }, response) => sendJSON(response, { url }));
  network = new Network({ platformUtil: createMemoryCachePlatform().platform });
  setup(network);
  network.enableNetworkRetryOnError = true;
  const config = new Config();
  config.setAPIPrefix(server.url);
  config.setDefaultAPIPrefix(server.url);
  core = new Core(config, axios.create());
  core.registerRequestInterceptor(requestInterceptorConfig, responseErrorConfig);
  core.registerResponseInterceptor(responseInterceptorConfig, responseErrorConfig);
});
afterEach(() => vi.restoreAllMocks());

const put = (quantity: number) => core.client.put(endpoints.CART, { quantity });
const loseConnection = () => server.respondWith((_, response) => void response.destroy());
const sent = () => server.received.map(({ method, body }) => `${method} ${body}`.trim());
/** A response that the cache keeps. */
const noHits = { restaurants: [] };
const fails = () => vi.waitFor(() => expect(network.networkFailed).toBe(true));

describe("a call without a response", () => {
  it("is retried after a timeout if it is a GET, and then resolves", async () => {
    let tries = 0;
    server.respondWith((_, response) => {
      if (++tries > 1) sendJSON(response, { response: tries });
    });
    const answer = core.client.get(endpoints.CART, { headers: { customTimeout: "40" } });
    expect((await answer).data).toEqual({ response: 2 });
    const [first, second] = server.received.map(({ headers }) => headers);
    expect(second["x-retry-count"]).toBe("2");
    expect(second["x-request-id"]).toBe(first["x-request-id"]);
    expect(network.pendingRequests).toBe(0);
  });

  describe("timeouts", () => {
    const timeouts: (number | undefined)[] = [];
    const { adapter: original } = defaultClient.defaults;
    beforeEach(() => {
      timeouts.length = 0;
      const adapter = async (config: InternalAxiosRequestConfig) => {
        timeouts.push(config.timeout);
        throw new AxiosError("timeout exceeded", "ECONNABORTED", config);
      };
      core.client.defaults.adapter = adapter;
      defaultClient.defaults.adapter = adapter;
    });
    afterEach(() => {
      defaultClient.defaults.adapter = original;
    });

    it("grow with each of three tries, then the call waits for RETRY", async () => {
      core.client.get(endpoints.CART);
      await fails();
      expect(timeouts).toEqual([10_000, 12_000, 14_000]);
      network.flush();
      await vi.waitFor(() => expect(timeouts).toHaveLength(5));
      expect(timeouts.slice(3)).toEqual([12_000, 14_000]);
      await fails();
    });

    it("are a minute for a change, which is sent again only after RETRY", async () => {
      put(1);
      await fails();
      expect(timeouts).toEqual([60_000]);
      network.flush();
      await fails();
      expect(timeouts).toEqual([60_000, 60_000]);
    });

    it("lead to RETRY after three tries of a change, also on a page in reading mode", async () => {
      network.beginReading();
      core.client.put(endpoints.CART, {}, { headers: { "x-retry-on-timeout": "true" } });
      await fails();
      expect([timeouts.length, network.isRetryNeeded]).toEqual([3, true]);
    });
  });

  it.each([
    ["before", loseConnection],
    [
      "in the middle of",
      () =>
        server.respondWith((_, response) => {
          response.writeHead(200, { "Content-Type": "application/json", "Content-Length": "99" });
          response.write('{"response":');
          setTimeout(() => response.destroy(), 10);
        }),
    ],
  ])("is held if the connection breaks %s the response, and resent in order", async (_, lose) => {
    lose();
    const changes = [put(1), put(2)];
    await vi.waitFor(() => expect(network.failedRequestQueue).toHaveLength(2));
    changes.push(put(3));
    await vi.waitFor(() => expect(network.requestQueue).toHaveLength(1));
    expect(network.getFailedRequestsAPIIds()).toEqual(
      Array(2).fill(`API:${core.hashCode(endpoints.CART)}`),
    );

    server.received.length = 0;
    server.respondWith((request, response) => sendJSON(response, { response: request.body }));
    network.flush();
    changes.push(put(4));
    const answers = await Promise.all(changes);
    expect(answers.map(({ data }) => data.response)).toEqual(
      [1, 2, 3, 4].map((quantity) => JSON.stringify({ quantity })),
    );
    expect(sent()).toEqual([1, 2, 3, 4].map((quantity) => `PUT {"quantity":${quantity}}`));
    expect(network.networkFailed).toBe(false);
    expect(network.pendingRequests).toBe(0);
  });

  it("asks for RETRY on a page in reading mode only after the guest sends a change", async () => {
    const end = network.beginReading();
    loseConnection();
    const unasked = core.client.get(endpoints.CART);
    await fails();
    expect(network.isRetryNeeded).toBe(false);
    const pressed = put(1);
    await vi.waitFor(() => expect(network.isRetryNeeded).toBe(true));
    server.respondWith((_, response) => sendJSON(response, {}));
    // Leaving the page retries, without a press on "RETRY".
    end();
    await Promise.all([unasked, pressed]);
    expect(network.isRetryNeeded).toBe(false);
  });

  it("has its timeout even if it was held before it was first sent", async () => {
    loseConnection();
    put(1);
    await fails();
    const waiting = core.client.get(endpoints.CART, { headers: { customTimeout: "40" } });
    await vi.waitFor(() => expect(network.requestQueue).toHaveLength(1));
    server.received.length = 0;
    server.respondWith(({ method, headers }, response) => {
      if (method === "PUT" || headers["x-retry-count"]) sendJSON(response, {});
    });
    network.flush();
    await waiting;
    expect(sent()).toEqual(['PUT {"quantity":1}', "GET", "GET"]);
  });

  it("a failed call to an outside service doesn't block the app", async () => {
    loseConnection();
    const map = server.url.replace("127.0.0.1", "localhost");
    await expect(defaultClient.get(`${map}/directions`)).rejects.toHaveProperty("code");
    await expect(core.client.get(`${map}/places`)).rejects.toHaveProperty("code");
    expect(network.networkFailed).toBe(false);
  });

  it("is never lost if the connection breaks repeatedly", async () => {
    let answers = 0;
    server.respondWith(({ body }, response) => {
      answers += 1;
      if (answers % 7 === 0) response.destroy();
      else if (answers % 11 === 0) sendJSON(response, {}, 500);
      else sendJSON(response, { response: body });
    });
    const guest = setInterval(() => network.networkFailed && network.flush(), 5);
    const outcomes = await Promise.allSettled(Array.from({ length: 60 }, (_, index) => put(index)));
    clearInterval(guest);
    for (const [index, outcome] of outcomes.entries()) {
      if (outcome.status === "rejected") expect(outcome.reason.response.status).toBe(500);
      else expect(outcome.value.data.response).toBe(JSON.stringify({ quantity: index }));
    }
    expect(network.pendingRequests).toBe(0);
  });

  it("is logged without passwords or tokens", async () => {
    const log = vi.spyOn(Logger, "log");
    loseConnection();
    core.client.post(
      `${endpoints.LOGIN}?code=c0de`,
      { password: "pa55" },
      { headers: { Authorization: "Bearer t0ken" } },
    );
    await fails();
    const [message] = log.mock.lastCall ?? [];
    expect(message).toBeInstanceOf(Error);
    expect(Object.keys(message as Error)).toEqual([]);
    expect(String(message)).toMatch(/POST \/web-api\/profile\/login ECONNRESET/);
  });
});

describe("an error response", () => {
  it("rejects at once for any method", async () => {
    server.respondWith((_, response) => sendJSON(response, { errors: [] }, 500));
    await expect(core.client.get(endpoints.CART)).rejects.toHaveProperty("response.status", 500);
    await expect(put(1)).rejects.toHaveProperty("response.data", { errors: [] });
    expect(network.networkFailed).toBe(false);
    expect(network.pendingRequests).toBe(0);
  });

  it("status 401 rejects all held calls", async () => {
    let answerLate = () => {};
    server.respondWith((_, response) => {
      answerLate = () => sendJSON(response, {}, 401);
    });
    const refused = expect(core.client.get(endpoints.PROFILE)).rejects.toHaveProperty(
      "response.status",
      401,
    );
    await vi.waitFor(() => expect(server.received).toHaveLength(1));
    loseConnection();
    const lost = expect(put(1)).rejects.toHaveProperty("code", "ECONNRESET");
    await fails();
    const parked = expect(put(2)).rejects.toThrow("Network failure");
    await vi.waitFor(() => expect(network.requestQueue).toHaveLength(1));
    answerLate();
    await Promise.all([refused, lost, parked]);
  });
});

describe("the pending count", () => {
  it("ignores background calls and cached responses", async () => {
    const counts: number[] = [];
    server.respondWith((_, response) => {
      counts.push(network.pendingRequests);
      sendJSON(response, noHits);
    });
    const map =
      "https://api.mapbox.com/directions-matrix/v1/mapbox/driving/-81.3%2C28.5%3B-81.4%2C28.6";
    const isTracked = (url: string) =>
      network.canTrackRequest({ url, headers: {} } as InternalAxiosRequestConfig);
    expect(isTracked(`${map}?annotations=distance&sources=0`)).toBe(false);
    expect(isTracked(`${map}?destinations=all&annotations=duration,distance&sources=0`)).toBe(true);

    await core.client.get(endpoints.ITEM_86ED);
    await core.client.get(endpoints.SEARCH_RESTAURANT);
    await core.client.get(endpoints.SEARCH_RESTAURANT);
    expect(counts).toEqual([0, 1]);
    expect(network.pendingRequests).toBe(0);
  });

  it("sets the busy flag, except while the connection is lost", async () => {
    vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
    await network.init();
    await network.init();
    expect(vi.getTimerCount()).toBe(1);
    server.respondWith(() => {});
    const first = core.client.get(endpoints.CART);
    await vi.waitFor(() => expect(server.received).toHaveLength(1));
    vi.advanceTimersByTime(200);
    expect(network.isBusy).toBe(true);
    loseConnection();
    put(1);
    await fails();
    vi.advanceTimersByTime(200);
    expect(network.isBusy).toBe(false);
    vi.useRealTimers();
    await network.dispose();
    void first;
  });

  it("cached responses work while the connection is lost", async () => {
    server.respondWith((_, response) => sendJSON(response, noHits));
    await core.client.get(endpoints.SEARCH_RESTAURANT);
    loseConnection();
    put(1);
    await fails();
    expect((await core.client.get(endpoints.SEARCH_RESTAURANT)).data).toEqual(noHits);
  });
});
