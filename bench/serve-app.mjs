import { spawn } from "node:child_process";
import { once } from "node:events";
import { buildPreview, buildSite, root } from "../scripts/lib/prepare.mjs";

/** A guest who has answered the system's question about the location. */
export const newGuest = {
  "PQ:phone:state": JSON.stringify({ location: "granted", notifications: "granted" }),
};

/** The same at the second visit. */
export const returningGuest = { ...newGuest, "PQ:local:APP_FIRST_USE": "N" };

/** Builds the preview and the web site as for guests, and serves them with the sandbox behind. */
export async function serveApp() {
  buildPreview();
  buildSite();
  const server = spawn(process.execPath, ["--import", "tsx", "scripts/serve-preview.ts"], {
    cwd: root,
    env: { ...process.env, PORT: "8280" },
  });
  const [line] = await once(server.stdout, "data");
  return { url: String(line).match(/http:\S+/)[0], close: () => server.kill() };
}
