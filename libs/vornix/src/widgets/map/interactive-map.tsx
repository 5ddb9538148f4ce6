import { useEffect, useState } from "react";
import { Logger } from "vornix/foundation/logger";
import { Box } from "vornix/ui/elements/box";
import { lazyComponent } from "../layout/lazy-component";
import { SilentErrorBoundary } from "../layout/silent-error-boundary";
import type { MapProps } from "./map-props";
import { loadMapStyle } from "./map-style";

/** Lazy, because the map library is large. */
const MapView = lazyComponent(async () => (await import("./map-view")).MapView);

const RETRY_DELAY = 5000;

/** Loads the map's style, and retries after a failure. */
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
          if (isShown) next = setTimeout(load, RETRY_DELAY);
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

/** A map that guests can move and zoom. */
export function InteractiveMap({ styleAddress, ...props }: MapProps) {
  const mapStyle = useMapStyle(styleAddress);
  return (
    <Box bg="role.section" flex={1} overflow="hidden">
      {/* If the map can't be rendered, its area stays empty. */}
      <SilentErrorBoundary>
        {mapStyle && <MapView {...props} mapStyle={mapStyle} />}
      </SilentErrorBoundary>
    </Box>
  );
}
