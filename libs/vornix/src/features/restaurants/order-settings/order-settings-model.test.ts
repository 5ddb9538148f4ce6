/*
 * Checks `OrderSettingsModel` from outside, on platforms that live in memory. Most tests build a
 * model, feed it a session, a restaurant or search results through its setters, and compare the
 * derived values. The order's type is the main input: it decides the threshold, the texts for
 * place and time, and whether a confirmation is needed. The last test uses two models on one
 * platform to show what outlives a model.
 */
import { afterEach, expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { OrderSettingsModel } from "./order-settings-model";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY, GIFT_CARD } =
  ORDER_TYPES;

/**
 * Each threshold has an amount of its own, so a row of the table below fails if the model reads
 * the wrong field. `more` is spread last and can replace any of them.
 */
const session = (orderTypeValue?: number, more: object = {}) =>
  ({
    orderContext: { orderTypeValue },
    orderAmountThreshold: 300,
    cateringPickupOrderAmountThreshold: 900,
    orderAheadOrderAmountThreshold: 150,
    ...more,
  }) as SessionDetails;

/**
 * The primary phone comes second, so taking the first entry would fail. Links read
 * `contactDetail.address` with its `stateCode`, while the address text reads `address` with its
 * `state`.
 */
const lakeMary = {
  atgRestaurantId: "r815",
  restaurantNumber: "815",
  restaurantName: "Lake Mary",
  catDeliveryMaxOrderAmount: 1500,
  features: { showHappyHour: true },
  contactDetail: {
    address: { city: "Lake Mary", stateCode: "FL" },
    phoneDetail: [
      { type: "Second", phoneNumber: "1" },
      { type: "Primary", phoneNumber: "407.555.0100" },
    ],
  },
  address: { address1: "1 Main St", city: "Lake Mary", state: "FL", zipCode: "32746" },
} as RestaurantDetails;

/**
 * Each call makes a new platform, so models share no stored data. The app is the default, which is
 * why the happy hour links below end in "happyhoursource=app".
 */
function openModel(PLATFORM_TYPE: PlatformUtil["PLATFORM_TYPE"] = PlatformType.APP) {
  const { platform } = createMemoryPlatform({ PLATFORM_TYPE });
  return new OrderSettingsModel(platform);
}

// Runs even after a failed test, so the fixed clock can't leak into the tests that follow.
afterEach(() => {
  vi.useRealTimers();
});

it.each([
  [TOGO_PICKUP, 300, true, false],
  [CATERING_PICKUP, 900, true, false],
  [CATERING_DELIVERY, 1500, true, true],
  [ORDER_AHEAD, 150, true, true],
  [TOGO_DELIVERY, undefined, false, true],
  [GIFT_CARD, undefined, false, false],
  [undefined, undefined, false, false],
])("order type %s: threshold %s, cart message %s, confirmed %s", (type, ...expected) => {
  // `expected` gathers the three columns after the type, in the order in which the model's values
  // are listed below.
  const model = openModel();
  model.setSessionDetails(session(type));
  // Needed for catering deliveries: their 1500 comes from the restaurant, while the other
  // thresholds come from the session.
  model.setRestaurantDetailData(lakeMary);
  const { togoThresholdAmount, showCartMessage, locationTimeConfirmed } = model;
  expect([togoThresholdAmount, showCartMessage, locationTimeConfirmed]).toEqual(expected);
});

it("the session sets the order's type, unless a type other than pickup was set", () => {
  const model = openModel();
  expect(model.orderType).toBeUndefined();
  model.setSessionDetails(session(TOGO_DELIVERY));
  // Pickup gives way to the session's type, so the order is still a delivery. ORDER_AHEAD, set
  // next, wins over the session.
  model.setOrderTypeValue(TOGO_PICKUP);
  expect(model.isTogoDeliveryOrder).toBe(true);
  model.setOrderTypeValue(ORDER_AHEAD);
  expect(model.isDineInEnabled).toBe(true);

  model.currentOrderType = CATERING_DELIVERY;
  model.currentOrderType = undefined;
  expect(model.currentOrderType).toBe(CATERING_DELIVERY);
});

it("the texts for place and time depend on the order's type", () => {
  vi.useFakeTimers();
  // Months count from 0, so 4 is May. Noon on May 1st makes a delivery at 18:30 that day read
  // "Today".
  vi.setSystemTime(new Date(2026, 4, 1, 12));
  const deliveryGroup = {
    address1: "9 Elm St",
    city: "Sanford",
    postalCode: "32771",
    partySize: 12,
    deliveryServiceDateTime: { time: new Date(2026, 4, 1, 18, 30).getTime() },
  };
  const model = openModel();
  // A function, so that each call reads the model afresh after the session has changed.
  const texts = () => [
    model.deliveryOrPickupLocationName,
    model.deliveryOrPickupLocationAddress,
    model.deliveryRestaurantAddress,
    model.deliveryOrPickupTime,
  ];
  model.setRestaurantDetailData(lakeMary);
  // The restaurant is already set here, but without a session even its name stays empty.
  expect(texts()).toEqual(["", "", "", ""]);

  model.setSessionDetails(session(TOGO_DELIVERY, { deliveryGroup }));
  const elmStreet = "9 Elm St\nSanford 32771";
  const time = "Today, May 1st, 06:30 pm";
  expect(texts()).toEqual(["9 Elm St", elmStreet, "1 Main St, Lake Mary, FL, 32746", time]);
  // No party size was set on the model, so the one of the delivery group counts.
  expect(model.deliverynumberofGuest).toBe(12);

  // Without a chosen time, the text is empty, not the present time.
  const untimed = { ...deliveryGroup, deliveryServiceDateTime: {} };
  model.setSessionDetails(session(CATERING_DELIVERY, { deliveryGroup: untimed }));
  // The third text is empty as well, because only a to-go delivery shows the restaurant's address.
  expect(texts()).toEqual(["9 Elm St", elmStreet, "", ""]);

  model.setSessionDetails(session(TOGO_PICKUP, { deliveryGroup }));
  // The session still has a delivery group, but a pickup ignores it and shows the restaurant's
  // name.
  expect(texts()).toEqual(["Lake Mary", "", "", ""]);
});

it("builds the restaurant's links and formats its phone number", () => {
  const model = openModel();
  expect(model.resturantDestUrl).toBe("");
  expect(model.happyHourLink).toBe("/menu-listing/happy-hour?happyhoursource=app");
  model.setRestaurantDetailData(lakeMary);
  // "lake-mary" appears twice because the city and the restaurant have the same name.
  expect(model.resturantDestUrl).toBe("/locations/fl/lake-mary/lake-mary/815");
  expect(model.happyHourLink).toBe("/happy-hour/fl/lake-mary-restaurant/815?happyhoursource=app");

  const phone = model.resturantPhoneNumberWithCountryCode;
  expect(model.formatPhoneNumber(phone)).toBe("(407) 555-0100");
  // With the leading 1 there are eleven digits, and any count other than ten gives an empty text.
  expect(model.formatPhoneNumber(`1${phone}`)).toBe("");
});

// In the first case "https" must stay unquoted although a colon follows it, and the setting
// without a value must become false. The other two texts can't be parsed and give an empty object.
it.each([
  [
    "{headerNavigation:'true',headerNavigationLabel:'Careers',headerNavigationLink:'https://x.org/jobs'}",
    {
      headerNavigation: true,
      headerNavigationLabel: "Careers",
      headerNavigationLink: "https://x.org/jobs",
      headerNavigationOpenInNewTab: false,
    },
  ],
  ["{headerNavigation:", {}],
  [undefined, {}],
])("parses the header link %s", (headerNavigation, link) => {
  const model = openModel();
  model.setAppAttributes({ configs: { headerNavigation } } as unknown as AppAttributes);
  expect(model.headerNavigation).toEqual(link);
});

/**
 * The features named become true and the rest stay absent. The number is the length of the name,
 * so it isn't unique: "Zeta" and "Beta" both get 4.
 */
const place = (restaurantName: string, address: object, ...features: string[]) =>
  ({
    restaurantName,
    restaurantNumber: restaurantName.length,
    contactDetail: { address },
    features: Object.fromEntries(features.map((feature) => [feature, true])),
  }) as ListedRestaurant;

/**
 * Covers both spellings of the country, "US" and "USA", a place abroad, one without any address
 * and one with a country but no state.
 */
const found = [
  place("Zeta", { stateName: "Texas", country: "US" }, "onlineTogoEnabled"),
  place("alpha", { stateName: "Texas", country: "USA" }, "locationDetailEnabled"),
  place("Beta", { stateName: "Texas", country: "US" }, "allowPreferredLocation"),
  place("Mobile", { stateName: "Alabama", country: "USA" }),
  place("Toronto", { stateName: "Ontario", country: "Canada" }),
  place("Nowhere", {}),
  place("Stateless", { country: "US" }),
];

it("groups the results by state, with restaurants abroad last", () => {
  const model = openModel();
  const list = () =>
    model.restaurantsByState.map(({ state, restaurants }) =>
      [state, ...restaurants.map(({ restaurantName }) => restaurantName)].join(" "),
    );
  expect(list()).toEqual([]);
  model.setRestaurantSearchResultsData(found);
  // Capitals sort before small letters, hence "alpha" after "Zeta". "Stateless" is in no group.
  expect(list()).toEqual(["Alabama Mobile", "Texas Beta Zeta alpha"]);
  // Mobile has none of the feature flags, and Alabama is absent from both of these lists.
  expect(model.allSortedLocationWithoutBellisklocations).toEqual(["Texas"]);
  expect(model.allSortedLocationsAllowedForPreferredLocation).toEqual(["Texas"]);

  model.appShouldShowInternationalLocations = true;
  // A restaurant without an address counts as abroad, so "Nowhere" joins "Toronto".
  expect(list().at(-1)).toBe("International Locations Nowhere Toronto");

  model.setSelectedLocationState("Alabama");
  expect(list()).toEqual(["Alabama Mobile"]);
  model.setSelectedLocationState("alabama");
  expect(list()).toEqual([]);

  model.isFromContactUsPage = true;
  // Holds although "alabama" is still selected, which leaves `restaurantsByState` empty.
  expect(model.restaurantsByStateForPreferredLocationFlow).toEqual(model.allRests);
});

it("the app lists every result, the web only restaurants with a details page", () => {
  const [phone, web] = [openModel(), openModel(PlatformType.WEB)];
  for (const model of [phone, web]) model.setRestaurantSearchResultsData(found);
  expect(phone.restaurantSearchResults).toEqual(found);
  // Only "alpha" has `locationDetailEnabled`.
  expect(web.restaurantSearchResults).toEqual([found[1]]);
  web.isFromLocationSearchPage = true;
  expect(web.restaurantSearchResults).toEqual(found);
});

it("typing shows suggestions, and opening a tab highlights its first result", () => {
  const model = openModel();
  model.locationSearchStringWithoutSearchMode = "Orlando";
  expect(model.locationSearchMode).toBe("RESTAURANT");
  model.locationSearchString = "";
  expect(model.locationSearchMode).toBe("ADDRESS_SUGGESTION");

  model.activeLocationListIndex = 3;
  // Passes the tab that is already open, to show that the highlight is reset even without a change
  // of tab.
  model.setLocationSearchTab(model.locationSearchTab);
  expect(model.activeLocationListIndex).toBe(0);
});

it("the last searched place is stored on the phone", async () => {
  const phone = createMemoryPlatform();
  const key = "ORDER_SETTINGS_MODEL_INFO";
  const orlando = { searchString: "Orlando", label: "Orlando, FL", lat: 28.5, long: -81.4 };
  const model = new OrderSettingsModel(phone.platform);
  // The model is bound to the key before the change, and released from it before the second model
  // reads the storage.
  await phone.platform.hydrateUsingLocalStorage(key, model);
  model.searchedLocationDetail = orlando;
  await phone.platform.releasePersisted(key, model);

  const next = new OrderSettingsModel(phone.platform);
  await phone.platform.hydrateUsingLocalStorage(key, next);
  expect(next.searchedLocationDetail).toEqual(orlando);
  // The place is stored under `locationSearchedTerm`, not under the name it was set by, and no
  // other field is stored.
  expect(JSON.parse(phone.texts.local.get(key) ?? "")).toEqual({ locationSearchedTerm: orlando });
});
