import type { Coordinates } from "vornix/foundation/location";
import type { Region } from "vornix/widgets/map/map-props";

export const wholeCountry: Region = {
  latitude: 26.424349,
  longitude: -101.491142,
  latitudeDelta: 25,
  longitudeDelta: 25,
};

const ROOM = 0.3;

/**
 * Returns a region a little larger than the area of all points. If its centre is the first point,
 * other points may lie outside.
 */
export function getRegionForCoordinates(
  points: readonly Coordinates[],
  isFirstInMiddle = false,
): Region {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  const middle = isFirstInMiddle
    ? { latitude: latitudes[0], longitude: longitudes[0] }
    : { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  return { ...middle, latitudeDelta: north - south + ROOM, longitudeDelta: east - west + ROOM };
}

const KILOMETRES_AROUND_EARTH = 40_075;
const METRES_PER_DEGREE = 111_320;
const WIDEST = 0.06;

/** Returns the surroundings of a place, with the place a little above the centre. */
export function regionFrom(latitude: number, longitude: number, distance = 3000): Region {
  const half = distance / 2;
  const arc = half / KILOMETRES_AROUND_EARTH;
  const width = Math.atan2(
    Math.sin(arc) * Math.cos(latitude),
    Math.cos(arc) - Math.sin(latitude) * Math.sin(latitude),
  );
  return {
    latitude: latitude - 0.0075,
    longitude,
    latitudeDelta: half / METRES_PER_DEGREE,
    longitudeDelta: Math.abs(width),
  };
}

/**
 * Like `regionFrom`, but with a limited width. Near some latitudes, `regionFrom` returns a region
 * as wide as a state.
 */
export function closeUp(place: Coordinates): Region {
  const region = regionFrom(place.latitude, place.longitude);
  return { ...region, longitudeDelta: Math.min(region.longitudeDelta, WIDEST) };
}
