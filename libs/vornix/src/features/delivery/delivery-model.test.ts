import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { sessionDetails } from "vornix/api/services/user/session-details";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { DeliveryGroup } from "vornix/api/types/user-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { DeliveryModel } from "./delivery-model";
import { compareToHours } from "./ordering-hours";

const openModel = (configs: object = {}, isToGo = true, more: object = {}) => {
  const model = new DeliveryModel(createMemoryPlatform().platform, isToGo);
  model.setAppAttributes({ configs, ...more } as AppAttributes);
  return model;
};

const home = {
  address1: "12 Main Street",
  city: "Orlando",
  state: "Florida",
  postalCode: "32839",
  country: "United States",
};
const sessionWith = (deliveryGroup?: DeliveryGroup) => sessionDetails({ deliveryGroup });

const office = {
  place_name: "500 Bay Road, Tampa, Florida 33607, United States",
  context: [
    { id: "postcode.1", text: "33607" },
    { id: "place.1", text: "Tampa" },
    { id: "region.1", text: "Florida", short_code: "US-FL" },
    { id: "country.1", text: "United States", short_code: "us" },
  ],
};
function pickOffice(model: DeliveryModel) {
  model.locationSearchString = "500 Bay Road, Tampa, FL 33607, United States";
  model.setSelectedUserLocationCoordinates([-82.5, 27.9]);
  model.setSelectedUserLocation(office);
  model.isAddressSelected = true;
}

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 11, 22, 12), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
});

describe("the address", () => {
  it("is the order's until the guest picks another one, which then stays", () => {
    const model = openModel();
    model.setSessionDetails(sessionWith({ ...home, address2: "4 B" }));
    expect(model).toMatchObject({
      locationSearchString: "12 Main Street, Orlando, Florida 32839, United States",
      selectedUserLocation: { addressLine1: "12 Main Street", zipCode: "32839" },
      suiteOrApartmentNumber: "4 B",
      isContinueButtonEnabled: true,
    });

    pickOffice(model);
    model.suiteOrApartmentNumber = "Floor 3";
    model.setSessionDetails(sessionWith({ ...home, address2: "4 B" }));
    expect(model).toMatchObject({
      selectedUserLocation: { addressLine1: "500 Bay Road", stateCode: "FL", countyCode: "US" },
      selectedUserLocationCoordinates: "27.9, -82.5",
      suiteOrApartmentNumber: "Floor 3",
    });
  });

  it("loses its position, suite, company and quote when it changes", () => {
    const model = openModel();
    pickOffice(model);
    model.suiteOrApartmentNumber = "Floor 3";
    model.otherDetails = "Acme Works";
    model.setTogoDeliveryQuote({ quoteId: "q1" } as DeliveryQuote);
    model.setSessionDetails(sessionWith(home));
    expect(model).toMatchObject({
      selectedUserLocation: { addressLine1: "12 Main Street" },
      selectedUserLocationCoordinates: null,
      suiteOrApartmentNumber: "",
      otherDetails: "",
      togoDeliveryQuote: null,
    });

    model.setTogoDeliveryQuote({ quoteId: "q2" } as DeliveryQuote);
    pickOffice(model);
    expect(model.togoDeliveryQuote).toBeNull();
  });

  it("loses its suite if another device has moved the order to the same street in another town", () => {
    const model = openModel();
    model.setSessionDetails(sessionWith({ ...home, address2: "4 B" }));
    model.setSessionDetails(sessionWith({ ...home, city: "Tampa" }));
    expect(model.suiteOrApartmentNumber).toBe("");
  });

  it("keeps its suite if the order's session has the same street without one", () => {
    const model = openModel();
    pickOffice(model);
    model.suiteOrApartmentNumber = "Floor 3";
    model.setSessionDetails(sessionWith({ address1: "500 Bay Road", city: "Tampa" }));
    expect(model.suiteOrApartmentNumber).toBe("Floor 3");
  });

  it.each([
    ["12 Main Street, Orlando, FL 32839", "", "12 Main Street\nOrlando,  FL 32839"],
    ["12 Main Street, Orlando", "4 B", "12 Main Street\n4 B\nOrlando"],
    [null, "4 B", ""],
  ])("%s with the suite %j is split into lines", (text, suite, expected) => {
    const model = openModel();
    model.locationSearchString = text;
    model.suiteOrApartmentNumber = suite;
    expect(model.formatedDeliveryAddress).toBe(expected);
  });

  it("needs a type only for catering", () => {
    const deliveryAddressTypes = { Home: "Home", Business: "Business" };
    const model = openModel({}, false, { deliveryAddressTypes });
    expect(model.allDeliveryAddressTypes.map(({ value }) => value)).toEqual([
      "none",
      "Home",
      "Business",
    ]);
    pickOffice(model);
    expect(model.isContinueButtonEnabled).toBe(false);
    model.selectedAddressType = "Business";
    expect(model.isContinueButtonEnabled).toBe(true);
    expect(model.isNonResidentalDeliveryAddressSelected).toBe(true);
    expect(openModel().allDeliveryAddressTypes).toEqual([]);
  });
});

it("the delivering restaurant's address has a short zip code, and leaves out missing parts", () => {
  const model = openModel();
  const addressOf = (address?: object) => {
    model.deliveryFrom = { contactDetail: { address } } as ListedRestaurant;
    return model.togoDeliveryRestaurantAddress;
  };
  expect(model.togoDeliveryRestaurantAddress).toBe("");
  const street = { street1: "1 Conroy Road", city: "Orlando", stateCode: "FL" };
  expect(addressOf({ ...street, zipCode: "32839-1234" })).toBe("1 Conroy Road, Orlando, FL 32839");
  expect(addressOf({ ...street, zipCode: 32839 })).toBe("1 Conroy Road, Orlando, FL 32839");
  expect(addressOf({ city: "Orlando" })).toBe("Orlando");
  expect(addressOf()).toBe("");
});

describe("the time estimate", () => {
  it.each([
    ["12:47", {}, "40-55 Minutes", false],
    ["13:25", {}, "75-90 Minutes", true],
    ["13:25", { deliveryHighDemandThreshold: "80 min" }, "75-90 Minutes", false],
    [
      "12:47",
      { quoteDropOffETAPreThreshold: "0", deliveryHighDemandThreshold: "0" },
      "50-55 Minutes",
      false,
    ],
  ])("of an arrival at %s with %j is %s", (time, configs, message, isHighDemand) => {
    const model = openModel(configs);
    expect(model.timeEstimate).toBeUndefined();
    model.setTogoDeliveryQuote({
      quoteId: "q1",
      created: "2026-12-17T12:00:00",
      dropOffEta: `2026-12-17T${time}:00`,
    });
    expect(model.timeEstimate).toMatchObject({
      message,
      deliveryHighDemandThresholdExceeded: isHighDemand,
    });
    model.deliveryMode = "later";
    const [hour, minutes] = time.split(":");
    expect(model.timeEstimate).toEqual({
      message: `Dec 17 at ${Number(hour) % 12 || 12}:${minutes} PM`,
    });
  });
});

it("only days on which the restaurant is open are available", () => {
  const model = openModel({ extDeliveryScheduleDays: "5" });
  const labels = () => model.availableDates.map(({ label }) => label).join("; ");
  model.setCapacitySlotsResponse({ restaurantHolidays: "25/12/2026@01/01/2027" });
  expect(labels()).toBe("Today, 12/22; Tomorrow, 12/23; Thursday, 12/24; Saturday, 12/26");
  model.setCapacitySlotsResponse({ restaurantClosed: true });
  expect(model.availableDates[0]).toEqual({
    value: "2026-12-23",
    label: "Tomorrow, 12/23",
    isClosed: false,
  });
  expect(openModel({ extDeliveryScheduleDays: "a week" }).availableDates).toEqual([]);
  expect(openModel().availableDates).toHaveLength(7);
});

it("a time is early, open or late by the restaurant's hours for online orders", () => {
  const model = openModel();
  const hoursInfo = [
    { hourCode: "OP", startTime: "08:00 AM", endTime: "11:00 PM" },
    { hourCode: "OTG", startTime: "11:00 AM", endTime: "10:00 PM" },
  ];
  model.setTogoDeliveryRestaurantDetails({ restaurantHours: [{ hoursInfo }] } as RestaurantDetails);
  const day = model.togoDeliveryOnlineOrderingHours;
  const evening = { startTime: "04:00 PM", endTime: "01:00 AM" };
  const compare = (hour: number, hours = day) =>
    compareToHours(new Date(2026, 4, 1, hour, 30).getTime(), hours);
  expect([10, 11, 21, 22].map((hour) => compare(hour))).toEqual(["early", "open", "open", "late"]);
  expect([0, 1, 15, 23].map((hour) => compare(hour, evening))).toEqual([
    "open",
    "early",
    "early",
    "open",
  ]);
  expect(compare(3, {})).toBe("open");
  expect(compare(3, { startTime: "soon", endTime: "later" })).toBe("open");
});
