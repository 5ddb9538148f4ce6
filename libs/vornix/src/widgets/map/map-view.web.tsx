/*
 * Draws the same map in browsers, where the library works on page elements outside React. An
 * effect creates the map and puts it into state; only then are pins and zoom buttons added. The
 * map's listeners are registered once and read the current props through `latest`, so new
 * callbacks don't require a new map.
 */
import "maplibre-gl/dist/maplibre-gl.css";
import {
  Map as BrowserMap,
  LngLatBounds,
  Marker,
  NavigationControl,
  setWorkerUrl,
} from "maplibre-gl";
import workerUrl from "maplibre-gl/dist/maplibre-gl-worker.mjs?url";
import { memo, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { useLatest } from "vornix/ui/elements/use-latest";
import { type Bounds, boundsOf, type MapPin, type MapViewProps, regionOf } from "./map-props";
import { PinPress } from "./pin-press";

// Must run before the first map is created, as the library starts its worker from this address.
setWorkerUrl(workerUrl);

/**
 * Markers lie inside the map's container, so a click on one also reaches the map. This test keeps
 * it from counting as a tap on the map.
 */
const isOnPin = ({ target }: Event) => (target as Element).closest(".maplibregl-marker") !== null;

export function MapView(props: MapViewProps) {
  const { mapStyle, initialRegion, pins, ref } = props;
  const frame = useRef<HTMLDivElement>(null);
  const latest = useLatest(props);
  const [map, setMap] = useState<BrowserMap>();
  const [failure, setFailure] = useState<unknown>();
  // Throwing while rendering hands the failure to the nearest error boundary. In `InteractiveMap`
  // that one leaves the area empty.
  if (failure) throw failure;

  // biome-ignore lint/correctness/useExhaustiveDependencies: `initialRegion` is read only once
  useEffect(() => {
    if (!frame.current) return;
    let created: BrowserMap;
    try {
      created = new BrowserMap({
        container: frame.current,
        style: mapStyle as never,
        bounds: boundsOf(initialRegion),
        attributionControl: { compact: true },
        dragRotate: false,
        pitchWithRotate: false,
      });
    } catch (reason) {
      setFailure(reason);
      return;
    }
    created.touchZoomRotate.disableRotation();
    created.on("click", (event) => {
      if (!isOnPin(event.originalEvent)) latest.current.onPress?.();
    });
    // Only moves that come from the guest's input carry an `originalEvent`; those started by
    // `moveTo` don't.
    created.on("movestart", (event) => event.originalEvent && latest.current.onPan?.());
    created.on("moveend", () => {
      // Flattens `[[west, south], [east, north]]` into the order of `Bounds`. For example, [[-118,
      // 23.5], [-78, 48.5]] becomes the centre 36, -98 with deltas 25 and 40.
      const bounds = created.getBounds().toArray().flat() as Bounds;
      latest.current.onRegionChange?.(regionOf(bounds));
    });
    setMap(created);
    return () => created.remove();
  }, [mapStyle, latest]);

  useImperativeHandle(
    ref,
    () => ({
      moveTo: (region, duration) =>
        map?.fitBounds(
          LngLatBounds.convert(boundsOf(region)),
          duration === undefined ? { speed: 1.4 } : { duration, linear: true },
        ),
    }),
    [map],
  );
  useZoomButtons(map, props.zoomButtons);
  return (
    <div ref={frame} style={{ position: "absolute", inset: 0 }}>
      {map && pins.map((pin) => <Pin key={pin.key} map={map} pin={pin} />)}
    </div>
  );
}

function useZoomButtons(map: BrowserMap | undefined, className: string | undefined) {
  useEffect(() => {
    if (!map || !className) return;
    const buttons = new NavigationControl({ showCompass: false });
    map.addControl(buttons, "bottom-right");
    // The buttons exist in the page only after `addControl`. Their group is found through the
    // zoom-in button, its child.
    const [element] = map.getContainer().getElementsByClassName("maplibregl-ctrl-zoom-in");
    const group = element.parentElement as HTMLElement;
    group.classList.add(className);
    group.style.margin = "0 28px 28px 0";
    return () => void map.removeControl(buttons);
  }, [map, className]);
}

const Pin = memo(function Pin({ map, pin }: { map: BrowserMap; pin: MapPin }) {
  const { anchor = "bottom", latitude, longitude, order = 0, onPress } = pin;
  // Created once per pin. The marker positions this element and React draws into it, so a pin that
  // moves gets a new marker but keeps its content and state.
  const [element] = useState(() => document.createElement("div"));
  useEffect(() => {
    const marker = new Marker({ element, anchor }).setLngLat([longitude, latitude]).addTo(map);
    return () => void marker.remove();
  }, [map, element, anchor, latitude, longitude]);
  // Runs before the browser paints, so a pin doesn't appear with the wrong stacking. With "none",
  // clicks go through to the map and count as taps on it.
  useLayoutEffect(() => {
    element.style.zIndex = String(order);
    element.style.pointerEvents = onPress ? "auto" : "none";
  }, [element, order, onPress]);
  return createPortal(<PinPress pin={pin} />, element);
});
