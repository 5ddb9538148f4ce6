/**
 * Makes a small control as large as a finger needs, by so many points on each side. Nothing moves:
 * the area lies over the gaps around it.
 */
export const widened = (points: number) => ({ m: `${-points}px`, p: `${points}px` });
