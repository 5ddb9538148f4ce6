/*
 * Builds flat artwork as SVG strings and carries it over to the things in a scene. Helpers such as
 * text, block, logo and code return pieces of SVG that callers join, later ones covering earlier
 * ones. rasterise turns the joined string into dots, and print stains a thing in the scene with
 * them. The logo cache is the one state that lasts between calls.
 */
import { Resvg } from "@resvg/resvg-js";
import { composeDrawing, composeLogo } from "../icons/compose.mjs";
import { familyOf, fontFile } from "../icons/letters.mjs";
import { layersToSvg } from "../icons/to-svg.mjs";

/** Flat artwork: what is printed on paper, cards and signs, and what a phone shows. */

const textFaces = ["jost/400Regular", "jost/500Medium", "jost/600SemiBold", "jost/700Bold"];

/** Draws SVG shapes into points of colour. */
export function rasterise(shapes, width, height, { scale = 1, faces = textFaces } = {}) {
  // The viewBox keeps the artwork in points while the image has scale times as many dots: 150 by
  // 95 at scale 3 gives 450 by 285. System fonts are off, so letters come from the listed faces
  // alone and don't depend on the machine.
  const image = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
      width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`,
    {
      font: {
        fontFiles: faces.map(fontFile),
        loadSystemFonts: false,
        defaultFontFamily: familyOf(faces[0]),
      },
    },
  ).render();
  return { width: image.width, height: image.height, pixels: image.pixels };
}

export const icon = (name, options) => layersToSvg(composeDrawing(name), options);

/**
 * Keyed by the brand object itself: a copy of a brand is composed again, and changes made to a
 * brand after its first logo don't show.
 */
const logos = new Map();
/** A brand's logo: kind is "mark", "wordmark" or "full". */
export function logo(brand, kind, options) {
  if (!logos.has(brand)) logos.set(brand, composeLogo(brand));
  return layersToSvg(logos.get(brand)[`logo ${kind}`], { sharp: brand.sharp, ...options });
}

export const text = (
  words,
  { x, y, size = 10, weight = 400, color = "#222", anchor = "middle", spacing = 0 },
) =>
  `<text x="${x}" y="${y}" font-family="Jost" font-size="${size}" font-weight="${weight}" fill="${color}"
    text-anchor="${anchor}" letter-spacing="${spacing}">${words}</text>`;

export const block = (x, y, width, height, color, radius = 0, extra = "") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}" ${extra}/>`;

/** A code that looks like one and leads nowhere. */
export function code({ x, y, size, color = "#1c1a18", chance }) {
  const cells = 25;
  const cell = size / cells;
  // An eye takes 7 by 7 cells, and one more is kept free around it. Within the grid that is 8 by 8
  // at each of three corners, which leaves 625 - 192 = 433 cells, each using one number from
  // chance.
  const inEye = (column, row) =>
    [
      [0, 0],
      [cells - 7, 0],
      [0, cells - 7],
    ].some(
      ([left, top]) => column >= left - 1 && column <= left + 7 && row >= top - 1 && row <= top + 7,
    );
  let path = "";
  for (let row = 0; row < cells; row++)
    for (let column = 0; column < cells; column++)
      if (!inEye(column, row) && chance.next() > 0.52)
        path += `M${x + column * cell} ${y + row * cell}h${cell}v${cell}h${-cell}z`;
  const eye = (column, row) => {
    const [left, top] = [x + column * cell, y + row * cell];
    return (
      block(left, top, 7 * cell, 7 * cell, color) +
      block(left + cell, top + cell, 5 * cell, 5 * cell, "#fff") +
      block(left + 2 * cell, top + 2 * cell, 3 * cell, 3 * cell, color)
    );
  };
  return `<path d="${path}" fill="${color}"/>${eye(0, 0)}${eye(cells - 7, 0)}${eye(0, cells - 7)}`;
}

/**
 * Turns a colour step of 0 to 255 into an amount of light for the scene's inks: 128 becomes about
 * 0.22, not 0.5.
 */
const bright = Float32Array.from({ length: 256 }, (_, step) => (step / 255) ** 2.2);

/**
 * Prints artwork on what lies on the table: `long` by `wide` points, its top edge up while `turn`
 * is 0. `glow` brightens it, as a lit screen.
 */
export function print(
  { scene },
  { x, y, turn = 0, long, wide, glow = 1, gloss },
  { width, height, pixels },
) {
  scene.stain({ x, y, turn, reach: long / 2, side: wide / 2 }, (ink, u, v) => {
    // The middle of the thing is u = 0, v = 0, so adding 0.5 counts from the artwork's left and
    // top edges. A point right on the far edge gives column = width and is dropped by the check
    // below.
    const column = Math.floor((u / long + 0.5) * width);
    const row = Math.floor((v / wide + 0.5) * height);
    if (column < 0 || row < 0 || column >= width || row >= height) return;
    const at = (row * width + column) * 4;
    const alpha = pixels[at + 3] / 255;
    // Leaves the ink and its gloss untouched where nothing is printed, and keeps the divisions by
    // alpha below from dividing by zero.
    if (!alpha) return;
    // The artwork's colours come multiplied by their alpha.
    ink.red =
      ink.red * (1 - alpha) + bright[Math.min(255, Math.round(pixels[at] / alpha))] * alpha * glow;
    ink.green =
      ink.green * (1 - alpha) +
      bright[Math.min(255, Math.round(pixels[at + 1] / alpha))] * alpha * glow;
    ink.blue =
      ink.blue * (1 - alpha) +
      bright[Math.min(255, Math.round(pixels[at + 2] / alpha))] * alpha * glow;
    if (gloss !== undefined) ink.gloss = gloss;
  });
}
