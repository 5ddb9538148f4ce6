import { expect, test } from "vitest";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { seatingName } from "../../form/seating";
import { cardShareText } from "../mine/card-texts";
import { isAnyNearby } from "./nearby-time";
import { partySizes, startOf } from "./select-guests";

test.each([
  ["6:30 PM", ["18:15:00", "18:45:00"], true],
  ["6:30 PM", ["18:46:00"], false],
  ["06:30 PM", ["18:00:00", "19:00:00"], false],
  ["6:30 PM", [], false],
])("%s has a free time nearby among %j: %s", (preferred, times, isNear) => {
  const slots = times.map((time) => ({ time, seatingTypes: [] }));
  expect(isAnyNearby(slots, preferred)).toBe(isNear);
});

test("party sizes end with the one that has to call, and the row starts near the chosen one", () => {
  const sizes = partySizes();
  expect(sizes.join()).toBe("2,3,4,5,6,7,8,9,10,11+");
  expect(partySizes(1, 12).at(-1)).toBe("13+");
  expect(["11+", "7", "3", ""].map((size) => startOf(sizes, size))).toEqual([9, 4, 0, 0]);
  expect(seatingName("BAR_TABLE")).toBe("Bar table");
});

test("the shared text has the restaurant and the date, and leaves out missing parts of the address", () => {
  const address = { street1: "1 Main Street", street2: "", city: "Tampa", stateCode: "FL" };
  const reservation = {
    confirmationNumber: "R1",
    restaurantDetail: {
      restaurantName: "Tampa Westshore",
      contactDetail: { address },
    } as RestaurantRecord,
    details: { date: "2026-03-05", time: "07:30 PM", partySize: 2 },
  };
  expect(cardShareText("Pennafor", reservation)).toBe(
    "Reservation at Pennafor - \nTampa Westshore.\nThu, Mar 5, 2026 \n7:30 PM for 2 people. \n1 Main Street, Tampa, FL,  \n",
  );
});
