import type { ReactNode, Ref } from "react";

/** A section of the map: its centre, and its height and width in degrees. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapPin {
  key: string;
  latitude: number;
  longitude: number;
  /** The part of the picture that is at the pin's position. The default is "bottom". */
  anchor?: "bottom" | "center";
  /** Pins with a higher number cover the others. */
  order?: number;
  /** The label for screen readers if the pin can be pressed. */
  label?: string;
  /** Without `onPress`, a tap on the pin counts as a tap on the map. */
  onPress?: () => void;
  picture: ReactNode;
}

export interface MapHandle {
  /** `duration` is in milliseconds. */
  moveTo(region: Region, duration?: number): void;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** The URL of the map's style, including the access key. */
  styleAddress: string | undefined;
  initialRegion: Region;
  pins: readonly MapPin[];
  onPress?: () => void;
  /** Called when the guest starts to move the map. */
  onPan?: () => void;
  /** Called when the map has stopped moving. */
  onRegionChange?: (region: Region) => void;
  /** Adds zoom buttons with this CSS class. Works only in browsers. */
  zoomButtons?: string;
}

export interface MapViewProps extends Omit<MapProps, "styleAddress"> {
  mapStyle: object;
}

/** West, south, east, north. */
export type Bounds = [number, number, number, number];

/** Web maps end before the poles. */
const clampLatitude = (latitude: number) => Math.max(-85, Math.min(85, latitude));

export function boundsOf(region: Region): Bounds {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    longitude - longitudeDelta / 2,
    clampLatitude(latitude - latitudeDelta / 2),
    longitude + longitudeDelta / 2,
    clampLatitude(latitude + latitudeDelta / 2),
  ];
}

export const regionOf = ([west, south, east, north]: Bounds): Region => ({
  latitude: (south + north) / 2,
  longitude: (west + east) / 2,
  latitudeDelta: north - south,
  longitudeDelta: east - west,
});
