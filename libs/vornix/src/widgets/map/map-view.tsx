/*
 * Draws the map with the native map library. It translates between the app's regions and the
 * library's bounds in both directions: `boundsOf` for the first view and `moveTo`, `regionOf` for
 * reported moves. Pins become markers whose content `PinPress` draws.
 */
import { Camera, type CameraRef, Marker, Map as NativeMap } from "@maplibre/maplibre-react-native";
import { useImperativeHandle, useRef } from "react";
import { boundsOf, type MapViewProps, regionOf } from "./map-props";
import { PinPress } from "./pin-press";

const fill = { flex: 1 };

export function MapView(props: MapViewProps) {
  const { mapStyle, initialRegion, pins, ref, onPress, onPan, onRegionChange } = props;
  const camera = useRef<CameraRef>(null);
  // The camera is looked up at the time of the call, so `moveTo` does nothing while no camera is
  // mounted.
  useImperativeHandle(ref, () => ({
    moveTo: (region, duration) =>
      void camera.current?.setStop({ bounds: boundsOf(region), duration, easing: "ease" }),
  }));
  // `onPan` is limited to moves by the guest, so that `moveTo` doesn't trigger it. A marker
  // without `onPress` takes no pointer events, which leaves the tap to the map.
  return (
    <NativeMap
      compass
      compassPosition={{ top: 10, right: 0 }}
      logo={false}
      mapStyle={mapStyle as never}
      onPress={() => onPress?.()}
      onRegionDidChange={({ nativeEvent }) => onRegionChange?.(regionOf(nativeEvent.bounds))}
      onRegionWillChange={({ nativeEvent }) => nativeEvent.userInteraction && onPan?.()}
      style={fill}
      touchPitch={false}
    >
      <Camera ref={camera} initialViewState={{ bounds: boundsOf(initialRegion) }} />
      {pins.map((pin) => (
        <Marker
          key={pin.key}
          anchor={pin.anchor ?? "bottom"}
          id={pin.key}
          lngLat={[pin.longitude, pin.latitude]}
          pointerEvents={pin.onPress ? "auto" : "none"}
          style={{ zIndex: pin.order ?? 0 }}
        >
          <PinPress pin={pin} />
        </Marker>
      ))}
    </NativeMap>
  );
}
