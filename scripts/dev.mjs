/**
 * `npm run dev`: the preview with live reload, beside the sandbox services. `npm run dev site` does
 * the same for the web site.
 */
import { join } from "node:path";
import { code, install, root } from "./lib/prepare.mjs";

const [folder = "preview"] = process.argv.slice(2);
install();

/** By itself Vite watches code outside of its folder file by file, and loses those that Git writes anew. */
const watchFolders = {
  name: "watch-folders",
  configureServer({ watcher }) {
    const folders = ["environment", "preview", "sandbox", "site", ...code];
    watcher.add(folders.map((path) => join(root, path)));
  },
};

const { createServer } = await import("vite");
const { default: react } = await import("@vitejs/plugin-react");
const server = await createServer({
  configFile: join(root, folder, "vite.config.ts"),
  // Each of the two packs the packages for itself, and would lose them to the other.
  cacheDir: join(root, "node_modules/.vite", folder),
  // A saved component takes its old one's place, and the page keeps what its guest has done.
  plugins: [react({ include: /\.tsx$/ }), watchFolders],
});
await server.listen();
server.printUrls();
server.bindCLIShortcuts({ print: true });
