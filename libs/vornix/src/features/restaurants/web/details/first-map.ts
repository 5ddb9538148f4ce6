import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Coordinates } from "vornix/foundation/location";
import { staticMapAddress } from "vornix/widgets/media/static-map-address";

export const firstMapHeight = 140;

/** The id of the element that gets the map before the stores have loaded. */
export const firstMapId = "first-map";

/** Returns the URL of the map on a restaurant page's shell. */
export function firstMap(
  coordinates: Coordinates | undefined,
  attributes: Partial<AppAttributes> | null | undefined,
) {
  const { mapBoxAccessToken, mapBoxMarkerColor, mapBoxStaticAPI, mapMarkerUrl } =
    attributes?.configs ?? {};
  if (!coordinates) return undefined;
  const view = {
    ...coordinates,
    height: firstMapHeight,
    mapApiUrlPrefix: mapBoxStaticAPI,
    mapboxApiAccessToken: mapBoxAccessToken,
    zoom: 14.5,
  };
  const marker = mapMarkerUrl || { label: "-shop", color: mapBoxMarkerColor || "4b0443" };
  return staticMapAddress(view, { isNarrow: true, marker });
}
