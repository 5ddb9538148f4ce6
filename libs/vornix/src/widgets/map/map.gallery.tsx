/*
 * Shows the interactive map in the gallery with one pin and a button that moves the map there. The
 * button uses the map's `ref`, the same way a screen would, while the first region is only read at
 * the start.
 */
import { useRef } from "react";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Stage } from "../../../../../gallery/stage";
import { BrandIcon } from "../small/brand-icon";
import { InteractiveMap } from "./interactive-map";
import type { MapHandle } from "./map-props";

const orlando = { latitude: 28.4857, longitude: -81.4312 };

/**
 * The button narrows the view from 40 degrees of longitude to 0.05, which is 0.025 on either side
 * of the pin, within 500 milliseconds.
 */
export function Country() {
  const map = useRef<MapHandle>(null);
  return (
    <Stage isScreen>
      <InteractiveMap
        ref={map}
        initialRegion={{ latitude: 36, longitude: -98, latitudeDelta: 25, longitudeDelta: 40 }}
        pins={[
          {
            key: "orlando",
            ...orlando,
            label: "Orlando",
            // Does nothing, but its presence makes the pin a labelled control that can be pressed.
            onPress: () => {},
            picture: <BrandIcon height={50} iconName="map-location-pin" width={40} />,
          },
        ]}
        styleAddress={`${location.origin}/map/streets`}
      />
      <Box bottom={5} position="absolute" width="100%">
        <Button
          onPress={() =>
            map.current?.moveTo({ ...orlando, latitudeDelta: 0.02, longitudeDelta: 0.05 }, 500)
          }
        >
          {"Orlando"}
        </Button>
      </Box>
    </Stage>
  );
}
