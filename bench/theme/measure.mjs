import { median } from "../median.mjs";
import { withPage } from "../with-page.mjs";

/**
 * Times how long a loaded theme takes until elements can use it, on a processor slowed four times.
 * Returns the median in milliseconds.
 */
export const measureTheme = ({ runs = 15 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const session = await page.context().newCDPSession(page);
    await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const times = [];
    for (let run = 0; run < runs; run++) {
      await page.reload();
      times.push(await page.evaluate(() => window.measure()));
    }
    return median(times);
  });

if (process.argv[1] === import.meta.filename) console.log(await measureTheme());
