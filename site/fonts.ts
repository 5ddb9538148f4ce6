import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { basename, join } from "node:path";
import { fromBuffer } from "@capsizecss/unpack";
import subset from "subset-font";
import type { Plugin } from "vite";
import { fontFiles, siteFontFiles } from "../libs/vornix/src/theme/fonts";
import { fallbackFontOf } from "../libs/vornix/src/ui/style/fonts";

const folder = join(import.meta.dirname, "../node_modules/@expo-google-fonts");
/** The font files of all brands, by the fonts' names. */
const fonts: Record<string, string> = Object.assign(
  {},
  ...[fontFiles, siteFontFiles].flatMap((files) => Object.values(files)),
);

/** The Unicode ranges that the font files keep. */
const ranges = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x2010, 0x2044],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
];
const characters = ranges
  .flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, at) => String.fromCodePoint(first + at)),
  )
  .join("");

const read = (file: string) => readFileSync(join(folder, file));
/** The hash in the name lets browsers cache the file. */
const addressOf = (file: string) => {
  const hash = createHash("sha256").update(read(file)).update(characters).digest("hex");
  return `letters/${basename(file, ".ttf")}-${hash.slice(0, 8)}.woff2`;
};
/** `noLayoutClosure` leaves out alternate glyphs. */
const pack = (file: string) =>
  subset(read(file), characters, { noLayoutClosure: true, targetFormat: "woff2" });

/** The average width of Arial's letters, relative to the font size. */
const widthOfArial = 904 / 2048;

/**
 * Declares a font and its fallback, a system font scaled to the same average width. The text then
 * hardly moves when the font loads.
 */
async function declare([name, file]: [name: string, file: string]) {
  const { ascent, descent, lineGap, unitsPerEm, xWidthAvg } = await fromBuffer(read(file));
  const size = xWidthAvg / unitsPerEm / widthOfArial;
  const percent = (value: number) => `${((value / unitsPerEm / size) * 100).toFixed(1)}%`;
  const height = `ascent-override:${percent(ascent)};descent-override:${percent(-descent)};line-gap-override:${percent(lineGap)}`;
  const common = ["Arial", "Liberation Sans", "Roboto"].map((font) => `local("${font}")`).join();
  return (
    `@font-face{font-family:"${name}";src:url(/${addressOf(file)});font-display:swap}` +
    `@font-face{font-family:"${fallbackFontOf(name)}";src:${common};size-adjust:${(size * 100).toFixed(1)}%;${height}}`
  );
}

/** Adds the site's fonts, as subsets. */
export const siteFonts: Plugin = {
  name: "site-fonts",
  configureServer(server) {
    server.middlewares.use(async (request, response, next) => {
      const file = Object.values(fonts).find((file) => request.url === `/${addressOf(file)}`);
      if (!file) return next();
      response.setHeader("Content-Type", "font/woff2").end(await pack(file));
    });
  },
  async transformIndexHtml() {
    const rules = await Promise.all(Object.entries(fonts).map(declare));
    return [{ tag: "style", children: rules.join("\n"), injectTo: "head" }];
  },
  async generateBundle() {
    for (const file of new Set(Object.values(fonts)))
      this.emitFile({ type: "asset", fileName: addressOf(file), source: await pack(file) });
  },
};
