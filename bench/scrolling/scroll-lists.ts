import type { ReactElement } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";

const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Points in a frame: a brisk swipe. */
const speed = 40;
const frames = 200;

const findList = () =>
  [...document.querySelectorAll("div")].find(
    (element) =>
      element.scrollHeight > 3000 && /auto|scroll/.test(getComputedStyle(element).overflowY),
  ) as HTMLElement;

/** Lets `compareLists` scroll lists of this page, which `draw` draws by their names. */
export function offerLists(draw: (name: string) => ReactElement) {
  const root = createRoot(document.getElementById("root") as HTMLElement);

  /** Draws a list afresh and scrolls it; the milliseconds between the two frames furthest apart. */
  async function longestFrame(name: string): Promise<number> {
    flushSync(() => root.render(null));
    flushSync(() => root.render(draw(name)));
    await pause(1500);
    const list = findList();
    let longest = 0;
    let last = await nextFrame();
    for (let frame = 0; frame < frames; frame++) {
      list.scrollTop += speed;
      const now = await nextFrame();
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  }

  Object.assign(window, { longestFrame });
}
