import { join } from "node:path";
import { defineConfig, type Plugin, type Rollup, type UserConfig } from "vite";
import { define, esbuild, resolve, treeshake } from "../libs/vornix/vite.mjs";
import { brandFonts } from "./brand-fonts";
import { chunksByLayer } from "./layers";
import { mapWorker } from "./map-worker";
import { pictures } from "./pictures";
import { quickStart } from "./quick-start";
import { sharedHelpers } from "./shared-helpers";

const sandboxFolder = join(import.meta.dirname, "../sandbox/");

/** Serves the sandbox services at the development server's own address. */
export const sandboxServices: Plugin = {
  name: "sandbox-services",
  configureServer(server) {
    const load = (file: string) => server.ssrLoadModule(sandboxFolder + file);
    async function open() {
      const { createSandbox } = await load("sandbox.ts");
      const { createListener, toSandboxRequest } = await load("frame/listen.ts");
      const sandbox = createSandbox();
      return { answer: createListener(sandbox), toSandboxRequest, sandbox };
    }
    let opened: ReturnType<typeof open> | undefined;
    server.watcher.on("change", (file) => {
      // After a change of its code, the sandbox restarts with its initial data.
      if (file.startsWith(sandboxFolder)) opened = undefined;
    });
    server.middlewares.use((request, response, next) => {
      opened ??= open();
      opened.then(({ answer, toSandboxRequest, sandbox }) => {
        if (sandbox.serves(toSandboxRequest(request))) answer(request, response);
        else next();
      }, next);
    });
  },
};

/** Packages and modules with chunks of their own, which browsers load in parallel. */
const packages: Record<string, RegExp> = {
  react: /node_modules\/(react|react-dom|scheduler)\/|commonjsHelpers|commonjs-dynamic-modules/,
  styles:
    /react-native-web\/dist\/(exports\/(StyleSheet|processColor)|modules\/(canUseDom|isWebColor|prefixStyles))\/|node_modules\/(styleq|postcss-value-parser|inline-style-prefixer|css-in-js-utils|hyphenate-style-name|@react-native\/normalize-colors|@babel\/runtime)\//,
  fields: /react-native-web\/dist\/exports\/TextInput\//,
  native: /node_modules\/(react-native-web|react-native-svg)\//,
  // These files create `Error` objects while they load, which is slower in a large chunk.
  errors: /foundation\/(errors|error-texts)\.ts$|api\/errors\/error-responses/,
};
const chunksOf = (groups: Record<string, RegExp>) => (id: string) =>
  Object.keys(groups).find((chunk) => groups[chunk].test(id));

/** Further chunks of the preview. */
const ofStart = {
  stores: /node_modules\/(mobx|mobx-react-lite)\//,
  data: /node_modules\/(axios|moment|moment-timezone|yup)\//,
  icons: /assets\/(icon-drawings|icon-names|picture-files|looks\/[\w-]+)\.ts$/,
};

/** What the preview and the web site have in common. */
export const shared = {
  publicDir: false,
  define: { ...define, "process.env": "globalThis.process.env", global: "globalThis" },
  esbuild,
  resolve,
  optimizeDeps: {
    esbuildOptions: { loader: { ".js": "jsx" }, resolveExtensions: resolve.extensions },
  },
  build: {
    emptyOutDir: true,
    target: "es2022",
    chunkSizeWarningLimit: 2000,
    commonjsOptions: { transformMixedEsModules: true },
    rollupOptions: { treeshake, output: { manualChunks: chunksOf(packages) } },
  },
  server: { fs: { allow: [".."] } },
} satisfies UserConfig;

/** The entry modules for each step of the app's start. */
const filesOfStart = {
  page: ["vite/preload-helper.js", "preview/environment.ts", "preview/show-brand.ts"],
  services: ["api/api-services.ts"],
  start: ["preview/app.tsx"],
  app: ["features/page-stores.ts", "screens/start/app-container.tsx", "screens/home/home.tsx"],
};
const { app, ...untilFirstCall } = filesOfStart;
const firstFiles = Object.values(untilFirstCall).flat();

const chunksOfPackages = chunksOf({ ...packages, ...ofStart });
const layerOf = chunksByLayer(filesOfStart);
/**
 * Keeps packages out of the layers of `filesOfStart`. Otherwise, the chunks `data` and `native`
 * would import code from a later layer.
 */
const manualChunks: Rollup.GetManualChunk = (id, graph) =>
  chunksOfPackages(id) ?? (id.includes("/node_modules/") ? undefined : layerOf(id, graph));

export default defineConfig(({ command }) => ({
  ...shared,
  root: import.meta.dirname,
  plugins: [
    sandboxServices,
    pictures,
    sharedHelpers,
    mapWorker,
    brandFonts,
    quickStart(firstFiles, ["theme/pq/theme.ts", ...app]),
  ],
  build: {
    ...shared.build,
    outDir: "../dist/preview",
    rollupOptions: { treeshake, output: { manualChunks } },
  },
  appType: command === "serve" ? "spa" : undefined,
}));
