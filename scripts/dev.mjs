/**
 * `npm run dev`: the preview with live reload, beside the sandbox services. `npm run dev site` does
 * the same for the web site.
 */
import { drawAssets, install, runNode } from "./lib/prepare.mjs";

const [folder = "preview"] = process.argv.slice(2);
install();
drawAssets();
process.exit(
  runNode("node_modules/vite/bin/vite.js", "--config", `${folder}/vite.config.ts`) ? 0 : 1,
);
