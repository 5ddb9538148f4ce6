import { createContext, type RefObject, use, useCallback, useState } from "react";
import type { ScrollView, View } from "react-native";

/** The space above the view after scrolling, in points. It keeps the view's label visible. */
const margin = 32;

/** React Native's types lack this method. */
type Scroller = ScrollView & { getInnerViewRef(): View };

class Targets {
  private readonly views = new Map<string, View>();

  constructor(private readonly scrollRef: RefObject<ScrollView | null>) {}

  add(name: string, view: View) {
    this.views.set(name, view);
    return () => {
      if (this.views.get(name) === view) this.views.delete(name);
    };
  }

  /** Returns false if the page doesn't contain a view with this name. */
  scrollTo(name: string): boolean {
    const view = this.views.get(name);
    const scroller = this.scrollRef.current as Scroller | null;
    if (!view || !scroller) return false;
    view.measureLayout(scroller.getInnerViewRef(), (_x, y) =>
      scroller.scrollTo({ y: Math.max(0, y - margin), animated: true }),
    );
    return true;
  }
}

/**
 * Scrolls a page to any named view inside it:
 *
 *     const targets = useScrollTargets(scrollRef);
 *     <ScrollView ref={scrollRef}><ScrollTargets value={targets}>…</ScrollTargets></ScrollView>
 *     targets.scrollTo("cvv");
 */
export function useScrollTargets(scrollRef: RefObject<ScrollView | null>): Targets {
  return useState(() => new Targets(scrollRef))[0];
}

export const ScrollTargets = createContext<Targets | null>(null);

/** Returns the `ref` of a view that `scrollTo(name)` can scroll to. */
export function useScrollTarget(name: string) {
  const targets = use(ScrollTargets);
  return useCallback(
    (view: View | null) => (view && targets ? targets.add(name, view) : undefined),
    [name, targets],
  );
}
