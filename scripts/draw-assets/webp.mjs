import sharp from "sharp";

/** Writes what guests look at hungrily, and wait for: pictures of food, in a quarter of a PNG's size. */
export const encodeWebp = (bytes, width, height) =>
  sharp(bytes, { raw: { width, height, channels: 4 } })
    .webp({ quality: 70, effort: 5 })
    .toBuffer();
