import type { AppAttributes } from "vornix/api/types/app-attributes";
import { middleOfCountry, zoomOfCountry } from "./country";
import { staticMapUrl } from "./static-map-url";

/** The same size for all phones, so that the page can keep the picture of its shell. */
export const sizeOnPhones = { width: 390, height: 422 };

/** Returns the URL of a map of the whole country, for phones. */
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
