import { describe, expect, it } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { hashCode } from "vornix/foundation/hash-code";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { findGuest } from "../../../../../../sandbox/world/guests";
import { createInstance } from "../../api-services";
import { defaultClient } from "../../default-client";
import { type EndpointKey, endpoints } from "../../endpoints";
import { everyRequest } from "./every-request";
import { type Row, token } from "./rows";

/** Endpoints that no service calls. */
const uncalled: EndpointKey[] = [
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

/** The services change these paths, so the endpoint's id is the hash of the changed path. */
const filledByService: EndpointKey[] = [
  "EDIT_PROFILE_PHONE",
  "GET_WAITLIST",
  "MENU_ITEM_DETAILS",
  "REMOVE_RESTAURANT_FROM_FAVORITES",
];

const sandbox = createSandbox();
const guest = findGuest(sandbox.world, "ana@example.com");
sandbox.world.tokens.set(token, String(guest?.id));

const api = createInstance();
sandbox.connect().attach(api, defaultClient);
api.Config.setCommonHeaders({ origin: "app://vornix", "x-source-channel": "APP" });
api.Config.setCommonQueryParams({ locale: "en_CA" });
api.Config.setConceptCode("PQ");
replaceEnvProps({ APP_MAP_SERVICE_TOKEN: "map-token" });

/** Endpoints with a host of their own get no common headers. */
const isOutside = (key: EndpointKey) =>
  key.startsWith("CORS") || endpoints[key].startsWith("https:");

const queryOf = (url: string) => Object.fromEntries(new URLSearchParams(url.split("?")[1]));

/** Returns the failure's message. It is empty if the response lacks data that the service reads. */
const messageOf = (failure?: { errors?: { message?: string }[]; message?: string }) =>
  failure?.errors?.[0]?.message ?? failure?.message ?? "none";

/** Headers that `ownHeaders` leaves out. */
const usual = /^(accept|content-|cookie|origin|x-api-id|x-source-channel)/;
const ownHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !usual.test(name)));

describe("the services' requests", () => {
  it.each(everyRequest)("%s", async (...[key, ask, expected, extras = {}]: Row) => {
    sandbox.calls.clear();
    const failure = await ask(api).then(
      () => undefined,
      (reason) => reason,
    );
    const [method, url] = expected.split(" ");
    const [path] = url.split("?");
    const sent = sandbox.calls.all.find((call) => call.method === method && call.path === path);
    if (!sent) throw new Error(`${expected} was not sent, but ${sandbox.calls.all[0]?.path}`);

    expect(messageOf(failure)).not.toMatch(/^$|^No service answers/);
    const locale = isOutside(key) ? {} : { locale: "en_CA" };
    expect(sent.query).toEqual({ ...locale, ...queryOf(url) });
    expect(ownHeaders(sent.headers)).toEqual(extras.headers ?? {});
    expect(sent.body).toEqual(extras.body);
    if (isOutside(key)) {
      expect(sent.headers).not.toHaveProperty("x-api-id");
    } else if (!filledByService.includes(key)) {
      expect(sent.headers).toMatchObject({
        "x-api-id": hashCode(endpoints[key]),
        "x-source-channel": "APP",
      });
    }
  });

  it("cover the endpoint table", () => {
    const asked = new Set(everyRequest.map(([key]) => key));
    const others = (Object.keys(endpoints) as EndpointKey[]).filter((key) => !asked.has(key));
    expect(others.sort()).toEqual(uncalled);
  });
});
