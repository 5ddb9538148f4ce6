import type { Coordinates } from "vornix/foundation/location";

interface Picture {
  /** The URL of the map's style. */
  style: string | undefined;
  accessToken: string | undefined;
  /** The size of the area that the picture fills. */
  size: { width: number; height: number };
  /** The restaurants in the order of the list. Their pins have numbers. */
  restaurants: readonly Coordinates[];
  /** The guest's position, or the searched place. */
  own: Coordinates | null;
  colors: { mapPin: string; myLocationPin: string };
  /** The centre of a picture without pins. */
  centre: Coordinates;
  zoom: number;
}

const LARGEST = 1280;
/** Keeps the URL short, and the pins' numbers below 100. */
const MOST_PINS = 99;
/** The offset of the pin for `own` in degrees, so that it doesn't hide a restaurant's. */
const ASIDE = 0.01;

/** Returns the URL of a static map with the restaurants' pins. */
export function staticMapUrl(picture: Picture): string {
  const { restaurants, own, colors, centre, zoom, accessToken } = picture;
  const pins = restaurants
    .slice(0, MOST_PINS)
    .map(({ latitude, longitude }, index) =>
      pin(`-${index + 1}`, colors.mapPin, longitude, latitude),
    );
  if (own) pins.push(pin("", colors.myLocationPin, own.longitude + ASIDE, own.latitude + ASIDE));
  const view = pins.length
    ? `${pins.join(",")}/auto`
    : `${centre.longitude},${centre.latitude},${zoom}`;
  const [width, height] = [picture.size.width, picture.size.height].map((side) =>
    Math.min(side, LARGEST),
  );
  const [base] = (picture.style ?? "").split("?");
  return `${base}/static/${view}/${width}x${height}@2x?access_token=${accessToken}`;
}

const pin = (label: string, color: string, longitude: number, latitude: number) =>
  `pin-l${label}+${color}(${longitude},${latitude})`;
