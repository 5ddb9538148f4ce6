import { createContext, type RefObject, use, useCallback, useState } from "react";
import type { ScrollView, View } from "react-native";

/** Above what is brought into sight, so that its name and the line before it show as well. */
const margin = 32;

/** The view that moves inside a scroll view. The types leave it out. */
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

  /** Brings a view into sight, wherever it has moved to. Answers whether the page holds it. */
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
 * Lets a scrolled page bring anything inside it into sight by its name:
 *
 *     const targets = useScrollTargets(scrollRef);
 *     <ScrollView ref={scrollRef}><ScrollTargets value={targets}>…</ScrollTargets></ScrollView>
 *     targets.scrollTo("cvv");
 */
export function useScrollTargets(scrollRef: RefObject<ScrollView | null>): Targets {
  return useState(() => new Targets(scrollRef))[0];
}

export const ScrollTargets = createContext<Targets | null>(null);

/** The `ref` of a view that the page around it may want to scroll to. */
export function useScrollTarget(name: string) {
  const targets = use(ScrollTargets);
  return useCallback(
    (view: View | null) => (view && targets ? targets.add(name, view) : undefined),
    [name, targets],
  );
}
