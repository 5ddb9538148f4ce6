/** The largest (`mode` "max") or the smallest value of a field. Fails when there are no records. */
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

/** In degrees. */
const margin = 0.01;

/** The south-west and the north-east corner of a map that shows all points. */
export function getBounds(points: readonly Point[]): [southWest: Corner, northEast: Corner] {
  const edge = (mode: string, field: keyof Point) => getMinOrMax(points, mode, field);
  return [
    [edge("min", "longitude") - margin, edge("min", "latitude") - margin],
    [edge("max", "longitude") + margin, edge("max", "latitude") + margin],
  ];
}
