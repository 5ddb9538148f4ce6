// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { renderWidget } from "../testing/render-widget";
import { RestaurantLocationActionSheet } from "./restaurant-location-action-sheet";
import { restaurantPlace } from "./restaurant-place";

const restaurant = {
  restaurantNumber: "1003",
  address: { address1: "1 Main St", address2: "Suite 2", city: "Orlando", state: "FL" },
  contactDetail: {
    address: {
      coordinates: { latitude: 28.47, longitude: -81.45 },
      country: "US",
      zipCode: "328096611",
    },
    phoneDetail: [
      { type: "Third", phoneNumber: "4075550103" },
      { type: "Secondary", phoneNumber: "4075550102" },
    ],
  },
  operationalHours: { startTime: "11:00 AM", endTime: "10:00 PM" },
  features: { locationDetailEnabled: true },
} as Partial<RestaurantDetails> as RestaurantDetails;

test("a restaurant's place comes from its record, unless the screen overrides it", () => {
  expect(restaurantPlace(restaurant, "Sand Lake", { latitude: 0, hours: "" })).toEqual({
    name: "Sand Lake",
    address: "1 Main St Suite 2,\nOrlando, FL 32809",
    phone: "(407) 555-0102",
    hours: "11:00 AM - 10:00 PM",
    latitude: 28.47,
    longitude: -81.45,
  });
  const overrides = {
    city: "Ottawa",
    state: "ON",
    zipCode: "K1A 0B1",
    country: "CA",
    hours: "Noon",
  };
  expect(restaurantPlace(restaurant, "Sand Lake", overrides)).toMatchObject({
    address: "1 Main St Suite 2,\nOttawa, ON K1A 0B1",
    hours: "Noon",
  });
  const closed = { ...restaurant, operationalHours: { startTime: null, endTime: null } };
  expect(restaurantPlace(closed, "", {}).hours).toBe("");
  expect(restaurantPlace(null, undefined, {})).toMatchObject({ name: "", address: "", phone: "" });
});

test("the restaurant's sheet opens the maps app, the restaurant's page and the choice of another restaurant", () => {
  const [openLink, navigate, onClose] = [vi.fn(async () => true), vi.fn(), vi.fn()];
  const { store, rerender } = renderWidget(null, { openLink });
  const menuList = {
    orderSettingsModel: {
      currentRestaurant: restaurant,
      deliveryOrPickupLocationName: "Surf & Turf",
    },
    menuListModel: { bottomTabsContainReservations: true },
  };
  runInAction(() => Object.assign(store, { menuList }));
  rerender(<RestaurantLocationActionSheet isOpen navigation={{ navigate }} onClose={onClose} />);

  fireEvent.click(screen.getByText("Get Directions"));
  expect(openLink).toHaveBeenCalledWith("maps:0,0?q=Surf %26 Turf@28.47,-81.45");
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText("Surf & Turf"));
  fireEvent.click(screen.getByText("Change location"));
  expect(navigate.mock.calls.map(([route, params]) => [route, params])).toEqual([
    ["RestaurantDetails", { restaurantNumber: "1003" }],
    ["LocationsTopTabScreen", undefined],
  ]);
  expect(onClose).toHaveBeenCalledTimes(2);

  rerender(<RestaurantLocationActionSheet isOpen onClose={onClose} />);
  expect(screen.queryByText("Change location")).toBeNull();
});

test("on web pages, the restaurant's sheet opens directions to the restaurant of the order", () => {
  const navigate = vi.fn(() => null);
  const { store, rerender } = renderWidget(null, { PLATFORM_TYPE: PlatformType.WEB, navigate });
  const menuList = { orderSettingsModel: { currentRestaurant: restaurant } };
  runInAction(() => Object.assign(store, { menuList }));
  rerender(<RestaurantLocationActionSheet isOpen onClose={() => {}} />);
  fireEvent.click(screen.getByText("Get Directions"));
  expect(navigate).toHaveBeenCalledWith("28.47", -81.45);
});
