import { placeOf } from "./controls";

/** Sets the text as typing does, so that React notices it. */
function write(field: HTMLInputElement, text: string) {
  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value") ?? {};
  set?.call(field, text);
  field.dispatchEvent(new Event("input", { bubbles: true }));
}

function moveFocus(left: Element, replacement: HTMLElement) {
  replacement.focus({ preventScroll: true });
  const areFields = left instanceof HTMLInputElement && replacement instanceof HTMLInputElement;
  if (areFields && left.value && !replacement.value) write(replacement, left.value);
}

let end = () => {};

/**
 * Keeps the focus, and the text of the focused field, when controls are replaced while the page
 * starts.
 */
export function keepFocus() {
  let focused: Element | null = null;
  let findReplacement: ReturnType<typeof placeOf>;
  const note = ({ target }: FocusEvent) => {
    focused = target as Element;
    findReplacement = placeOf(focused);
  };
  /** Forgets the control when the guest leaves it. `focusout` can also mean that it was removed. */
  const leave = (event: PointerEvent | KeyboardEvent) => {
    if (!("key" in event) || event.key === "Tab") focused = null;
  };
  const drawn = new MutationObserver(() => {
    if (!focused || focused.isConnected || document.activeElement !== document.body) return;
    const replacement = findReplacement();
    if (replacement) moveFocus(focused, replacement);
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

/** Ends `keepFocus` at the guest's next key or press. */
export function stopKeepingFocus() {
  for (const step of ["keydown", "pointerdown"])
    addEventListener(step, () => end(), { capture: true, once: true });
}
