import { createReadStream } from "node:fs";
import type { Plugin } from "vite";

const name = "maplibre-gl/dist/maplibre-gl-worker.mjs";
const address = "/map-worker.mjs";

/**
 * Serves the map's worker script unchanged. The development server would add code to it that works
 * only in a page.
 */
export const mapWorker: Plugin = {
  name: "map-worker",
  apply: "serve",
  enforce: "pre",
  load: (id) => (id.endsWith(`${name}?url`) ? `export default "${address}"` : undefined),
  configureServer(server) {
    server.middlewares.use(address, (_, response) => {
      response.setHeader("content-type", "text/javascript");
      createReadStream(`${import.meta.dirname}/../node_modules/${name}`).pipe(response);
    });
  },
};
