import { expect } from "vitest";
import type { createInstance } from "../../api-services";
import type { EndpointKey } from "../../endpoints";

/** What the tests of the services' requests are written with. */

type Api = ReturnType<typeof createInstance>;

/** What a request holds beside its address and the headers that every request has. */
interface Extras {
  headers?: Record<string, unknown>;
  body?: unknown;
}

/** An endpoint, the operation that asks it, and the request that goes out. */
export type Row = [EndpointKey, (api: Api) => Promise<unknown>, string, Extras?];

export const token = "t0ken";
export const bearer = { authorization: `Bearer ${token}` };
export const retry = { "x-retry-on-timeout": "true" };
export const text = expect.any(String);
export const orderId = "o1001";
export const restaurantNum = 1001;
