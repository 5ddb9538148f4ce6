/*
 * Makes one set of font files available at the same addresses in development, from disk, and in
 * the build, as emitted assets.
 */
import { createReadStream, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";
import { fontFiles, siteFontFiles } from "../libs/vornix/src/theme/fonts";

const folder = join(import.meta.dirname, "../node_modules/@expo-google-fonts");
const brands = [fontFiles, siteFontFiles].flatMap((files) => Object.values(files));
/**
 * The set drops files that several brands share, so each is emitted once.
 */
const files = new Set(brands.flatMap((fonts) => Object.values(fonts)));

/** Serves the font files of all brands under `/faces/`, and adds them to the build. */
export const brandFonts: Plugin = {
  name: "brand-fonts",
  configureServer(server) {
    server.middlewares.use("/faces", (request, response, next) => {
      // The server has already removed "/faces", so only the leading slash is left to cut. Names
      // outside the set never reach the disk.
      const file = (request.url ?? "").slice(1);
      if (!files.has(file)) return next();
      response.setHeader("Content-Type", "font/ttf");
      createReadStream(join(folder, file)).pipe(response);
    });
  },
  generateBundle() {
    for (const file of files) {
      const source = readFileSync(join(folder, file));
      this.emitFile({ type: "asset", fileName: `faces/${file}`, source });
    }
  },
};
