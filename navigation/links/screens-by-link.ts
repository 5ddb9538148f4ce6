import type { RouteName } from "../routes";
import type { ParamsOf } from "../screen-params";
import type { Destination } from "../web-paths";

/** The decoded rest of a link after its first segment. */
export interface Link {
  segments: string[];
  query: Record<string, string>;
}

type FindScreen = (link: Link) => Destination | null;

const open = <Name extends RouteName>(name: Name, params?: ParamsOf<Name>): Destination => ({
  name,
  params,
});

/** Picks the named values only: a link mustn't set a screen's other parameters. */
const pick = (query: Link["query"], ...names: string[]) =>
  Object.fromEntries(names.filter((name) => name in query).map((name) => [name, query[name]]));

const home: FindScreen = () => open("Home");

const menu: FindScreen = ({ segments, query }) => {
  if (Object.keys(query).length) return open("MenuStack", { params: JSON.stringify(query) });
  const [category, ...further] = segments;
  if (!segments.at(-1)?.startsWith("prod")) return openCategory(category, further.length > 0);
  return segments.length === 2 ? openDish(category, further[0]) : null;
};

const openCategory = (categoryCode: string | undefined, hasSub: boolean) =>
  categoryCode ? open("CategorySeeAll", { categoryCode, hasSub }) : null;

const openDish = (slug: string | undefined, id: string | undefined) =>
  slug && id ? open("MenuDetails", { slug, id }) : null;

/** The time lets the screen act again when the guest follows the same link twice. */
const mobilePay = (code: { paymentCode?: string | null; shortToken?: string | null }) =>
  open("MobilePay", { codesObj: JSON.stringify({ ...code, timeStamp: String(Date.now()) }) });

const payTable: FindScreen = ({ query }) =>
  mobilePay({
    paymentCode: query.paymentCode ?? query.code ?? Object.values(query)[0],
    shortToken: null,
  });

/** Order matters: the first of these words that the path contains wins. */
const accountActions = ["login", "create-account", "logout"];

/** The customer service pages that the app can open. */
export const customerServicePages = ["curbside-checkin", "reset-password", ...accountActions];

const customerService: FindScreen = ({ segments, query }) => {
  const [page = ""] = segments;
  if (page === "curbside-checkin") {
    const params = JSON.stringify({ shortToken: query.tkn, source: query.source });
    return open("CurbsideCheckin", { params });
  }
  if (page === "reset-password") return open("ResetPassword", pick(query, "uid", "fptoken"));
  const action = accountActions.find((name) => segments.join("/").includes(name));
  return action ? open("Profile", { action }) : null;
};

const locations: FindScreen = ({ segments }) => {
  const restaurantNumber = segments.at(-1);
  return !restaurantNumber || segments[0] === "location-search"
    ? open("Location")
    : open("RestaurantDetails", { restaurantNumber });
};

const reservations: FindScreen = ({ segments, query }) => {
  if (!Object.keys(query).length) return null;
  const params = pick(query, "reservationDate", "confirmationNumber", "action");
  return open(segments[0] === "edit-details" ? "ReserveTable" : "ReservationsWithTopTabs", params);
};

/** Functions that return the screen for a link, by the first segment of the link's path. */
export const screensByLink: Record<string, FindScreen> = {
  app: home,
  home,
  menu,
  "menu-details": ({ segments: [slug, id] }) => openDish(slug, id),
  "category-listing": ({ segments: [code, hasSub] }) => openCategory(code, hasSub === "true"),
  "order-online": () => open("MenuStack", { params: "{}" }),
  "customer-service": customerService,
  pay: payTable,
  "table-pay": payTable,
  mp: ({ segments: [shortToken] }) => mobilePay({ paymentCode: null, shortToken }),
  "mobile-pay": ({ segments: [, paymentCode] }) => mobilePay({ paymentCode, shortToken: null }),
  ot: ({ segments: [shortToken] }) =>
    open("OrderTracking", { params: JSON.stringify({ shortToken }) }),
  "wait-list": ({ query }) => open("WaitlistVisibility", { params: JSON.stringify(query) }),
  locations,
  reservations,
};
