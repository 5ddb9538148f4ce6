const control = "a, button, input, [role], [tabindex]";

export const controlOf = ({ target }: Event) =>
  target instanceof Element ? target.closest<HTMLElement>(control) : null;

/** By this, a control is known again when it is drawn anew. */
export const purposeOf = (control: Element) =>
  control.getAttribute("href") ?? control.getAttribute("aria-label") ?? control.textContent;

/** Answers how to find what stands in a control's place when it has been drawn anew. */
export function placeOf(original: Element) {
  const purpose = purposeOf(original);
  const alike = () =>
    [...document.querySelectorAll<HTMLElement>(control)].filter(
      (each) => purposeOf(each) === purpose,
    );
  const place = alike().indexOf(original as HTMLElement);
  return (): HTMLElement | undefined => alike()[place] ?? alike()[0];
}
