/*
 * Checks three independent rules for an order: when an item can be had, whether alcohol may be in
 * it, and which range of delivery minutes is shown. Table rows hold the inputs first and the
 * expected values last. The dates are fixed, so no result depends on the current time.
 */
import { describe, expect, it } from "vitest";
import { ORDER_TYPES } from "../order-types";
import { decodeIsAlcohol } from "./alcohol";
import {
  getMinMaxQuotes,
  getQuoteDropOffETAPrePostThreshold,
  hasDeliveryTimeChanged,
} from "./delivery-window";
import { findMenuItemAvailibity } from "./item-availability";

describe("a menu item's availability", () => {
  // A Tuesday.
  const pickup = (clock: string) => ({
    startTimeInMs: new Date(`2024-03-05T${clock}`).getTime(),
  });
  // `getDay()` counts from 0 and `dayName` from 1, so Tuesday is 3.
  const lunch = [{ dayName: 3, startTime: "11:00:00", endTime: "15:00:00" }];
  const days = {
    startDate: "2024-03-05",
    endDate: "2024-03-06",
    advanceOrderMessage: "Order early",
  };
  const blackout = { unavailableStartDate: "2024-03-05", unavailableEndDate: "2024-03-06" };

  // Both ends of the serving hours count: 15:00:00 passes and one second later fails. Hours for
  // Wednesday only (4) leave Tuesday unrestricted, and a `startDate` without an `endDate` is
  // ignored.
  it.each([
    ["11:00:00", { dayPartInfo: lunch }, false],
    ["15:00:00", { dayPartInfo: lunch }, false],
    ["15:00:01", { dayPartInfo: lunch }, true],
    ["20:00:00", { dayPartInfo: [{ ...lunch[0], dayName: 4 }] }, false],
    ["12:00:00", { advanceOrdering: [days] }, false],
    ["12:00:00", { advanceOrdering: [{ ...days, startDate: "2024-03-06" }] }, true],
    ["12:00:00", { advanceOrdering: [{ startDate: "2024-03-06" }] }, false],
    ["00:00:00", { advanceOrdering: [blackout] }, true],
    ["12:00:00", {}, false],
  ])("at %s with %j", (clock, item, isUnavailable) => {
    const found = findMenuItemAvailibity({ ...item, currentPickupTime: pickup(clock) });
    expect(found.isUnavailable).toBe(isUnavailable);
  });

  it("includes the message even if the item is available", () => {
    const item = { advanceOrdering: [days], currentPickupTime: pickup("12:00") };
    expect(findMenuItemAvailibity(item).unAvailableMessage).toBe("Order early");
  });
});

// An undefined kind falls back to `isAlcoholAllowedForToGo`, while null matches no drink and is
// refused. The tooltip is returned even where wine is allowed.
it.each([
  [false, undefined, ORDER_TYPES.TOGO_PICKUP, false, ""],
  [true, "WINE", ORDER_TYPES.TOGO_PICKUP, false, "DINE IN ONLY"],
  [true, "BEER", ORDER_TYPES.CATERING_PICKUP, true, "DINE IN ONLY"],
  [true, undefined, ORDER_TYPES.TOGO_PICKUP, false, "DINE IN ONLY"],
  [true, null, ORDER_TYPES.TOGO_PICKUP, true, "DINE IN ONLY"],
  [
    true,
    "WINE",
    ORDER_TYPES.CATERING_DELIVERY,
    true,
    "Sorry, this location do not deliver alcohol items",
  ],
  [true, "WINE", ORDER_TYPES.TOGO_DELIVERY, true, ""],
])(
  "alcohol %s of the kind %s in an order of type %s",
  (flag, kind, type, isAlcohol, toolTipMessage) => {
    const restaurant = { isWineAllowedForToGo: true, isAlcoholAllowedForToGo: true };
    expect(decodeIsAlcohol(flag, restaurant, kind, type)).toEqual({ isAlcohol, toolTipMessage });
  },
);

describe("the delivery window", () => {
  const thresholds = { dropOffETAPreThreshold: 10, dropOffETAPostThreshold: 5 };
  // The extra 30 seconds must be dropped, as only whole minutes count. Otherwise 40 would give
  // 30.5 and a lower end of 35 instead of 30.
  const quote = (minutes: number) => ({
    created: "2024-03-05T12:00:00Z",
    dropOffEta: new Date(Date.UTC(2024, 2, 5, 12, minutes, 30)),
  });

  // For 3 minutes, 3 - 10 is negative, so the lower end stops at 0, while 3 + 5 rounds up to 10.
  it.each([
    [43, 35, 50],
    [40, 30, 45],
    [3, 0, 10],
  ])("of %s minutes", (minutes, minTime, maxTime) => {
    expect(getMinMaxQuotes(quote(minutes), thresholds)).toEqual({ minTime, maxTime });
  });

  it("counts as changed only if its text changes", () => {
    // 44 gives 34 and 49, which still round up to 35 and 50. 46 gives 36 and 51, so the window
    // moves to 40 to 55.
    expect(hasDeliveryTimeChanged(quote(43), quote(44), thresholds)).toBe(false);
    expect(hasDeliveryTimeChanged(quote(43), quote(46), thresholds)).toBe(true);
  });

  it("has default thresholds", () => {
    const settings = ["", undefined, "soon"] as const;
    expect(settings.map((text) => getQuoteDropOffETAPrePostThreshold(text, "PRE"))).toEqual([
      10, 10, 10,
    ]);
    expect(getQuoteDropOffETAPrePostThreshold("7", "POST")).toBe(7);
  });
});
