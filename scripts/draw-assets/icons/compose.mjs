import { readFileSync } from "node:fs";
import { join } from "node:path";
import { iconTable } from "./icon-table.mjs";
import { letters } from "./letters.mjs";
import { ownDrawings } from "./own-drawings.mjs";
import { boxOf, place, readPath, shapePath, writePath } from "./paths.mjs";

/**
 * Turns the icon table into layers of paths. A layer is a paint and a path:
 *   s, f   stroke or fill in the icon's colour     S, F   in the colour that stands out from it
 *   u      a fine stroke, for large drawings       t      a pale tint of the icon's colour
 *   #rrggbb  a fill in that very colour
 */
const lucide = join(import.meta.dirname, "../../../node_modules/lucide-static/icons");

/** The shapes of a Lucide icon or of one of our own, as layers. */
function shapesOf(name) {
  const own = ownDrawings[name];
  if (own)
    return (own.layers ?? own).map((layer) =>
      typeof layer === "string" ? ["s", readPath(layer)] : [layer[0], readPath(layer[1])],
    );
  const drawing = readFileSync(join(lucide, `${name}.svg`), "utf8");
  return [...drawing.matchAll(/<(path|circle|ellipse|rect|line|polyline|polygon) ([^>]*)\/>/g)].map(
    ([, tag, text]) => {
      const attributes = Object.fromEntries(
        [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map((match) => match.slice(1)),
      );
      return ["s", shapePath(tag, attributes)];
    },
  );
}

const area = ({ left, right, top, bottom }) => (right - left) * (bottom - top);
const holds = (outer, inner) =>
  inner.left >= outer.left &&
  inner.right <= outer.right &&
  inner.top >= outer.top &&
  inner.bottom <= outer.bottom;

/** Fills the largest shape; what lies inside it shows in the other colour. */
function solid(name) {
  const shapes = shapesOf(name).map(([, path]) => ({ path, box: boxOf(path) }));
  const body = shapes.reduce((largest, shape) =>
    area(shape.box) > area(largest.box) ? shape : largest,
  );
  const isClosed = ({ path }) => path.at(-1)[0] === "Z";
  const inner = shapes.filter((shape) => shape !== body && holds(body.box, shape.box));
  const outer = shapes.filter((shape) => shape !== body && !inner.includes(shape));
  return [
    ["f", body.path],
    ["s", body.path],
    ...outer.flatMap(({ path }) => [
      ["f", path],
      ["s", path],
    ]),
    ...inner.map((shape) => [isClosed(shape) ? "F" : "S", shape.path]),
  ];
}

const circle = (radius) =>
  readPath(
    `M${12 - radius} 12a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`,
  );
const shrink = (path, scale) => place(path, { scale, x: 12 * (1 - scale), y: 12 * (1 - scale) });

const manners = {
  solid,
  disc: (name) => [
    ["f", circle(11)],
    ...shapesOf(name).map(([paint, path]) => [paint === "f" ? "F" : "S", shrink(path, 0.58)]),
  ],
  spot: (name) => [
    ["t", circle(12)],
    ...shapesOf(name)
      .map(([, path]) => [path.at(-1)[0] === "Z" ? "F" : "", shrink(path, 0.6)])
      .filter(([paint]) => paint),
    ...shapesOf(name).map(([, path]) => ["u", shrink(path, 0.6)]),
    [
      "f",
      readPath(
        "M19.6 4.600a.7.7 0 1 0 1.4 0a.7.7 0 1 0-1.4 0zM2.8 17.600a.5.5 0 1 0 1 0a.5.5 0 1 0-1 0z",
      ),
    ],
  ],
};

const centred = (path, x, y) => {
  const { left, right, top, bottom } = boxOf(path);
  return place(path, { x: x - (left + right) / 2, y: y - (top + bottom) / 2 });
};

/** Drawings that take words of their own. */
const written = {
  "pay-card": (label, color) => {
    const text = letters(label.replace("-", " "), {
      size: label.length > 4 ? 7.2 : 9,
      spacing: 0.03,
    });
    return {
      box: [32, 22],
      layers: [
        [
          color,
          readPath("M3 0H29A3 3 0 0 1 32 3V19A3 3 0 0 1 29 22H3A3 3 0 0 1 0 19V3A3 3 0 0 1 3 0Z"),
        ],
        ["#ffffff", centred(text, 16, 12.4)],
        ["#ffffff", readPath("M4 3.400H9V4.600H4Z")],
      ],
    };
  },
  "round-letter": (letter, color) => ({
    layers: [
      [color, circle(11)],
      ["#ffffff", centred(letters(letter, { size: 15, face: "jost/600SemiBold" }), 12, 12)],
    ],
  }),
  letters: (label, color) => {
    const text = letters(label, { size: 20, face: "jost/600SemiBold" });
    return { box: [72, 24], layers: [[color, centred(text, 36, 12)]] };
  },
  "or-circle": () => ({
    layers: [
      ["s", circle(11)],
      ["f", centred(letters("OR", { size: 9 }), 12, 12)],
    ],
  }),
  "like-banner": () => ({
    box: [100, 100],
    layers: [
      ["f", readPath("M0 46 46 0H84L0 84Z")],
      [
        "F",
        place(centred(letters("YOU MIGHT LIKE", { size: 9.6, spacing: 0.04 }), 0, 0), {
          x: 32.6,
          y: 32.6,
          turn: -45,
        }),
      ],
    ],
  }),
};

function compose(drawing) {
  const [manner, name, ...rest] = drawing.split(" ");
  if (written[manner]) return written[manner](name, ...rest);
  if (name) return { layers: manners[manner](name) };
  return { box: ownDrawings[manner]?.box, layers: shapesOf(manner) };
}

/** Neighbouring layers of one paint become one path; fills may not, where they lie on each other. */
function pack({ box, layers }, steps) {
  const parts = [];
  for (const [paint, path] of layers) {
    const last = parts.at(-1);
    if (last?.paint === paint && "sSu".includes(paint)) last.path += writePath(path, steps);
    else parts.push({ paint, path: writePath(path, steps) });
  }
  const text = parts.map(({ paint, path }) => paint + path).join("|");
  return box ? `${box.join(" ")}|${text}` : text;
}

export const composeDrawing = (drawing) => pack(compose(drawing));

/** The layers of every drawing that the table names, but for the logos: those are each brand's own. */
export function composeIcons() {
  const drawings = {};
  for (const icons of Object.values(iconTable))
    for (const drawing of Object.values(icons))
      if (!drawing.startsWith("logo ")) drawings[drawing] ??= composeDrawing(drawing);
  return drawings;
}

/** A brand's logo as a mark, as a line of letters, and as both. */
export function composeLogo({ name, logo }) {
  const mark = shapesOf(logo.mark);
  const text = letters(logo.capitals ? name.toUpperCase() : name, {
    face: logo.face,
    spacing: logo.spacing,
    size: 30,
  });
  const { left, right, top, bottom } = boxOf(text);
  const width = right - left;
  const height = bottom - top;
  const stack = (scale, gap) => {
    const side = 24 * scale;
    return {
      box: [Math.ceil(width), Math.ceil(side + gap + height)],
      layers: [
        ...mark.map(([paint, path]) => [paint, place(path, { scale, x: (width - side) / 2 })]),
        ["f", place(text, { x: -left, y: side + gap - top })],
      ],
    };
  };
  const line = {
    box: [Math.ceil(width), Math.ceil(height)],
    layers: [["f", place(text, { x: -left, y: -top })]],
  };
  return {
    "logo mark": pack({ layers: mark }),
    "logo wordmark": pack(logo.stacked ? stack(width / height > 5 ? 1.3 : 1.7, 5) : line, 10),
    "logo full": pack(stack(1.6, 6), 10),
  };
}
