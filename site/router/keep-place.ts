/*
 * Stores the scroll position in the history entry. The browser's own restoration runs before the
 * page has its content.
 */
history.scrollRestoration = "manual";

let resting: ReturnType<typeof setTimeout> | undefined;

/** Waits until scrolling has stopped: browsers limit how often the history can be written. */
addEventListener("scroll", () => {
  clearTimeout(resting);
  resting = setTimeout(keepPlace, 200);
});

// Links of the prerendered HTML load the next page without the router.
addEventListener("click", keepPlace, { capture: true });

/** Stores the scroll position now, without waiting for the scrolling to stop. */
export function keepPlace() {
  clearTimeout(resting);
  history.replaceState({ ...history.state, top: scrollY }, "");
}

/** Resets the stored position, so that the page opens at its top. */
export function forgetPlace() {
  clearTimeout(resting);
  history.replaceState({ ...history.state, top: 0 }, "");
}

/** Stops trying to restore the position after this time. */
const patience = 10_000;

let returning = new AbortController();

/** Restores the entry's scroll position as soon as the page is long enough. */
export function returnToPlace() {
  // Drops a pending write, which would store the previous page's position.
  clearTimeout(resting);
  returning.abort();
  const { top = 0 } = (history.state ?? {}) as { top?: number };
  if (!top) {
    // Scrolls at once, because the page may scroll to another position when it renders.
    scrollTo(0, 0);
    return;
  }
  const end = new AbortController();
  returning = end;
  const { signal } = end;
  const page = new ResizeObserver(() => {
    if (document.documentElement.scrollHeight < top + innerHeight) return;
    end.abort();
    scrollTo(0, top);
  });
  signal.addEventListener("abort", () => page.disconnect());
  for (const gesture of ["wheel", "touchstart", "keydown", "pointerdown", "popstate"]) {
    addEventListener(gesture, () => end.abort(), { signal, passive: true });
  }
  setTimeout(() => end.abort(), patience);
  page.observe(document.body);
}
