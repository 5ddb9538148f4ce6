import { withPage } from "../with-page.mjs";

const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/**
 * Scrolls 900 restaurants by state, and the same cards in React Native's own list, on a processor
 * slowed four times. Gives the longest frame of each in milliseconds, as the median of several runs.
 */
export const measureRestaurants = ({ runs = 5 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const frames = { byState: [], plain: [] };
    // In turns, so that whatever else the machine does hits both alike.
    for (let run = 0; run < runs; run++)
      for (const name of Object.keys(frames))
        frames[name].push(await page.evaluate((list) => window.longestFrame(list), name));
    const [byState, plain] = [median(frames.byState), median(frames.plain)];
    return { byState, plain, ratio: byState / plain };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureRestaurants());
