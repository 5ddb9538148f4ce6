import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium as browserType } from "playwright-core";
import { build, preview } from "vite";
import { chromium } from "../../scripts/lib/chromium.mjs";

/**
 * Times the mounting of 1,000 elements of the kit against 1,000 plain elements with ready styles,
 * built as for guests. Gives the median of each in milliseconds, and how many times as long the
 * kit takes.
 */
export async function measureElements({ runs = 60 } = {}) {
  const outDir = await mkdtemp(join(tmpdir(), "bench-elements-"));
  const config = {
    configFile: join(import.meta.dirname, "../../gallery/vite.config.ts"),
    root: import.meta.dirname,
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
    const page = await browser.newPage();
    await page.goto(server.resolvedUrls.local[0]);
    const { kit, plain } = await page.evaluate((count) => window.measure(count), runs);
    return { kit, plain, ratio: kit / plain };
  } finally {
    await browser?.close();
    await server?.close();
    await rm(outDir, { recursive: true, force: true });
  }
}

if (process.argv[1] === import.meta.filename) console.log(await measureElements());
