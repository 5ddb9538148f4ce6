/**
 * Enlarges the touch area of a small control by this many points on each side. The negative margin
 * keeps the layout as it was.
 */
export const extraTouchArea = (points: number) => ({ m: `${-points}px`, p: `${points}px` });
