let last: Element | null = null;
/** The ancestors of the last focused element inside `main`, innermost first. */
let ancestors: Element[] = [];

const isFocusable = (element: Element) => element.isConnected && !element.closest("[inert]");

function focusAncestor({ key }: KeyboardEvent) {
  if (key !== "Tab" || document.activeElement !== document.body) return;
  if (!last || last.isConnected) return;
  const place = ancestors.find(isFocusable) ?? document.querySelector("main");
  if (!(place instanceof HTMLElement)) return;
  place.tabIndex = -1;
  place.style.outline = "none";
  place.focus({ preventScroll: true });
}

/**
 * Keeps the place of keyboard users when the focused element is removed, such as the button of a
 * deleted card. Without this, Tab can continue from the top of the page.
 */
export function followKeyboard() {
  addEventListener("focusin", (event) => {
    last = event.target as Element;
    const way = event.composedPath().filter((place) => place instanceof Element);
    const end = way.findIndex((place) => place.matches("main"));
    if (end >= 0) ancestors = way.slice(1, end + 1);
  });
  addEventListener("pointerdown", () => {
    last = null;
  });
  addEventListener("keydown", focusAncestor);
}
