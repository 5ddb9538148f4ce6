interface KeyPress {
  key: string;
  preventDefault: () => void;
}

/**
 * Props that answer keys of a browser's keyboard. The handler tells whether it used the key;
 * then the page doesn't scroll by it. Phones ignore them.
 */
export function keyPresses(handle: (key: string) => boolean): object {
  return {
    onKeyDown: (event: KeyPress) => {
      if (handle(event.key)) event.preventDefault();
    },
  };
}
