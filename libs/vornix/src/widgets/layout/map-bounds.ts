/** Returns the largest value of a field if `mode` is "max", else the smallest. */
export function getMinOrMax<Field extends string>(
  records: readonly Record<Field, number>[],
  mode: string,
  field: Field,
): number {
  const values = records.map((record) => record[field]);
  return values.reduce((a, b) => (mode === "max" ? Math.max(a, b) : Math.min(a, b)));
}

interface Point {
  latitude: number;
  longitude: number;
}
type Corner = [longitude: number, latitude: number];

/** The margin around the points, in degrees. */
const margin = 0.01;

/** Returns the corners of a map that shows all points and a margin. */
export function getBounds(points: readonly Point[]): [southWest: Corner, northEast: Corner] {
  const edge = (mode: string, field: keyof Point) => getMinOrMax(points, mode, field);
  return [
    [edge("min", "longitude") - margin, edge("min", "latitude") - margin],
    [edge("max", "longitude") + margin, edge("max", "latitude") + margin],
  ];
}
