import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Coordinates } from "vornix/foundation/location";
import { getBounds } from "vornix/widgets/layout/map-bounds";
import { boundsOf, type Region, regionOf } from "vornix/widgets/map/map-props";
import { placeOf } from "../../search/map/place-of";

interface Size {
  width: number;
  height: number;
}

/**
 * Enlarges a region to keep `room` pixels free on each side. Returns null if the map is too small.
 */
function withRoom(region: Region, { width, height }: Size, room: number): Region | null {
  if (Math.min(width, height) <= 2 * room) return null;
  return {
    ...region,
    latitudeDelta: (region.latitudeDelta * height) / (height - 2 * room),
    longitudeDelta: (region.longitudeDelta * width) / (width - 2 * room),
  };
}

function isInside({ latitude, longitude }: Coordinates, region: Region) {
  const [west, south, east, north] = boundsOf(region);
  return longitude > west && longitude < east && latitude > south && latitude < north;
}

interface View {
  /** The region that the map shows. Undefined until the map first reports it. */
  seen?: Region;
  size?: Size;
  /** The free space on each side, in pixels. */
  room: number;
}

const placesOf = (restaurants: readonly ListedRestaurant[]) =>
  restaurants.flatMap((restaurant) => placeOf(restaurant) ?? []);

function around(places: readonly Coordinates[], { size, room }: View): Region | null {
  if (!places.length) return null;
  const [[west, south], [east, north]] = getBounds(places);
  const region = regionOf([west, south, east, north]);
  return size ? withRoom(region, size, room) : region;
}

/** Returns a region that shows all restaurants, or null if there is no such region. */
export const regionOfAll = (restaurants: readonly ListedRestaurant[], view: View) =>
  around(placesOf(restaurants), view);

/**
 * Returns the region for the results of "Search this area". Null unless the first restaurant is out
 * of sight.
 */
export function regionOfSearchedArea(
  restaurants: readonly ListedRestaurant[],
  { seen }: View,
): Region | null {
  const [first] = placesOf(restaurants);
  return !first || !seen || isInside(first, seen) ? null : { ...seen, ...first };
}

/**
 * Returns the region that shows a chosen restaurant and those before it in the list. Null if the
 * map should stay where it is.
 */
export function regionUpTo(
  index: number,
  restaurants: readonly ListedRestaurant[],
  view: View,
): Region | null {
  const place = placeOf(restaurants[index]);
  if (!place || (view.seen && isInside(place, view.seen))) return null;
  return around(placesOf(restaurants.slice(0, index + 1)), view);
}

/** Returns the region that a map of this size shows at a zoom level of web maps. */
export function regionAtZoom(place: Coordinates, zoom: number, size?: Size): Region {
  const degrees = 360 / (512 * 2 ** zoom);
  const { width, height } = size ?? { width: 512, height: 512 };
  return {
    ...place,
    latitudeDelta: degrees * height * Math.cos((place.latitude * Math.PI) / 180),
    longitudeDelta: degrees * width,
  };
}
