import { existsSync } from "node:fs";
import { join } from "node:path";
import { defineConfig, type Rollup } from "vite";
import { brands } from "../environment/brands";
import { chunksByLayer } from "../preview/layers";
import { mapWorker } from "../preview/map-worker";
import { pictures } from "../preview/pictures";
import { quickStart } from "../preview/quick-start";
import { sharedHelpers } from "../preview/shared-helpers";
import { sandboxServices, shared } from "../preview/vite.config";
import { siteFonts } from "./fonts";
import { slowLoadPlugin } from "./slow-load-plugin";

const { output, ...rollupOptions } = shared.build.rollupOptions;

const themes = join(import.meta.dirname, "../libs/vornix/src/theme");

/** One chunk for each brand's look. `prerender/write-pages.ts` finds it by its name. */
const looksOfBrands = Object.fromEntries(
  Object.keys(brands).map((code) => {
    const brand = code.toLowerCase();
    const files = [
      `${brand}/theme.ts`,
      `palettes/${brand}.ts`,
      `palettes/pages/brands/${brand}.ts`,
    ];
    const ownFiles = files.filter((file) => existsSync(join(themes, file)));
    return [`brand-${code}`, ownFiles.map((file) => `theme/${file}`)];
  }),
);

const layerOf = chunksByLayer({
  main: [
    "site/start/fetch-named-code.ts",
    "site/start/first-page.ts",
    "site/start/images-and-fonts-ready.ts",
    "site/start/keep-focus.ts",
    "site/start/next-paint.ts",
    "site/start/slow-load-message.ts",
    "foundation/timing.ts",
    "vite/preload-helper.js",
  ],
  look: ["site/start/load-look.ts", "theme/create-theme.ts", "palettes/create-palette.ts"],
  ...looksOfBrands,
  picture: [
    "site/start.tsx",
    "site/frame/home.tsx",
    "footer/brand-footer.web.tsx",
    "layout/window-position.ts",
  ],
  menuWaits: ["menu/web/menu-shell.tsx"],
  detailsWait: ["restaurants/web/details/details-shell.tsx"],
  searchWaits: ["restaurants/web/picker/picker-shell.tsx"],
  pagesWait: [
    "account/web/sign-in-first.tsx",
    "menu/web/dish-shell.tsx",
    "menu/web/pages-shell.tsx",
    "private-dining/web/landing/landing-shell.tsx",
    "help/web/help.tsx",
    "help/web/page-heads.tsx",
    "mobile-pay/web/code-picture.tsx",
  ],
  headsWait: [
    "eclub/web/join-eclub-shell.tsx",
    "receipt/web/no-receipt.tsx",
    "receipt/web/receipt-head.tsx",
    "reservations/web/reservations-shell.tsx",
  ],
  deliveryWaits: ["delivery/web/address-shell.tsx"],
  requestWaits: ["private-dining/web/request/request-shell.tsx"],
  services: ["api/api-services.ts"],
  core: ["core/root.ts"],
  stores: ["site/start/open-stores.ts"],
  models: ["ordering/menu-list-state.ts"],
  ordering: ["ordering/menu-list.ts", "restaurants/restaurant.ts"],
  menu: ["menu/web/listing/menu-listing-page.tsx"],
});
const chunks: Record<string, RegExp> = {
  // Prerenders the pages during the build.
  draw: /site\/prerender\/render-pages\.tsx$|react-dom.*server/,
  // The code that the brands' looks share.
  look: /theme\/(palettes\/shared\/|font-weights|on-phones)/,
  // These files go into the chunk of React Native for the web.
  native:
    /site\/start\/draw-site\.ts$|node_modules\/(fbjs|memoize-one|nullthrows|warn-once|@react-native\/assets-registry)\//,
};
const ownChunk = (id: string) => Object.keys(chunks).find((chunk) => chunks[chunk].test(id));

const manualChunks: Rollup.GetManualChunk = (id, graph) =>
  ownChunk(id) ?? output.manualChunks(id) ?? layerOf(id, graph);

const bundles = {
  ...rollupOptions,
  preserveEntrySignatures: "exports-only" as const,
  input: {
    index: `${import.meta.dirname}/index.html`,
    draw: `${import.meta.dirname}/prerender/render-pages.tsx`,
  },
  output: {
    manualChunks,
    // Merges small chunks, because each file costs a request.
    experimentalMinChunkSize: 10_000,
    entryFileNames: ({ name }: { name: string }) =>
      name === "draw" ? "draw.mjs" : "assets/[name]-[hash].js",
  },
};

/** Preloaded with low priority, because the prerendered HTML needs its images first. */
const start = ["site/start.tsx", "site/start/load-look.ts", "site/start/draw-site.ts"];

export default defineConfig(() => ({
  ...shared,
  root: import.meta.dirname,
  plugins: [
    sandboxServices,
    pictures,
    sharedHelpers,
    mapWorker,
    siteFonts,
    slowLoadPlugin,
    quickStart([], start),
  ],
  build: { ...shared.build, outDir: "../dist/site", rollupOptions: bundles },
  appType: "spa" as const,
}));
