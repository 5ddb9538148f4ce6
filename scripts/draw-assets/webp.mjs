import sharp from "sharp";

/**
 * Writes what guests wait for and no phone packs, in a quarter of a PNG's size: pictures of food,
 * and the photographs of the web site.
 */
export const encodeWebp = (bytes, width, height) =>
  sharp(bytes, { raw: { width, height, channels: 4 } })
    .webp({ quality: 70, effort: 5 })
    .toBuffer();
