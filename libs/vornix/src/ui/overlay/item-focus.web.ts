import type { View } from "react-native";

const itemsOf = (list: View | null, role: string) => {
  const element = list as unknown as HTMLElement | null;
  const items = element?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ?? [];
  return Array.from(items).filter((item) => item.getAttribute("aria-disabled") !== "true");
};

/**
 * Handles a key in a list: the arrow keys, Home and End move the focus, a letter focuses the next
 * item that starts with it, and the space bar presses the item. Returns whether the key was
 * handled.
 */
export function handleItemKey(list: View | null, role: string, key: string): boolean {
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

/** Focuses the chosen item, or else the first. */
export function focusChosenItem(list: View | null, role: string): void {
  const items = itemsOf(list, role);
  const chosen = items.find((item) => item.getAttribute("aria-checked") === "true");
  (chosen ?? items[0])?.focus({ preventScroll: !chosen });
}
