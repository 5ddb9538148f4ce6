import { withPage } from "../with-page.mjs";

const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/**
 * Scrolls a list of 300 cards of the kit, which draws them as they come, and 300 cards out of plain
 * elements that are all there from the start, on a processor slowed four times. Gives the longest
 * frame of each in milliseconds, as the median of several runs, and how many times as long the
 * kit's is.
 */
export const measureScrolling = ({ runs = 7 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const frames = { kit: [], plain: [] };
    // In turns, so that whatever else the machine does hits both alike.
    for (let run = 0; run < runs; run++)
      for (const name of Object.keys(frames))
        frames[name].push(await page.evaluate((list) => window.longestFrame(list), name));
    const [kit, plain] = [median(frames.kit), median(frames.plain)];
    return { kit, plain, ratio: kit / plain };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureScrolling());
