import { expect, it, vi } from "vitest";
import ApiServices from "./api-services";
import { fetchDistanceFromRestuarant, fetchDistances } from "./miles-by-car";

const home = { latitude: 28.5, longitude: -81.4 };
const restaurant = (restaurantNumber: number, latitude = 28) => ({
  restaurantNumber,
  atgRestaurantId: `atg${restaurantNumber}`,
  contactDetail: { address: { coordinates: { latitude, longitude: -81 } } },
});
const getRestaurantDistance = vi.spyOn(ApiServices.Location, "getRestaurantDistance");

it("requests 24 restaurants at a time, and continues if a request fails", async () => {
  getRestaurantDistance
    .mockResolvedValueOnce([0, 1500, 1700, null, ...Array(21).fill(16100)])
    .mockRejectedValueOnce(new Error("busy"))
    .mockResolvedValueOnce([0, 8100]);
  const restaurants = Array.from({ length: 49 }, (_, index) => restaurant(index + 1));

  const distances = await fetchDistances(home, restaurants);

  const points = getRestaurantDistance.mock.calls.map(([text]) => text.split(";").length);
  expect(points).toEqual([25, 25, 2]);
  expect(getRestaurantDistance).toHaveBeenLastCalledWith("-81.4,28.5;-81,28", "curb;curb");
  expect(distances).toMatchObject({ 1: -1, 2: 1, 3: 9999, 4: 10, 49: 5 });
  expect(Object.keys(distances)).toHaveLength(25);
});

it("returns the exact distance to one restaurant, or nothing without a position", async () => {
  getRestaurantDistance.mockResolvedValue([0, 1000]);
  expect(await fetchDistanceFromRestuarant(home, restaurant(1))).toEqual({ atg1: 0.621371 });
  expect(await fetchDistanceFromRestuarant(null, restaurant(1))).toEqual({});
});
