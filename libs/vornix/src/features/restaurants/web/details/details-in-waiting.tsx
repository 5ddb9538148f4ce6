import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Coordinates } from "vornix/foundation/location";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { staticMapAddress } from "vornix/widgets/media/static-map-address";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { RestaurantOutline } from "../../page/frame/restaurant-outline";

export interface DetailsInWaitingProps {
  attributes?: Partial<AppAttributes> | null;
  coordinates?: Coordinates;
}

/** A restaurant's page before the stores are there: its outline, with the map. */
export function DetailsInWaiting({ attributes, coordinates }: DetailsInWaitingProps) {
  const { mapBoxAccessToken, mapBoxMarkerColor, mapBoxStaticAPI, mapMarkerUrl } =
    attributes?.configs ?? {};
  if (!useIsMobile()) return <LoadingSpinner />;
  const view = {
    ...coordinates,
    height: 140,
    mapApiUrlPrefix: mapBoxStaticAPI,
    mapboxApiAccessToken: mapBoxAccessToken,
    zoom: 14.5,
  };
  const marker = mapMarkerUrl || { label: "-shop", color: mapBoxMarkerColor || "4b0443" };
  const map = coordinates && (
    <PlatformImage
      alt="map"
      imageUri={staticMapAddress(view, { isNarrow: true, marker })}
      resizeMode="cover"
      style={{ height: 140, width: "100%" }}
    />
  );
  return <RestaurantOutline map={map} />;
}
