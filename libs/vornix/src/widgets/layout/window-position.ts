/**
 * Keeps a box at the bottom of the window while a web page scrolls: `<Box _web={stickyAtBottom}>`.
 */
export const stickyAtBottom = { bottom: 0, position: "sticky", zIndex: 1 } as const;

/** A box with these props stays at the left, right and bottom edges of a web page's window. */
export const fixedInWindow = { _web: { position: "fixed" }, bottom: 0, left: 0, right: 0 } as const;
