/*
 * Turns one job, a named entry of one of five tables, into the bytes of a picture file. An entry
 * with `art` is flat SVG, rasterised and written as PNG; any other draws a relief into a scene,
 * which is shaded and then encoded as WebP or PNG. The picture's name seeds its chance.
 */
import { brands } from "../brands.mjs";
import { encodeFullPng, encodePng } from "../png.mjs";
import { seeded } from "../relief/random.mjs";
import { Scene } from "../relief/scene.mjs";
import { shade } from "../relief/shade.mjs";
import { sitePictures } from "../site/site-pictures.mjs";
import { encodeWebp } from "../webp.mjs";
import { appPictures, commonPictures, menuPictures, pictureTable } from "./picture-table.mjs";
import { rasterise } from "./print.mjs";

const tables = {
  brand: pictureTable,
  common: commonPictures,
  app: appPictures,
  menu: menuPictures,
  site: sitePictures,
};

export function drawPicture({ name, code, table, file, colorsOf = code }) {
  const { size, scale = 3, scene: draw, art, zoom = 1, view, fine } = tables[table][name];
  const brand = { code, ...brands[code], colors: brands[colorsOf].colors };
  const [width, height] = size.map((points) => points * scale);
  if (art) {
    const [across, down] = view ? [view, view] : size;
    // With `view`, the art is laid out on a square of that many units and scaled to the width: 48
    // points at scale 3 with a view of 100 give 144 / 100 = 1.44.
    const { pixels } = rasterise(art(brand), across, down, { scale: width / across });
    return encodePng(plainAlpha(pixels), width, height, { dither: 0 });
  }
  const scene = new Scene(width, height, fine ? 3 : undefined);
  scene.frame.scale = scale * zoom;
  draw({ scene, chance: seeded(name), serving: "plate" }, brand);
  if (file.endsWith(".webp")) return encodeWebp(shade(scene), width, height);
  return fine
    ? encodeFullPng(shade(scene, { smooth: true }), width, height)
    : encodePng(shade(scene), width, height);
}

/** The renderer gives colours multiplied by their alpha; a PNG keeps them apart. */
function plainAlpha(pixels) {
  for (let at = 0; at < pixels.length; at += 4) {
    // Both forms agree at these two alphas, and skipping 0 avoids a division by zero. Otherwise 64
    // at alpha 128 becomes 128.
    const alpha = pixels[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = 0; channel < 3; channel++)
      pixels[at + channel] = Math.min(255, Math.round((pixels[at + channel] * 255) / alpha));
  }
  return pixels;
}
