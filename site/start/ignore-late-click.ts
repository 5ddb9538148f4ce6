const pressable = "a, button, [role], [tabindex]";

/** Browsers count the clicks of a mouse, but not taps: these are a double tap, in ms and in pixels. */
const longest = 350;
const farthest = 24;

let last: MouseEvent | undefined;
let pressed: Element | null = null;

/** A keyboard's presses count no clicks, and each is meant for what has the focus. */
const isSecond = (event: MouseEvent) =>
  event.detail > 1 ||
  (event.detail === 1 &&
    last !== undefined &&
    event.timeStamp - last.timeStamp < longest &&
    Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < farthest);

/**
 * The second press of a hasty guest is meant for what the first one has pressed. Where another page
 * has taken its place meanwhile, it would press whatever stands there now.
 */
export function ignoreLateClick(event: MouseEvent) {
  if (pressed && !pressed.isConnected && isSecond(event)) {
    event.preventDefault();
    event.stopPropagation();
  } else pressed = (event.target as Element).closest(pressable);
  last = event;
}
