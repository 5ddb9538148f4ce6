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

/** Vite's servers send the pictures from the same addresses as the built app's. */
export const pictures: Plugin = {
  name: "pictures",
  configureServer: serve,
  configurePreviewServer: serve,
};
