import moment from "moment";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { MenuList } from "vornix/features/ordering/menu-list";
import { Restaurant } from "vornix/features/restaurants/restaurant";
import { formatDate } from "vornix/foundation/dates";
import { PlatformType } from "vornix/foundation/platform-type";
import { dishId } from "../../../../../sandbox/world/menu/catalogue";
import { Delivery } from "./delivery";

const noon = "2026-05-01T16:00:00Z";
// Restaurant 1001 delivers to Orlando, 1003 to Tampa, and none to Chicago.
const orlando = "12 Main Street, Orlando";
const tampa = "500 Bay Road, Tampa";
const chicago = "7 Lake Drive, Chicago";

async function openApp(isTogo = true, platform: TestAppOptions["platform"] = {}) {
  const app = openTestApp({
    platform,
    factories: {
      restaurant: (root) => new Restaurant(root),
      menuList: (root, flags) => new MenuList(root, flags),
      delivery: (root) => new Delivery(root, isTogo),
    },
  });
  await app.root.init();
  await app.root.initComponent("ToGoDelivery");
  const store = app.root.delivery as Delivery;
  return { ...app, store, model: store.deliveryModel };
}
type App = Awaited<ReturnType<typeof openApp>>;

/** Searches for an address, and picks the first suggestion. */
async function pick({ store, model }: App, text: string) {
  await store.searchAddressSuggestions(text);
  const [place] = (model.addressSuggestions as PlaceSuggestions).features;
  model.locationSearchString = place.place_name;
  model.setSelectedUserLocationCoordinates(place.geometry.coordinates);
  model.setSelectedUserLocation(place);
  model.isAddressSelected = true;
}

let app: App;
const routes = () => app.phone.openedRoutes.map(({ path }) => path);
const faultCodes = () =>
  app.phone.events
    .filter(({ name }) => name === "errorCode")
    .map(({ data }) => (data as { faultCode?: string }).faultCode);
const dialog = () => {
  const { showErrorDialog, title, subTitles } = app.root.appMessages;
  return showErrorDialog ? [title, ...(subTitles ?? [])].join(": ") : null;
};

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(noon), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

describe("the search for an address", () => {
  beforeEach(async () => {
    app = await openApp();
  });

  it("begins with the fourth letter, and shows the latest text's places", async () => {
    const { store, model, sandbox } = app;
    await store.searchAddressSuggestions("12 ");
    expect(model.isSearchResultLoading).toBe(true);
    sandbox.faults.add({ effect: "slow", delay: 60, times: 1 });
    const late = store.searchAddressSuggestions(orlando);
    await store.searchAddressSuggestions(tampa);
    await late;
    const { features } = model.addressSuggestions as PlaceSuggestions;
    expect(features[0].place_name).toContain("Tampa");
    expect(model.isSearchResultLoading).toBe(false);
    expect(sandbox.calls.to("MAPBOX_SEARCH_AUTOCOMPLETE")).toHaveLength(2);
  });
});

describe("a courier's delivery", () => {
  beforeEach(async () => {
    app = await openApp();
  });

  it("goes from the address to a quote, and on to the menu", async () => {
    const { store, model, root, phone, sandbox } = app;
    await pick(app, orlando);
    model.suiteOrApartmentNumber = "4 B";
    const step = store.onDeliveryAddressContinue();
    expect(store.isDeliveryLoading).toBe(true);
    await Promise.all([step, store.onDeliveryAddressContinue()]);
    expect(store.isDeliveryLoading).toBe(false);
    expect(routes()).toEqual(["/DeliveryRestaurantAndTime"]);
    expect(model.deliveryFrom?.restaurantNumber).toBe(1001);

    const [{ body: request }] = sandbox.calls.to("EXTERNAL_DELIVERY_CREATE_QUOTE");
    expect(request).toMatchObject({
      dropOffAddress: { addressLine2: "4 B", state: "Florida", stateCode: "FL", country: "US" },
      pickupRestaurantNumber: 1001,
      pickupDate: "05/01/2026",
      scheduledSelected: false,
      asapSelected: true,
    });
    const quote = model.togoDeliveryQuote;
    expect(phone.texts.local.get("CREATE_QUOTE_PICKUPETA")).toBe(quote?.pickupEta);
    store.dispatchTogoDeliveryQuote();
    expect(phone.events.at(-1)?.data).toMatchObject({
      "address.city": "Orlando",
      "timeEstimate.message": model.timeEstimate?.message,
      deliveryDate: "05-01-2026",
      quoteId: quote?.quoteId,
    });

    await Promise.all([store.confirmTogoDelivery(), store.confirmTogoDelivery()]);
    const deliveries = sandbox.calls.to("EXTERNAL_DELIVERY_CREATE");
    expect(deliveries).toHaveLength(1);
    expect(deliveries[0].body).toMatchObject({
      dropOffAddress: { state: "FL", latitude: expect.any(Number) },
      quote: { quoteId: quote?.quoteId },
      restaurantNum: 1001,
      deliveryTime: (request as { pickupTime: string }).pickupTime,
    });
    expect(root.user.sessionDetails?.orderContext.orderTypeValue).toBe(6);
    expect(routes().at(-1)).toBe("/menu");
  });

  it("goes to the suite shown, not to one that was typed at the checkout before", async () => {
    const { userProfileModel } = app.root.user;
    await pick(app, orlando);
    await app.store.onDeliveryAddressContinue();
    userProfileModel.setSuiteSynced("true");
    await app.store.confirmTogoDelivery();
    expect(userProfileModel.isSuiteSynced).toBe("false");
  });

  it("gets a new quote if the one shown has expired", async () => {
    const { store, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    vi.setSystemTime(new Date("2026-05-02T16:20:00Z"));
    await store.confirmTogoDelivery();
    expect(routes().at(-1)).toBe("/menu");
    const [{ body }] = sandbox.calls.to("EXTERNAL_DELIVERY_CREATE");
    expect(body).toMatchObject({ deliveryDate: "05/02/2026", deliveryTime: "12:45 PM" });
  });

  const refuse = (endpoint: "GET_EXTERNAL_DELIVERY_RESTAURANTS" | "PICKUP_TIMES") => () =>
    app.sandbox.faults.add({ effect: "refused", endpoint, code: "X1", message: "No" });
  const refuseQuote = (code: string) => () =>
    app.sandbox.faults.add({
      effect: "refused",
      endpoint: "EXTERNAL_DELIVERY_CREATE_QUOTE",
      code,
      message: "No",
    });
  it.each([
    ["no restaurant delivers", chicago, null, "isUnableDeliveryModelOpen", "Unable to Deliver"],
    [
      "the search fails",
      tampa,
      refuse("GET_EXTERNAL_DELIVERY_RESTAURANTS"),
      "isUnableDeliveryModelOpen",
      "X1",
    ],
    [
      "the times can't be loaded",
      tampa,
      refuse("PICKUP_TIMES"),
      "showTogoDeliveryFetchTimesErrorModal",
      "Togo Delivery Quote - Times Unavailable",
    ],
    [
      "the restaurant is closed",
      "9 Hill Road, Denver",
      null,
      "showTogoDeliveryFetchTimesErrorModal",
      "Togo Delivery Quote - Times Unavailable",
    ],
    [
      "the order is refused",
      tampa,
      refuseQuote("ORD-421"),
      "showTogoDeliveryFetchTimesErrorModal",
      "ORD-421",
    ],
    [
      "the quote is refused",
      tampa,
      refuseQuote("X2"),
      "showTogoDeliveryUnavailableErrorModal",
      "X2",
    ],
  ] as const)(
    "stays on the address page when %s, without the previous quote",
    async (_, address, disturb, modal, code) => {
      const { store, model } = app;
      await pick(app, orlando);
      await store.onDeliveryAddressContinue();
      await pick(app, address);
      disturb?.();
      await store.onDeliveryAddressContinue();
      expect(routes()).toHaveLength(1);
      expect(model[modal]).toBe(true);
      expect(faultCodes().at(-1)).toBe(code);
      expect(store.isDeliveryLoading).toBe(false);
      expect(model.togoDeliveryQuote).toBeNull();
      expect(model.deliveryFrom?.restaurantNumber).not.toBe(1001);
    },
  );

  it("stops when the guest replaces or clears the address", async () => {
    const { store, model, sandbox } = app;
    const slowly = (endpoint: "PICKUP_TIMES" | "EXTERNAL_DELIVERY_CREATE_QUOTE") =>
      sandbox.faults.add({ effect: "slow", delay: 60, times: 1, endpoint });
    await pick(app, orlando);
    slowly("EXTERNAL_DELIVERY_CREATE_QUOTE");
    const first = store.onDeliveryAddressContinue();
    await vi.waitFor(() => {
      expect(sandbox.calls.to("EXTERNAL_DELIVERY_CREATE_QUOTE")).toHaveLength(1);
    });
    await pick(app, tampa);
    await first;
    expect(model.togoDeliveryQuote).toBeNull();

    slowly("PICKUP_TIMES");
    const second = store.onDeliveryAddressContinue();
    store.clearValues();
    expect([store.isDeliveryLoading, model.isContinueButtonEnabled]).toEqual([false, false]);
    await second;
    expect(routes()).toEqual([]);
    expect(sandbox.calls.to("EXTERNAL_DELIVERY_CREATE_QUOTE")).toHaveLength(1);
  });

  it("looks up the position of the order's address, and shows an error if there is none", async () => {
    const { store, model, root, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    await store.confirmTogoDelivery();
    expect(model.selectedUserLocationCoordinates).toBeNull();
    await store.onDeliveryAddressContinue();
    expect(routes().at(-1)).toBe("/DeliveryRestaurantAndTime");
    expect(model.selectedUserLocationCoordinates).toContain("28.");

    await root.user.updateSession();
    model.selectedUserLocationCoordinates = null;
    sandbox.faults.add({ effect: "refused", endpoint: "MAPBOX_SEARCH_AUTOCOMPLETE" });
    await store.onDeliveryAddressContinue();
    expect(dialog()).toBe("We're Sorry: We can't find the provided address");
    expect(model.deliveryFrom).toBeUndefined();
    expect(routes()).toHaveLength(3);
  });

  it("gets a quote first when there is none for the address", async () => {
    const { store, model, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    await pick(app, tampa);
    await store.confirmTogoDelivery();
    expect(sandbox.calls.to("EXTERNAL_DELIVERY_CREATE")).toEqual([]);
    expect(model.deliveryFrom?.restaurantNumber).toBe(1003);
    expect(model.togoDeliveryQuote).toBeTruthy();
  });

  it("compares the restaurant's hours with its local time", async () => {
    vi.stubEnv("TZ", "America/Los_Angeles");
    vi.setSystemTime("2026-05-01T18:30:00Z");
    const { store, model } = app;
    await pick(app, "3 Sea Drive, Torrance");
    await store.onDeliveryAddressContinue();
    await vi.waitFor(() => expect(model.togoDeliveryOnlineOrderingHours).toBeDefined());
    const hours = () => [store.isEarlyHours, store.isAfterHours];
    expect(hours()).toEqual([false, false]);
    vi.setSystemTime("2026-05-01T17:30:00Z");
    await store.fetchTimes();
    expect(hours()).toEqual([true, false]);
  });

  it("shows the restaurant's days and times to a guest in another time zone", async () => {
    vi.stubEnv("TZ", "UTC");
    vi.setSystemTime("2026-05-02T00:30:00Z");
    const { store, model } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    model.deliveryMode = "later";
    await store.createQuote(new Date(2026, 4, 1, 21, 30));
    expect(model.timeEstimate?.message).toBe("May 1 at 9:44 PM");
    expect(model.availableDates[0].label).toBe("Today, 5/1");
  });

  it("comes today if the guest chooses ASAP, even if it is already tomorrow on the device", async () => {
    vi.stubEnv("TZ", "UTC");
    vi.setSystemTime("2026-05-02T00:30:00Z");
    const { store, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    store.deliveryModel.reset();
    // What the button "ASAP" does.
    store.timeModel.selectedCalendarDate = store.timeModel.restaurantNow;
    await store.fetchTimes();
    await store.onTogoDeliveryContinue();
    expect(sandbox.calls.to("EXTERNAL_DELIVERY_CREATE_QUOTE").at(-1)?.body).toMatchObject({
      pickupDate: "05/01/2026",
    });
  });

  it("keeps its day when the session is loaded again", async () => {
    const { store, root, sandbox } = app;
    await pick(app, orlando);
    await ApiServices.Times.setOrderRestaurantAndPickupTime(
      new Date(2026, 4, 3, 18),
      1001,
      null,
      null,
    );
    await root.user.updateSession();
    await store.onDeliveryAddressContinue();
    await root.user.updateSession();
    await store.confirmTogoDelivery();
    const [{ body }] = sandbox.calls.to("EXTERNAL_DELIVERY_CREATE");
    expect(body).toMatchObject({ deliveryDate: "05/01/2026" });
  });

  it.each(["before the quote", "while the quote loads", "while it is shown"])(
    "comes at the chosen time, even if the session is loaded again %s",
    async (when) => {
      const { store, model, root, sandbox } = app;
      await pick(app, orlando);
      await store.onDeliveryAddressContinue();
      model.reset();
      model.deliveryMode = "later";
      store.timeModel.onTimeSlotSelection("6:00 PM");
      const endpoint = "EXTERNAL_DELIVERY_CREATE_QUOTE";
      sandbox.faults.add({ effect: "late", delay: 100, endpoint, times: 1 });
      if (when === "before the quote") await root.user.updateSession();
      const quote = store.onTogoDeliveryContinue();
      if (when === "while the quote loads") await root.user.updateSession();
      await quote;
      if (when === "while it is shown") await root.user.updateSession();
      await store.onTogoDeliveryContinue();
      const [{ body }] = sandbox.calls.to("EXTERNAL_DELIVERY_CREATE");
      expect(body).toMatchObject({ deliveryTime: "06:00 PM" });
    },
  );

  it("forgets the time chosen for another address, whose restaurant may offer other times", async () => {
    const { store, root } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    store.timeModel.onTimeSlotSelection("6:00 PM");
    await root.user.updateSession();
    await pick(app, tampa);
    await store.onDeliveryAddressContinue();
    expect(store.timeModel.selectedSlot).toEqual(store.timeModel.firstAvailableSlot);
  });

  it("opens the menu only if it is accepted, even if the session then fails to load", async () => {
    const { store, model, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    const endpoint = "EXTERNAL_DELIVERY_CREATE";
    sandbox.faults.add({ effect: "refused", endpoint, times: 1 });
    await store.confirmTogoDelivery();
    expect(model.showTogoDeliveryUnavailableErrorModal).toBe(true);
    expect(routes()).toHaveLength(1);

    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS" });
    await store.confirmTogoDelivery();
    expect(routes().at(-1)).toBe("/menu");
    expect(sandbox.calls.submittedTwice()).toEqual([]);
  });
});

it("if the guest agrees, an order is delivered at the chosen time without its sold-out items", async () => {
  app = await openApp();
  const { root, store, model, sandbox } = app;
  await root.initComponent("DOVU");
  const menu = root.menuList as MenuList;
  await menu.selectRestaurant("1001");
  await vi.waitFor(() => expect(menu.restaurantNumber).toBe("1001"));
  await menu.onLocationTimeConfirm();
  for (const soup of ["minestrone", "tomato-soup"].map(dishId)) {
    await menu.loadMenuDetail(soup);
    menu.menuDetailModel.selectSKU(`${soup}/bowl`);
    await menu.addToCart();
  }
  await pick(app, orlando);
  await store.onDeliveryAddressContinue();
  model.deliveryMode = "later";
  store.timeModel.onTimeSlotSelection("6:00 PM");
  sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
  await store.onTogoDeliveryContinue();
  const { dialogOptions } = root.appMessages;
  expect(dialogOptions?.normalHtml).toBe("<p><b>-Minestrone</b></p>");
  expect(routes().at(-1)).toBe("/DeliveryRestaurantAndTime");

  dialogOptions?.okBtnOnClick?.();
  await vi.waitFor(() => expect(routes().at(-1)).toBe("/menu"));
  expect(menu.cartModel.cartItems.map(({ productId }) => productId)).toEqual([
    dishId("tomato-soup"),
  ]);
  expect(root.user.sessionDetails?.orderContext.orderTypeValue).toBe(6);
  const times = sandbox.calls.to("EXTERNAL_DELIVERY_CREATE").map(({ body }) => body);
  expect(times).toMatchObject([{ deliveryTime: "06:00 PM" }, { deliveryTime: "06:00 PM" }]);
});

it.each([
  ["a courier's", true],
  ["a catering", false],
])("%s delivery isn't undone by an earlier, slow change of the restaurant", async (_, isTogo) => {
  app = await openApp(isTogo);
  const { root, store, sandbox } = app;
  await root.initComponent("DOVU");
  await pick(app, tampa);
  if (isTogo) await store.onDeliveryAddressContinue();
  sandbox.faults.add({ effect: "slow", delay: 1000, endpoint: "UPDATE_LOCATION" });
  const selected = root.menuList?.selectRestaurant("1001");
  await vi.waitFor(() => expect(sandbox.calls.to("UPDATE_LOCATION")).toHaveLength(1));
  await (isTogo ? store.confirmTogoDelivery() : store.onDeliveryAddressContinue());
  await selected;
  await root.user.updateSession();
  const { orderContext, restaurantDetails } = root.user.sessionDetails ?? {};
  expect(orderContext?.orderTypeValue).toBe(isTogo ? 6 : 2);
  expect(String(restaurantDetails?.restaurantNumber)).toBe("1003");
});

describe("switching to pickup", () => {
  const changes = () =>
    app.sandbox.calls.to("LOCATION_TIME").map(({ body }) => {
      const { restaurantNum, requestedPickupDate } = body as Record<string, unknown>;
      return [restaurantNum, requestedPickupDate];
    });

  it("sets today's first time, whatever day was selected", async () => {
    app = await openApp();
    const { store, root } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    await store.confirmTogoDelivery();
    store.timeModel.selectedCalendarDate = new Date(2026, 4, 5);
    await store.deliveryToPickupSwitch(1002);
    expect(changes()).toEqual([[1002, "05/01/2026"]]);
    expect(root.user.sessionDetails?.orderContext.orderTypeValue).toBe(0);
    expect(routes().at(-1)).toBe("/menu");
    expect(store.deliveryModel.togoDeliveryQuote).toBeNull();
  });

  it.each(["deliveryToPickupSwitch", "onOrderPickupPress"] as const)(
    "changes nothing when %s gets no times",
    async (operation) => {
      app = await openApp();
      const { store, sandbox } = app;
      await pick(app, orlando);
      await store.onDeliveryAddressContinue();
      await store.confirmTogoDelivery();
      const day = new Date(2026, 4, 5);
      store.timeModel.selectedCalendarDate = day;
      sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
      await store[operation](1001);
      expect(dialog()).toBe("Something went wrong: Delivery to pickup switch failed");
      expect(changes()).toEqual([]);
      expect(routes().at(-1)).toBe("/menu");
      expect(store.timeModel.selectedCalendarDate).toEqual(day);
      await vi.waitFor(() => expect(store.timeModel.areSlotsAvailable).toBe(true));
      expect(sandbox.calls.to("PICKUP_TIMES").at(-1)?.query).toMatchObject({
        orderType: "6",
        pickupDate: "05/05/2026",
      });
    },
  );

  it("never leaves the pickup's times to the next delivery", async () => {
    app = await openApp();
    const { store, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    await store.confirmTogoDelivery();
    await store.deliveryToPickupSwitch(1001);
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
    await store.fetchTimes();
    expect(store.timeModel.availableSlots).toEqual([]);
  });

  it.each([
    ["deliveryToPickupSwitch", "/menu"],
    ["onOrderPickupPress", "/home"],
  ] as const)("keeps the time of an order that is still a pickup: %s", async (operation, route) => {
    app = await openApp();
    const { store, root, sandbox } = app;
    const tomorrow = new Date(2026, 4, 2, 17, 15);
    await ApiServices.Times.setOrderRestaurantAndPickupTime(tomorrow, 1001, null, null);
    await root.user.updateSession();
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    sandbox.calls.clear();
    await store[operation](store.deliveryModel.previousRestaurantNumber);
    expect(routes().at(-1)).toBe(route);
    expect(changes()).toEqual([]);
  });

  it("shows an error if no time is left", async () => {
    app = await openApp();
    const { store, root, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    await store.confirmTogoDelivery();
    const closed = { response: { times: {}, capacitySlots: {}, restaurantClosed: true } };
    sandbox.faults.add({ effect: "refused", status: 200, endpoint: "PICKUP_TIMES", body: closed });
    await store.deliveryToPickupSwitch(1001);
    expect(dialog()).toBe("Error: No pickup time available.");
    expect(routes()).toEqual(["/DeliveryRestaurantAndTime", "/menu", "/menu"]);
    expect(root.user.sessionDetails?.orderContext.orderTypeValue).toBe(6);
  });

  it("opens the menu if the order has no restaurant", async () => {
    app = await openApp();
    await app.store.deliveryToPickupSwitch(app.model.previousRestaurantNumber);
    expect(routes()).toEqual(["/menu"]);
    await app.store.selectRestaurant(1002);
    expect(app.root.user.sessionDetails?.restaurantDetails?.restaurantNumber).toBe(1002);
  });
});

const daysAhead = (days: number) => moment().add(days, "days").format("MM/DD/YYYY");

describe("catering", () => {
  const PLATFORM_TYPE = PlatformType.WEB;
  beforeEach(async () => {
    app = await openApp(false, { PLATFORM_TYPE });
    app.model.selectedAddressType = "Home";
  });

  it("goes from the address to the day and guests, and on to the menu", async () => {
    const { store, model, root, sandbox } = app;
    // Typed for an earlier order, to a business.
    model.otherDetails = "Acme Corp.";
    root.user.userProfileModel.setSuiteSynced("true");
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    expect(routes()).toEqual(["/delivery/restaurant-date-and-time"]);
    expect(sandbox.calls.to("SET_DELIVERY_ADDRESS")[0].body).toMatchObject({
      city: "Orlando",
      restaurantNum: 1001,
      type: "Home",
      companyName: "",
    });
    expect(root.user.userProfileModel.isSuiteSynced).toBe("false");
    expect(store.timeModel.areSlotsAvailable).toBe(true);
    const firstTime = store.timeModel.firstAvailableSlot?.startTime;
    model.noOfGuests = 20;
    await store.setDeliveryTime();
    expect(sandbox.calls.to("SET_DELIVERY_TIME")[0].body).toMatchObject({
      deliveryDate: daysAhead(1),
      deliveryTime: firstTime,
      partySize: 20,
    });
    expect(root.user.sessionDetails?.orderContext.orderTypeValue).toBe(2);
    expect(routes().at(-1)).toBe("/menu");

    const endpoint = "SET_DELIVERY_TIME";
    sandbox.faults.add({ effect: "refused", endpoint, times: 1, message: "Too many guests" });
    await store.setDeliveryTime();
    expect(dialog()).toBe("Error: Too many guests");
    sandbox.faults.add({ effect: "broken", endpoint });
    await store.setDeliveryTime();
    expect(dialog()).toBe("Error: Something went wrong.");
  });

  it("lists nearby restaurants if none delivers, and drops those of the previous address", async () => {
    const { store, model, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    await pick(app, chicago);
    await store.onDeliveryAddressContinue();
    expect(model).toMatchObject({
      isUnableDeliveryLocationPage: true,
      isUnableDeliveryModelOpen: true,
      deliveryFrom: undefined,
    });
    expect(model.nearbyRestaurants?.[0].restaurantNumber).toBe(1008);

    await pick(app, tampa);
    sandbox.faults.add({ effect: "refused", endpoint: "GET_DELIVERY_RESTAURANTS" });
    await store.onDeliveryAddressContinue();
    expect(sandbox.calls.to("SET_DELIVERY_ADDRESS")).toHaveLength(1);
    expect(routes()).toHaveLength(1);
  });

  it("shows the accepted restaurant again if another one is refused", async () => {
    const { store, model, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    const [first, second] = model.deliveryRestaurantsAvailable;
    await store.changeDeliveryRestaurant(second);
    expect(sandbox.calls.to("SET_DELIVERY_ADDRESS").at(-1)?.body).toMatchObject({
      restaurantNum: second.restaurantNumber,
    });
    sandbox.faults.add({ effect: "refused", endpoint: "SET_DELIVERY_ADDRESS" });
    await store.changeDeliveryRestaurant(first);
    expect(model.deliveryFrom).toBe(second);
    expect(dialog()).toBe("We're Sorry: We can't deliver to the provided address");
  });

  it("selects the next day with free times, but none after the end of the calendar", async () => {
    const { store, root, sandbox } = app;
    const attributes = root.common.appAttributes;
    if (!attributes) throw new Error("No settings");
    store.timeModel.setAppAttributes({ ...attributes, futureDaysThreshold: 4 });
    await pick(app, orlando);
    await store.getDeliveryRestaurants();
    const closed = { response: { times: {}, capacitySlots: {}, restaurantClosed: true } };
    const endpoint = "PICKUP_TIMES";
    sandbox.faults.add({ effect: "refused", status: 200, endpoint, body: closed, times: 2 });
    await store.fetchTimes();
    await vi.waitFor(() => expect(store.timeModel.areSlotsAvailable).toBe(true));
    expect(formatDate(store.timeModel.selectedCalendarDate)).toBe(daysAhead(3));

    sandbox.faults.add({ effect: "refused", status: 200, endpoint, body: closed });
    await store.fetchTimes();
    const asked = () => sandbox.calls.to(endpoint).map(({ query }) => query.pickupDate);
    await vi.waitFor(() => expect(asked().at(-1)).toBe(daysAhead(4)));
    await new Promise((rest) => setTimeout(rest, 30));
    expect(asked().at(-1)).toBe(daysAhead(4));
  });

  it("never shows the times of one day on another", async () => {
    const { store, sandbox } = app;
    await pick(app, orlando);
    await store.onDeliveryAddressContinue();
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 2 });
    expect(await store.fetchTimes()).toBe(false);
    expect(store.timeModel.areSlotsAvailable).toBe(true);
    store.timeModel.selectedCalendarDate = new Date(2026, 4, 9);
    await store.fetchTimes();
    expect(store.timeModel.areSlotsAvailable).toBe(false);
    expect(dialog()).toBe("Error: Something went wrong");
  });
});

it.each([
  [PlatformType.WEB, "Tampa"],
  [PlatformType.APP, undefined],
])("a delivery that is opened again on %s has the address %s", async (PLATFORM_TYPE, city) => {
  app = await openApp(true, { PLATFORM_TYPE });
  await pick(app, tampa);
  await app.store.dispose();
  await app.root.initComponent("ToGoDelivery", false, false);
  const { deliveryModel } = app.root.delivery as Delivery;
  expect(deliveryModel.selectedUserLocation?.city).toBe(city);
  expect(deliveryModel.isContinueButtonEnabled).toBe(Boolean(city));
});

it("a delivery address on the site is forgotten when the guest signs out", async () => {
  app = await openApp(true, { PLATFORM_TYPE: PlatformType.WEB });
  const { root, store } = app;
  app.mockSignIn("ana@example.com");
  await root.user.doLogin();
  await pick(app, tampa);
  await store.dispose();
  await root.user.logout();
  await root.initComponent("ToGoDelivery", false, false);
  const { deliveryModel } = root.delivery as Delivery;
  expect(deliveryModel.selectedUserLocation).toBeUndefined();
});

it("the start of a form is reported once", async () => {
  app = await openApp();
  app.store.dispatchDeliveryFormStartEvent("Togo Delivery Address");
  app.store.dispatchDeliveryFormStartEvent("Togo Delivery Address");
  expect(app.phone.events.filter(({ name }) => name === "Form Start")).toHaveLength(1);
});
