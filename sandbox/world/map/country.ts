/*
 * Turns two bundled atlases into GeoJSON for the map's land, borders and labels. The world atlas
 * supplies the land and the country borders, and the states atlas the state borders and names.
 * Towns are labeled from the list of places. Coordinates are longitude first, then latitude.
 */
import type { Feature, MultiLineString, MultiPolygon, Polygon, Position } from "geojson";
import { feature, mesh } from "topojson-client";
import type { GeometryCollection, Topology } from "topojson-specification";
import statesAtlas from "us-atlas/states-10m.json";
import worldAtlas from "world-atlas/countries-50m.json";
import { places } from "../places";
import { label } from "./label";

type Shapes = Topology<Record<string, GeometryCollection<{ name: string }>>>;

const states = statesAtlas as unknown as Shapes;
const world = worldAtlas as unknown as Shapes;

/** Returns the land areas of the world. */
export const drawLand = (): Feature<MultiPolygon>[] =>
  (feature(world, world.objects.land).features as Feature<MultiPolygon>[]).map((land) => {
    // Runs on each ring of each polygon separately, so every ring starts from its own first
    // longitude.
    const coordinates = land.geometry.coordinates.map((island) => island.map(unwrapLongitudes));
    return { ...land, geometry: { type: "MultiPolygon", coordinates } };
  });

/**
 * Continues a coast beyond longitude 180. Jumping to -180 would draw a line across the whole map.
 */
function unwrapLongitudes(coast: Position[]): Position[] {
  let [[last]] = coast;
  return coast.map(([longitude, latitude]) => {
    // Adds the whole turns that bring the point closest to the previous one. After 179, a
    // longitude of -179 gives Math.round(358 / 360) = 1 and becomes 181.
    last = longitude + 360 * Math.round((last - longitude) / 360);
    return [last, latitude];
  });
}

/** Returns the borders between states and between countries, without the coasts. */
export const drawBorders = (): Feature<MultiLineString>[] =>
  [
    mesh(states, states.objects.states, isBetween),
    mesh(world, world.objects.countries, isBetween),
  ].map((geometry) => ({ type: "Feature", properties: {}, geometry }));
/**
 * For a line that belongs to a single shape, mesh passes that shape twice. Requiring two different
 * shapes therefore drops the coasts.
 */
const isBetween = (a: object, b: object) => a !== b;

export function drawLabels() {
  const shapes = feature(states, states.objects.states).features as Feature<
    Polygon | MultiPolygon,
    { name: string }
  >[];
  // Town labels sit slightly southwest of the place itself, by about a hundredth of a degree.
  return [
    ...shapes.map(({ geometry, properties }) => label("state", properties.name, middle(geometry))),
    ...places.map(({ city, longitude, latitude }) =>
      label("town", city, [longitude - 0.012, latitude - 0.009]),
    ),
  ];
}

/** Returns the center of the part whose outline has the most points. */
function middle(shape: Polygon | MultiPolygon): Position {
  const parts = shape.type === "Polygon" ? [shape.coordinates] : shape.coordinates;
  // Sorts a copy, then takes the outer ring of the first part. Small islands thus don't pull a
  // state's label away from its main land.
  const [outline] = [...parts].sort((a, b) => b[0].length - a[0].length)[0];
  // Halfway between the extremes, not an average of the points: -124 and -114 give -119, however
  // many points lie on either side.
  const between = (axis: 0 | 1) => {
    const values = outline.map((point) => point[axis]);
    return (Math.min(...values) + Math.max(...values)) / 2;
  };
  return [between(0), between(1)];
}
