import type { InternalAxiosRequestConfig } from "axios";
import { type EndpointKey, endpoints } from "vornix/api/endpoints";
import { toInteger } from "vornix/foundation/conversions";
import { hashCode } from "vornix/foundation/hash-code";

type Request = InternalAxiosRequestConfig;

/** What runs unseen: these calls raise no spinner. */
const backgroundEndpoints: EndpointKey[] = [
  "RECOMMENDATION_LIST_API",
  "MENU_ITEMS_86ED",
  "MAPBOX_DISTANCE",
  "MAPBOX_SEARCH_AUTOCOMPLETE",
  "MENU_DAY_PART_API",
  "ITEM_86ED",
  // Guests leave the field of a zip code for the next one, or for the button.
  "GET_CITY_STATE_BY_ZIPCODE",
  // An order's page asks again and again, and shows by itself that it does.
  "CURBSIDE_CHECK_SUMMARY_API",
  "CURBSIDE_CHECK_SUMMARY_APIv2",
  // So does the wine locker.
  "GUEST_AUTHENTICATION",
  "WINE_LOCKERS_BY_OWNER",
  "WINE_LOCKERS_BY_LOCATION",
  "WINE_LOCKER_DETAILS",
  "WINE_LOCKER_HISTORY",
];

const templates = backgroundEndpoints.map((key) => endpoints[key]);
const backgroundIds = new Set(templates.map((template) => hashCode(template)));

/**
 * Calls to the map service carry no id, and their address has its braces filled already. Their host
 * doesn't matter: another server may stand in for the service.
 */
const outsideAddresses = () =>
  templates
    .filter((template) => template.startsWith("http"))
    .map((template) => template.replace(/^https?:\/\/[^/]+/, ""))
    .map(
      (path) =>
        new RegExp(
          `^https?://[^/]+${path
            .split(/\{\w+\}/)
            .map(escaped)
            .join("[^/?]+")}`,
        ),
    );

function escaped(text: string) {
  return text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
}

export function isBackgroundRequest({ headers, url = "" }: Request) {
  const id = headers["X-API-ID"];
  return id
    ? backgroundIds.has(String(id))
    : outsideAddresses().some((address) => address.test(url));
}

/** 1 for the first time that a request goes out. */
export const tryNumberOf = ({ headers }: Request) => toInteger(headers["x-retry-count"], 1);

/** A number that is higher for every later request; tries of one request share it. */
export const ageOf = ({ headers }: Request) =>
  toInteger(String(headers["x-request-id"] ?? "").replace("REQ_", ""), 0);

export const baseTimeoutOf = ({ headers }: Request, usual: number) =>
  toInteger(headers.customTimeout, usual);

/** Only what changes nothing, or what a service has marked as harmless, may go out twice unasked. */
export const mayBeRepeated = ({ method, headers }: Request) =>
  Boolean(method && (headers["x-retry-on-timeout"] || method.toUpperCase() === "GET"));

/**
 * Asks a service of others, such as the map service. Its silence says nothing of the group's servers,
 * and whoever asks can do without: it must not close the app for the guest.
 */
export const isOutsideLookup = ({ method, headers }: Request) =>
  method?.toUpperCase() === "GET" && !headers["X-API-ID"];

/** The same holds for recommendations that are thought about for too long. */
export const isLateRecommendation = ({ headers }: Request, code: string | undefined) =>
  code === "ECONNABORTED" && headers["X-API-ID"] === hashCode(endpoints.RECOMMENDATION_LIST_API);

/** Changes something, and goes out for the first time. */
export const isNewChange = ({ method, headers }: Request) =>
  method?.toUpperCase() !== "GET" && !headers["x-retry-count"];
