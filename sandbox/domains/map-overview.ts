import type { MultiLineString, MultiPolygon, Polygon, Position } from "geojson";
import { drawBorders, drawLand } from "../world/map/country";

interface Pin {
  label: string;
  color: string;
  /** `x` and `y` are the position in the projection of web maps, from 0 to 1. */
  x: number;
  y: number;
}

const across = (longitude: number) => longitude / 360 + 0.5;
const down = (latitude: number) =>
  0.5 - Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360)) / (2 * Math.PI);

const pinPattern = /pin-l(?:-(\w+))?\+(\w{6})\((-?[\d.]+),(-?[\d.]+)\)/g;

const readPins = (view: string): Pin[] =>
  [...view.matchAll(pinPattern)].map(([, label = "", color, longitude, latitude]) => ({
    label,
    color,
    x: across(Number(longitude)),
    y: down(Number(latitude)),
  }));

/** Space to leave between the pins and the picture's edges, in pixels. */
const ROOM = 60;

/** Returns the picture's center, and the width of the whole world in pixels. */
function lookAt(view: string, pins: readonly Pin[], width: number, height: number) {
  const [, longitude, latitude, zoom] = /(-?[\d.]+),(-?[\d.]+),([\d.]+)\/\d/.exec(view) ?? [];
  if (zoom) {
    const middle = [across(Number(longitude)), down(Number(latitude))];
    return { middle, size: 512 * 2 ** Number(zoom) };
  }
  const [west, east] = [Math.min, Math.max].map((most) => most(...pins.map(({ x }) => x)));
  const [north, south] = [Math.min, Math.max].map((most) => most(...pins.map(({ y }) => y)));
  const scaleFor = (room: number, span: number) => Math.max(room - 2 * ROOM, 10) / (span || 1e-6);
  const size = Math.min(scaleFor(width, east - west), scaleFor(height, south - north), 2e6);
  return { middle: [(west + east) / 2, (north + south) / 2], size };
}

/** Draws a static map with borders and pins. */
export function drawOverview(view: string) {
  const [, width = 768, height = 300] = (/(\d+)[\d.]*x(\d+)[\d.]*(?:@2x)?$/.exec(view) ?? []).map(
    Number,
  );
  const pins = readPins(view);
  const { middle, size } = lookAt(view, pins, width, height);
  const place = (x: number, y: number) =>
    [(x - middle[0]) * size + width / 2, (y - middle[1]) * size + height / 2].map(Math.round);

  function line(points: readonly Position[], end = "") {
    const drawn = points.map(([longitude, latitude]) =>
      place(across(longitude), down(Math.max(-85, Math.min(85, latitude)))).join(" "),
    );
    return `M${drawn.filter((point, index) => point !== drawn[index - 1]).join("L")}${end}`;
  }
  const land = drawLand()
    .flatMap(({ geometry }) => {
      const shape = geometry as Polygon | MultiPolygon;
      return shape.type === "Polygon" ? [shape.coordinates] : shape.coordinates;
    })
    .flatMap((rings) => rings.map((ring) => line(ring, "Z")));
  const borders = drawBorders().flatMap(({ geometry }) =>
    (geometry as MultiLineString).coordinates.map((points) => line(points)),
  );
  const marks = pins.map(({ label, color, x, y }) => {
    const [left, top] = place(x, y);
    return `<g transform="translate(${left} ${top})"><path d="M0 0C-4-12-15-17-15-29a15 15 0 1 1 30 0C15-17 4-12 0 0Z" fill="#${color}" stroke="#fff"/><text y="-24" text-anchor="middle" font-family="sans-serif" font-size="14" fill="#fff">${label}</text></g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect width="100%" height="100%" fill="#bcd8e6"/>
<path d="${land.join("")}" fill="#f3f0e8" fill-rule="evenodd"/>
<path d="${borders.join("")}" fill="none" stroke="#c9c2b4"/>
${marks.join("")}
</svg>`;
}
