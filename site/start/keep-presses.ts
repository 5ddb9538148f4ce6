const controlOf = ({ target }: MouseEvent) =>
  target instanceof Element ? target.closest("a, button, [role], [tabindex]") : null;

/** By this, a control is known again when it is drawn anew. */
const purposeOf = (control: Element) =>
  control.getAttribute("href") ?? control.getAttribute("aria-label") ?? control.textContent;

/**
 * Browsers lose the click on what is drawn anew while the mouse holds it down, such as a link of the
 * page's first picture. It goes to what has taken the place.
 */
export function keepPresses() {
  let held: Element | null = null;
  addEventListener("mousedown", (event) => (held = controlOf(event)), { capture: true });
  addEventListener("mouseup", (event) => {
    const control = controlOf(event);
    if (event.button || !control || !held || held.isConnected) return;
    if (purposeOf(control) === purposeOf(held))
      control.dispatchEvent(new MouseEvent("click", event));
  });
}
