import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { Map as StaticMap } from "vornix/widgets/media/map";
import { useMapSettings } from "vornix/widgets/media/use-map-settings";
import { usePageModel } from "../use-page-model";

export const MapSection = observer(function MapSection({ height = 200 }: { height?: number }) {
  const { selectedRestaurantInLocation: restaurant } = usePageModel();
  const { latitude, longitude } = restaurant?.contactDetail.address.coordinates ?? {};
  const isNarrow = useIsNarrow();
  const shown = isNarrow ? 140 : height;
  const { mapMarkerColor, ...settings } = useMapSettings();
  return (
    <Box bg="role.section" height={`${shown}px`}>
      <StaticMap
        {...settings}
        fromMobile={useIsPhoneApp()}
        height={shown}
        latitude={latitude || undefined}
        longitude={longitude || undefined}
        mapMarkerColor={mapMarkerColor || "4b0443"}
        width={isNarrow ? 640 : 1280}
        zoom={isNarrow ? 14.5 : 16}
      />
    </Box>
  );
});
