import { type RefObject, useEffect } from "react";
import type { View } from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";

/** Listens to DOM events. Define `names` outside of the component, so that the listeners stay. */
export function useBrowserEvents(
  box: RefObject<View | null>,
  names: readonly string[],
  onEvent: (event: Event) => void,
) {
  const latest = useLatest(onEvent);
  useEffect(() => {
    const element = box.current as unknown as HTMLElement | null;
    const listener = (event: Event) => latest.current(event);
    for (const name of names) element?.addEventListener(name, listener, { passive: false });
    return () => {
      for (const name of names) element?.removeEventListener(name, listener);
    };
  }, [box, names, latest]);
}
