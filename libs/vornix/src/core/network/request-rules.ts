import type { InternalAxiosRequestConfig } from "axios";
import { type EndpointKey, endpoints } from "vornix/api/endpoints";
import { toInteger } from "vornix/foundation/conversions";
import { hashCode } from "vornix/foundation/hash-code";

type Request = InternalAxiosRequestConfig;

/** Calls that show no spinner. */
const backgroundEndpoints: EndpointKey[] = [
  "RECOMMENDATION_LIST_API",
  "MENU_ITEMS_86ED",
  "MAPBOX_DISTANCE",
  "MAPBOX_SEARCH_AUTOCOMPLETE",
  "MENU_DAY_PART_API",
  "ITEM_86ED",
  "GET_CITY_STATE_BY_ZIPCODE",
  "CURBSIDE_CHECK_SUMMARY_API",
  "CURBSIDE_CHECK_SUMMARY_APIv2",
  "GUEST_AUTHENTICATION",
  "WINE_LOCKERS_BY_OWNER",
  "WINE_LOCKERS_BY_LOCATION",
  "WINE_LOCKER_DETAILS",
  "WINE_LOCKER_HISTORY",
];

const templates = backgroundEndpoints.map((key) => endpoints[key]);
const backgroundIds = new Set(templates.map((template) => hashCode(template)));

/**
 * Matches the listed endpoints of outside services, whose calls have no id. Any host matches,
 * because another server may replace the service.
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

/** Returns 1 for the first try, 2 for the first retry, and so on. */
export const tryNumberOf = ({ headers }: Request) => toInteger(headers["x-retry-count"], 1);

/** Returns the number in the request's id, which is higher for later calls. */
export const sequenceNumberOf = ({ headers }: Request) =>
  toInteger(String(headers["x-request-id"] ?? "").replace("REQ_", ""), 0);

export const baseTimeoutOf = ({ headers }: Request, usual: number) =>
  toInteger(headers.customTimeout, usual);

/** Only GET requests, and calls that a service marks as safe, are retried automatically. */
export const mayBeRepeated = ({ method, headers }: Request) =>
  Boolean(method && (headers["x-retry-on-timeout"] || method.toUpperCase() === "GET"));

/** Whether the request goes to an outside service, whose failure must not block the app. */
export const isOutsideLookup = ({ method, headers }: Request) =>
  method?.toUpperCase() === "GET" && !headers["X-API-ID"];

/** Recommendations that time out must not block the app. */
export const isLateRecommendation = ({ headers }: Request, code: string | undefined) =>
  code === "ECONNABORTED" && headers["X-API-ID"] === hashCode(endpoints.RECOMMENDATION_LIST_API);

/** Whether the request may change something. */
export const isChange = ({ method }: Request) => method?.toUpperCase() !== "GET";

/** Whether the request may change something, and is sent for the first time. */
export const isNewChange = (request: Request) =>
  isChange(request) && !request.headers["x-retry-count"];
