import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Coordinates } from "vornix/foundation/location";
import { getBounds } from "vornix/widgets/layout/map-bounds";
import { boundsOf, type Region, regionOf } from "vornix/widgets/map/map-props";
import { placeOf } from "../../search/map/place-of";

interface Size {
  width: number;
  height: number;
}

/** A piece of the map, with so many pixels free around it. */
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
  /** What the map shows now; nothing before it has come to rest once. */
  seen?: Region;
  size?: Size;
  /** In pixels, on each side. */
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

/** Where the map goes to show all restaurants; null when it stays. */
export const regionOfAll = (restaurants: readonly ListedRestaurant[], view: View) =>
  around(placesOf(restaurants), view);

/** The guest searched what the map shows: it moves only to a first restaurant out of sight. */
export function regionOfSearchedArea(
  restaurants: readonly ListedRestaurant[],
  { seen }: View,
): Region | null {
  const [first] = placesOf(restaurants);
  return !first || !seen || isInside(first, seen) ? null : { ...seen, ...first };
}

/** The way to a chosen restaurant shows those before it in the list, too. */
export function regionUpTo(
  index: number,
  restaurants: readonly ListedRestaurant[],
  view: View,
): Region | null {
  const place = placeOf(restaurants[index]);
  if (!place || (view.seen && isInside(place, view.seen))) return null;
  return around(placesOf(restaurants.slice(0, index + 1)), view);
}

/** What a map of this size shows around a place, at the zoom that web maps count. */
export function regionAtZoom(place: Coordinates, zoom: number, size?: Size): Region {
  const degrees = 360 / (512 * 2 ** zoom);
  const { width, height } = size ?? { width: 512, height: 512 };
  return {
    ...place,
    latitudeDelta: degrees * height * Math.cos((place.latitude * Math.PI) / 180),
    longitudeDelta: degrees * width,
  };
}
