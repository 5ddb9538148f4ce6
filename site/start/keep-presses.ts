import { controlOf, placeOf, purposeOf } from "./controls";

/** The distance in pixels that the mouse may move during a click. */
const maxMovement = 5;

/**
 * Dispatches the click that browsers don't fire on a control if it is replaced, moved or covered
 * between `mousedown` and `mouseup`.
 */
export function keepPresses() {
  let start: MouseEvent;
  let held: Element | null = null;
  const hold = (event: MouseEvent) => {
    start = event;
    held = controlOf(event);
  };
  addEventListener("mousedown", hold, { capture: true });
  addEventListener("mouseup", (end) => {
    if (end.button || !held) return;
    const control = held.isConnected
      ? unchangedControl(held, start, end)
      : replacedControl(held, end);
    control?.dispatchEvent(new MouseEvent("click", end));
  });
}

function unchangedControl(held: Element, start: MouseEvent, end: MouseEvent) {
  const way = Math.hypot(end.clientX - start.clientX, end.clientY - start.clientY);
  return way < maxMovement && !held.contains(end.target as Node) ? held : null;
}

function replacedControl(held: Element, end: MouseEvent) {
  const control = controlOf(end);
  return control && purposeOf(control) === purposeOf(held) ? control : null;
}

/**
 * Repeats the last press of a button in the prerendered HTML when React replaces that HTML. Until
 * then, only links work.
 */
export function keepFirstPress() {
  const root = document.getElementById("root");
  const picture = root?.firstElementChild;
  if (!picture) return;
  let pressAgain = () => {};
  const note = (event: MouseEvent) => {
    const control = controlOf(event);
    if (!control || control.matches("a")) return;
    const findReplacement = placeOf(control);
    pressAgain = () => findReplacement()?.click();
  };
  const drawn = new MutationObserver(() => {
    if (picture.isConnected) return;
    drawn.disconnect();
    removeEventListener("click", note);
    pressAgain();
  });
  addEventListener("click", note);
  drawn.observe(root, { childList: true });
}
