/*
 * Checks the PNG encoders by a round trip: raw pixels are encoded, drawn by resvg through an SVG
 * that holds the file, and compared as bytes. One test demands exact colours from both encoders,
 * the other looks at how the palette encoder treats alpha.
 */
import { Resvg } from "@resvg/resvg-js";
import { expect, test } from "vitest";

type Encode = (bytes: Buffer, width: number, height: number) => Buffer;
const { encodePng, encodeFullPng } = (await import(`${import.meta.dirname}/png.mjs`)) as Record<
  "encodePng" | "encodeFullPng",
  Encode
>;

/** Reads a picture back with another decoder than our own. */
function decode(png: Buffer, width: number, height: number) {
  const source = `data:image/png;base64,${png.toString("base64")}`;
  const picture = `<image width="${width}" height="${height}" href="${source}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${picture}</svg>`;
  return Buffer.from(new Resvg(svg).render().pixels);
}

test("a picture of few colours comes back as it was", () => {
  // Four opaque colours fit the palette exactly, so dithering has no error to spread and equality
  // can be strict.
  const points = Buffer.from([
    200, 30, 20, 255, 10, 120, 60, 255, 255, 255, 255, 255, 0, 0, 0, 255,
  ]);
  for (const encode of [encodePng, encodeFullPng]) {
    expect(decode(encode(points, 2, 2), 2, 2)).toEqual(points);
  }
});

test("clear points stay clear beside a soft shadow", () => {
  const width = 64;
  // Alpha is 0 up to column 20, 1 at column 21 and 43 at column 63.
  const shadow = Buffer.from(
    Array.from({ length: width * 8 }, (_, index) => [
      0,
      0,
      0,
      Math.max(0, (index % width) - 20),
    ]).flat(),
  );
  const decoded = decode(encodePng(shadow, width, 8), width, 8);
  const alphas = Array.from({ length: width }, (_, column) => decoded[column * 4 + 3]);
  expect(alphas.slice(0, 21).every((alpha) => alpha === 0)).toBe(true);
  // The true value is 43; the margin leaves room for what the palette rounds away.
  expect(alphas.at(-1)).toBeGreaterThan(36);
});
