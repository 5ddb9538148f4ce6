/** `npm start`: serves the app's preview, the web site and the sandbox services from one port. */
import { spawn } from "node:child_process";
import { join } from "node:path";
import { buildPreview, buildSite, drawAssets, install, root } from "./lib/prepare.mjs";

install();
drawAssets("PQ");
buildPreview();
buildSite();

const server = spawn(
  process.execPath,
  ["--import", "tsx", join(root, "scripts/serve-preview.ts")],
  { cwd: root, stdio: "inherit" },
);
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => server.kill(signal));
server.on("exit", (code) => process.exit(code ?? 0));
