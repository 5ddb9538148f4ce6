const control = "a, button, input, [role], [tabindex]";

export const controlOf = ({ target }: Event) =>
  target instanceof Element ? target.closest<HTMLElement>(control) : null;

/** Returns a text that stays the same when the control is rendered again. */
export const purposeOf = (control: Element) =>
  control.getAttribute("href") ?? control.getAttribute("aria-label") ?? control.textContent;

/** Returns a function that finds the control after the page has been rendered again. */
export function placeOf(original: Element) {
  const purpose = purposeOf(original);
  const alike = () =>
    [...document.querySelectorAll<HTMLElement>(control)].filter(
      (each) => purposeOf(each) === purpose,
    );
  const place = alike().indexOf(original as HTMLElement);
  return (): HTMLElement | undefined => alike()[place] ?? alike()[0];
}
