import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { scaling } from "../layout/scaling";
import { Map as StaticMap } from "../media/map";
import { useMapSettings } from "../media/use-map-settings";

interface MapSectionProps {
  onClick: () => void;
  latitude?: number | null;
  longitude?: number | null;
}

export const MapSection = observer(function MapSection(props: MapSectionProps) {
  return (
    <Box height={`${scaling.vs(180)}px`}>
      <StaticMap
        {...useMapSettings()}
        borderRadius={8}
        fromMobile
        latitude={props.latitude}
        longitude={props.longitude}
        zoom={15}
      />
      <Button
        _text={{ color: "secondary.300" }}
        alignSelf="center"
        bg="waitlistMapSectionButtonBackground"
        borderColor="secondary.300"
        borderWidth={1}
        bottom={`${scaling.vs(28)}px`}
        onPress={() => props.onClick()}
        position="absolute"
        radiusValue={8}
        variant="borderRadiusValue"
      >
        View Location
      </Button>
    </Box>
  );
});
