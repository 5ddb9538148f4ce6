interface KeyPress {
  key: string;
  preventDefault: () => void;
  isDefaultPrevented: () => boolean;
}

/**
 * Props that answer keys of a browser's keyboard. The handler tells whether it used the key; then
 * neither the page nor what lies around answers it again. Phones ignore them.
 */
export function keyPresses(handle: (key: string) => boolean): object {
  return {
    onKeyDown: (event: KeyPress) => {
      if (!event.isDefaultPrevented() && handle(event.key)) event.preventDefault();
    },
  };
}
