import axios from "axios";
import { expect, test, vi } from "vitest";
import { createHttpMetrics } from "./http-metrics";

function connect(fails = false) {
  const metric = {
    start: vi.fn(async () => {}),
    setResponse: vi.fn(),
    stop: vi.fn(async () => {}),
  };
  const createHttpMetric = vi.fn(() => {
    if (fails) throw new Error("no such service");
    return metric;
  });
  const steps = createHttpMetrics({ createHttpMetric });
  const client = axios.create({
    adapter: async (config) => {
      if (config.url === "/lost") throw new axios.AxiosError("Network Error", "ERR", config);
      const headers = { "content-type": "application/json" };
      return { data: "{}", status: 201, statusText: "", headers, config };
    },
  });
  client.interceptors.request.use(steps.httpRequestInterceptor);
  client.interceptors.response.use(
    steps.httpResponseInterceptor,
    steps.httpErrorResponseInterceptor,
  );
  return { client, metric, createHttpMetric };
}

test("requests are measured with and without a response", async () => {
  const { client, metric, createHttpMetric } = connect();
  await client.post("/cart");
  await expect(client.get("/lost")).rejects.toThrow("Network Error");
  expect(createHttpMetric.mock.calls).toEqual([
    ["/cart", "post"],
    ["/lost", "get"],
  ]);
  expect(metric.setResponse.mock.calls).toEqual([
    [201, "application/json"],
    [undefined, undefined],
  ]);
  expect(metric.stop).toHaveBeenCalledTimes(2);
});

test("a failing measurement doesn't affect the request", async () => {
  const { client } = connect(true);
  expect((await client.get("/cart")).status).toBe(201);
  await expect(client.get("/lost")).rejects.toThrow("Network Error");
});
