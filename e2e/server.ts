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

let server: Server;

/** Serves the preview and a sandbox of its own to the browser tests. */
export async function setup(project: TestProject) {
  buildPreview();
  const served = await serve(createSandbox(), 8180);
  server = served.server;
  project.provide("url", served.url);
}

export function teardown() {
  server.close();
  server.closeAllConnections();
}
