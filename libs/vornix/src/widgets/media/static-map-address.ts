type Degrees = number | string | null;

export interface MapView {
  latitude?: Degrees;
  longitude?: Degrees;
  zoom?: number;
  height?: number;
  /** On wide windows only: a phone always gets the widest picture. */
  width?: number;
  mapApiUrlPrefix?: string;
  mapboxApiAccessToken?: string;
}

interface MapSetting {
  isNarrow: boolean;
  /** The address of a picture, or the label and colour of the service's own pin. */
  marker: string | { label: string; color: string };
}

/** What is shown when a restaurant has no position: the middle of New York. */
const nowhere = { latitude: "40.75933300", longitude: "-73.98466700" };

const orElse = (degrees: Degrees | undefined, fallback: string) =>
  Number(degrees) ? degrees : fallback;

export const mapHeight = ({ height }: MapView, isNarrow: boolean) =>
  height || (isNarrow ? 300 : 200);

/** The address at which the map service draws a picture of a place. */
export function staticMapAddress(view: MapView, { isNarrow, marker }: MapSetting): string {
  const { mapApiUrlPrefix = "", mapboxApiAccessToken = "", zoom } = view;
  const latitude = orElse(view.latitude, nowhere.latitude);
  const longitude = orElse(view.longitude, nowhere.longitude);
  const width = isNarrow ? 768 : view.width || 375;
  return [
    mapApiUrlPrefix,
    typeof marker === "string" ? `url-${marker}` : `pin-l${marker.label}+${marker.color}`,
    `(${longitude},${latitude})/`,
    `${longitude},${latitude},${zoom || 13.5},0,10/`,
    `${Math.ceil(width)}x${Math.ceil(mapHeight(view, isNarrow))}@2x`,
    `?access_token=${mapboxApiAccessToken}`,
  ].join("");
}
