/** Vertical positions in the window at which a card is expected. */
const heights = [180, 320, 460, 600, 740];
/** A horizontal position on the left card of each row. */
const column = 100;
/** Taller elements are containers, not cards. */
const tallest = 500;
/** The height of a row of cards. */
const lineHeight = 249;

const findScroller = () =>
  [...document.querySelectorAll("#root *")].find(
    (element) =>
      element.scrollHeight > element.clientHeight + 1_000 &&
      /auto|scroll/.test(getComputedStyle(element).overflowY),
  ) as Element;

/**
 * Measures the longest time between two frames, and the longest time for which a visible place of
 * the menu has no card.
 */
export function watchCards() {
  const scroller = findScroller();
  const blankSince = new Map<number, number>();
  let longestFrame = 0;
  let longestBlank = 0;
  let before = { time: performance.now(), top: scroller.scrollTop };

  const placesWithoutCard = () =>
    heights.flatMap((height) => {
      const element = document.elementFromPoint(column, height);
      const isBlank = !element || element.clientHeight > tallest;
      return isBlank ? Math.floor((scroller.scrollTop + height) / lineHeight) : [];
    });
  const cameIntoSight = (place: number, time: number) => {
    const top = place * lineHeight - window.innerHeight;
    const share = (top - before.top) / (scroller.scrollTop - before.top || 1);
    return before.time + Math.min(Math.max(share, 0), 1) * (time - before.time);
  };

  /** Runs before the list's own scroll handler. */
  const onScroll = () => {
    const time = performance.now();
    for (const place of placesWithoutCard()) {
      if (!blankSince.has(place)) blankSince.set(place, cameIntoSight(place, time));
    }
  };
  let request = 0;
  const look = (time: number) => {
    longestFrame = Math.max(longestFrame, time - before.time);
    before = { time, top: scroller.scrollTop };
    const stillBlank = new Set(placesWithoutCard());
    const drawn = [...blankSince].filter(([place]) => !stillBlank.has(place));
    for (const [place] of drawn) blankSince.delete(place);
    request = requestAnimationFrame((shown) => {
      for (const [, since] of drawn) longestBlank = Math.max(longestBlank, shown - since);
      look(shown);
    });
  };
  window.addEventListener("scroll", onScroll, { capture: true });
  request = requestAnimationFrame(look);
  return {
    get position() {
      return scroller.scrollTop;
    },
    stop() {
      window.removeEventListener("scroll", onScroll, { capture: true });
      cancelAnimationFrame(request);
      return { longestFrame, longestBlank };
    },
  };
}
