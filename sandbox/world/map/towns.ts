/*
 * Generates roads, parks and water for each place, plus highways that link neighboring places, all
 * as GeoJSON features. A town is laid out on a flat grid around its place, then tilted and
 * converted to longitude and latitude. Its random numbers come from one generator that is seeded
 * by the place's position. The kind of each feature is kept in its properties.
 */
import type { Feature, LineString, Polygon, Position } from "geojson";
import { createRandom } from "../../frame/random";
import { type Place, places } from "../places";

/* Draws made-up towns around the restaurants. */

type Road = "highway" | "avenue" | "street";

const road = (kind: Road, coordinates: Position[]): Feature<LineString> => ({
  type: "Feature",
  properties: { kind },
  geometry: { type: "LineString", coordinates },
});

/** The street grids. `step` and `reach` are in degrees of latitude. */
const grids = [
  { kind: "avenue", step: 0.011, reach: 0.11 },
  { kind: "street", step: 0.0026, reach: 0.036 },
] as const;

function drawTown(place: Place) {
  // A place at -81.4, 28.5 gives the seed 2319900. All draws below share this generator, so adding
  // or moving one changes whatever is drawn after it.
  const random = createRandom(Math.round(Math.abs(place.longitude * place.latitude) * 1000));
  const tilt = (random() - 0.5) * 0.5;
  // A degree of longitude gets shorter away from the equator. Dividing by this factor keeps the
  // grid square; at latitude 60 it is 0.5, so offsets in longitude double.
  const narrowing = Math.cos((place.latitude * Math.PI) / 180);
  /** Converts a position on the town's grid to longitude and latitude. */
  const at = (x: number, y: number): Position => [
    place.longitude + (x * Math.cos(tilt) - y * Math.sin(tilt)) / narrowing,
    place.latitude + x * Math.sin(tilt) + y * Math.cos(tilt),
  ];
  // Avenues get 0.22 / 0.011 = 20 lines and streets 28, each drawn once in both directions.
  const roads = grids.flatMap(({ kind, step, reach }) =>
    Array.from({ length: Math.round((2 * reach) / step) }, (_, index) => {
      // Shifts a line by at most a fifth of a step, so neighbors can't cross or swap places.
      const line = -reach + (index + (random() - 0.5) * 0.4) * step;
      // Roads end at 75 to 100 percent of the reach, which gives the town a ragged edge.
      const [start, end] = [reach * (0.75 + random() / 4), reach * (0.75 + random() / 4)];
      return [
        road(kind, [at(line, -start), at(line, end)]),
        road(kind, [at(-start, line), at(end, line)]),
      ];
    }).flat(),
  );
  const area = (kind: string, size: number): Feature<Polygon> => {
    const [x, y] = [(random() - 0.5) * 0.09, (random() - 0.5) * 0.09];
    const isRound = kind === "water";
    const count = isRound ? 18 : 4;
    // Water gets 18 corners at uneven distances. A park gets four, and the half step in the angle
    // makes it a rectangle along the grid instead of a diamond.
    const corners = Array.from({ length: count }, (_, index) => {
      const angle = ((index + 0.5) / count) * 2 * Math.PI;
      const radius = size * (isRound ? 0.7 + random() * 0.3 : 1);
      return at(x + Math.cos(angle) * radius * 1.4, y + Math.sin(angle) * radius);
    });
    // A GeoJSON ring has to end with the position it starts with.
    const geometry = { type: "Polygon" as const, coordinates: [[...corners, corners[0]]] };
    return { type: "Feature", properties: { kind }, geometry };
  };
  const areas = [0.006, 0.004, 0.009, 0.005].map((size) => area("park", size));
  return { roads, areas: [...areas, area("water", 0.006), area("water", 0.004)] };
}

/** Draws slightly curved highways from each town to the two nearest ones. */
function drawHighways() {
  const distance = (a: Place, b: Place) =>
    Math.hypot(a.longitude - b.longitude, a.latitude - b.latitude);
  // The nearest entry is the town itself, at distance 0, so the slice skips it. Putting the
  // western town first makes A to B and B to A the same pair.
  const pairs = places.flatMap((from) =>
    [...places]
      .sort((a, b) => distance(from, a) - distance(from, b))
      .slice(1, 3)
      .map((to) => [from, to].sort((a, b) => a.longitude - b.longitude)),
  );
  // Two towns that choose each other produce the same key, so their highway is drawn once.
  const once = new Map(pairs.map((pair) => [pair.map(({ name }) => name).join(), pair]));
  return [...once.values()].map(([from, to]) => {
    const [dx, dy] = [to.longitude - from.longitude, to.latitude - from.latitude];
    const bend = Array.from({ length: 41 }, (_, index) => {
      const along = index / 40;
      // The sine is 0 at both ends, so the curve starts and ends without a shift. Halfway, the
      // shift is about 6 percent of the distance.
      const aside = Math.sin(along * Math.PI) * (0.06 + Math.sin(along * 19) * 0.015);
      // Moves the point at a right angle to the straight line, along (-dy, dx). The small
      // constants keep the highway from running exactly through the places.
      return [
        from.longitude + 0.008 + dx * along - dy * aside,
        from.latitude - 0.003 + dy * along + dx * aside,
      ];
    });
    return road("highway", bend);
  });
}

export function drawTowns() {
  const towns = places.map(drawTown);
  return {
    roads: [...drawHighways(), ...towns.flatMap(({ roads }) => roads)],
    areas: towns.flatMap(({ areas }) => areas),
  };
}
