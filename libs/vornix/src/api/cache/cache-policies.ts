import { hashCode } from "vornix/foundation/hash-code";
import { type EndpointKey, endpoints } from "../endpoints";

type Body = Record<string, unknown>;

export interface CachePolicy {
  /** For how many milliseconds a response stays fresh. */
  ttl: number;
  /** On phones, session storage survives a restart of the app, too. */
  storage: "local" | "session";
  /** Whether the response has the data that its callers need. */
  isComplete(body: Body): boolean;
}

/** Accepts an empty list, too, because a search may have no results. */
const isList = Array.isArray;
const isFilledList = (value: unknown) => isList(value) && value.length > 0;
const isFilledRecord = (value: unknown) =>
  typeof value === "object" && value !== null && !isList(value) && Object.keys(value).length > 0;

const policies: Partial<Record<EndpointKey, CachePolicy>> = {
  RESOURCE_BUNDLE: {
    ttl: 10_000_000,
    storage: "local",
    isComplete: ({ appConfigData }) => isFilledRecord(appConfigData),
  },
  RESTAURANT_DETAILS: {
    ttl: 30_000,
    storage: "local",
    isComplete: ({ restaurant }) => isFilledRecord(restaurant),
  },
  CATEGORY_MENU_ITEMS: {
    ttl: 600_000,
    storage: "local",
    isComplete: ({ categories }) => isFilledList(categories),
  },
  APP_INIT: {
    ttl: 100_000,
    storage: "local",
    isComplete: ({ appConfigData }) => isFilledRecord((appConfigData as Body | undefined)?.configs),
  },
  MENU_ITEM_DETAILS: {
    ttl: 600_000,
    storage: "local",
    isComplete: ({ product }) => isFilledRecord(product),
  },
  SEARCH_RESTAURANT: {
    ttl: 100_000,
    storage: "local",
    isComplete: ({ restaurants }) => isList(restaurants),
  },
  MENU_DAY_PART_API: {
    ttl: 1_000_000,
    storage: "session",
    isComplete: ({ successResponse }) => isFilledRecord(successResponse),
  },
  MENU_ITEMS_86ED: { ttl: 100_000, storage: "session", isComplete: isFilledRecord },
  GET_WINE_LIST: {
    ttl: 86_400_000,
    storage: "local",
    isComplete: ({ wines }) => isFilledList(wines),
  },
};

const policiesById = new Map(
  Object.entries(policies).map(([key, policy]) => [
    hashCode(endpoints[key as EndpointKey]),
    policy,
  ]),
);

/**
 * Returns undefined if the endpoint isn't cached. Policies are found by the endpoint's default path,
 * so an endpoint whose path a build replaces isn't cached.
 */
export const cachePolicyOf = (apiId: unknown) => policiesById.get(String(apiId));
