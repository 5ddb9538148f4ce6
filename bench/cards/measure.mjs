import { measurePage } from "../measure-page.mjs";

const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/**
 * Scrolls a list of 300 cards of the shared widgets, and one of 300 plain cards, on a processor
 * slowed four times. Gives the longest frame of each in milliseconds, the median of some runs, and
 * how many times as long the shared widgets take.
 */
export const measureScrolling = ({ runs = 5 } = {}) =>
  measurePage(import.meta.dirname, async (page) => {
    const session = await page.context().newCDPSession(page);
    await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const times = { shared: [], plain: [] };
    for (let run = -1; run < runs; run++)
      for (const kind of ["shared", "plain"]) {
        const longest = await page.evaluate((name) => window.longestFrame(name), kind);
        if (run >= 0) times[kind].push(longest);
      }
    const [shared, plain] = [median(times.shared), median(times.plain)];
    return { shared, plain, ratio: shared / plain };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureScrolling());
