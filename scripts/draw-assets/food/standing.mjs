import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { strand } from "../relief/shapes.mjs";
import { plain } from "./dyes.mjs";

/** Drinks as they stand on a bar, seen from the front: a glass is known by its shape. */

const bars = {
  cellar: { wall: ["#2b2422", "#5c4334"], top: ["#4a3122", "#2a1a11"], lamp: "#ffce8a" },
  grill: { wall: ["#2d2a2b", "#6b4a36"], top: ["#6a4429", "#3a2415"], lamp: "#ffc27a" },
  trattoria: { wall: ["#7a4a35", "#d9a878"], top: ["#a9784c", "#70472a"], lamp: "#ffe6b8" },
  coast: { wall: ["#5f9db3", "#d8ecec"], top: ["#d3b893", "#a3835c"], lamp: "#ffffff" },
  bakery: { wall: ["#c9b7a6", "#f3ebe0"], top: ["#e6e0d8", "#bfb6aa"], lamp: "#ffffff" },
};

/** A blurred room with its lamps, and the bar in front of it; things stand at a height of 0. */
export function bar({ scene, chance }, place) {
  const { wall, top, lamp } = bars[place];
  const [dark, pale, wood, deep, glow] = [...wall, ...top, lamp].map(light);
  const across = scene.width / 2 / scene.frame.scale;
  const lamps = Array.from({ length: Math.round(across / 22) }, () => ({
    x: chance.around(0, across),
    y: chance.between(-215, 40),
    size: chance.between(12, 34),
    strength: chance.between(0.12, 0.5),
  }));
  scene.put(
    { x: 0, y: 0, reach: across, side: 260, ground: 0 },
    () => 2,
    (ink, u, v) => {
      if (v > 96) {
        // Its far edge is lit; the boards run along it.
        ink.fill(wood, 0.03);
        ink.mix(deep, 0.3 + 0.45 * noise(u / 90, v / 4 + noise(u / 60, 3)) + (v - 96) / 420);
        ink.mix(glow, Math.max(0, 1 - (v - 96) / 5) * 0.35);
        return;
      }
      ink.fill(dark, 0);
      ink.mix(pale, 0.5 + v / 260 + 0.18 * rough(u / 190, v / 150));
      for (const { x, y, size, strength } of lamps) {
        const far = Math.hypot(u - x, v - y) / size;
        if (far < 1.12) ink.mix(glow, strength * Math.min(1, (1.12 - far) * 6));
      }
    },
  );
}

/** Half the width of each glass from its rim (0) to its foot (1), and where its bowl ends. */
const shapes = {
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
const bottleShape = [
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
function profile(widths, straight = false) {
  return Float32Array.from({ length: 257 }, (_, step) => {
    const way = step / 256;
    const next = Math.max(
      1,
      widths.findIndex(([end]) => end >= way),
    );
    const [[start, from], [end, to]] = [widths[next - 1], widths[next]];
    const share = (way - start) / (end - start);
    if (straight) return from + (to - from) * share;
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
    return Math.max(4, curve);
  });
}

/** A filled glass on the bar. `fill` is how far below the rim the drink begins. */
export function standingGlass(
  { scene, chance },
  {
    x = 0,
    shape,
    color,
    deep = color,
    fill = 0.14,
    foam,
    ice = 0,
    salt = false,
    size = 1,
    bubbles = 0,
  },
) {
  const { high: full, bowl, widths, straight } = shapes[shape];
  const outline = profile(widths, straight);
  const [drink, dark, white, head] = [color, deep, "#ffffff", foam ?? "#ffffff"].map(light);
  const high = full * size;
  const foot = 150;
  const half = (v) => outline[Math.round((v / high) * 256)] * size;
  const tilt = 0.13;
  const mouth = half(0);
  const surface = fill * high;
  const cubes = Array.from({ length: ice }, (_, index) => ({
    x: chance.around(0, half(surface) * 0.45),
    y: surface + 12 + index * 34 * size,
    turn: chance.around(0.4, 0.5),
  }));
  const fizz = Array.from({ length: bubbles }, () => [
    chance.around(0, half(surface) * 0.85),
    chance.between(surface, bowl * high),
  ]);

  // Its shadow and a spot of coloured light on the bar.
  scene.stain({ x: x + 34, y: foot + 2, reach: 130, side: 26 }, (ink, u, v) => {
    const far = Math.hypot(u / 118, v / 17);
    if (far < 1) ink.times(1 - 0.45 * (1 - far));
    const spot = Math.hypot((u - 30) / 50, v / 8);
    if (spot < 1) ink.mix(drink, (1 - spot) * 0.5);
  });

  scene.put(
    {
      x,
      y: foot - high / 2,
      reach: Math.max(...widths.map(([, width]) => width)) * size + 4,
      side: high / 2 + mouth * tilt,
      ground: 2.4,
    },
    (u, across) => {
      const v = across + high / 2;
      const round = Math.hypot(u / mouth, v / (mouth * tilt));
      if (v < 0) return round < 1 ? 0.2 : -1;
      const width = half(Math.min(high, v));
      if (v > high) return -1;
      // A foot is round as well: its corners are cut off.
      const footEdge =
        v > high * 0.95 && bowl < 0.9
          ? Math.abs(u) > width * Math.sqrt(1 - ((v / high - 0.95) / 0.056) ** 2 * 0.5)
          : false;
      return Math.abs(u) > width || footEdge ? -1 : 0.2;
    },
    (ink, u, across) => {
      const v = across + high / 2;
      const width = half(Math.max(0, Math.min(high, v)));
      const side = u / width;
      const inBowl = v < bowl * high - 3;
      const level =
        surface + half(surface) * tilt * Math.sqrt(Math.max(0, 1 - (u / half(surface)) ** 2));
      const back = surface - (level - surface);
      if (inBowl && v > back) {
        const isSurface = v < level;
        ink.mix(drink, isSurface ? 0.82 : 0.9);
        ink.mix(dark, isSurface ? 0 : side ** 4 * 0.7 + ((v - surface) / high) * 0.4);
        if (isSurface && !foam) ink.mix(white, 0.16);
        // Light gathers at the side away from the lamp.
        if (!isSurface) ink.times(1 + 0.55 * Math.max(0, 1 - Math.abs(side - 0.52) * 3.2));
        for (const cube of cubes) {
          const [a, b] = [
            (u - cube.x) * Math.cos(cube.turn) + (v - cube.y) * Math.sin(cube.turn),
            (v - cube.y) * Math.cos(cube.turn) - (u - cube.x) * Math.sin(cube.turn),
          ];
          const out = Math.max(Math.abs(a), Math.abs(b)) / (19 * size);
          if (out < 1) ink.mix(white, out > 0.86 ? 0.5 : 0.2 + 0.12 * noise(a / 6, b / 6));
        }
        for (const [bx, by] of fizz) if (Math.hypot(u - bx, v - by) < 1.7) ink.mix(white, 0.7);
        const top = surface + (foam ? 34 * size : 0);
        if (
          foam &&
          v <
            top +
              5 * Math.sin(u / 9) +
              half(surface) * tilt * Math.sqrt(Math.max(0, 1 - side * side))
        ) {
          ink.fill(head, 0);
          ink.times(0.96 + 0.08 * noise(u / 2.5, v / 2.5) - 0.14 * Math.max(0, side));
        }
      } else ink.mix(white, 0.07 + (inBowl ? 0 : 0.1));
      // The wall of the glass, a window in it on the left and a faint one on the right.
      const edge = Math.abs(side);
      if (edge > 0.93 && v > 0) ink.mix(white, 0.26 + 2.4 * (edge - 0.93));
      if (inBowl && v > 12 && side > -0.78 && side < -0.6) ink.mix(white, 0.5);
      if (inBowl && v > 26 && side > -0.55 && side < -0.5) ink.mix(white, 0.3);
      if (inBowl && v > 18 && side > 0.74 && side < 0.82) ink.mix(white, 0.22);
      const round = Math.hypot(u / mouth, v / (mouth * tilt));
      if (round < 1 && round > 0.93) ink.mix(white, salt ? 0.95 : 0.6);
      if (salt && v > -4 && v < 12 && noise(u / 1.6, v / 1.6) > -0.2) ink.mix(white, 0.8);
      if (!inBowl && v > high * 0.955) ink.mix(white, 0.18 + 0.3 * Math.max(0, -side));
    },
  );
  return { x, rim: foot - high, mouth, surface: foot - high + surface, foot };
}

/** A bottle beside the glass. */
export function standingBottle(
  { scene },
  { x = 0, color = "#1d2b1c", label = "#f2ead8", foil = "#7a1226", mark = "#8a2b2b", size = 1 },
) {
  const [tint, paper, cap, print, white] = [color, label, foil, mark, "#ffffff"].map(light);
  const high = 345 * size;
  const outline = profile(bottleShape);
  const half = (v) => outline[Math.min(256, Math.max(0, Math.round((v / high) * 256)))] * size;
  scene.stain({ x: x + 40, y: 152, reach: 120, side: 22 }, (ink, u, v) =>
    ink.times(1 - 0.5 * Math.max(0, 1 - Math.hypot(u / 110, v / 16))),
  );
  scene.put(
    { x, y: 150 - high / 2, reach: 48 * size, side: high / 2, ground: 2.2 },
    (u, across) => (Math.abs(u) > half(across + high / 2) ? -1 : 0.2),
    (ink, u, across) => {
      const way = (across + high / 2) / high;
      const side = u / half(way * high);
      ink.fill(tint, 0);
      if (way < 0.24) ink.fill(cap, 0);
      const onLabel = way > 0.5 && way < 0.86;
      if (onLabel) {
        ink.fill(paper, 0);
        const [a, b] = [side / 0.95, (way - 0.68) / 0.18];
        if (
          Math.abs(b) > 0.93 ||
          (Math.hypot(a * 1.3, (b + 0.4) * 1.4) < 0.4 &&
            Math.hypot(a * 1.3, (b + 0.4) * 1.4) > 0.3) ||
          (Math.abs(a) < 0.6 && Math.abs(b - 0.28) < 0.06) ||
          (Math.abs(a) < 0.4 && Math.abs(b - 0.5) < 0.035)
        )
          ink.mix(print, 0.85);
      }
      ink.times(1.12 - 0.62 * Math.abs(side) ** 3 - 0.25 * side);
      if (side > -0.76 && side < -0.6) ink.mix(white, onLabel ? 0.1 : 0.5);
      if (!onLabel && side > 0.7 && side < 0.8) ink.mix(white, 0.2);
    },
  );
}

export const standingStraw = ({ scene }, { x, y, long = 130, lean = 0.35, color = "#c8323a" }) => {
  const [paper, stripe] = ["#fbf7f0", color].map(light);
  strand(
    scene,
    [
      { x, y, z: 4 },
      { x: x + long * Math.sin(lean), y: y - long * Math.cos(lean), z: 4 },
    ],
    4.6,
    (ink, way, side) => {
      ink.fill(paper, 0.1);
      if ((way * long * 0.06 + side * 0.5) % 1 < 0.5) ink.mix(stripe, 0.9);
    },
  );
};

export const stick = ({ scene }, points, thick, color) =>
  strand(
    scene,
    points.map(([x, y]) => ({ x, y, z: 6 })),
    thick,
    plain(color, 0.2),
  );
