const pressable = "a, button, [role], [tabindex]";

let pressed: Element | null = null;

/**
 * The second click of a double click is meant for what the first one has pressed. Where another page
 * has taken its place meanwhile, it would press whatever stands there now.
 */
export function ignoreLateClick(event: MouseEvent) {
  if (event.detail > 1 && pressed && !pressed.isConnected) {
    event.preventDefault();
    event.stopPropagation();
  } else pressed = (event.target as Element).closest(pressable);
}
