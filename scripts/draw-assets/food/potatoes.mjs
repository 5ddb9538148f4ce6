/*
 * Models rice, mash, fries and a baked potato in the shared scene. Rice and the baked potato start
 * with a solid body and get small pieces on top, while fries are a heap of separate bricks. Bodies
 * must go in first, because what follows lies on them.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";

/** Potatoes and rice. */

export function rice(
  { scene, chance },
  { x, y, radius = 62, count = 520, color = "#f6efdd", mixed = [], high = 26 },
) {
  // A plain mound under the grains, so that gaps between them show rice instead of the plate.
  slab(
    scene,
    { x, y, ground: 8 },
    { long: radius, high, uneven: 0.08, edge: 0.9 },
    plain(color, 0.2),
  );
  // The main colour is listed four times and the grains take the dyes in turn, so one extra colour
  // in `mixed` tints every fifth grain.
  const dyes = [color, color, color, color, ...mixed].map((tone) => plain(tone, 0.3));
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next());
    const way = chance.turn();
    const at = { x: x + far * Math.cos(way), y: y + far * Math.sin(way), turn: chance.turn() };
    // Setting the ground 1.5 below the surface found there sinks the grain in a little, so it does
    // not seem to float.
    ball(
      scene,
      { ...at, ground: scene.levelAt(at.x, at.y) - 1.5 },
      2.2,
      dyes[index % dyes.length],
      { long: 2.1, flat: 0.7 },
    );
  }
}

export function mash(
  { scene, chance },
  { x, y, radius = 58, color = "#f4e2ae", high = 26, butter = true },
) {
  const seed = chance.next() * 40;
  const base = light(color);
  scene.put(
    { x, y, reach: radius * 1.2, ground: 8 },
    (u, v) => {
      const out = Math.hypot(u, v) / radius + 0.1 * noise(u / 26 + seed, v / 26);
      // Leaving here also keeps the root below from a negative number.
      if (out > 1) return -1;
      // Twice the angle gives a spiral with two arms. The factor must be whole, or a seam would
      // show where `atan2` jumps from π to -π.
      const swirl = Math.sin(out * 15 + Math.atan2(v, u) * 2);
      return (
        high * Math.sqrt(1 - out * out) + 2.2 * swirl * (1 - out * 0.4) + 0.7 * rough(u / 4, v / 4)
      );
    },
    (ink) => ink.fill(base, 0.25),
  );
  if (butter)
    brick(
      scene,
      { x, y, turn: 0.5 },
      { long: 10, wide: 9, high: 8, edge: 4 },
      plain("#f5cf4b", 0.6),
    );
}

/** Fries, thrown in a heap. */
export function fries(
  { scene, chance },
  {
    x,
    y,
    turn = 0,
    radius = 52,
    count = 46,
    color = "#ecb84c",
    long = 36,
    spread = 0.7,
    flat = 0.8,
  },
) {
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next()) * (1 - 0.3 * (index / count));
    const way = chance.turn();
    // Drawn once per fry, outside the dye, so the whole fry gets one degree of browning. Inside
    // the dye it would change from point to point.
    const tone = chance.next();
    brick(
      scene,
      {
        x: x + far * Math.cos(way),
        y: y + far * flat * Math.sin(way),
        turn: turn + chance.around(0, spread),
      },
      { long: chance.around(long, 8), wide: 4.4, high: 8.5, edge: 2.6 },
      (ink, u, v) => {
        ink.fill(light(color), 0.25);
        // Adds up the fry's own tone, 0.4 for the ends and some noise. The ends are measured from
        // the given `long`, so they start at 30 by default.
        ink.mix(
          light("#b9741f"),
          tone * 0.3 + (Math.abs(u) > long - 6 ? 0.4 : 0) + 0.2 * noise(u / 6, v + index),
        );
      },
    );
  }
}

export function bakedPotato(
  { scene, chance },
  { x, y, turn = 0.3, long = 62, wide = 40, loaded = true },
) {
  // Three layers with fixed grounds. Each starts below the top of the one under it, 28 against 9 +
  // 34 and 40 against 28 + 14, so no gap opens. Changing a height means checking the next ground.
  slab(
    scene,
    { x, y, turn, ground: 9 },
    { long, wide, high: 34, uneven: 0.05, edge: 0.95 },
    mottled("#8a5f36", "#5b3a1d", 12, { gloss: 0.12 }),
  );
  slab(
    scene,
    { x, y, turn, ground: 28 },
    { long: long * 0.72, wide: wide * 0.46, high: 14, uneven: 0.16, edge: 0.5, bumps: 3 },
    plain("#f3dd9c", 0.2),
  );
  slab(
    scene,
    { x, y, turn, ground: 40 },
    { long: long * 0.34, wide: wide * 0.38, high: 11, uneven: 0.12, edge: 0.9 },
    plain("#fdfaf2", 0.45),
  );
  if (!loaded) return;
  // Every third piece is a larger brown bit and the rest are small green ones: 16 and 30 of the
  // 46.
  for (let index = 0; index < 46; index++) {
    const [u, v] = [chance.around(0, long * 0.6), chance.around(0, wide * 0.4)];
    // Turns the offset with the potato, so the bits follow its length at any `turn`.
    const at = {
      x: x + u * Math.cos(turn) - v * Math.sin(turn),
      y: y + u * Math.sin(turn) + v * Math.cos(turn),
      turn: chance.turn(),
    };
    brick(
      scene,
      at,
      { long: index % 3 ? 3.6 : 5, wide: index % 3 ? 1.6 : 3, high: 3, edge: 1 },
      plain(index % 3 ? "#4f8a32" : "#96381f", 0.4),
    );
  }
}
