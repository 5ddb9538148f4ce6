import { describe, expect, it } from "vitest";
import {
  calculateDistance,
  constructRestaurantDetailsUrl,
  distanceBetweenCoordinates,
  getLocationObjectDetails,
  getLocationString,
  zipDeterminer,
} from "./location";

const orlando = {
  place_name: "Orlando, Florida 32801, United States",
  context: [
    { id: "postcode.1", text: "32801" },
    { id: "place.2", text: "Orlando" },
    { id: "region.3", text: "Florida", short_code: "US-FL" },
    { id: "country.4", text: "United States", short_code: "us" },
  ],
};

it("measures great circles in miles", () => {
  const home = { latitude: 28.5, longitude: -81.4 };
  expect(distanceBetweenCoordinates(home, { ...home })).toBe(0);
  expect(distanceBetweenCoordinates(home, { ...home, latitude: 29.5 })).toBeCloseTo(69.09, 2);
});

it.each([
  [-1, "<1 mile"],
  [1234, "1,234 miles"],
  [0, ""],
  [undefined, ""],
])("labels %s miles", (miles, label) => {
  expect(calculateDistance(miles)).toBe(label);
});

describe("places of the map service", () => {
  it("are shown with the region's code", () => {
    expect(getLocationString(orlando)).toBe("Orlando, FL 32801, United States");
    expect(getLocationString({ ...orlando, context: [] })).toBe("Orlando");
    expect(getLocationString({ place_name: "Orlando, Florida" })).toBe("Orlando, Florida");
  });

  it("are split into the parts of an address", () => {
    expect(getLocationObjectDetails(orlando)).toEqual({
      addressLine1: "Orlando",
      city: "Orlando",
      state: "Florida",
      stateCode: "FL",
      zipCode: "32801",
      country: "United States",
      countyCode: "US",
    });
    expect(getLocationObjectDetails({ place_name: "Orlando" })).toEqual({});
  });
});

it("builds the path of a restaurant's page", () => {
  const restaurant = { state: "New Mexico", city: "Cañon City", name: "Ruth's Corner", id: 1234 };
  expect(constructRestaurantDetailsUrl(restaurant)).toBe(
    "/locations/new-mexico/canon-city/ruths-corner/1234",
  );
  expect(constructRestaurantDetailsUrl({ id: "12/3" })).toBe("/locations/12%2F3");
});

it("drops the last digits of a ZIP+4", () => {
  expect(zipDeterminer({ zipCode: 123456789, country: "USA" })).toBe("12345");
  expect(zipDeterminer({ zipCode: "A1A1A1", country: "CA" })).toBe("A1A1A1");
  expect(zipDeterminer({ country: "US" })).toBeUndefined();
});
