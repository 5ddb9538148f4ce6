import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium as browserType } from "playwright-core";
import { build, preview } from "vite";
import { chromium } from "../../scripts/lib/chromium.mjs";
import { serveApp } from "../serve-app.mjs";

/** Slows the processor to a quarter of its speed. */
const slowdown = 4;

async function serveEmpty(folder) {
  const outDir = await mkdtemp(join(tmpdir(), "bench-start-"));
  const config = {
    configFile: join(import.meta.dirname, "vite.config.ts"),
    root: folder,
    logLevel: "error",
    define: { "process.env.NODE_ENV": JSON.stringify("production") },
    build: { outDir, emptyOutDir: true },
  };
  await build(config);
  const server = await preview({ ...config, preview: { port: 0 } });
  return {
    url: server.resolvedUrls.local[0],
    async close() {
      await server.close();
      await rm(outDir, { recursive: true, force: true });
    },
  };
}

/** Returns a browser storage that contains these texts for the address's origin. */
const storageWith = (url, texts) => ({
  cookies: [],
  origins: [
    {
      origin: new URL(url).origin,
      localStorage: Object.entries(texts).map(([name, value]) => ({ name, value })),
    },
  ],
});

/** Returns how many milliseconds the page's main thread has worked, without its waits. */
async function workOf(devtools) {
  const { metrics } = await devtools.send("Performance.getMetrics");
  return metrics.find(({ name }) => name === "TaskDuration").value * 1_000;
}

/**
 * Opens an address with an empty cache. Returns the page's `usableAfter`, and the browser's storage
 * after the visit. If an `answer` is awaited, the time is that of the main thread's work until then,
 * at the processor's full speed.
 */
async function visit(browser, url, awaited, kept) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    storageState: kept,
  });
  try {
    await context.addInitScript((given) => Object.assign(window, { awaited: given }), awaited);
    await context.addInitScript({ path: join(import.meta.dirname, "usable.js") });
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    if (awaited.answer) await devtools.send("Performance.enable", { timeDomain: "threadTicks" });
    else await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
    await page.goto(url, { waitUntil: "commit" });
    const usable = await page.waitForFunction(() => window.usableAfter, null, { polling: 50 });
    const time = awaited.answer ? await workOf(devtools) : await usable.jsonValue();
    await page.waitForLoadState("networkidle");
    return { time, left: await context.storageState() };
  } finally {
    await context.close();
  }
}

/** Other load on the machine only adds time, so the faster runs are more accurate. */
const lowerQuartile = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 4)];

/**
 * Compares how long a page and an empty page take until `usableAfter`, which `usable.js` sets, or
 * how long they work until an awaited `answer`. Before the visits to the page, the browser's storage
 * has the texts in `stored` and, with `returns`, what an earlier visit has stored. Returns the lower
 * quartiles in milliseconds, and their ratio.
 */
export async function compareStarts({
  toAddress = (url) => url,
  emptyFolder,
  runs,
  stored = {},
  returns = false,
  awaited,
  awaitedInEmpty = awaited,
}) {
  const served = [];
  let browser;
  try {
    served.push(await serveApp());
    served.push(await serveEmpty(emptyFolder));
    const [url, emptyUrl] = [toAddress(served[0].url), served[1].url];
    browser = await browserType.launch({ executablePath: chromium(), args: ["--no-sandbox"] });
    let kept = storageWith(url, stored);
    if (returns) kept = (await visit(browser, url, awaited, kept)).left;
    const turns = [];
    // In turns, so that other load on the machine affects both alike. The first turns don't count,
    // because the browser is still starting.
    for (let run = -2; run < runs; run++) {
      const visits = [
        await visit(browser, url, awaited, kept),
        await visit(browser, emptyUrl, awaitedInEmpty),
      ];
      if (run >= 0) turns.push(visits.map(({ time }) => time));
    }
    const [app, empty] = [0, 1].map((side) => lowerQuartile(turns.map((times) => times[side])));
    return { app, empty, ratio: app / empty };
  } finally {
    await browser?.close();
    for (const { close } of served) await close();
  }
}
