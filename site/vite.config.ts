import { defineConfig, type Rollup } from "vite";
import { chunksByLayer } from "../preview/layers";
import { mapWorker } from "../preview/map-worker";
import { quickStart } from "../preview/quick-start";
import { sharedHelpers } from "../preview/shared-helpers";
import { sandboxServices, shared } from "../preview/vite.config";
import { siteFaces } from "./faces";

const { output, ...rollupOptions } = shared.build.rollupOptions;

const layerOf = chunksByLayer({
  main: [
    "site/start/first-page.ts",
    "site/start/next-picture.ts",
    "foundation/timing.ts",
    "vite/preload-helper.js",
  ],
  look: ["site/start/load-look.ts", "theme/create-theme.ts"],
  picture: ["site/start.tsx", "site/frame/home.tsx"],
  menuWaits: ["menu/web/menu-in-waiting.tsx"],
  detailsWait: ["restaurants/web/details/details-in-waiting.tsx"],
  stores: ["site/start/open-stores.ts"],
  ordering: ["menu/menu-list/menu-list.ts", "restaurants/restaurant.ts"],
  menu: ["menu/web/listing/menu-listing-page.tsx"],
});
/** Draws the first pictures as the site is built; no guest loads it. */
const drawing = "site/first-picture/draw.tsx";
const isOfDrawing = (id: string) => id.endsWith(drawing) || /react-dom.*server/.test(id);

const manualChunks: Rollup.GetManualChunk = (id, graph) =>
  (isOfDrawing(id) ? "draw" : undefined) ?? output.manualChunks(id) ?? layerOf(id, graph);

/** What is left comes in few files: over a bad connection each small one costs as much as a big one. */
const bundles = {
  ...rollupOptions,
  preserveEntrySignatures: "exports-only" as const,
  input: {
    index: `${import.meta.dirname}/index.html`,
    draw: `${import.meta.dirname}/first-picture/draw.tsx`,
  },
  output: {
    manualChunks,
    experimentalMinChunkSize: 10_000,
    entryFileNames: ({ name }: { name: string }) =>
      name === "draw" ? "draw.mjs" : "assets/[name]-[hash].js",
  },
};

/** The page has its first picture by then, so this leaves the way to what that needs. */
const start = ["site/start.tsx", "site/start/load-look.ts"];

export default defineConfig(() => ({
  ...shared,
  root: import.meta.dirname,
  plugins: [sandboxServices, sharedHelpers, mapWorker, siteFaces, quickStart([], start)],
  build: { ...shared.build, outDir: "../dist/site", rollupOptions: bundles },
  appType: "spa" as const,
}));
