import axios from "axios";
import { afterEach, describe, expect, it, vi } from "vitest";
import type { Fault } from "./frame/faults";
import { createSandbox } from "./sandbox";
import { dishId } from "./world/menu/catalogue";

const setUp = () => {
  const sandbox = createSandbox({ now: "2026-05-01T16:00:00Z" });
  const device = sandbox.connect();
  return { sandbox, device, client: axios.create({ adapter: device.adapter }) };
};

afterEach(() => {
  vi.useRealTimers();
});

describe("the sandbox", () => {
  it("answers in process and over HTTP, and keeps a session by its cookie", async () => {
    const { sandbox, client } = setUp();
    const server = await sandbox.listen();
    try {
      const inProcess = await client.get("/DZ/api/config/appinit?locale=en_US");
      const overHTTP = await axios.get(`${server.url}/DZ/api/config/appinit?locale=en_US`);
      expect(Object.keys(overHTTP.data)).toEqual(Object.keys(inProcess.data));
      expect(inProcess.data.appConfigData.currentConceptCode).toBe("DZ");
      await client.get("/DZ/api/config/appinit");
      const [first, other, second] = sandbox.calls.to("APP_INIT");
      expect(second.session).toBe(first.session);
      expect(other.session).not.toBe(first.session);
      expect(first.query).toEqual({ locale: "en_US" });
    } finally {
      server.close();
    }
  });

  it.each<[Fault, object]>([
    [{ effect: "refused", status: 409, code: "TAKEN" }, { response: { status: 409 } }],
    [{ effect: "unreachable" }, { code: "ERR_NETWORK" }],
    [{ effect: "lost" }, { code: "ERR_NETWORK" }],
  ])(
    "applies the fault %o to one endpoint only, and as many times as set",
    async (fault, failure) => {
      const { sandbox, client } = setUp();
      sandbox.faults.add({ ...fault, endpoint: "APP_INIT", times: 1 });
      await client.get("/api/config/i18n/resources");
      await expect(client.get("/api/config/appinit")).rejects.toMatchObject(failure);
      expect((await client.get("/api/config/appinit")).status).toBe(200);
      expect(sandbox.calls.to("APP_INIT").map((call) => call.succeeded)).toEqual([
        fault.effect === "lost",
        true,
      ]);
    },
  );

  it("carries out a change once if a retry has the same request id", async () => {
    const { client } = setUp();
    const productId = dishId("minestrone");
    const soup = { productId, skuId: `${productId}/bowl`, quantity: 1, restaurantNum: "1001" };
    const add = (tag: string) =>
      client.post("/PQ/api/order/cart", soup, { headers: { "x-request-id": tag } });
    await add("REQ_1");
    await add("REQ_1");
    const { data } = await add("REQ_2");
    expect(data.response.order.priceInfo).toMatchObject({ rawSubTotal: 13.98 });
  });

  it("carries out a change again if the retry follows a gateway's response", async () => {
    const { sandbox, client } = setUp();
    sandbox.faults.add({ effect: "broken", endpoint: "CART", times: 1 });
    const productId = dishId("minestrone");
    const soup = { productId, skuId: `${productId}/bowl`, quantity: 1, restaurantNum: "1001" };
    const add = () =>
      client.post("/PQ/api/order/cart", soup, { headers: { "x-request-id": "REQ_1" } });
    await add();
    const { data } = await add();
    expect(data.response.order.commerceItems).toHaveLength(2);
  });

  it("keeps a silent or slow call pending until the caller's timeout", async () => {
    vi.useFakeTimers();
    const { sandbox, client } = setUp();
    for (const fault of [{ effect: "silent" }, { effect: "slow", delay: 5000 }] as const) {
      const stop = sandbox.faults.add(fault);
      const call = expect(client.get("/api/config/appinit", { timeout: 4000 })).rejects;
      const ended = call.toMatchObject({ code: "ECONNABORTED", message: /timeout/ });
      await vi.advanceTimersByTimeAsync(4000);
      await ended;
      stop();
    }
  });

  it("can break responses so that they aren't valid JSON", async () => {
    const { sandbox, device } = setUp();
    for (const as of ["page", "half", "empty"] as const) {
      sandbox.faults.add({ effect: "broken", as, times: 1 });
      const response = await device.fetch("/api/config/appinit");
      await expect(response.json()).rejects.toThrow();
    }
  });

  it("doesn't read a host from a path that begins with two slashes", () => {
    const ask = (url: string) => createSandbox().serves({ method: "GET", url, headers: {} });
    expect(["/sandbox", "//", "//sandbox/sandbox"].map(ask)).toEqual([true, false, false]);
  });

  it("can be controlled through the routes under /sandbox", async () => {
    const { sandbox, client } = setUp();
    await client.post("/sandbox/clock", { minutes: 90 });
    await client.post("/sandbox/faults", { effect: "refused", endpoint: "APP_INIT" });
    const { data } = await client.get("/sandbox");
    expect(data.now).toMatch(/^2026-05-01T17:30/);
    await expect(client.get("/api/config/appinit")).rejects.toThrow("500");
    await client.post("/sandbox/reset");
    expect(sandbox.clock.now()).toBeLessThan(Date.parse("2026-05-01T16:01Z"));
    expect((await client.get("/api/config/appinit")).status).toBe(200);
  });
});
