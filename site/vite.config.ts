import { defineConfig } from "vite";
import { brandFaces } from "../preview/brand-faces";
import { mapWorker } from "../preview/map-worker";
import { quickStart } from "../preview/quick-start";
import { sandboxServices, shared } from "../preview/vite.config";

export default defineConfig(() => ({
  ...shared,
  root: import.meta.dirname,
  plugins: [sandboxServices, mapWorker, brandFaces, quickStart(["site/start.tsx"])],
  build: { ...shared.build, outDir: "../dist/site" },
  appType: "spa" as const,
}));
