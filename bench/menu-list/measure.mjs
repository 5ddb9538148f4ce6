import { median } from "../median.mjs";
import { withPage } from "../with-page.mjs";

/** The parts of a fast swipe that slows down, in points and points per second. */
const swipe = [
  { yDistance: -1_300, speed: 4_500 },
  { yDistance: -800, speed: 2_800 },
  { yDistance: -500, speed: 1_500 },
].map((part) => ({ ...part, x: 200, y: 700, gestureSourceType: "mouse" }));

/**
 * Flings a long menu from its top to its end, and a plain list of the same cards, on a processor
 * slowed four times. Returns medians in milliseconds: the longest frame of each list, and the
 * longest time for which a visible place of the menu had no card.
 */
export const measureMenuList = ({ runs = 3 } = {}) =>
  withPage(import.meta.dirname, async (page) => {
    const devtools = await page.context().newCDPSession(page);
    await page.waitForFunction(() => window.openMenu);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
    const position = () => page.evaluate(() => window.watched.position);

    async function fling(name) {
      await page.evaluate((list) => window.openMenu(list), name);
      await page.evaluate(() => {
        window.watched = window.watchCards();
      });
      for (let before = -1, now = 0; now > before; now = await position()) {
        before = now;
        for (const part of swipe) await devtools.send("Input.synthesizeScrollGesture", part);
      }
      return page.evaluate(() => window.watched.stop());
    }

    const times = { menu: [], plain: [] };
    // In turns, so that other load on the machine affects both alike.
    for (let run = 0; run < runs; run++)
      for (const name of Object.keys(times)) times[name].push(await fling(name));
    const middle = (name, field) => median(times[name].map((run) => run[field]));
    const [menu, plain] = [middle("menu", "longestFrame"), middle("plain", "longestFrame")];
    return { menu, plain, ratio: menu / plain, blank: middle("menu", "longestBlank") };
  });

if (process.argv[1] === import.meta.filename) console.log(await measureMenuList());
