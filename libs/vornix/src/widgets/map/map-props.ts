import type { ReactNode, Ref } from "react";

/** A piece of the map: its middle, and how many degrees it is high and wide. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

/** Something that stands on the map. */
export interface MapPin {
  key: string;
  latitude: number;
  longitude: number;
  /** Its lower edge, or its middle, lies on the place. */
  anchor?: "bottom" | "center";
  /** Pins with a higher number cover the others. */
  order?: number;
  /** What a screen reader says of it. */
  label?: string;
  /** Without it, a tap goes to the map. */
  onPress?: () => void;
  picture: ReactNode;
}

export interface MapHandle {
  /** Takes so many milliseconds; in a browser it flies there at a pace of its own without them. */
  moveTo(region: Region, duration?: number): void;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** Where the map service describes how the map looks, with the key that it asks for. */
  styleAddress: string | undefined;
  initialRegion: Region;
  pins: readonly MapPin[];
  onPress?: () => void;
  /** The guest begins to move the map. */
  onPan?: () => void;
  /** The map has come to rest, whoever moved it. */
  onRegionChange?: (region: Region) => void;
  /** The style class of the buttons that zoom, which only a browser shows. */
  zoomButtons?: string;
}

export interface MapViewProps extends Omit<MapProps, "styleAddress"> {
  mapStyle: object;
}

/** West, south, east, north. */
export type Bounds = [number, number, number, number];

/** The poles are out of reach. */
const readable = (latitude: number) => Math.max(-85, Math.min(85, latitude));

export function boundsOf(region: Region): Bounds {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    longitude - longitudeDelta / 2,
    readable(latitude - latitudeDelta / 2),
    longitude + longitudeDelta / 2,
    readable(latitude + latitudeDelta / 2),
  ];
}

export const regionOf = ([west, south, east, north]: Bounds): Region => ({
  latitude: (south + north) / 2,
  longitude: (west + east) / 2,
  latitudeDelta: north - south,
  longitudeDelta: east - west,
});
