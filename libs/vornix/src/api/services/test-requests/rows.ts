import { expect } from "vitest";
import type { createInstance } from "../../api-services";
import type { EndpointKey } from "../../endpoints";

/* Types and values for the tests of the services' requests. */

type Api = ReturnType<typeof createInstance>;

/** The expected body and special headers. */
interface Extras {
  headers?: Record<string, unknown>;
  body?: unknown;
}

/** An endpoint, the method that calls it, and the expected request. */
export type Row = [EndpointKey, (api: Api) => Promise<unknown>, string, Extras?];

export const token = "t0ken";
export const bearer = { authorization: `Bearer ${token}` };
export const retry = { "x-retry-on-timeout": "true" };
export const text = expect.any(String);
export const orderId = "o1001";
export const restaurantNum = 1001;
