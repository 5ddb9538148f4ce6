type Degrees = number | string | null;

export interface MapView {
  latitude?: Degrees;
  longitude?: Degrees;
  zoom?: number;
  height?: number;
  /** Used only in wide windows. */
  width?: number;
  mapApiUrlPrefix?: string;
  mapboxApiAccessToken?: string;
}

interface MapSetting {
  isNarrow: boolean;
  /** The address of a picture, or the label and colour of the map service's pin. */
  marker: string | { label: string; color: string };
}

/** Used if a place has no position. */
const defaultPosition = { latitude: "40.75933300", longitude: "-73.98466700" };

const validOr = (degrees: Degrees | undefined, fallback: string) =>
  Number(degrees) ? degrees : fallback;

export const mapHeight = ({ height }: MapView, isNarrow: boolean) =>
  height || (isNarrow ? 300 : 200);

/** Returns the URL of a static map's picture. */
export function staticMapAddress(view: MapView, { isNarrow, marker }: MapSetting): string {
  const { mapApiUrlPrefix = "", mapboxApiAccessToken = "", zoom } = view;
  const latitude = validOr(view.latitude, defaultPosition.latitude);
  const longitude = validOr(view.longitude, defaultPosition.longitude);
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
