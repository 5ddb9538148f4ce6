import { hashCode } from "vornix/foundation/hash-code";
import { type EndpointKey, endpoints } from "../endpoints";

export interface CachePolicy {
  /** Milliseconds for which an answer stays fresh. */
  ttl: number;
  /** Local storage outlives the app, session storage doesn't. */
  storage: "local" | "session";
}

const policies: Partial<Record<EndpointKey, CachePolicy>> = {
  RESOURCE_BUNDLE: { ttl: 10_000_000, storage: "local" },
  RESTAURANT_DETAILS: { ttl: 30_000, storage: "local" },
  CATEGORY_MENU_ITEMS: { ttl: 600_000, storage: "local" },
  APP_INIT: { ttl: 100_000, storage: "local" },
  MENU_ITEM_DETAILS: { ttl: 600_000, storage: "local" },
  SEARCH_RESTAURANT: { ttl: 100_000, storage: "local" },
  MENU_DAY_PART_API: { ttl: 1_000_000, storage: "session" },
  MENU_ITEMS_86ED: { ttl: 100_000, storage: "session" },
  GET_WINE_LIST: { ttl: 86_400_000, storage: "local" },
};

const policiesById = new Map(
  Object.entries(policies).map(([key, policy]) => [
    hashCode(endpoints[key as EndpointKey]),
    policy,
  ]),
);

/**
 * How long the answers of an endpoint may be kept. An endpoint whose path a build has replaced is
 * another one, and its answers are never kept.
 */
export const cachePolicyOf = (apiId: unknown) => policiesById.get(String(apiId));
