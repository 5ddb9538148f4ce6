import type { Server } from "node:http";
import type { TestProject } from "vitest/node";
import { createSandbox } from "../sandbox/sandbox";
import { buildPreview, buildSite } from "../scripts/lib/prepare.mjs";
import { serve } from "../scripts/serve";
import { quietAfternoon } from "./clock";

declare module "vitest" {
  export interface ProvidedContext {
    url: string;
    /** By how many milliseconds the clocks of the services, the phones and the tests are ahead. */
    clockAhead: number;
  }
}

let server: Server | undefined;

/**
 * Serves the preview, the web site and a new sandbox to the browser tests. With `APP_URL`, they run
 * against a running server, such as that of `npm run dev` or `npm run dev site`.
 */
export async function setup(project: TestProject) {
  const address = process.env.APP_URL;
  const now = address ? await timeAt(address) : quietAfternoon();
  project.provide("clockAhead", now.getTime() - Date.now());
  if (address) return project.provide("url", address);
  buildPreview();
  buildSite();
  const served = await serve(createSandbox({ now }), 8180);
  server = served.server;
  project.provide("url", served.url);
}

async function timeAt(address: string) {
  const response = await fetch(`${address}/sandbox`);
  const { now } = (await response.json()) as { now: string };
  return new Date(now);
}

export function teardown() {
  server?.close();
  server?.closeAllConnections();
}
