const road = (kind: string, color: string, minzoom: number, widths: [number, number][]) => ({
  id: kind,
  type: "line",
  source: "map",
  "source-layer": "roads",
  minzoom,
  filter: ["==", "kind", kind],
  layout: { "line-cap": "round" },
  paint: {
    "line-color": color,
    "line-width": ["interpolate", ["linear"], ["zoom"], ...widths.flat()],
  },
});

const names = (kind: string, minzoom: number, maxzoom: number, look: object) => ({
  id: `${kind}-names`,
  type: "symbol",
  source: "map",
  "source-layer": "labels",
  minzoom,
  maxzoom,
  filter: ["==", "kind", kind],
  layout: { "text-field": "{name}", "text-font": ["sans-serif"], "text-size": 13, ...look },
  paint: { "text-color": "#5f5b52", "text-halo-color": "#ffffff", "text-halo-width": 1.5 },
});

/** Returns the style of the map in MapLibre's format. */
export const mapStyle = (origin: string) => ({
  version: 8,
  name: "Sandbox streets",
  sources: {
    map: { type: "vector", tiles: [`${origin}/map/streets/tiles/{z}/{x}/{y}`], maxzoom: 14 },
  },
  layers: [
    { id: "sea", type: "background", paint: { "background-color": "#bcd8e6" } },
    ...[
      ["land", "land", "#f3f0e8"],
      ["park", "areas", "#d3e5c4"],
      ["water", "areas", "#bcd8e6"],
    ].map(([id, layer, color]) => ({
      id,
      type: "fill",
      source: "map",
      "source-layer": layer,
      ...(layer === "areas" && { filter: ["==", "kind", id] }),
      paint: { "fill-color": color },
    })),
    {
      id: "borders",
      type: "line",
      source: "map",
      "source-layer": "borders",
      paint: { "line-color": "#c9c2b4", "line-width": 1, "line-dasharray": [3, 2] },
    },
    road("street", "#ffffff", 12, [
      [12, 0.6],
      [14, 2.5],
      [17, 12],
    ]),
    road("avenue", "#ffffff", 9, [
      [9, 0.6],
      [12, 2.2],
      [14, 5],
      [17, 20],
    ]),
    road("highway", "#f3cf83", 4, [
      [4, 0.6],
      [8, 1.6],
      [12, 4],
      [15, 10],
    ]),
    names("state", 3, 7, {
      "text-letter-spacing": 0.08,
      "text-transform": "uppercase",
      "text-size": 10,
    }),
    names("town", 6, 15, {}),
  ],
});
