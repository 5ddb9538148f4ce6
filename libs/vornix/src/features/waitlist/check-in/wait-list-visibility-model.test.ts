import { expect, it, test } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Visit } from "vornix/api/types/waitlist-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { placeText } from "./full-waitlist";
import { followStatus } from "./visit-status";
import { WaitListVisibilityModel } from "./wait-list-visibility-model";

const openModel = () =>
  new WaitListVisibilityModel(
    createMemoryPlatform({ getBaseDomainURL: () => "https://www.example.com" }).platform,
  );

test.each([
  ["Arrived", "NotYetArrived", "Arrived"],
  ["Cancelled", "NotYetArrived", "Cancelled"],
  ["Cancelled", "Arrived", "Cancelled"],
  ["Cancelled", "Seated", "Seated"],
  ["NotYetArrived", "Arrived", "Arrived"],
])("a visit stored as %s and received as %s counts as %s", (localStatus, status, result) => {
  const known = { visitId: "v1", localStatus, initialPosition: 9 };
  const sent = { id: "v1", status, placeInWaitlist: 4 };
  expect(followStatus(known, "v1", sent)).toEqual({ ...known, localStatus: result });
  const other = { visitId: "v2", localStatus: status, initialPosition: 4 };
  expect(followStatus(known, "v2", sent)).toEqual(other);
});

it("the line hides the names of other guests", () => {
  const model = openModel();
  expect(model.fullWaitlist).toBeUndefined();
  const own: Visit = { id: "v2", status: "NotYetArrived", guest: { guestID: "g2" } };
  model.setVisitData(own);
  model.setFullWaitlist({
    visits: {
      visit: [
        { ...own, placeInWaitlist: 10, guest: { guestID: "g2", lastName: "Li" } },
        { id: "v1", status: "NotYetArrived", placeInWaitlist: 9, guest: { lastName: "Núñ" } },
        { id: "v3", status: "Arrived", placeInWaitlist: 2 },
      ],
    },
  });
  expect(model.fullWaitlist).toMatchObject([
    { id: "v3", name: undefined, checkedIn: true, user: false },
    { id: "v1", name: "***", checkedIn: false, user: false },
    { id: "v2", name: "You", checkedIn: true, user: true },
  ]);
  expect([0, 1, 2, 111].map(placeText)).toEqual([
    "",
    "next in line",
    "2<sup>nd</sup>",
    "111<sup>th</sup>",
  ]);
});

it("the shared text has the restaurant's address and the wait, if they are known", () => {
  const model = openModel();
  expect(model.shareBtnText).toMatch("waitlist in  \n. You will receive");
  const address = { street1: "1 Main St", city: "Orlando", stateCode: "FL", zipCode: "32839" };
  model.setRestaurantDetails({
    restaurantName: "Orlando Millenia",
    restaurantNumber: "1001",
    contactDetail: { address: { ...address, coordinates: { latitude: 28.4, longitude: -81.4 } } },
  } as RestaurantDetails);
  model.setVisitData({ id: "v1", status: "NotYetArrived" });
  expect(model.shareBtnText).toMatch("32839. You will receive text message");
  model.setVisitData({ id: "v1", status: "NotYetArrived", quote: { lowTime: 5, highTime: 15 } });
  expect(model.shareBtnText).toBe(
    "Hey, I have successfully joined waitlist in Orlando Millenia \n" +
      "1 Main St, Orlando, FL, 32839. Your table will be ready in 5 - 15 minutes.\n ",
  );
  expect(model.shareBtnURL()).toBe(
    "https://www.example.com/locations/fl/orlando/orlando-millenia/1001",
  );
  expect(model.directionsLink).toMatch("?q=28.4,-81.4(1%20Main%20St)");
});

test.each([
  [true, "true", true],
  [true, "false", false],
  [false, "true", false],
  [true, undefined, false],
])(
  "with the restaurant's feature %s and the setting %s, the check-in by position is on: %s",
  (offered, setting, isOn) => {
    const model = openModel();
    const configs: AppAttributes["configs"] = { enableGeoFence: setting };
    model.setAppAttributes({ configs } as AppAttributes);
    model.setRestaurantDetails({ features: { enableGeoFence: offered } } as RestaurantDetails);
    expect(model.enableGeoFence).toBe(isOn);
  },
);

test.each([
  [200, "150", 200],
  [0, "150", "150"],
  [undefined, undefined, 0],
])("a restaurant's radius of %s and a default of %s give %s", (own, usual, radius) => {
  const model = openModel();
  const configs: AppAttributes["configs"] = { geoFenceLocationRadius: usual };
  model.setAppAttributes({ configs } as AppAttributes);
  model.setRestaurantDetails({ geoFenceLocationRadius: own } as RestaurantDetails);
  expect(model.geoFenceLocationRadius).toBe(radius);
});
