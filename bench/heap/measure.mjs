import { chromium as browserType } from "playwright-core";
import { chromium } from "../../scripts/lib/chromium.mjs";
import { returningGuest, serveApp } from "../serve-app.mjs";
import { getReady, openTenScreens } from "./open-screens.mjs";

/** Turns off the browser's JIT compiler, which the phones' engine doesn't have. */
const args = ["--no-sandbox", "--js-flags=--jitless"];

/**
 * Returns the size of the app's heap in bytes after opening and closing ten screens, and after a
 * hundred.
 */
export async function measureHeap() {
  const served = await serveApp();
  const browser = await browserType.launch({ executablePath: chromium(), args });
  try {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    await context.addInitScript((stored) => Object.assign(localStorage, stored), returningGuest);
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    const heldBytes = async () => {
      await devtools.send("HeapProfiler.collectGarbage");
      return (await devtools.send("Runtime.getHeapUsage")).usedSize;
    };

    await page.goto(served.url);
    await getReady(page);
    await openTenScreens(page);
    const afterTen = await heldBytes();
    for (let round = 2; round <= 10; round++) await openTenScreens(page);
    return { afterTen, afterHundred: await heldBytes() };
  } finally {
    await browser.close();
    await served.close();
  }
}

if (process.argv[1] === import.meta.filename) console.log(await measureHeap());
