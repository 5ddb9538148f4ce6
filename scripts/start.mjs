/** `npm start`: serves the app's preview, the web site and the sandbox services from one port. */
import { spawn } from "node:child_process";
import { constants, setPriority } from "node:os";
import { join } from "node:path";
import { buildPreview, install, root } from "./lib/prepare.mjs";

const run = (...script) => spawn(process.execPath, script, { cwd: root, stdio: "inherit" });

install();
buildPreview();

const server = run("--import", "tsx", join(root, "scripts/serve-preview.ts"));
// The app can be opened now. Requests for the site wait until it is built.
const site = run("scripts/build-site.mjs");
setPriority(site.pid, constants.priority.PRIORITY_LOW);
const stop = (signal) => {
  site.kill(signal);
  server.kill(signal);
};
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => stop(signal));
site.on("exit", (code) => code && stop("SIGTERM"));
server.on("exit", (code) => process.exit(code ?? 0));
