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
 * What every page asks the services is asked before the code of their client has come. The answers
 * decide where things stand in a page's first picture, and the client takes them over.
 */

/**
 * After so long the client asks by itself, and tells the guest when the connection is lost. It has
 * as much patience with its own questions: what is slow is waited for, not asked again.
 */
const patience = 10_000;
/** An answer that nobody has taken by then is old. */
const lifetime = 30_000;

interface Answer {
  headers: [name: string, value: string][];
  status: number;
  data: string;
}

interface Query {
  restaurantNum?: string;
  /** Restaurants around a place are another answer than all of them. */
  latitude?: number;
}

const keyOf = (path: string, { restaurantNum, latitude }: Query = {}) =>
  [path, restaurantNum, latitude].join(" ");

const answers = new Map<string, Promise<Answer | null>>();

const addressOf = (path: string, { restaurantNum }: Query = {}) =>
  `${path}?${new URLSearchParams({ locale, ...(restaurantNum && { restaurantNum }) })}`;
const ownHeaders = { "X-Concept-Code": conceptCode, "X-Source-Channel": "WEB" };

const detailsPath = (number: string) =>
  endpoints.RESTAURANT_DETAILS.replace("{restaurantNumber}", number).split("?")[0];

/** A restaurant's map stands on these answers, so its page asks before this code has come. */
export const questionsOfPage = {
  addresses: [addressOf(endpoints.APP_INIT), addressOf(detailsPath("{number}"))],
  headers: ownHeaders,
  patience,
};

/** What the page has asked, by address. */
const { askedByPage = {} } = globalThis as {
  askedByPage?: Partial<Record<string, Promise<Response>>>;
};

async function fetchAnswer(path: string, query: Query): Promise<Answer | null> {
  const address = addressOf(path, query);
  const response = await (askedByPage[address] ??
    fetch(address, { headers: ownHeaders, signal: AbortSignal.timeout(patience) }));
  const { headers, ok, status } = response;
  return ok ? { headers: [...headers], status, data: await response.text() } : null;
}

async function ask<Body>(path: string, query: Query = {}): Promise<Body | undefined> {
  const answer = fetchAnswer(path, query).catch(() => null);
  answers.set(keyOf(path, query), answer);
  setTimeout(() => answers.delete(keyOf(path, query)), lifetime);
  try {
    return JSON.parse((await answer)?.data ?? "") as Body;
  } catch {
    return undefined;
  }
}

/** The answer that is there for a path, or on its way. Each is given once. */
export function takeAnswer(path: string, query?: Query) {
  const key = keyOf(path, query);
  const answer = answers.get(key);
  answers.delete(key);
  return answer;
}

interface Settings {
  appConfigData?: Partial<AppAttributes>;
}

interface Session {
  response?: { restaurantDetails?: { restaurantNumber?: string | number } };
}

/** Only their token opens the session of a guest who is signed in. */
const isSignedIn = localStorage.getItem(`local:${storageKeys.AZURE_AUTH_USER_ID}`) !== null;

const settings = ask<Settings>(endpoints.APP_INIT).then((answer) => answer?.appConfigData);
const askedSession = isSignedIn ? undefined : ask<Session>(endpoints.INIT_DETAILS);

const numberOf = (session?: Session) => session?.response?.restaurantDetails?.restaurantNumber;

async function askFirst() {
  const [attributes, session] = await Promise.all([
    settings,
    askedSession,
    ask<Parameters<typeof initi18n>[0]>(endpoints.RESOURCE_BUNDLE).then(initi18n),
  ]);
  const restaurantNumber = numberOf(session);
  return {
    attributes,
    restaurantNumber,
    hasRestaurant: isSignedIn || restaurantNumber !== undefined,
    /** The services have answered: else the rest says nothing of the brand or of the guest. */
    areAnswers: Boolean(attributes && (isSignedIn || session)),
  };
}

/** What a page goes by until the stores have come. */
export interface Known extends Awaited<ReturnType<typeof askFirst>> {
  /** Where the restaurant is that the address names. */
  coordinates?: Coordinates;
  /** The address of the picture of the dish that the address names. */
  dishPicture?: string;
  /** Among which a new guest chooses, in brands that list them by state. */
  restaurants?: ListedRestaurant[];
}

export const earlyAnswers = askFirst();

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

/** Adds to the page's first picture what an answer has told, long before the code that draws the page. */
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

/** Asks for the restaurant that a page is about. Narrow windows begin with its map. */
export async function askForRestaurant(number: string) {
  const details = ask<Details>(detailsPath(number));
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

/** Asks for the restaurants that a page offers to new guests. */
export async function askForRestaurants(path: string, isOffered: IsOffered = () => true) {
  if ((await earlyAnswers).hasRestaurant) return undefined;
  const answer = await ask<Restaurants>(path.split("?")[0]);
  return { restaurants: answer?.restaurants?.filter(isOffered) };
}

/** The same for pages that list them only in brands that do so by state. */
export async function askForChoices(path: string, isOffered?: IsOffered) {
  const { attributes } = await earlyAnswers;
  if (!isSwitchedOn(attributes?.configs?.locationSearchByState)) return undefined;
  return askForRestaurants(path, isOffered);
}

/**
 * Leads guests on from a page that is for others, as its stores would do much later. These decide
 * where the services don't answer, or only to a guest's token.
 */
export async function leadOn(findPath: (hasRestaurant: boolean) => string | false) {
  const session = await askedSession;
  const path = session && findPath(Boolean(numberOf(session)));
  if (path) location.replace(path);
  return undefined;
}

async function fetchMenu() {
  const { attributes, hasRestaurant, restaurantNumber } = await earlyAnswers;
  const number = hasRestaurant ? restaurantNumber : defaultMenuNumber(attributes?.configs);
  if (!number || sessionStorage.getItem(`session:${storageKeys.MENU_LIST}`)) return undefined;
  return ask<Menu>(endpoints.CATEGORY_MENU_ITEMS, { restaurantNum: String(number) });
}

let menu: ReturnType<typeof fetchMenu> | undefined;

/** Asks for the menu that the guest will see, unless this tab has one already. */
export function askForMenu() {
  menu ??= fetchMenu();
  return menu;
}

/** Asks for the dish that a page is about. Narrow windows begin with its picture. */
export async function askForDish(id: string) {
  const { categories } = (await askForMenu()) ?? {};
  const dishPicture = pictureOnMenu(id, categories);
  if (dishPicture && innerWidth < 768) {
    await show(dishPicture, { id: firstDishId, alt: "", height: firstDishHeight });
  }
  return { dishPicture };
}
