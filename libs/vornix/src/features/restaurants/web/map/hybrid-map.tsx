import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { hexToRgba } from "vornix/widgets/layout/hex-to-rgba";
import { MapComponent, type MapComponentProps } from "./map-component";
import { StaticMapComp } from "./static-map-comp";

interface HybridMapProps {
  interactiveMapProps?: MapComponentProps;
}

/** The map of the listed restaurants, as a static picture or an interactive map. */
export const HybridMap = observer(function HybridMap({ interactiveMapProps }: HybridMapProps) {
  const { common } = useStore();
  const settings = useMenuList().orderSettingsModel;
  return (
    <Box
      flex={1}
      onLayout={({ nativeEvent: { layout } }) => {
        const { height, width } = layout;
        settings.setInitialDimensionOfWebMap({ height, width });
      }}
      overflow="hidden"
      style={{ backgroundColor: hexToRgba(common.mapPinColors?.containerBg, 0.2) }}
    >
      {common.mapModel.showInteractiveMap ? (
        <MapComponent {...interactiveMapProps} />
      ) : (
        <StaticMapComp />
      )}
    </Box>
  );
});
