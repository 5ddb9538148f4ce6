/** `npm run dev`: the preview with live reload, beside the sandbox services. */
import { drawAssets, install, runNode } from "./lib/prepare.mjs";

install();
drawAssets();
process.exit(
  runNode("node_modules/vite/bin/vite.js", "--config", "preview/vite.config.ts") ? 0 : 1,
);
