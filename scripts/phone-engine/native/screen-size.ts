export const screen = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };

/** The x, y, width and height that every view reports when it is measured. */
export const viewBounds = [0, 0, 100, 40];
