import type { Server } from "node:http";
import type { TestProject } from "vitest/node";
import { createSandbox } from "../sandbox/sandbox";
import { buildPreview } from "../scripts/lib/prepare.mjs";
import { serve } from "../scripts/serve";

declare module "vitest" {
  export interface ProvidedContext {
    url: string;
  }
}

let server: Server | undefined;

/**
 * Serves the preview and a sandbox of its own to the browser tests. With `APP_URL` they run against
 * an app that is up already, such as that of `npm run dev`.
 */
export async function setup(project: TestProject) {
  if (process.env.APP_URL) return project.provide("url", process.env.APP_URL);
  buildPreview();
  const served = await serve(createSandbox(), 8180);
  server = served.server;
  project.provide("url", served.url);
}

export function teardown() {
  server?.close();
  server?.closeAllConnections();
}
