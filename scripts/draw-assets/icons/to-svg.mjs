/** Icons and logos as SVG, for pictures that show them. */

const paints = {
  s: (color) => `stroke="${color}" stroke-width="1.75"`,
  u: (color) => `stroke="${color}" stroke-width="0.6"`,
  f: (color) => `fill="${color}"`,
  t: (color) => `fill="${color}" fill-opacity="0.14"`,
};

/** Draws layers as `compose.mjs` writes them, fitted into a box. */
export function layersToSvg(
  text,
  { x = 0, y = 0, width = 24, height = width, color = "#000", against = "#fff", sharp = false },
) {
  const layers = text.split("|");
  // A first part that starts with a digit, such as "100 40", is the size of the viewBox and is
  // taken off before any layer is drawn.
  const box = /^\d/.test(layers[0]) ? layers.shift() : "24 24";
  const paths = layers.map((layer) => {
    if (layer[0] === "#") return `<path fill="${layer.slice(0, 7)}" d="${layer.slice(7)}"/>`;
    // The first letter picks the paint and the rest is the path. A capital S or F paints in
    // `against`, to stand out on shapes in `color`; any other letter outside `paints` throws here.
    const paint = paints[layer[0].toLowerCase()](/[SF]/.test(layer[0]) ? against : color);
    return `<path ${paint} d="${layer.slice(1)}"/>`;
  });
  const ends = sharp ? 'stroke-linecap="square"' : 'stroke-linecap="round" stroke-linejoin="round"';
  return `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${box}" fill="none" ${ends}>${paths.join("")}</svg>`;
}
