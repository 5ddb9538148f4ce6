import { act } from "@testing-library/react";

/** Simulates a screen's navigation. `show(false)` puts another screen in front. */
export function createScreen() {
  const listeners = new Set<() => void>();
  let isFocused = true;
  return {
    navigation: {
      isFocused: () => isFocused,
      addListener(_: string, listener: () => void) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    } as never,
    show: (isShown: boolean) =>
      act(() => {
        isFocused = isShown;
        for (const listener of listeners) listener();
      }),
  };
}
