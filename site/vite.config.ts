import { defineConfig } from "vite";
import { brandFaces } from "../preview/brand-faces";
import { mapWorker } from "../preview/map-worker";
import { quickStart } from "../preview/quick-start";
import { sandboxServices, shared } from "../preview/vite.config";

const { output, ...rollupOptions } = shared.build.rollupOptions;
/** A page's code comes in few files: over a bad connection each small one costs as much as a big one. */
const bundles = { ...rollupOptions, output: { ...output, experimentalMinChunkSize: 10_000 } };

const start = ["site/start.tsx", "site/start/load-look.ts", "theme/create-theme.ts"];

export default defineConfig(() => ({
  ...shared,
  root: import.meta.dirname,
  plugins: [sandboxServices, mapWorker, brandFaces, quickStart(start)],
  build: { ...shared.build, outDir: "../dist/site", rollupOptions: bundles },
  appType: "spa" as const,
}));
