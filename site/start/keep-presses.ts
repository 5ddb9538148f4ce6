import { controlOf, placeOf, purposeOf } from "./controls";

/** How far a hand moves that only presses, in pixels. */
const tremor = 5;

/**
 * Browsers lose the click when the page changes while the mouse holds a control down: when the
 * control is drawn anew, as the links of the page's first picture are, when it moves, or when
 * something covers it. The press goes to the control all the same, or to what has taken its place.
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
    const control = held.isConnected ? controlLeft(held, start, end) : controlAnew(held, end);
    control?.dispatchEvent(new MouseEvent("click", end));
  });
}

function controlLeft(held: Element, start: MouseEvent, end: MouseEvent) {
  const way = Math.hypot(end.clientX - start.clientX, end.clientY - start.clientY);
  return way < tremor && !held.contains(end.target as Node) ? held : null;
}

function controlAnew(held: Element, end: MouseEvent) {
  const control = controlOf(end);
  return control && purposeOf(control) === purposeOf(held) ? control : null;
}

/**
 * The buttons of the page's first picture can't answer yet. The last one that the guest has pressed is
 * pressed again when the site has drawn it anew; links lead away by themselves.
 */
export function keepFirstPress() {
  const root = document.getElementById("root");
  const picture = root?.firstElementChild;
  if (!picture) return;
  let pressAgain = () => {};
  const note = (event: MouseEvent) => {
    const control = controlOf(event);
    if (!control || control.matches("a")) return;
    const findAnew = placeOf(control);
    pressAgain = () => findAnew()?.click();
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
