import type { AppAttributes } from "vornix/api/types/app-attributes";
import { middleOfCountry, zoomOfCountry } from "./country";
import { staticMapUrl } from "./static-map-url";

/** All phones get a picture of the same size, so that a page can begin with it and keep it. */
export const sizeOnPhones = { width: 390, height: 422 };

/** The address of the map that phones show until restaurants have been found. */
export function mapOfCountry(attributes: Partial<AppAttributes> | null | undefined) {
  const { mapBoxAccessToken, mapBoxStaticAPI } = attributes?.configs ?? {};
  if (!mapBoxStaticAPI) return undefined;
  return staticMapUrl({
    accessToken: mapBoxAccessToken,
    centre: middleOfCountry,
    colors: { mapPin: "", myLocationPin: "" },
    own: null,
    restaurants: [],
    size: sizeOnPhones,
    style: mapBoxStaticAPI.split("/static")[0],
    zoom: zoomOfCountry(true),
  });
}
