import { defineConfig, type Rollup } from "vite";
import { brandFaces } from "../preview/brand-faces";
import { chunksByLayer } from "../preview/layers";
import { mapWorker } from "../preview/map-worker";
import { quickStart } from "../preview/quick-start";
import { sharedHelpers } from "../preview/shared-helpers";
import { sandboxServices, shared } from "../preview/vite.config";

const { output, ...rollupOptions } = shared.build.rollupOptions;

const layerOf = chunksByLayer({
  main: ["site/main.ts", "vite/preload-helper.js"],
  look: ["site/start/load-look.ts", "theme/create-theme.ts"],
  picture: ["site/start.tsx", "site/frame/home.tsx"],
  stores: ["site/start/open-stores.ts"],
  ordering: ["menu/menu-list/menu-list.ts", "restaurants/restaurant.ts"],
  menu: ["menu/web/listing/menu-listing-page.tsx"],
});
const manualChunks: Rollup.GetManualChunk = (id, graph) =>
  output.manualChunks(id) ?? layerOf(id, graph);

/** What is left comes in few files: over a bad connection each small one costs as much as a big one. */
const bundles = { ...rollupOptions, output: { manualChunks, experimentalMinChunkSize: 10_000 } };

const start = ["site/start.tsx", "site/start/load-look.ts"];

export default defineConfig(() => ({
  ...shared,
  root: import.meta.dirname,
  plugins: [sandboxServices, sharedHelpers, mapWorker, brandFaces, quickStart(start)],
  build: { ...shared.build, outDir: "../dist/site", rollupOptions: bundles },
  appType: "spa" as const,
}));
