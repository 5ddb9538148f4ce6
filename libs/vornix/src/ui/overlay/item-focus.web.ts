import type { View } from "react-native";

const itemsOf = (list: View | null, role: string) =>
  Array.from(
    (list as unknown as HTMLElement | null)?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ??
      [],
  ).filter((item) => item.getAttribute("aria-disabled") !== "true");

/** Moves the focus by the arrow keys or to an end, and tells whether the key does that. */
export function focusNextItem(list: View | null, role: string, key: string): boolean {
  const items = itemsOf(list, role);
  const current = items.indexOf(document.activeElement as HTMLElement);
  const last = items.length - 1;
  const next = current < last ? current + 1 : 0;
  const previous = current > 0 ? current - 1 : last;
  const steps: Record<string, number> = {
    ArrowDown: next,
    ArrowRight: next,
    ArrowUp: previous,
    ArrowLeft: previous,
    Home: 0,
    End: last,
  };
  if (!(key in steps)) return false;
  items[steps[key]]?.focus();
  return true;
}

/** Puts the focus on the item that is chosen, or on the first. */
export function focusChosenItem(list: View | null, role: string): void {
  const items = itemsOf(list, role);
  const chosen = items.find((item) => item.getAttribute("aria-selected") === "true");
  (chosen ?? items[0])?.focus({ preventScroll: !chosen });
}
