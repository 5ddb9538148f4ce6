import type { View } from "react-native";

const itemsOf = (list: View | null, role: string) => {
  const element = list as unknown as HTMLElement | null;
  const items = element?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ?? [];
  return Array.from(items).filter((item) => item.getAttribute("aria-disabled") !== "true");
};

/**
 * Moves the focus by the arrow keys, to an end, or to an item by its first letter, and presses the
 * item by the space bar. Tells whether the key did something.
 */
export function answerItemKey(list: View | null, role: string, key: string): boolean {
  const items = itemsOf(list, role);
  const current = items.indexOf(document.activeElement as HTMLElement);
  if (key === " ") {
    items[current]?.click();
    return current >= 0;
  }
  const following = [...items.slice(current + 1), ...items.slice(0, current)];
  const steps: Record<string, HTMLElement | undefined> = {
    ArrowDown: following[0],
    ArrowRight: following[0],
    ArrowUp: following.at(-1),
    ArrowLeft: following.at(-1),
    Home: items[0],
    End: items.at(-1),
  };
  const startsWithKey = (item: HTMLElement) =>
    item.textContent?.toLowerCase().startsWith(key.toLowerCase());
  const next = steps[key] ?? (key.length === 1 ? following.find(startsWithKey) : undefined);
  next?.focus();
  return next !== undefined;
}

/** Puts the focus on the item that is chosen, or on the first. */
export function focusChosenItem(list: View | null, role: string): void {
  const items = itemsOf(list, role);
  const chosen = items.find((item) => item.getAttribute("aria-checked") === "true");
  (chosen ?? items[0])?.focus({ preventScroll: !chosen });
}
