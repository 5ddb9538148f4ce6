import moment from "moment-timezone";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { pickupTimes } from "vornix/api/services/times/pickup-times";
import { sessionDetails } from "vornix/api/services/user/session-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PickupTimesRecord } from "vornix/api/types/times-types";
import type { SessionRecord } from "vornix/api/types/user-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { TimeModel } from "./time-model";

const { TOGO_PICKUP, CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;

/** The restaurant's local time, which the services send as if it were New York's. */
const serverTime = (time: string) => ({
  currentTime: { time: moment.tz(`2026-05-01 ${time}`, "America/New_York").valueOf() },
});

const lunch = { startTime: "11:00", endTime: "12:00" };
const full = (startTime: string, endTime: string) => ({
  capacitySlots: { capacityDate: "2026-05-01", unavailableSlots: [{ startTime, endTime }] },
});

/** Creates a model with the fetched times of May 1st. */
function openModel(
  times: PickupTimesRecord = {},
  session: SessionRecord = {},
  attributes: object = {},
) {
  const model = new TimeModel(createMemoryPlatform().platform);
  model.setSessionDetails(sessionDetails(session));
  model.setAppAttributes(attributes as AppAttributes);
  const response = {
    interval: 15,
    leadTime: 20,
    ...serverTime("10:00"),
    times: { lunch },
    ...times,
  };
  model.setCapacitySlotsResponse(pickupTimes(response, new Date(2026, 4, 1)));
  model.setRecentTimeSelectionFromAPi("FETCH_TIME_API");
  model.setFetchTimeOrderTypeData = session.orderContext?.orderTypeValue ?? TOGO_PICKUP;
  return model;
}

const starts = (model: TimeModel) => model.availableSlots.map(({ startTime }) => startTime).join();

const orderAt = (actualPickupTime: string, more: object = {}): SessionRecord => ({
  orderContext: {
    orderId: "o1",
    orderTypeValue: TOGO_PICKUP,
    itemCount: 1,
    actualPickupTime,
    actualPickupDate: "05/01/2026",
    ...more,
  },
  restaurantDetails: { timeZone: "America/New_York", dayLightSavingTime: true },
});

const wantSoonest = (model: TimeModel) => {
  model.isAsapOptionSelected = true;
};

beforeEach(() => {
  vi.useFakeTimers({ now: moment.tz("2026-05-01 10:00", "America/New_York").toDate() });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

const zones = ["America/New_York", "America/Los_Angeles", "Asia/Tokyo"];

// At the mocked time, it is May 1st in all of these zones.
describe.each(zones)("a device in %s", (zone) => {
  beforeEach(() => {
    vi.stubEnv("TZ", zone);
  });

  it.each<[string, PickupTimesRecord, string]>([
    ["up to the window's end", {}, "11:00 AM,11:15 AM,11:30 AM,11:45 AM,12:00 PM"],
    [
      "if times lack leading zeros",
      { times: { lunch: { startTime: "9:0", endTime: "9:15" } } },
      "9:00 AM,9:15 AM",
    ],
    ["except full ones", full("11:15 AM", "11:45 AM"), "11:00 AM,11:45 AM,12:00 PM"],
    [
      "despite full slots with invalid times",
      full("soon", "later"),
      "11:00 AM,11:15 AM,11:30 AM,11:45 AM,12:00 PM",
    ],
    [
      "if the last full one ends at midnight",
      {
        ...full("11:45 PM", "12:00 AM"),
        times: { lunch: false, dinner: { startTime: "23:30", endTime: "23:45" } },
      },
      "11:30 PM",
    ],
    ["unless the restaurant is closed", { restaurantClosed: true }, ""],
    ["unless the interval is 0", { interval: 0 }, ""],
    [
      "unless the window's times are invalid",
      { times: { lunch: { startTime: "noon", endTime: "13:00" } } },
      "",
    ],
  ])("offers the slots of a day %s", (_, times, expected) => {
    expect(starts(openModel(times))).toBe(expected);
  });

  it.each([
    ["not before the first available day", "04-30-2026", {}, ""],
    [
      "on the first available day from its own start time on",
      "05-01-2026",
      {},
      "12:00 PM,12:30 PM,1:00 PM",
    ],
    [
      "on the first available day from the given hour on",
      "05-01-2026",
      { restCurrenthoursForDeliveryDate: 13 },
      "1:00 PM",
    ],
    [
      "on later days from the usual start time on",
      "05-02-2026",
      {},
      "11:00 AM,11:30 AM,12:00 PM,12:30 PM,1:00 PM",
    ],
    [
      "outside the rush hours",
      "05-02-2026",
      { safeTimeSlot: "9:0#11:30,13:00#14:00" },
      "11:00 AM,11:30 AM,1:00 PM",
    ],
    [
      "at all hours if the rush hours are invalid",
      "05-02-2026",
      { safeTimeSlot: ",x" },
      "11:00 AM,11:30 AM,12:00 PM,12:30 PM,1:00 PM",
    ],
  ])("delivers catering %s", (_, requestedDate, more, expected) => {
    const days = { requestedDate, restaurantAvailableDate: "05-01-2026" };
    const model = openModel(
      { ...days, interval: 30, firstTimeSlot: "11:00#12:00#13:00", ...more },
      { orderContext: { orderTypeValue: CATERING_DELIVERY } },
    );
    model.selectedCalendarDate = moment(requestedDate, "MM-DD-YYYY");
    expect(starts(model)).toBe(expected);
  });

  it.each([
    ["10:07", "30", "10:45"],
    ["10:41", "10", "11:00"],
    ["10:41", "0", "10:30"],
  ])(
    "at %s with a threshold of %s minutes, the first slot for a scheduled delivery is %s",
    (time, threshold, expected) => {
      const configs = { extDeliveryInterval: "15", extScheduledDeliveryThreshold: threshold };
      const model = openModel(
        { ...serverTime(time), times: { lunch: { startTime: "10:30", endTime: "12:00" } } },
        { orderContext: { orderTypeValue: TOGO_DELIVERY } },
        { configs: { ...configs, extDeliveryScheduledEnabled: true } },
      );
      model.deliveryMode = "later";
      expect(model.firstAvailableSlot?.startTime).toBe(`${expected} AM`);
      model.selectedCalendarDate = new Date(2026, 4, 2);
      expect(model.firstAvailableSlot?.startTime).toBe("10:30 AM");
    },
  );

  it.each<[string, PickupTimesRecord, number | null, number, boolean]>([
    [
      "takes the cart's lead time",
      { capacitySlots: { availableSlots: [{ startTime: "10:15 AM", endTime: "10:30 AM" }] } },
      35,
      35,
      true,
    ],
    ["is the kitchen's next free slot", full("10:15 AM", "10:30 AM"), 35, 60, true],
    [
      "is unavailable if it takes longer than the limit",
      full("10:15 AM", "11:15 AM"),
      null,
      75,
      false,
    ],
    ["is unavailable without slots", { times: {} }, null, -1, false],
  ])("the soonest time %s", (_, times, cartLeadTime, minutes, isPossible) => {
    const model = openModel({ asapCutoffTime: 60, asapEnabled: true, ...times });
    model.setCartLeadTime(cartLeadTime);
    expect(model.asapTextForModalOption).toBe(`ASAP (${minutes} min) after checkout`);
    expect(model.isAsapCutOffReached).toBe(!isPossible);
    model.syncAsapSelectionData();
    // Without a slot, the choice stays null.
    expect(model.isAsapSelected).toBe(minutes === -1 ? null : isPossible);
  });

  it("uses the restaurant's time zone to check whether the order's time has passed", () => {
    const model = openModel({}, orderAt("10:01 AM"));
    expect([model.validPickupTime, model.selectedTimeOnPageLoad]).toEqual([
      true,
      new Date(2026, 4, 1, 10, 1).getTime(),
    ]);
    vi.advanceTimersByTime(60_000);
    expect(model.validPickupTime).toBe(false);
  });

  it.each<[string, string, SessionRecord?, PickupTimesRecord?, ((model: TimeModel) => void)?]>([
    ["the first slot", "Today, 11:00 AM"],
    [
      "the time chosen before an order exists",
      "Today, 11:30 AM",
      {},
      {},
      (model) => model.setLocaldateTimeSelection(new Date(2026, 4, 1, 11, 30)),
    ],
    [
      "the soonest time",
      "Today, ASAP (60 min) after checkout",
      {},
      { asapCutoffTime: 60 },
      wantSoonest,
    ],
    ["a slot if the soonest time is impossible", "Today, 11:00 AM", {}, {}, wantSoonest],
    ["the order's slot", "Today, 11:15 AM", orderAt("11:20 AM")],
    [
      "the order's soonest time",
      "Today, ASAP (60 min) after checkout",
      { ...orderAt("11:20 AM"), asapSelected: true },
      { asapCutoffTime: 60 },
    ],
    [
      "the order's slot if its soonest time is impossible",
      "Today, 11:15 AM",
      { ...orderAt("11:20 AM"), asapSelected: true },
    ],
    [
      "the order's time even if another device has made it due as soon as possible",
      "Today, 11:15 AM",
      orderAt("11:20 AM"),
      { asapSelected: true, asapCutoffTime: 60 },
    ],
    [
      "the next free slot if the order's has filled up",
      "Today, 11:45 AM",
      orderAt("11:20 AM"),
      full("11:15 AM", "11:45 AM"),
    ],
    [
      "another day",
      "Fri, May 15ᵗʰ, 11:00 AM",
      orderAt("11:00 AM", { actualPickupDate: "05/15/2026" }),
    ],
    [
      "the order's day while the guest looks at an earlier one",
      "Tomorrow, 11:30 AM",
      orderAt("11:30 AM", { actualPickupDate: "05/02/2026" }),
      {},
      (model) => {
        model.selectedCalendarDate = new Date(2026, 4, 1);
      },
    ],
    [
      "that the restaurant is closed",
      "Restaurant Closed Today",
      orderAt("11:00 AM"),
      { restaurantClosed: true },
    ],
    ["that no slot is free", "No Slots Available", orderAt("11:00 AM"), { times: {} }],
    [
      "the order's own time until the slots have loaded",
      "Today, 11:00 AM",
      orderAt("11:00 AM"),
      {},
      (model) => model.setCapacitySlotsResponse(null),
    ],
  ])("shows %s: %s", (_, expected, session, times, prepare) => {
    const model = openModel(times, session);
    prepare?.(model);
    expect(model.displayDate).toBe(expected);
  });
});

it("uses the order's time from the response that set it last", () => {
  const model = openModel();
  wantSoonest(model);
  model.setSessionDetails(sessionDetails(orderAt("11:15 AM")));
  const slot = () => model.currentTimeSlot?.startTime;
  expect([slot(), model.isAsapSelected]).toEqual(["11:15 AM", false]);

  model.setPickupTimeResponse({ actualPickupDateTime: "2026-05-01 11:45:00", asapSelected: true });
  model.setRecentTimeSelectionFromAPi("SET_PICKUP_TIME_API");
  expect([slot(), model.isAsapSelectedFromAPI]).toEqual(["11:45 AM", true]);
  model.setRecentTimeSelectionFromAPi("LOCATION_CONFIRMATION_API");
  model.setRecentTimeSelectionFromAPi("FETCH_TIME_API");
  expect([slot(), model.isAsapSelectedFromAPI]).toEqual(["11:15 AM", false]);

  model.onTimeSlotSelection("11:30 AM");
  expect(slot()).toBe("11:30 AM");
  model.onTimeSlotSelection("011:30 AM");
  expect(slot()).toBe("11:15 AM");

  model.setPickupTimeResponse({ actualPickupDateTime: "2026-05-01 11:45:00" });
  model.setSessionDetails(sessionDetails({ orderContext: { orderTypeValue: TOGO_PICKUP } }));
  expect([slot(), model.isFreshSession]).toEqual(["11:00 AM", true]);
});

it("returns to the order's day if another day's times were loaded before there was an order", () => {
  const model = openModel();
  model.keepTimes({}, new Date(2026, 4, 2));
  expect(model.selectedCalendarDate.getDate()).toBe(2);
  model.setSessionDetails(sessionDetails(orderAt("11:15 AM")));
  expect(model.selectedCalendarDate.getDate()).toBe(1);
});

it("keeps the day of a date in the restaurant's time zone", () => {
  vi.stubEnv("TZ", "Asia/Tokyo");
  vi.setSystemTime(moment.tz("2026-05-01 20:00", "America/New_York").toDate());
  const model = openModel({}, orderAt("11:00 AM"));
  model.selectedCalendarDate = model.dateTimeAtRestaurantLocationTimezone;
  expect(model.selectedCalendarDate).toEqual(new Date(2026, 4, 1, 20));
});

it("offers the days up to the limit, also when daylight saving time ends", () => {
  vi.stubEnv("TZ", "America/New_York");
  vi.setSystemTime(new Date(2026, 9, 30, 14));
  const now = { currentTime: { time: Date.now() } };
  const days = (times: PickupTimesRecord, type: number = TOGO_PICKUP) =>
    openModel({ ...now, ...times }, { orderContext: { orderTypeValue: type } }, limits)
      .calendarDates.map((date) => moment(date).format("D HH"))
      .join();
  const limits = { futureDaysThreshold: 4, cateringDeliveryFutureDaysThreshold: 3 };
  expect(days({})).toBe("30 00,31 00,1 00,2 00");
  expect(days({ restaurantClosed: true, restaurantHolidays: "01/11/2026@" })).toBe("31 00,2 00");
  expect(days({ restaurantHolidays: ["01/11/2026"] as never })).toBe("30 00,31 00,1 00,2 00");
  expect(days({}, CATERING_DELIVERY)).toBe("31 00,1 00");
  // Two whole days are left until the restaurant closes for good.
  expect(days({ restPermClosedDate: "11-02-2026" })).toBe("30 00,31 00");
  expect(days({ restPermClosedDate: "10-20-2026" })).toBe("");
});

it("opens the sheet with the order's time, or if that is full, with the chosen slot", () => {
  const model = openModel({}, orderAt("11:30 AM"));
  model.isCapacityError = true;
  model.onTimeSlotSelection("11:45 AM");
  model.setTimeModalShown(true);
  expect(model.selectedTimeSlot?.startTime).toBe("11:45 AM");

  model.isCapacityError = false;
  wantSoonest(model);
  model.setTimeModalShown(true);
  expect([model.selectedTimeSlot?.startTime, model.isAsapSelected]).toEqual(["11:30 AM", false]);
});

it("shows until acknowledged that the order's time is no longer offered", () => {
  expect(openModel({}, orderAt("11:50 AM")).shouldShowAutomaticTimeUpdateMessage).toBe(false);
  const model = openModel({}, orderAt("12:30 PM"));
  expect(model.shouldShowAutomaticTimeUpdateMessage).toBe(true);
  model.timeUpdatedModalAcknowledged = true;
  expect(model.shouldShowAutomaticTimeUpdateMessage).toBeUndefined();
});
