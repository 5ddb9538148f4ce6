import { type Ref, type RefObject, useLayoutEffect, useRef, useState } from "react";

type AnyRef<Element> = Ref<Element> | undefined;

function setRefs<Element>(refs: AnyRef<Element>[], element: Element | null): void {
  for (const ref of refs) {
    if (typeof ref === "function") ref(element);
    else if (ref) ref.current = element;
  }
}

/** Returns a ref that also sets both given refs. */
export function useCombinedRefs<Element>(
  forwarded: AnyRef<Element>,
  local: AnyRef<Element>,
): RefObject<Element | null> {
  const targets = useRef([forwarded, local]);
  const [combined] = useState(() => {
    let attached: Element | null = null;
    return {
      get current() {
        return attached;
      },
      set current(element) {
        attached = element;
        setRefs(targets.current, element);
      },
    };
  });
  useLayoutEffect(() => {
    const [before, beforeLocal] = targets.current;
    if (before === forwarded && beforeLocal === local) return;
    setRefs(targets.current, null);
    targets.current = [forwarded, local];
    setRefs(targets.current, combined.current);
  }, [combined, forwarded, local]);
  return combined;
}
