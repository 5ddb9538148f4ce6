/**
 * Keeps a box at the bottom of the window while a web page scrolls: `<Box _web={stickyAtBottom}>`.
 */
export const stickyAtBottom = { bottom: 0, position: "sticky", zIndex: 1 } as const;

/**
 * Fills the window below `top`, and stays there while a web page scrolls: `<Box {...fixedInWindow}
 * top={…}>`.
 */
export const fixedInWindow = { _web: { position: "fixed" }, bottom: 0, left: 0, right: 0 } as const;
