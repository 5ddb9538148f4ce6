import { afterEach, expect, test, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { regionOfAll, regionOfSearchedArea, regionUpTo } from "./fit-restaurants";
import { staticMapUrl } from "./static-map-url";
import { createZoomReports } from "./zoom-reports";

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
const restaurantAt = (latitude?: number, longitude?: number) =>
  ({ contactDetail: { address: { coordinates: { latitude, longitude } } } }) as ListedRestaurant;

const picture = {
  style: "https://maps.example.com/styles/streets?access_token=key",
  accessToken: "key",
  size: { width: 2000, height: 900 },
  restaurants: [at(28, -81), at(27.5, -82)],
  own: null,
  colors: { mapPin: "A2402A", myLocationPin: "512015" },
  centre: at(38.5, -98.25),
  zoom: 2.3,
};
const service = "https://maps.example.com/styles/streets/static";

test("the static map's URL has numbered pins for the restaurants, and a pin for the guest", () => {
  const pins = "pin-l-1+A2402A(-81,28),pin-l-2+A2402A(-82,27.5)";
  const end = "auto/1280x900@2x?access_token=key";
  expect(staticMapUrl(picture)).toBe(`${service}/${pins}/${end}`);
  expect(staticMapUrl({ ...picture, own: at(28.5, -81.5) })).toBe(
    `${service}/${pins},pin-l+512015(-81.49,28.51)/${end}`,
  );
  expect(staticMapUrl({ ...picture, restaurants: [] })).toBe(
    `${service}/-98.25,38.5,2.3/1280x900@2x?access_token=key`,
  );
});

test("the static map's URL has at most 99 restaurants", () => {
  const restaurants = Array.from({ length: 900 }, (_, index) => at(28.123456 + index, -81.123456));
  const url = staticMapUrl({ ...picture, restaurants });
  expect(url.length).toBeLessThan(8192);
  expect(url).toContain("pin-l-99+");
  expect(url).not.toContain("pin-l-100+");
});

test("the map moves to a chosen restaurant only if that is out of sight", () => {
  const restaurants = [restaurantAt(28, -81), restaurantAt(), restaurantAt(30, -85)];
  const size = { width: 1000, height: 800 };
  const seen = { ...at(28, -81), latitudeDelta: 1, longitudeDelta: 1 };
  const view = { seen, size, room: 100 };
  expect(regionUpTo(0, restaurants, view)).toBeNull();
  expect(regionUpTo(1, restaurants, view)).toBeNull();
  const region = regionUpTo(2, restaurants, view);
  expect(region).toMatchObject({ latitude: 29, longitude: -83 });
  // The pins and their margin need 4.02 degrees, and 800 of 1000 pixels are for them.
  expect(region?.longitudeDelta).toBeCloseTo(4.02 / 0.8);
  expect(regionOfAll(restaurants, view)).toEqual(region);
  expect(regionOfAll(restaurants, { ...view, size: { width: 150, height: 800 } })).toBeNull();

  // After "Search this area", the map keeps its zoom.
  expect(regionOfSearchedArea(restaurants, view)).toBeNull();
  expect(regionOfSearchedArea([...restaurants].reverse(), view)).toEqual({
    ...seen,
    ...at(30, -85),
  });
});

afterEach(() => void vi.useRealTimers());

test("a zoom is reported to analytics only if its direction changes", () => {
  vi.useFakeTimers();
  const sent: string[] = [];
  const { report, markWheel } = createZoomReports((name) => sent.push(name));
  const see = (longitudeDelta: number) => {
    report({ ...at(28, -81), latitudeDelta: 1, longitudeDelta });
    vi.advanceTimersByTime(500);
  };
  see(8);
  see(4);
  see(2);
  see(2.0001);
  markWheel();
  see(4);
  expect(sent).toEqual(["Dynamic map  zoom in", "Dynamic map scroll zoom out"]);
});
