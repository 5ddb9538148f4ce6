interface KeyPress {
  key: string;
  target: unknown;
  currentTarget: HTMLElement;
  preventDefault: () => void;
  isDefaultPrevented: () => boolean;
}

/**
 * Returns props that handle keys in a browser. The handler returns whether it used the key. The
 * page and surrounding elements with these props then ignore the key. `focused` is the element
 * itself, or null if an element inside it has the focus.
 */
export function keyPresses(handle: (key: string, focused: HTMLElement | null) => boolean): object {
  return {
    onKeyDown: (event: KeyPress) => {
      const { key, target, currentTarget } = event;
      const focused = target === currentTarget ? currentTarget : null;
      if (!event.isDefaultPrevented() && handle(key, focused)) event.preventDefault();
    },
  };
}
