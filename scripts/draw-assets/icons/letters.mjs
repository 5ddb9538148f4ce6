/*
 * Turns text into outlines by having Resvg set it in a font file and reading the path data out of
 * the SVG it writes back. One face string yields both the file to load and the family to ask for,
 * so the two agree.
 */
import { join } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import { boxOf, place, readPath } from "./paths.mjs";

const fonts = join(import.meta.dirname, "../../../node_modules/@expo-google-fonts");

/** The file of a face such as "jost/400Regular". */
export function fontFile(face) {
  // "jost/600SemiBold" gives jost/600SemiBold/Jost_600SemiBold.ttf.
  return join(fonts, face, `${familyOf(face).replaceAll(" ", "")}_${face.split("/")[1]}.ttf`);
}

export const familyOf = (face) =>
  face
    .split("/")[0]
    .split("-")
    .map((word) => word[0].toUpperCase() + word.slice(1))
    .join(" ");

/** The outlines of a text, its left edge at 0 and its capitals' feet on 0, `size` high. */
export function letters(text, { face = "jost/600SemiBold", size = 10, spacing = 0 } = {}) {
  const sheet = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="4000" height="400"><text x="50" y="200"
      font-family="${familyOf(face)}" font-size="100" letter-spacing="${spacing * 100}">${text}</text></svg>`,
    {
      font: {
        fontFiles: [fontFile(face)],
        loadSystemFonts: false,
        defaultFontFamily: familyOf(face),
      },
    },
  ).toString();
  const outlines = [...sheet.matchAll(/ d="([^"]+)"/g)].flatMap((match) => readPath(match[1]));
  if (!outlines.length) throw new Error(`No letters for "${text}" in ${face}`);
  const { left } = boxOf(outlines);
  // The sheet sets text at size 100 with its baseline at y = 200. For size 10 the scale is 0.1,
  // and a shift of -20 brings the baseline to 0.
  const scale = size / 100;
  return place(outlines, { x: -left * scale, y: -200 * scale, scale });
}
