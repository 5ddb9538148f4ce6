/**
 * `npm run dev`: the preview with live reload, beside the sandbox services. `npm run dev site` does
 * the same for the web site.
 */
import { join } from "node:path";
import { code, install, root } from "./lib/prepare.mjs";

const [folder = "preview"] = process.argv.slice(2);
install();

/**
 * Watches whole folders, because Vite watches files outside of its root one by one, and misses
 * replaced ones.
 */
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
  // The preview and the site need a cache each, or they overwrite each other's bundled packages.
  cacheDir: join(root, "node_modules/.vite", folder),
  // Replaces saved components without a reload, so the page keeps its state.
  plugins: [react({ include: /\.tsx$/ }), watchFolders],
});
await server.listen();
server.printUrls();
server.bindCLIShortcuts({ print: true });
