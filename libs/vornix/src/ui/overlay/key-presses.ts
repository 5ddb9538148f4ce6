interface KeyPress {
  key: string;
  target: unknown;
  currentTarget: HTMLElement;
  preventDefault: () => void;
  isDefaultPrevented: () => boolean;
}

/**
 * Props that answer keys of a browser's keyboard. The handler tells whether it used the key; then
 * neither the page nor what lies around answers it again. Phones ignore them.
 *
 * `focused` is the element itself, or null when something in it has the focus.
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
