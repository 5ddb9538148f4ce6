/** The outlines of glasses and bottles. */

/** Half the width of each glass from its rim (0) to its foot (1), and where its bowl ends. */
export const shapes = {
  wine: {
    high: 300,
    bowl: 0.54,
    widths: [
      [0, 50],
      [0.14, 62],
      [0.27, 69],
      [0.39, 60],
      [0.48, 36],
      [0.545, 7],
      [0.64, 5.5],
      [0.9, 6],
      [0.955, 22],
      [1, 60],
    ],
  },
  flute: {
    high: 310,
    bowl: 0.6,
    widths: [
      [0, 27],
      [0.2, 32],
      [0.38, 31],
      [0.52, 20],
      [0.6, 5],
      [0.7, 4.5],
      [0.91, 5.5],
      [0.955, 20],
      [1, 50],
    ],
  },
  martini: {
    high: 270,
    bowl: 0.44,
    straight: true,
    widths: [
      [0, 104],
      [0.43, 6],
      [0.5, 5],
      [0.92, 6],
      [0.96, 18],
      [1, 62],
    ],
  },
  coupe: {
    high: 270,
    bowl: 0.5,
    widths: [
      [0, 100],
      [0.1, 96],
      [0.19, 74],
      [0.25, 48],
      [0.33, 40],
      [0.42, 30],
      [0.5, 7],
      [0.6, 6],
      [0.9, 6],
      [0.955, 20],
      [1, 62],
    ],
  },
  tumbler: {
    high: 170,
    bowl: 0.9,
    straight: true,
    widths: [
      [0, 74],
      [0.9, 66],
      [1, 64],
    ],
  },
  highball: {
    high: 280,
    bowl: 0.94,
    straight: true,
    widths: [
      [0, 56],
      [0.94, 48],
      [1, 47],
    ],
  },
  pint: {
    high: 290,
    bowl: 0.95,
    widths: [
      [0, 68],
      [0.25, 66],
      [0.55, 55],
      [0.95, 46],
      [1, 46],
    ],
  },
  hurricane: {
    high: 310,
    bowl: 0.77,
    widths: [
      [0, 58],
      [0.12, 49],
      [0.24, 46],
      [0.42, 56],
      [0.56, 54],
      [0.68, 36],
      [0.77, 11],
      [0.84, 9],
      [0.92, 11],
      [0.96, 26],
      [1, 52],
    ],
  },
};

/**
 * Same layout as the widths in `shapes`: rising positions from 0 to 1, each with half a width. The
 * neck stays near 15 for the first quarter, then swells to 45 by 0.44. The repeated 45 at 0.6
 * gives that point level neighbours, so a curve through it has no slope there.
 */
export const bottleShape = [
  [0, 15],
  [0.06, 15],
  [0.14, 14],
  [0.25, 14],
  [0.32, 22],
  [0.38, 38],
  [0.44, 45],
  [0.6, 45],
  [0.98, 45],
  [1, 42],
];

/** A table of widths along a glass, on a curve through the given ones or in straight lines. */
export function profile(widths, straight = false) {
  // 257 samples make 256 equal steps, so both the rim (0) and the foot (1) are hit exactly.
  return Float32Array.from({ length: 257 }, (_, step) => {
    const way = step / 256;
    // The lower bound of 1 matters at the rim, where `findIndex` gives 0 and there would be no
    // entry before it. The last position must be 1, or samples beyond it find nothing (-1) and
    // fall back to the first stretch.
    const next = Math.max(
      1,
      widths.findIndex(([end]) => end >= way),
    );
    const [[start, from], [end, to]] = [widths[next - 1], widths[next]];
    // Positions must rise strictly, since two equal ones would divide by zero here. For the
    // tumbler at 0.5, the share is 0.5 / 0.9 = 0.56 and the straight width 74 - 8 * 0.56 = 69.6.
    const share = (way - start) / (end - start);
    if (straight) return from + (to - from) * share;
    // The slope at a point runs through its two neighbours, or through itself and one neighbour at
    // either end of the table. Multiplying by the stretch's length turns it into change per
    // `share`, which the cubic below needs.
    const slope = (index) => {
      const [before, after] = [
        widths[Math.max(0, index - 1)],
        widths[Math.min(widths.length - 1, index + 1)],
      ];
      return ((after[1] - before[1]) / (after[0] - before[0])) * (end - start);
    };
    const [square, cube] = [share * share, share ** 3];
    const curve =
      (2 * cube - 3 * square + 1) * from +
      (cube - 2 * square + share) * slope(next - 1) +
      (3 * square - 2 * cube) * to +
      (cube - square) * slope(next);
    // The curve can dip below its own points where a bowl narrows fast into a stem. Halfway
    // between the flute's 5 and 4.5 it comes to about 3.65, and is held at 4. Straight profiles
    // have returned earlier and get no such floor.
    return Math.max(4, curve);
  });
}
