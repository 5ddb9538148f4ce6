/*
 * Checks the private dining model the way its pages use it: a test sets the brand, the restaurant
 * or the guest's input, then reads the derived values. `openModel` builds a fresh model for a
 * brand, and `restaurant` a record with just a number, a name and a state. The clock is fixed
 * before each test, and loaded texts are forgotten after it. Time slots are also checked directly,
 * without a model, by their count and both ends.
 */
import { afterEach, beforeEach, describe, expect, it, test, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { PrivateDiningModel } from "./private-dining-model";
import { timeSlots } from "./time-slots";

beforeEach(() => {
  // Months count from 0, so this is noon on Wednesday, June 5, 2024. Faking just `Date` leaves the
  // real timers running.
  vi.useFakeTimers({ now: new Date(2024, 5, 5, 12), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
  // Otherwise the brand text loaded by one test could replace the default messages that others
  // expect.
  forgetTexts();
});

const restaurant = (restaurantNumber: number | string, stateName?: string, restaurantName = "A") =>
  ({
    restaurantNumber,
    restaurantName,
    contactDetail: { address: { stateName } },
  }) as RestaurantRecord;

function openModel(brand = "PQ", configs: AppAttributes["configs"] = {}) {
  const model = new PrivateDiningModel();
  model.setAppAttributesData({ currentConceptCode: brand, configs } as AppAttributes);
  return model;
}

describe("times", () => {
  const span = (hourCode: string, startTime: string, endTime = "") => ({
    hourCode,
    startTime,
    endTime,
  });
  const open = span("OP", "11:00 AM", "10:00 PM");
  // Both ends are slots: 5:00 PM to 9:00 PM in half hours gives 4 × 2 + 1 = 9.
  const rooms = span("PD", "05:00 PM", "09:00 PM");
  const groups = span("GD", "06:00 PM", "08:00 PM");

  test.each([
    [
      "private dining hours replace the opening hours",
      [open, rooms],
      false,
      9,
      "5:00 PM",
      "9:00 PM",
    ],
    [
      "brands with group dining use its own hours",
      [open, rooms, groups],
      true,
      5,
      "6:00 PM",
      "8:00 PM",
    ],
    [
      "other brands ignore the hours of group dining",
      [open, rooms, groups],
      false,
      9,
      "5:00 PM",
      "9:00 PM",
    ],
    [
      "hours without an end are ignored",
      [open, span("PD", "05:00 PM")],
      false,
      23,
      "11:00 AM",
      "10:00 PM",
    ],
    [
      "hours can end after midnight",
      [span("PD", "09:00 PM", "12:30 AM")],
      false,
      8,
      "9:00 PM",
      "12:30 AM",
    ],
    [
      "hours in the morning end on the same day",
      [span("PD", "08:00 AM", "11:00 AM")],
      false,
      7,
      "8:00 AM",
      "11:00 AM",
    ],
  ])("%s", (_name, hours, takesGroups, count, first, last) => {
    const slots = timeSlots(hours, { takesGroups, step: 30 });
    expect([slots.length, slots[0], slots.at(-1)]).toEqual([count, first, last]);
  });

  it("are half an hour apart by default", () => {
    // A step of 0 falls back to 30 minutes: 6:00, 6:30, 7:00, 7:30 and 8:00 PM are 5 slots.
    expect(timeSlots([groups], { takesGroups: true, step: 0 })).toHaveLength(5);
  });

  it("depend on the chosen weekday", () => {
    const model = openModel();
    model.selectedRestDetails = {
      ...restaurant(1),
      restaurantHours: [{ day: "Monday", hoursInfo: [rooms] }],
    };
    expect(model.privateDiningTimeSlots).toEqual([]);
    // June 10, 2024 is a Monday, the one day with hours; the 11th below is a Tuesday.
    model.setSelectedDineInDate(new Date(2024, 5, 10));
    expect(model.privateDiningTimeSlots).toHaveLength(9);
    model.setSelectedDineInDate(new Date(2024, 5, 11));
    expect(model.privateDiningTimeSlots).toEqual([]);
  });
});

// By the fixed clock, the cases are today, tomorrow and a later day; the weekday and the year
// appear only in the last.
test.each([
  [5, "Today, Jun 5"],
  [6, "Tomorrow, Jun 6"],
  [12, "Wed, Jun 12,  2024"],
])("June %i is shown as %s", (day, label) => {
  const model = openModel();
  model.setSelectedDineInDate(new Date(2024, 5, day));
  expect(model.formattedSelectedDineInDate).toBe(label);
});

describe("errors of a request", () => {
  const least = (count: number) => `Party Size cannot be less than ${count}`;

  // An empty count fails like one that is too small. PQ checks `noOfGuests` from 1 to 999, and A38
  // checks `selectedPartySize`, here from 30 to 999.
  test.each([
    ["PQ", 1001, "", "Number of guests cannot be less than 1"],
    ["PQ", 1001, "999", ""],
    ["PQ", 1001, "1000", "Number of guests cannot be more than 999"],
    ["A38", 6001, "", least(30)],
    ["A38", 6001, "29", least(30)],
    ["A38", 6001, "30", ""],
    ["A38", 6001, "1000", "Party Size cannot be more than 999"],
  ])("brand %s, restaurant %i, party of '%s': error '%s'", (brand, number, count, message) => {
    const model = openModel(brand);
    model.selectedRestDetails = restaurant(number);
    const [asked, other] = ["noOfGuests", "selectedPartySize"].sort(() =>
      brand === "A38" ? -1 : 1,
    );
    // Both fields get the same count, so an empty error for `other` shows that the brand doesn't
    // check that field.
    model.setNoOfGuests(count);
    model.setSelectedPartySize(count);
    expect(model.getFormError(asked)).toBe(message);
    expect(model.getFormError(other)).toBe("");
  });

  // Spaces around a name don't count: " A " has one character, and three spaces are as good as
  // nothing. The phone number has 9 digits, one too few.
  test.each([
    ["firstName", "   ", "This field is mandatory"],
    ["firstName", " A ", "Min. 2 characters required"],
    ["lastName", "x".repeat(33), "Max. characters allowed are 32"],
    ["email", "mia@", "Please enter a valid email"],
    ["phone", "407-55-0199", "Please enter a valid phone number"],
  ] as const)("%s '%s' has the error '%s'", (field, value, message) => {
    const model = openModel();
    if (field === "phone") model.setPhone(value);
    else model[field] = value;
    expect(model.getFormError(field)).toBe(message);
  });

  it("use the brand's own texts", async () => {
    // The text must have loaded before the error is read, or the default message would appear.
    await initi18n({ appConfigData: { "error.private_dining.inavlidSelectedPurpose": "Why?" } });
    const model = openModel();
    expect(model.getFormError("selectedPurpose")).toBe("Why?");
    model.setSelectedPurpose("Birthday");
    expect(model.getFormError("selectedPurpose")).toBe("");
  });
});

it("accepts US and international phone numbers", () => {
  const model = openModel();
  model.setUserData(null);
  model.setPhone("1 214 555 1234");
  expect(model.phone).toBe("(214) 555-1234");
  model.setPhoneCountryCode("INT");
  expect(model.phone).toBe("");
  // The plus sign, the spaces and the letters go; the digits stay.
  model.setPhone("+49 30 12ab34");
  expect(model.phone).toBe("49301234");
  expect(model.getFormError("phone")).toBe("");
});

it("switching off special requests clears their text", () => {
  const model = openModel();
  model.setSplInstStatus(true);
  model.setSpecialRequests("Candles");
  model.setSplInstStatus(false);
  expect(model.specialRequests).toBe("");
});

describe("the pages", () => {
  const pages = (...names: string[]) =>
    JSON.stringify({ privatedining: names.map((name) => ({ pageType: name, pageName: name })) });
  const tabs = (model: PrivateDiningModel) => model.tabsItemList.map(({ path }) => path);

  it("are the default ones if the setting is missing or can't be parsed", () => {
    // Six usual pages make five tabs, since the last one, "Make a Request", has no tab.
    const paths = ["home", "gallery", "floor-plans", "amenities", "sample-menus"];
    const ofGroups = paths.map((path) => `/group-dining/${path}`);
    expect(tabs(openModel("A38"))).toEqual(ofGroups);
    expect(tabs(openModel("A38", { privatedining: "{privatedining" }))).toEqual(ofGroups);
  });

  it("include two more at restaurants that show their rooms", () => {
    const model = openModel("QN", { privatedining: pages("Home", "Amenities", "Make a Request") });
    expect(tabs(model)).toEqual(["/private-dining/home", "/private-dining/amenities"]);
    // For brand QN, 5001 is among the restaurants that show their rooms, so two pages go in after
    // "Home".
    model.selectedRestDetails = restaurant(5001);
    const names = model.privateDiningConfigs.map(({ pageName }) => pageName);
    expect(names).toEqual(["Home", "Gallery", "Floor Plan", "Amenities", "Make a Request"]);
  });
});

it("groups restaurants by state, and ignores the case of the selected state", () => {
  const model = openModel();
  const names = () =>
    model.sortedPrivateDiningLocations.map(({ stateName, locations }) => [
      stateName,
      ...locations.map(({ restaurantName }) => restaurantName),
    ]);
  // The number 12 here and the text "12" in the list below must count as the same restaurant.
  model.selectedRestDetails = restaurant(12);
  expect(model.isPDEnabledForSelectedRestaurant).toBe(false);
  model.locationsList = [
    restaurant(1, "Texas", "Waco"),
    restaurant("12", "Texas", "Austin"),
    restaurant(3, "Florida", "Ocala"),
    restaurant(4),
  ];
  expect(model.isPDEnabledForSelectedRestaurant).toBe(true);
  expect(names()).toEqual([
    ["Florida", "Ocala"],
    ["Texas", "Austin", "Waco"],
  ]);
  // The section's name is the selected text itself, so it stays in lower case.
  model.selectedLocationState = "texas";
  expect(names()).toEqual([["texas", "Austin", "Waco"]]);
});
