import { createReadStream } from "node:fs";
import type { Plugin, PreviewServer, ViteDevServer } from "vite";
import { pictureAt, readPath } from "../scripts/find-file";

const serve = ({ middlewares }: ViteDevServer | PreviewServer) => {
  middlewares.use((request, response, next) => {
    const file = pictureAt(readPath(request.url ?? "/"));
    if (file) createReadStream(file).pipe(response);
    else next();
  });
};

/** Serves the pictures in Vite's servers at the same addresses as `scripts/serve.ts`. */
export const pictures: Plugin = {
  name: "pictures",
  configureServer: serve,
  configurePreviewServer: serve,
};
