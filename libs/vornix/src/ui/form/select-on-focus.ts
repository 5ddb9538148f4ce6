import type { FocusEvent } from "react";

/**
 * Selects the field's text on focus, which browsers don't do by themselves. Safari needs a short
 * delay. If the guest has typed meanwhile, nothing is selected, or the next key would replace the
 * text.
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
