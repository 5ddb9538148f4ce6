import type { Feature, Point, Position } from "geojson";

/** A name on the map. */
export const label = (kind: string, name: string, coordinates: Position): Feature<Point> => ({
  type: "Feature",
  properties: { kind, name },
  geometry: { type: "Point", coordinates },
});
