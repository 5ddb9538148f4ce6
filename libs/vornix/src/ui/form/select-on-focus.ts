import type { FocusEvent } from "react";

/**
 * Selects a field's text once a guest has come to it, as browsers leave it to the page. Safari needs
 * a moment before, in which quick guests type already: that must not be selected, or the next key
 * takes it away.
 */
export function selectOnFocus(native: Record<string, unknown>) {
  if (!native.selectTextOnFocus) return;
  delete native.selectTextOnFocus;
  const follow = native.onFocus as ((event: unknown) => void) | undefined;
  native.onFocus = (event: FocusEvent<HTMLInputElement>) => {
    follow?.(event);
    const { target: field } = event;
    const { value } = field;
    setTimeout(() => {
      if (document.activeElement === field && field.value === value) field.select();
    });
  };
}
