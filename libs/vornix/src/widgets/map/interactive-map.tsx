import { useEffect, useState } from "react";
import { Logger } from "vornix/foundation/logger";
import { Box } from "vornix/ui/elements/box";
import { lazyComponent } from "../layout/lazy-component";
import { SilentErrorBoundary } from "../layout/silent-error-boundary";
import type { MapProps } from "./map-props";
import { loadMapStyle } from "./map-style";

/** The map's own code is large, so it comes with the first map. */
const MapView = lazyComponent(async () => (await import("./map-view")).MapView);

const BETWEEN_TRIES = 5000;

/** Asks again while the map service can't be reached. */
function useMapStyle(address: string | undefined) {
  const [style, setStyle] = useState<object>();
  useEffect(() => {
    if (!address) return;
    let next: ReturnType<typeof setTimeout>;
    let isShown = true;
    const load = () =>
      loadMapStyle(address).then(
        (loaded) => isShown && setStyle(loaded),
        (failure) => {
          Logger.log(failure);
          if (isShown) next = setTimeout(load, BETWEEN_TRIES);
        },
      );
    void load();
    return () => {
      isShown = false;
      clearTimeout(next);
    };
  }, [address]);
  return style;
}

/** A map that the guest can move, with pins. It fills the room that it is given. */
export function InteractiveMap({ styleAddress, ...props }: MapProps) {
  const mapStyle = useMapStyle(styleAddress);
  return (
    <Box bg="role.section" flex={1} overflow="hidden">
      {/* Not every phone or browser can draw maps. */}
      <SilentErrorBoundary>
        {mapStyle && <MapView {...props} mapStyle={mapStyle} />}
      </SilentErrorBoundary>
    </Box>
  );
}
