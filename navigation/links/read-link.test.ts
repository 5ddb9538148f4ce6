import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { SimulatedLinks } from "../../platform/device/simulated/incoming-links";
import { LinkInbox } from "./link-inbox";
import { readLink } from "./read-link";

beforeEach(() => {
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  replaceEnvProps({ APP_ID: "vornix", DEEP_LINK_HOST_PREFIX1: "www.pennafor.example" });
});
afterEach(() => void vi.useRealTimers());

const now = "1800000000000";
const codes = (values: object) => ({ codesObj: JSON.stringify({ ...values, timeStamp: now }) });
const json = (values: object) => ({ params: JSON.stringify(values) });

it.each<[link: string, screen: string | null, params?: object]>([
  ["app?utm=mail", "Home"],
  ["menu/soups", "CategorySeeAll", { categoryCode: "soups", hasSub: false }],
  ["menu/soups/cold%20ones", "CategorySeeAll", { categoryCode: "soups", hasSub: true }],
  ["menu/soups/prod12", "MenuDetails", { slug: "soups", id: "prod12" }],
  [
    "menu?restaurantNum=7&orderType=dinein",
    "MenuStack",
    json({ restaurantNum: "7", orderType: "dinein" }),
  ],
  ["order-online/", "MenuStack", json({})],
  ["pay?code=C1&utm=x", "MobilePay", codes({ paymentCode: "C1", shortToken: null })],
  ["table-pay?t=C%2F1", "MobilePay", codes({ paymentCode: "C/1", shortToken: null })],
  ["mp/X?utm=x", "MobilePay", codes({ paymentCode: null, shortToken: "X" })],
  ["mobile-pay/any/C1", "MobilePay", codes({ paymentCode: "C1", shortToken: null })],
  ["ot/X", "OrderTracking", json({ shortToken: "X" })],
  [
    "customer-service/curbside-checkin/?source=S&tkn=X",
    "CurbsideCheckin",
    json({ shortToken: "X", source: "S" }),
  ],
  ["customer-service/create-account", "Profile", { action: "create-account" }],
  [
    "customer-service/reset-password?uid=login%40x&fptoken=a+b",
    "ResetPassword",
    { uid: "login@x", fptoken: "a+b" },
  ],
  ["wait-list?tkn=X", "WaitlistVisibility", json({ tkn: "X" })],
  ["locations/location-search", "Location"],
  ["locations/fl/orlando/1001?utm=x", "RestaurantDetails", { restaurantNumber: "1001" }],
  [
    "reservations?reservationDate=12%2F24%2F2026&screen=More",
    "ReservationsWithTopTabs",
    { reservationDate: "12/24/2026" },
  ],
  ["reservations/edit-details?confirmationNumber=9", "ReserveTable", { confirmationNumber: "9" }],
  // Missing, repeated, invalid and malicious values
  ["customer-service/curbside-checkin", "CurbsideCheckin", json({})],
  ["ot/X?shortToken=Y#/../pay", "OrderTracking", json({ shortToken: "X" })],
  ["wait-list?tkn=A&tkn=%22%7D%2F100%", "WaitlistVisibility", json({ tkn: "%22%7D%2F100%" })],
  ["menu", null],
  ["menu/prod12", null],
  ["reservations", null],
  ["constructor/x", null],
  ["", null],
])("reads the link '%s'", (link, name, params) => {
  const expected = name && { name, params };
  expect(readLink(`https://www.pennafor.example/${link}`)).toEqual(expected);
  expect(readLink(`vornix://${link}`)).toEqual(expected);
});

it("links of other hosts and schemes are ignored", () => {
  expect(readLink("https://www.pennafor.example.evil.example/app")).toBeNull();
  expect(readLink("undefined://app")).toBeNull();
});

it("a link waits until the screens have mounted, and opens once", async () => {
  const links = new SimulatedLinks();
  links.opening = "vornix://ot/1";
  const inbox = new LinkInbox(links);
  await Promise.resolve();

  const followed: string[] = [];
  const disconnect = inbox.connect((link) => followed.push(link));
  links.follow("vornix://ot/2");
  disconnect();
  links.follow("vornix://ot/3");
  expect(followed).toEqual(["vornix://ot/1", "vornix://ot/2"]);
  inbox.connect((link) => followed.push(link));
  expect(followed.at(-1)).toBe("vornix://ot/3");
});

it("only a recent link opens again, and only on the next screens", () => {
  const links = new SimulatedLinks();
  const inbox = new LinkInbox(links);
  const followed: string[] = [];
  const drawScreens = () => inbox.connect((link) => followed.push(link));
  drawScreens();
  links.follow("vornix://ot/1");
  vi.advanceTimersByTime(1000);

  inbox.openAgain(Date.now());
  drawScreens();
  expect(followed).toHaveLength(1);
  links.follow("vornix://ot/2");
  inbox.openAgain(Date.now());
  drawScreens();
  expect(followed.slice(1)).toEqual(["vornix://ot/2", "vornix://ot/2"]);
  drawScreens();
  expect(followed).toHaveLength(3);
});
