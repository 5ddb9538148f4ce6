import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Coordinates } from "vornix/foundation/location";
import { staticMapAddress } from "vornix/widgets/media/static-map-address";

export const firstMapHeight = 140;

/** Marks where the map will stand. */
export const firstMapId = "first-map";

/** The address of the map that stands on a restaurant's page before the stores are there. */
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
