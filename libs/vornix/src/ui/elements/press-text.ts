import { keyPresses } from "../overlay/key-presses";
import type { KitElement } from "../style/kit";

const ignore = () => {};

/** Lets screen readers and the keyboard use a pressable text. Its default role is a link. */
export function pressText({ native, isDisabled }: KitElement<unknown>) {
  if (!native.accessibilityRole) native.role ??= "link";
  if (isDisabled) {
    native.onPress = ignore;
    native["aria-disabled"] = true;
    native.tabIndex = -1;
    return;
  }
  const press = native.onPress as (event?: unknown) => void;
  const pressByKey = keyPresses((key) => {
    if (key === "Enter") press();
    return key === "Enter";
  });
  Object.assign(native, pressByKey);
}
