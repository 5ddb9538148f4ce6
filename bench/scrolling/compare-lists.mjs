import { median } from "../median.mjs";

/**
 * Scrolls two lists of a page, `own` and `plain`, on a processor slowed four times. Returns the
 * longest frame of each in milliseconds, as the median of several runs, and their ratio.
 */
export async function compareLists(page, runs) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  const frames = { own: [], plain: [] };
  // In turns, so that other load on the machine affects both alike.
  for (let run = 0; run < runs; run++)
    for (const name of Object.keys(frames))
      frames[name].push(await page.evaluate((list) => window.longestFrame(list), name));
  const [own, plain] = [median(frames.own), median(frames.plain)];
  return { own, plain, ratio: own / plain };
}
