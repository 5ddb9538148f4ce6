import "./check-site-data";
import { endpoints } from "vornix/api/endpoints";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { defaultMenuNumber } from "vornix/features/menu/default-menu";
import {
  firstDishHeight,
  firstDishId,
  pictureOnMenu,
} from "vornix/features/menu/web/dish/prerendered-image";
import {
  firstMap,
  firstMapHeight,
  firstMapId,
} from "vornix/features/restaurants/web/details/first-map";
import type { Coordinates } from "vornix/foundation/location";
import { isSwitchedOn } from "vornix/foundation/switches";
import { initi18n } from "vornix/foundation/texts";
import { withinTime } from "vornix/foundation/timing";
import { conceptCode, locale } from "../environment";

/*
 * Sends the page's first requests before the REST client has loaded. The client then uses the
 * responses.
 */

/**
 * The timeout of these requests, in milliseconds. After it, the client sends the request itself.
 */
const timeout = 10_000;
/** How long after its request a response is kept for the client, in milliseconds. */
const lifetime = 30_000;

interface StoredResponse {
  headers: [name: string, value: string][];
  status: number;
  data: string;
}

interface Query {
  restaurantNum?: string;
  /** Part of the key, because a search near a place returns other restaurants. */
  latitude?: number;
}

const keyOf = (path: string, { restaurantNum, latitude }: Query = {}) =>
  [path, restaurantNum, latitude].join(" ");

const responses = new Map<string, Promise<StoredResponse | null>>();

const addressOf = (path: string, { restaurantNum }: Query = {}) =>
  `${path}?${new URLSearchParams({ locale, ...(restaurantNum && { restaurantNum }) })}`;
const ownHeaders = { "X-Concept-Code": conceptCode, "X-Source-Channel": "WEB" };

const detailsPath = (number: string) =>
  endpoints.RESTAURANT_DETAILS.replace("{restaurantNumber}", number).split("?")[0];

/** A restaurant's page sends these from an inline script, because its map depends on them. */
export const inlineRequests = {
  addresses: [addressOf(endpoints.APP_INIT), addressOf(detailsPath("{number}"))],
  headers: ownHeaders,
  timeout,
};

/** The requests of the page's inline script, by address. */
const { responsesByAddress = {} } = globalThis as {
  responsesByAddress?: Partial<Record<string, Promise<Response>>>;
};

async function fetchResponse(path: string, query: Query): Promise<StoredResponse | null> {
  const address = addressOf(path, query);
  const response = await (responsesByAddress[address] ??
    fetch(address, { headers: ownHeaders, signal: AbortSignal.timeout(timeout) }));
  const { headers, ok, status } = response;
  return ok ? { headers: [...headers], status, data: await response.text() } : null;
}

async function prefetch<Body>(path: string, query: Query = {}): Promise<Body | undefined> {
  const response = fetchResponse(path, query).catch(() => null);
  responses.set(keyOf(path, query), response);
  setTimeout(() => responses.delete(keyOf(path, query)), lifetime);
  try {
    return JSON.parse((await response)?.data ?? "") as Body;
  } catch {
    return undefined;
  }
}

/** Returns the promise of a prefetched response, and removes it: each is used once. */
export function takeResponse(path: string, query?: Query) {
  const key = keyOf(path, query);
  const response = responses.get(key);
  responses.delete(key);
  return response;
}

interface Settings {
  appConfigData?: Partial<AppAttributes>;
}

interface Session {
  response?: { restaurantDetails?: { restaurantNumber?: string | number } };
}

/** A signed-in guest's session needs their token, so it isn't prefetched. */
const isSignedIn = localStorage.getItem(`local:${storageKeys.AZURE_AUTH_USER_ID}`) !== null;

const settings = prefetch<Settings>(endpoints.APP_INIT).then((response) => response?.appConfigData);
const sessionRequest = isSignedIn ? undefined : prefetch<Session>(endpoints.INIT_DETAILS);

const numberOf = (session?: Session) => session?.response?.restaurantDetails?.restaurantNumber;

async function prefetchCommonData() {
  const [attributes, session] = await Promise.all([
    settings,
    sessionRequest,
    prefetch<Parameters<typeof initi18n>[0]>(endpoints.RESOURCE_BUNDLE).then(initi18n),
  ]);
  const restaurantNumber = numberOf(session);
  return {
    attributes,
    restaurantNumber,
    hasRestaurant: isSignedIn || restaurantNumber !== undefined,
    /** False if the settings or the session couldn't be loaded. */
    isComplete: Boolean(attributes && (isSignedIn || session)),
  };
}

/** The prefetched data that a page uses until the stores are ready. */
export interface PrefetchedData extends Awaited<ReturnType<typeof prefetchCommonData>> {
  /** Where the page's restaurant is. */
  coordinates?: Coordinates;
  /** The URL of the dish's picture. */
  dishPicture?: string;
  /** The restaurants that the page offers to guests who have none yet. */
  restaurants?: ListedRestaurant[];
}

export const commonData = prefetchCommonData();

interface Menu {
  categories?: Parameters<typeof pictureOnMenu>[1];
}

interface Details {
  restaurant?: { contactDetail?: { address?: { coordinates?: Coordinates } } };
}

interface Place {
  id: string;
  alt: string;
  height: number;
}

/** Adds an image to the prerendered HTML. */
async function show(address: string, { id, alt, height }: Place) {
  const picture = new Image();
  picture.src = address;
  picture.alt = alt;
  picture.decoding = "sync";
  picture.fetchPriority = "high";
  picture.style.cssText = `display: block; height: ${height}px; object-fit: cover; width: 100%`;
  document.getElementById(id)?.append(picture);
  await withinTime(picture.decode(), 300).catch(() => {});
}

/** Fetches the page's restaurant. In narrow windows, also shows its map, which is at the page's top. */
export async function prefetchRestaurant(number: string) {
  const details = prefetch<Details>(detailsPath(number));
  if (innerWidth >= 768) return undefined;
  const { coordinates } = (await details)?.restaurant?.contactDetail?.address ?? {};
  const map = firstMap(coordinates, await settings);
  if (map) await show(map, { id: firstMapId, alt: "map", height: firstMapHeight });
  return { coordinates };
}

interface Restaurants {
  restaurants?: ListedRestaurant[];
}

type IsOffered = (restaurant: ListedRestaurant) => unknown;

/** Fetches the restaurants that a page offers to guests who have none yet. */
export async function prefetchRestaurants(path: string, isOffered: IsOffered = () => true) {
  if ((await commonData).hasRestaurant) return undefined;
  const response = await prefetch<Restaurants>(path.split("?")[0]);
  return { restaurants: response?.restaurants?.filter(isOffered) };
}

/** Like `prefetchRestaurants`, but only for brands that list restaurants by state. */
export async function prefetchRestaurantChoices(path: string, isOffered?: IsOffered) {
  const { attributes } = await commonData;
  if (!isSwitchedOn(attributes?.configs?.locationSearchByState)) return undefined;
  return prefetchRestaurants(path, isOffered);
}

/**
 * Redirects before the stores have loaded, if `findPath` returns a path. Does nothing for signed-in
 * guests.
 */
export async function redirectEarly(findPath: (hasRestaurant: boolean) => string | false) {
  const session = await sessionRequest;
  const path = session && findPath(Boolean(numberOf(session)));
  if (path) location.replace(path);
  return undefined;
}

async function fetchMenu() {
  const { attributes, hasRestaurant, restaurantNumber } = await commonData;
  const number = hasRestaurant ? restaurantNumber : defaultMenuNumber(attributes?.configs);
  if (!number || sessionStorage.getItem(`session:${storageKeys.MENU_LIST}`)) return undefined;
  return prefetch<Menu>(endpoints.CATEGORY_MENU_ITEMS, { restaurantNum: String(number) });
}

let menu: ReturnType<typeof fetchMenu> | undefined;

export function prefetchMenu() {
  menu ??= fetchMenu();
  return menu;
}

/**
 * Finds the picture of the page's dish. In narrow windows, also shows it, because it is at the
 * page's top.
 */
export async function prefetchDish(id: string) {
  const { categories } = (await prefetchMenu()) ?? {};
  const dishPicture = pictureOnMenu(id, categories);
  if (dishPicture && innerWidth < 768) {
    await show(dishPicture, { id: firstDishId, alt: "", height: firstDishHeight });
  }
  return { dishPicture };
}
