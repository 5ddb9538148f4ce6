import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium as browserType } from "playwright-core";
import { build, preview } from "vite";
import { chromium } from "../scripts/lib/chromium.mjs";

/** Builds a benchmark's page for production, opens it in Chromium, and runs `measure` on it. */
export async function withPage(root, measure) {
  const outDir = await mkdtemp(join(tmpdir(), "bench-"));
  const config = {
    configFile: join(import.meta.dirname, "../gallery/vite.config.ts"),
    root,
    logLevel: "error",
    define: { "process.env.NODE_ENV": JSON.stringify("production") },
    build: { outDir, emptyOutDir: true },
  };
  let server;
  let browser;
  try {
    await build(config);
    server = await preview({ ...config, preview: { port: 0 } });
    browser = await browserType.launch({ executablePath: chromium(), args: ["--no-sandbox"] });
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.goto(server.resolvedUrls.local[0]);
    return await measure(page);
  } finally {
    await browser?.close();
    await server?.close();
    await rm(outDir, { recursive: true, force: true });
  }
}
