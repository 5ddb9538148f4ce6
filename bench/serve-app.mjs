import { spawn } from "node:child_process";
import { once } from "node:events";
import { buildPreview, buildSite, root } from "../scripts/lib/prepare.mjs";

/** The storage of a new guest's phone that allows location and notifications. */
export const newGuest = {
  "PQ:phone:state": JSON.stringify({ location: "granted", notifications: "granted" }),
};

/** The storage of a returning guest's phone. */
export const returningGuest = { ...newGuest, "PQ:local:APP_FIRST_USE": "N" };

/** Builds the preview and the web site for production, and serves them with the sandbox. */
export async function serveApp() {
  buildPreview();
  buildSite();
  const server = spawn(process.execPath, ["--import", "tsx", "bench/serve.ts"], {
    cwd: root,
    stdio: ["ignore", "inherit", "inherit", "ipc"],
  });
  const ended = once(server, "exit");
  const failed = ended.then(([code, signal]) => {
    throw new Error(`The app's server ended at its start: ${signal ?? code}`);
  });
  const [url] = await Promise.race([once(server, "message"), failed]);
  return {
    url,
    async close() {
      server.kill();
      await ended;
    },
  };
}
