import type { FocusEvent } from "react";

/**
 * Handles `selectTextOnFocus`: selects the field's text on focus, unless the guest has typed
 * meanwhile. React Native for the web would also select what was typed, and the next key would
 * replace it.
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
