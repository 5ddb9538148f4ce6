import type { Coordinates } from "vornix/foundation/location";

interface Picture {
  /** The style of the map, as an address with the service's key. */
  style: string | undefined;
  accessToken: string | undefined;
  /** What the picture fills. */
  size: { width: number; height: number };
  /** Numbered pins, in the order of the list. */
  restaurants: readonly Coordinates[];
  /** The guest, or the place that they searched around. */
  own: Coordinates | null;
  colors: { mapPin: string; myLocationPin: string };
  /** What the picture shows without any pin. */
  centre: Coordinates;
  zoom: number;
}

const LARGEST = 1280;
/** The service knows no higher numbers, and refuses addresses that many more pins would make. */
const MOST_PINS = 99;
/** The guest's pin doesn't hide that of a restaurant. */
const ASIDE = 0.01;

/** The address at which the map service draws a picture of the restaurants. */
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
