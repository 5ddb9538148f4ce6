import { withPage } from "../with-page.mjs";

const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/**
 * On a processor slowed four times: how long it takes to filter 1,200 wines, and the longest frame
 * of their list and of React Native's own with the same rows. Medians, in milliseconds.
 */
export const measureWines = ({ runs = 5 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const frames = { wines: [], plain: [] };
    const filtering = [];
    // In turns, so that whatever else the machine does hits both alike.
    for (let run = 0; run < runs; run++) {
      filtering.push(await page.evaluate(() => window.filterWines()));
      for (const name of Object.keys(frames))
        frames[name].push(await page.evaluate((list) => window.longestFrame(list), name));
    }
    return { filter: median(filtering), list: median(frames.wines), plain: median(frames.plain) };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureWines());
