import { expect, it } from "vitest";
import ApiServices from "../../api-services";
import type { ListedRestaurant, RestaurantRecord } from "../../types/restaurant-types";
import { drivingDistances, localEstimates } from "./driving-distances";
import { pdfMenuURL, restaurantDetails, restaurantList } from "./restaurant-records";

const restaurant: RestaurantRecord = {
  restaurantNumber: 1021,
  restaurantName: "Salem",
  restaurantOpenDate: "2024-03-05",
  restaurantHours: [
    {
      isRestaurantClosed: false,
      hoursInfo: [
        { hourCode: "WL", startTime: "11:00 AM" },
        { hourCode: "OP", startTime: "10:00 AM", endTime: "10:00 PM" },
      ],
    },
    { hoursInfo: [{ hourCode: "OP", hasSpclHours: true }] },
  ],
  contactDetail: {
    address: {
      street1: "1 Main St",
      stateCode: "OR",
      zipCode: 973011234,
      country: "USA",
      countryCode: "US",
      coordinates: { latitude: 45, longitude: -123 },
    },
    phoneDetail: [{ phoneNumber: "5035550100" }],
  },
};

const contact = {
  restaurantOpenDate: "March 05",
  phoneNumber: "(503) 555-0100",
  unFormattedPhoneNumber: "5035550100",
  contactDetail: { address: { zipCode: "97301" } },
};

it("prepares restaurants for lists", () => {
  const bare = { ...restaurant, restaurantHours: undefined, restaurantOpenDate: "soon" };
  expect(restaurantList([restaurant, bare])).toMatchObject([
    {
      ...contact,
      isClosedToday: false,
      currentDayOPHours: { startTime: "10:00 AM" },
      currentDayWLHours: { startTime: "11:00 AM" },
      hasSpecialHours: true,
    },
    { restaurantOpenDate: null, currentDayOPHours: undefined, hasSpecialHours: false },
  ]);
});

it.each([undefined, null, { address: null }])(
  "reads a restaurant without an address: %o",
  (contact) => {
    const contactDetail = contact as unknown as RestaurantRecord["contactDetail"];
    const [found, listed] = restaurantList([{ ...restaurant, contactDetail }, restaurant]);
    expect(found.contactDetail.address.city).toBeUndefined();
    expect(listed.phoneNumber).toBe("(503) 555-0100");
  },
);

it("prepares a restaurant for its own page", () => {
  expect(restaurantDetails(restaurant)).toMatchObject({
    ...contact,
    restaurantNumber: "1021",
    address: { address1: "1 Main St", address2: null, countyCode: "US", zipCode: "97301" },
    operationalHours: { startTime: "10:00 AM", endTime: "10:00 PM" },
    waitlistHours: { startTime: "11:00 AM", endTime: null },
  });
});

it.each([
  [true, true, false, "Wait Time Unavailable"],
  [true, false, true, "Waitlist Closed."],
  [false, false, false, "Waitlist Not Supported"],
  [false, true, true, "Waitlist Closed"],
])("describes the waitlist's state", (waitListOn, waitListEnabled, isClosedToday, text) => {
  const listed: ListedRestaurant = {
    ...restaurant,
    features: { waitListOn, waitListEnabled },
    isClosedToday,
  };
  expect(ApiServices.Restaurant.getRestaurantWaitlistStatus(listed)).toBe(text);
});

const menus = {
  locationEnabled: [1021, 7],
  restMenuConfig: [{ locationNum: 1021, fileName: "salem.pdf" }],
  multiMenuLandingPage: "https://menus/",
  staticURL: "https://files/",
};

it.each([
  [menus, "1021", "https://menus/1021"],
  [{ ...menus, isSingleMenu: true }, 1021, "https://files/salem.pdf"],
  [{ ...menus, isSingleMenu: true }, 7, null],
  [menus, 8, null],
  [menus, undefined, null],
  [{ ...menus, restMenuConfig: undefined }, 1021, null],
])("finds the address of the PDF menu", (config, number, url) => {
  expect(pdfMenuURL(config, number)).toBe(url);
});

it("uses driving distances, and estimates if there is no road", () => {
  const origin = { latitude: 45, longitude: -122 };
  const island = { ...restaurant, restaurantNumber: 7 };
  const rows = { distances: [0, 1609, null], durations: [0, 125, null] };
  const map = drivingDistances(rows, origin, [restaurant, island]);
  expect(map[1021]).toEqual({ distance: expect.closeTo(0.99979, 5), duration: 2.08 });
  expect(map[7]).toEqual(localEstimates(origin, [island])[7]);
  expect(map[7].duration).toBeCloseTo(Number(map[7].distance) * 2.5, 2);
});
