import { createReadStream } from "node:fs";
import type { Plugin } from "vite";

const name = "maplibre-gl/dist/maplibre-gl-worker.mjs";
const address = "/map-worker.mjs";

/**
 * Hands the map's second thread over as its package has it. The development server would put code
 * of its own into it, which needs a page around it.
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
