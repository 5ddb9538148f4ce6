/*
 * Draws glasses, bottles, straws and sticks from the front. Glass and bottle are nearly flat
 * reliefs, 0.2 high, whose outline is read from a profile table, so their roundness comes from the
 * ink alone. Both stand on the bar at y = 150, with y growing downwards. `standingGlass` returns
 * where its rim, mouth and drink surface ended up, in scene units, for placing other things in or
 * on it.
 */
import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { strand } from "../relief/shapes.mjs";
import { plain } from "./dyes.mjs";
import { bottleShape, profile, shapes } from "./glass-shapes.mjs";

/** Drinks as they stand on a bar, seen from the front: a glass is known by its shape. */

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
  // Half the width at a depth v below the rim, read from entries 0 to 256. It does no clamping, so
  // v has to lie between 0 and `high`, or the result is NaN.
  const half = (v) => outline[Math.round((v / high) * 256)] * size;
  const tilt = 0.13;
  const mouth = half(0);
  const surface = fill * high;
  // Cubes and bubbles are drawn once here rather than in the ink function, which has to meet the
  // same ones at each point it colours.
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
      // The relief is centred on the middle of the glass; adding half the height makes v count
      // down from the rim.
      const v = across + high / 2;
      const round = Math.hypot(u / mouth, v / (mouth * tilt));
      // Above the rim line only the back half of the mouth's ellipse belongs to the glass.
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
      // `level` is the front edge of the drink's surface and `back` its mirror image behind. With
      // a half width of 40 there, they lie 5.2 below and above `surface` in the middle and meet at
      // the walls.
      const level =
        surface + half(surface) * tilt * Math.sqrt(Math.max(0, 1 - (u / half(surface)) ** 2));
      const back = surface - (level - surface);
      if (inBowl && v > back) {
        const isSurface = v < level;
        ink.mix(drink, isSurface ? 0.82 : 0.9);
        // Darkens the body of the drink towards both walls, by the fourth power, and slowly with
        // depth.
        ink.mix(dark, isSurface ? 0 : side ** 4 * 0.7 + ((v - surface) / high) * 0.4);
        if (isSurface && !foam) ink.mix(white, 0.16);
        // Light gathers at the side away from the lamp.
        if (!isSurface) ink.times(1 + 0.55 * Math.max(0, 1 - Math.abs(side - 0.52) * 3.2));
        for (const cube of cubes) {
          // Turns the point into the cube's own axes, so that the larger of |a| and |b| measures
          // the way to its edge, 19 units from the middle at size 1.
          const [a, b] = [
            (u - cube.x) * Math.cos(cube.turn) + (v - cube.y) * Math.sin(cube.turn),
            (v - cube.y) * Math.cos(cube.turn) - (u - cube.x) * Math.sin(cube.turn),
          ];
          const out = Math.max(Math.abs(a), Math.abs(b)) / (19 * size);
          if (out < 1) ink.mix(white, out > 0.86 ? 0.5 : 0.2 + 0.12 * noise(a / 6, b / 6));
        }
        for (const [bx, by] of fizz) if (Math.hypot(u - bx, v - by) < 1.7) ink.mix(white, 0.7);
        const top = surface + (foam ? 34 * size : 0);
        // Foam comes after the cubes and bubbles, since its fill has to cover them. Its lower
        // border waves with u and bulges like the surface of the drink.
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
      // The rim is mixed in late, over drink and foam, so the front of the ring stays visible.
      if (round < 1 && round > 0.93) ink.mix(white, salt ? 0.95 : 0.6);
      if (salt && v > -4 && v < 12 && noise(u / 1.6, v / 1.6) > -0.2) ink.mix(white, 0.8);
      if (!inBowl && v > high * 0.955) ink.mix(white, 0.18 + 0.3 * Math.max(0, -side));
    },
  );
  // For a glass 200 high with `fill` 0.14, `rim` is -50 and `surface` is -22.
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
  // Clamped at both ends, so a point just above or below the bottle still reads a valid entry.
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
        // Label coordinates: b runs from -1 at 0.5 of the height to 1 at 0.86. The tests below
        // print a band at the top and bottom, a ring and two lines.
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
      // Makes the flat shape look round, lit from the left: the factor is 1.12 in the middle, 0.75
      // at the left wall and 0.25 at the right.
      ink.times(1.12 - 0.62 * Math.abs(side) ** 3 - 0.25 * side);
      if (side > -0.76 && side < -0.6) ink.mix(white, onLabel ? 0.1 : 0.5);
      if (!onLabel && side > 0.7 && side < 0.8) ink.mix(white, 0.2);
    },
  );
}

export const standingStraw = ({ scene }, { x, y, long = 130, lean = 0.35, color = "#c8323a" }) => {
  const [paper, stripe] = ["#fbf7f0", color].map(light);
  // `lean` is measured from upright, and the top has the smaller y: 130 long at 0.35 ends about 45
  // to the right and 122 up.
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

/**
 * Takes points as [x, y] pairs and sets them at z = 6, above the straw's 4.
 */
export const stick = ({ scene }, points, thick, color) =>
  strand(
    scene,
    points.map(([x, y]) => ({ x, y, z: 6 })),
    thick,
    plain(color, 0.2),
  );
