/** What had the focus last, and what lies around the last of it in the page's content, from the inside out. */
let last: Element | null = null;
let surroundings: Element[] = [];

const isInReach = (element: Element) => element.isConnected && !element.closest("[inert]");

function goOn({ key }: KeyboardEvent) {
  if (key !== "Tab" || document.activeElement !== document.body) return;
  if (!last || last.isConnected) return;
  const place = surroundings.find(isInReach) ?? document.querySelector("main");
  if (!(place instanceof HTMLElement)) return;
  place.tabIndex = -1;
  place.style.outline = "none";
  place.focus({ preventScroll: true });
}

/**
 * Where a keyboard's guest is may go with what they have done, such as a card that they delete. The
 * next key then leads on from there, and not from the top of the page.
 */
export function followKeyboard() {
  addEventListener("focusin", (event) => {
    last = event.target as Element;
    const way = event.composedPath().filter((place) => place instanceof Element);
    const end = way.findIndex((place) => place.matches("main"));
    if (end >= 0) surroundings = way.slice(1, end + 1);
  });
  addEventListener("pointerdown", () => {
    last = null;
  });
  addEventListener("keydown", goOn);
}
