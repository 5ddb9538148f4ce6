import type { Feature, Point, Position } from "geojson";

/** Returns a name on the map as a GeoJSON point. */
export const label = (kind: string, name: string, coordinates: Position): Feature<Point> => ({
  type: "Feature",
  properties: { kind, name },
  geometry: { type: "Point", coordinates },
});
