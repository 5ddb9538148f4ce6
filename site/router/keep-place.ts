/*
 * Keeps how far down a page the guest is in its entry of the browser's history, so that a reload and
 * the way back lead there. The browser can't do it by itself: it looks before the page has its
 * content.
 */
history.scrollRestoration = "manual";

let resting: ReturnType<typeof setTimeout> | undefined;

/** Browsers refuse to write the history too often, so the guest has to come to rest. */
addEventListener("scroll", () => {
  clearTimeout(resting);
  resting = setTimeout(keepPlace, 200);
});

// The links of the first picture lead away by themselves.
addEventListener("click", keepPlace, { capture: true });

/** At once, for a guest who leaves before they have come to rest. */
export function keepPlace() {
  clearTimeout(resting);
  history.replaceState({ ...history.state, top: scrollY }, "");
}

/** For a page that will begin anew: nobody has been anywhere in it. */
export function forgetPlace() {
  clearTimeout(resting);
  history.replaceState({ ...history.state, top: 0 }, "");
}

/** A page that is longer in coming than this has changed, or doesn't come at all. */
const patience = 10_000;

let returning = new AbortController();

/** Goes to where the guest was, as soon as the page is long enough; they may scroll meanwhile. */
export function returnToPlace() {
  // What is still to be kept is the place in the page that the guest has left.
  clearTimeout(resting);
  returning.abort();
  const { top = 0 } = (history.state ?? {}) as { top?: number };
  if (!top) {
    // At once: the page may lead to a place of its own as soon as it is drawn.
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
