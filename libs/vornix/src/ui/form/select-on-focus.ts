import type { FocusEvent } from "react";

/**
 * Selects the field's text on focus, after a short delay that Safari needs. Replaces the feature of
 * React Native for the web, which also selects what the guest has typed meanwhile. The next key
 * would then replace it.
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
