const pressable = "a, button, [role], [tabindex]";

/**
 * The longest time (ms) and distance (px) between the taps of a double tap. Browsers count a mouse's
 * clicks in `detail`, but not taps.
 */
const longest = 350;
const farthest = 24;

let last: MouseEvent | undefined;
let pressed: Element | null = null;

/** Presses of a key have a `detail` of 0, and are never ignored. */
const isSecond = (event: MouseEvent) =>
  event.detail > 1 ||
  (event.detail === 1 &&
    last !== undefined &&
    event.timeStamp - last.timeStamp < longest &&
    Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < farthest);

/**
 * Ignores the second click of a double click if the first one has replaced the control. Otherwise,
 * it would press the new control.
 */
export function ignoreLateClick(event: MouseEvent) {
  if (pressed && !pressed.isConnected && isSecond(event)) {
    event.preventDefault();
    event.stopPropagation();
  } else pressed = (event.target as Element).closest(pressable);
  last = event;
}
