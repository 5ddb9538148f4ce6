/* Lets a mouse drag scrollable content, as a finger does on a phone. */

/** A press that moves by fewer pixels is a click. */
const dragStart = 6;
/**
 * In milliseconds. After the release, the content glides by its last speed multiplied by this time,
 * unless it snaps.
 */
const glide = 250;

const axes = {
  x: { position: "scrollLeft", content: "scrollWidth", room: "clientWidth", overflow: "overflowX" },
  y: {
    position: "scrollTop",
    content: "scrollHeight",
    room: "clientHeight",
    overflow: "overflowY",
  },
} as const;

type Axis = keyof typeof axes;

/** Returns the element, or its nearest ancestor, that can scroll along the axis. */
function findScroller(from: Element | null, axis: Axis): HTMLElement | undefined {
  const { content, room, overflow } = axes[axis];
  for (let element = from; element; element = element.parentElement) {
    if (!(element instanceof HTMLElement)) continue;
    const scrolls = /auto|scroll/.test(getComputedStyle(element)[overflow]);
    if (scrolls && element[content] > element[room] + 1) return element;
  }
  return undefined;
}

/** The scroller's snap point that is nearest to a position. */
function restingPlace(scroller: HTMLElement, axis: Axis, position: number): number {
  const [edge, length] = axis === "x" ? (["left", "width"] as const) : (["top", "height"] as const);
  const box = scroller.getBoundingClientRect();
  const places = Array.from(scroller.querySelectorAll("*")).flatMap((element) => {
    const { scrollSnapAlign } = getComputedStyle(element);
    if (scrollSnapAlign === "none") return [];
    const child = element.getBoundingClientRect();
    const inset = scrollSnapAlign === "center" ? (box[length] - child[length]) / 2 : 0;
    return scroller[axes[axis].position] + child[edge] - box[edge] - inset;
  });
  const distance = (place: number) => Math.abs(place - position);
  return places.reduce((best, place) => (distance(place) < distance(best) ? place : best));
}

interface Drag {
  scroller: HTMLElement;
  axis: Axis;
  snaps: boolean;
  /** The scroll position at the drag's start. */
  start: number;
}

/** Scrolls smoothly to the end position. Snapping stays off until then, because it would jump. */
function glideToRest({ scroller, axis, snaps, start }: Drag, speed: number) {
  const { position, room } = axes[axis];
  const wanted = scroller[position] + speed * glide;
  // With snapping, even a fast drag moves by about one page at most.
  const page = Math.min(Math.max(wanted, start - scroller[room]), start + scroller[room]);
  const end = snaps ? restingPlace(scroller, axis, page) : wanted;
  const free = () => {
    scroller.style.scrollSnapType = "";
  };
  if (Math.abs(end - scroller[position]) < 1) return free();
  scroller.addEventListener("scrollend", free, { once: true });
  // React Native for the web replaces the `scrollTo` of its scroll views.
  scroller.scroll({ behavior: "smooth", [axis === "x" ? "left" : "top"]: end });
}

function follow(press: PointerEvent) {
  const target = press.target as Element;
  const isText = target.closest("input, textarea, [contenteditable]");
  if (press.pointerType !== "mouse" || press.button !== 0 || isText) return;

  const events = new AbortController();
  let drag: Drag | undefined;
  let last = press;
  let speed = 0;

  function begin(move: PointerEvent) {
    const [x, y] = [Math.abs(move.clientX - press.clientX), Math.abs(move.clientY - press.clientY)];
    if (Math.max(x, y) < dragStart) return;
    const axis = x > y ? "x" : "y";
    const scroller = findScroller(target, axis);
    if (!scroller) return events.abort();
    const snaps = getComputedStyle(scroller).scrollSnapType !== "none";
    drag = { axis, scroller, snaps, start: scroller[axes[axis].position] };
    scroller.style.scrollSnapType = "none";
    getSelection()?.removeAllRanges();
  }
  function move(event: PointerEvent) {
    if (!drag) begin(event);
    if (drag) {
      const key = drag.axis === "x" ? "clientX" : "clientY";
      const distance = last[key] - event[key];
      drag.scroller[axes[drag.axis].position] += distance;
      speed = distance / Math.max(event.timeStamp - last.timeStamp, 1);
      last = event;
    }
  }
  function release(event: PointerEvent) {
    events.abort();
    if (!drag) return;
    const isStill = event.timeStamp - last.timeStamp > 50;
    glideToRest(drag, isStill ? 0 : speed);
    // The release after a drag mustn't click what is under the mouse.
    const swallow = (click: Event) => click.stopPropagation();
    window.addEventListener("click", swallow, { capture: true, once: true });
    setTimeout(() => window.removeEventListener("click", swallow, { capture: true }));
  }
  const { signal } = events;
  window.addEventListener("pointermove", move, { signal });
  window.addEventListener("pointerup", release, { signal });
  window.addEventListener("pointercancel", release, { signal });
  window.addEventListener("selectstart", (event) => event.preventDefault(), { signal });
}

window.addEventListener("pointerdown", follow);
