import { GeoJSONVT } from "@maplibre/geojson-vt";
import { fromGeojsonVt } from "@maplibre/vt-pbf";
import type { Feature } from "geojson";
import { drawBorders, drawLabels, drawLand } from "./country";
import { drawTowns } from "./towns";

/** Returns a layer that can be read tile by tile. */
const cut = (features: Feature[]) =>
  new GeoJSONVT({ type: "FeatureCollection", features }, { maxZoom: 14, buffer: 128 });

let layers: Record<string, GeoJSONVT> | undefined;

function drawLayers() {
  const { roads, areas } = drawTowns();
  return {
    land: cut(drawLand()),
    areas: cut(areas),
    borders: cut(drawBorders()),
    roads: cut(roads),
    labels: cut(drawLabels()),
  };
}

/**
 * Returns a vector tile by its zoom, column and row ("4/3/6"). Each character of the result is one
 * byte.
 */
export function drawTile(place: string): string {
  const [zoom, x, y] = place.split("/").map(Number);
  layers ??= drawLayers();
  const found = Object.entries(layers).flatMap(([name, layer]) => {
    const tile = layer.getTile(zoom, x, y);
    return tile ? [[name, tile]] : [];
  });
  return Buffer.from(
    fromGeojsonVt(Object.fromEntries(found), { version: 2, extent: 4096 }),
  ).toString("latin1");
}
