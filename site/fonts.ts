import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { basename, join } from "node:path";
import { fromBuffer } from "@capsizecss/unpack";
import subset from "subset-font";
import type { Plugin } from "vite";
import { fontFiles, siteFontFiles } from "../libs/vornix/src/theme/fonts";
import { standInOf } from "../libs/vornix/src/ui/style/fonts";

const folder = join(import.meta.dirname, "../node_modules/@expo-google-fonts");
/** The files of all brands' faces, by their names. */
const faces: Record<string, string> = Object.assign(
  {},
  ...[fontFiles, siteFontFiles].flatMap((files) => Object.values(files)),
);

/** The letters of western Europe, and the signs that restaurants write with. */
const ranges = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x2010, 0x2044],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
];
const letters = ranges
  .flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, at) => String.fromCodePoint(first + at)),
  )
  .join("");

const read = (file: string) => readFileSync(join(folder, file));
/** Named by its content, so that browsers have it at once on the next page. */
const addressOf = (file: string) => {
  const hash = createHash("sha256").update(read(file)).update(letters).digest("hex");
  return `letters/${basename(file, ".ttf")}-${hash.slice(0, 8)}.woff2`;
};
/** Without the letters' other shapes, which nothing here asks for. */
const pack = (file: string) =>
  subset(read(file), letters, { noLayoutClosure: true, targetFormat: "woff2" });

/** The mean width of Arial's letters, by the size of the text. */
const widthOfArial = 904 / 2048;

/**
 * Declares a face, and what stands for it until its file has come: the browser's own letters, made
 * as wide, so that lines break where they will.
 */
async function declare([name, file]: [name: string, file: string]) {
  const { ascent, descent, lineGap, unitsPerEm, xWidthAvg } = await fromBuffer(read(file));
  const size = xWidthAvg / unitsPerEm / widthOfArial;
  const percent = (value: number) => `${((value / unitsPerEm / size) * 100).toFixed(1)}%`;
  const height = `ascent-override:${percent(ascent)};descent-override:${percent(-descent)};line-gap-override:${percent(lineGap)}`;
  const common = ["Arial", "Liberation Sans", "Roboto"].map((font) => `local("${font}")`).join();
  return (
    `@font-face{font-family:"${name}";src:url(/${addressOf(file)});font-display:swap}` +
    `@font-face{font-family:"${standInOf(name)}";src:${common};size-adjust:${(size * 100).toFixed(1)}%;${height}}`
  );
}

/** Brings the site's faces: small files, which the browser fetches when it first writes with one. */
export const siteFonts: Plugin = {
  name: "site-fonts",
  configureServer(server) {
    server.middlewares.use(async (request, response, next) => {
      const file = Object.values(faces).find((file) => request.url === `/${addressOf(file)}`);
      if (!file) return next();
      response.setHeader("Content-Type", "font/woff2").end(await pack(file));
    });
  },
  async transformIndexHtml() {
    const rules = await Promise.all(Object.entries(faces).map(declare));
    return [{ tag: "style", children: rules.join("\n"), injectTo: "head" }];
  },
  async generateBundle() {
    for (const file of new Set(Object.values(faces)))
      this.emitFile({ type: "asset", fileName: addressOf(file), source: await pack(file) });
  },
};
