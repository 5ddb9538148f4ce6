import type { ReactElement } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";

const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Points per frame, as in a fast swipe. */
const speed = 40;
const frames = 200;

const findList = () =>
  [...document.querySelectorAll("div")].find(
    (element) =>
      element.scrollHeight > 3000 && /auto|scroll/.test(getComputedStyle(element).overflowY),
  ) as HTMLElement;

/** Makes this page's lists available to `compareLists`. `draw` returns a list by its name. */
export function offerLists(draw: (name: string) => ReactElement) {
  const root = createRoot(document.getElementById("root") as HTMLElement);

  /** Mounts and scrolls a list. Returns the longest time between two frames in milliseconds. */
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
