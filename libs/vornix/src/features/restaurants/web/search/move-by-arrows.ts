import { resultsId } from "../../search/box/results-id";

const stops = `input, #${resultsId} :is([tabindex="0"], button)`;
const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowUp: -1 };

/** Moves the focus with the arrow keys, between a field and the list below it. */
export function moveByArrows(event: Event) {
  const step = steps[(event as KeyboardEvent).key];
  const box = event.currentTarget as HTMLElement;
  if (!step) return;
  event.preventDefault();
  const elements = [...box.querySelectorAll<HTMLElement>(stops)];
  elements[elements.indexOf(document.activeElement as HTMLElement) + step]?.focus();
}
