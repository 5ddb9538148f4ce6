import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Coordinates } from "vornix/foundation/location";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { RestaurantOutline } from "../../page/frame/restaurant-outline";
import { firstMap, firstMapHeight, firstMapId } from "./first-map";

export interface DetailsShellProps {
  attributes?: Partial<AppAttributes> | null;
  coordinates?: Coordinates;
}

/** The shell of a restaurant's page. */
export function DetailsShell({ attributes, coordinates }: DetailsShellProps) {
  if (!useIsNarrow()) return <LoadingSpinner />;
  const address = firstMap(coordinates, attributes);
  const map = address ? (
    <PlatformImage
      alt="map"
      imageUri={address}
      resizeMode="cover"
      style={{ height: firstMapHeight, width: "100%" }}
    />
  ) : (
    <Box nativeID={firstMapId} />
  );
  return <RestaurantOutline map={map} />;
}
