import { afterAll, beforeAll, beforeEach, describe, expect, it } from "vitest";
import { hashCode } from "vornix/foundation/hash-code";
import { type EndpointKey, endpoints } from "../../endpoints";
import type { ReceivedRequest } from "../../test-server";
import { startServices } from "../test-services";
import { accountRequests } from "./account";
import { orderingRequests } from "./ordering";
import { paymentRequests } from "./payment";
import type { Row } from "./rows";
import { visitRequests } from "./visits";

const requests = [...accountRequests, ...orderingRequests, ...paymentRequests, ...visitRequests];

/** They stay in the table for builds that override them, but no service asks them. */
const neverAsked: EndpointKey[] = [
  "ADD_ITEM",
  "CURBSIDE_RESTAURANT_NUMBER_API",
  "DELETE_ITEM",
  "GC_SESSION_TOKEN",
  "GET_VISIT_BY_VISIT_ID_MQ",
  "I18N_RESOURCES",
  "LAST_ORDER_DETAILS",
  "MENU_ITEMS_86ED",
  "MOBILE_PAY_SESSION_TOKEN",
  "RECENT_ORDERS_API",
  "SET_CATERING_DELIVERY_DETAILS",
  "UPDATE_ITEM",
  "ZIPCODE_QUERY",
];

/** Their services fill the path, so they are known by the filled text. */
const filledByService: EndpointKey[] = [
  "EDIT_PROFILE_PHONE",
  "GET_WAITLIST",
  "MENU_ITEM_DETAILS",
  "REMOVE_RESTAURANT_FROM_FAVORITES",
];

let services: Awaited<ReturnType<typeof startServices>>;
beforeAll(async () => {
  services = await startServices();
});
beforeEach(() => {
  services.server.received.length = 0;
});
afterAll(() => services.server.close());

const pathOf = (url: string) => url.split("?")[0];
const queryOf = (url: string) => Object.fromEntries(new URLSearchParams(url.split("?")[1]));

/** What every request holds, and what the HTTP client adds. */
const usual = /^(accept|connection|content-|host|origin|user-agent|x-api-id|x-source-channel)/;
const ownHeaders = ({ headers }: ReceivedRequest) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !usual.test(name)));

describe("the services' requests", () => {
  it.each(requests)("%s", async (...[key, ask, expected, extras = {}]: Row) => {
    const { api, server } = services;
    await ask(api).catch(() => {});
    const [method, url] = expected.split(" ");
    const sent = server.received.find((request) => pathOf(request.url) === pathOf(url));
    if (!sent) throw new Error(`${expected} was not sent, but ${server.received[0]?.url}`);

    const isOutside = sent.headers.host?.startsWith("localhost");
    expect(sent.method).toBe(method);
    expect(queryOf(sent.url)).toEqual({ ...(!isOutside && { locale: "en_CA" }), ...queryOf(url) });
    expect(ownHeaders(sent)).toEqual(extras.headers ?? {});
    expect(sent.body ? JSON.parse(sent.body) : undefined).toEqual(extras.body);
    if (isOutside) {
      expect(sent.headers).not.toHaveProperty("x-api-id");
    } else if (!filledByService.includes(key)) {
      expect(sent.headers).toMatchObject({
        "x-api-id": hashCode(endpoints[key]),
        "x-source-channel": "APP",
      });
    }
  });

  it("cover the endpoint table", () => {
    const asked = new Set(requests.map(([key]) => key));
    const others = (Object.keys(endpoints) as EndpointKey[]).filter((key) => !asked.has(key));
    expect(others.sort()).toEqual(neverAsked);
  });
});
