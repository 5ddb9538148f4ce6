import { placeOf } from "./controls";

/** As if the guest had typed it there. */
function write(field: HTMLInputElement, text: string) {
  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value") ?? {};
  set?.call(field, text);
  field.dispatchEvent(new Event("input", { bubbles: true }));
}

function goOn(left: Element, anew: HTMLElement) {
  anew.focus({ preventScroll: true });
  const areFields = left instanceof HTMLInputElement && anew instanceof HTMLInputElement;
  if (areFields && left.value && !anew.value) write(anew, left.value);
}

let end = () => {};

/**
 * Parts of a page are drawn anew while it comes: over its first picture, with the stores and with their
 * data. The keyboard stays at its control meanwhile, and in a field what the guest has typed.
 */
export function keepFocus() {
  let focused: Element | null = null;
  let findAnew: ReturnType<typeof placeOf>;
  const note = ({ target }: FocusEvent) => {
    focused = target as Element;
    findAnew = placeOf(focused);
  };
  /** The guest moves on. Events of the focus itself don't tell that from a control that goes. */
  const leave = (event: PointerEvent | KeyboardEvent) => {
    if (!("key" in event) || event.key === "Tab") focused = null;
  };
  const drawn = new MutationObserver(() => {
    if (!focused || focused.isConnected || document.activeElement !== document.body) return;
    const anew = findAnew();
    if (anew) goOn(focused, anew);
  });
  addEventListener("focusin", note);
  addEventListener("pointerdown", leave, { capture: true });
  addEventListener("keydown", leave, { capture: true });
  drawn.observe(document.body, { childList: true, subtree: true });
  end = () => {
    drawn.disconnect();
    removeEventListener("focusin", note);
    removeEventListener("pointerdown", leave, { capture: true });
    removeEventListener("keydown", leave, { capture: true });
  };
}

/** The page stands: what goes after the guest's next step does so because they want it. */
export function letGoOfFocus() {
  for (const step of ["keydown", "pointerdown"])
    addEventListener(step, () => end(), { capture: true, once: true });
}
