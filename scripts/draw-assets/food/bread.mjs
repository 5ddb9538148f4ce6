/*
 * Puts breads into a dish's scene, either as a ready shape from `shapes.mjs` or through
 * `scene.put` with a height function of its own, which gives -1 for points outside the piece. A
 * dye, or a function that works on the ink directly, gives the colour. Spots, turns and seeds
 * mostly come from the `chance` passed in beside the scene.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab } from "../relief/shapes.mjs";
import { baked, mottled, plain } from "./dyes.mjs";

/** Bread, crisps and flat breads. */

export function bun({ scene, chance }, { x, y, radius = 74, high = 46, seeds = true, ground }) {
  const dye = baked("#c98238", "#8a4716", radius, {
    gloss: 0.42,
    seed: chance.next() * 9,
    grain: 30,
  });
  // Compares with undefined, so a ground of 0 is still handed on; without one the key is left out
  // altogether.
  const at = ground === undefined ? { x, y } : { x, y, ground };
  slab(scene, at, { long: radius, high, uneven: 0.025, edge: 0.98 }, dye);
  if (!seeds) return;
  const grain = plain("#f3e2bd", 0.3);
  for (let index = 0; index < 70; index++) {
    // The square root keeps seeds from crowding in the middle: with a radius of 74, a draw of 0.25
    // lands at 28.9, half way to the limit of 57.7.
    const far = radius * 0.78 * Math.sqrt(chance.next());
    const way = chance.turn();
    ball(
      scene,
      { x: x + far * Math.cos(way), y: y + far * Math.sin(way), turn: chance.turn() },
      2,
      grain,
      { long: 1.7, flat: 0.4 },
    );
  }
}

/** Bread in long pieces: breadsticks and baguettes, shining with butter. */
export function stick(
  { scene, chance },
  { x, y, turn = 0, long = 84, radius = 17, color = "#d8a04e", gloss = 0.45 },
) {
  const dye = baked(color, "#9a5a1f", long, { gloss, seed: chance.next() * 30, grain: 18 });
  slab(
    scene,
    { x, y, turn },
    {
      long,
      wide: radius,
      high: radius * 1.25,
      square: 2.6,
      uneven: 0.05,
      edge: 0.95,
      seed: chance.next() * 30,
    },
    dye,
  );
}

/** A slice of toasted bread; `top` puts something on it. */
export function toast(
  { scene, chance },
  { x, y, turn = 0, long = 38, wide = 25, color = "#e0b676" },
) {
  const seed = chance.next() * 60;
  slab(
    scene,
    { x, y, turn },
    { long, wide, high: 11, square: 2.5, uneven: 0.06, edge: 0.12, bumps: 0.9, seed },
    (ink, u, v) => {
      // The power of 2.5 repeats the slab's `square`, so the browning follows the crust. Before
      // the noise its share is -2.88 in the middle, 0 where the two terms add up to 0.72, and 1.12
      // on the edge.
      ink.fill(light(color), 0.08);
      ink.mix(
        light("#a9682a"),
        ((Math.abs(u) / long) ** 2.5 + (Math.abs(v) / wide) ** 2.5 - 0.72) * 4 +
          0.3 * rough(u / 6 + seed, v / 6),
      );
    },
  );
}

export function croutons({ scene, chance }, { x, y, radius = 80, count = 22 }) {
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next());
    const way = chance.turn();
    brick(
      scene,
      { x: x + far * Math.cos(way), y: y + far * Math.sin(way), turn: chance.turn() },
      { long: 7.5, wide: 6.5, high: 10, edge: 2 },
      mottled("#d9a65a", "#a5662a", 5, { gloss: 0.05, seed: index }),
    );
  }
}

export function chips({ scene, chance }, { x, y, radius = 110, count = 46, color = "#e3b04e" }) {
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next());
    const way = chance.turn();
    const seed = chance.next() * 50;
    const tilt = chance.around(0, 0.35);
    scene.put(
      { x: x + far * Math.cos(way), y: y + far * Math.sin(way), turn: chance.turn(), reach: 30 },
      (u, v) => {
        // A triangle with its base at v = -13 and its tip at about v = 22.6. Its base corners lie
        // some 27 from the middle, so a larger triangle needs a larger `reach` than 30. Only the
        // sign counts here; the height comes from the line after it.
        const inside = Math.min(v + 13, (26 - v * 1.15 - Math.abs(u) * 1.75) * 0.6);
        return inside < 0
          ? -1
          : 4 + Math.abs(u) * 0.12 + tilt * u + v * 0.15 + 1.2 * noise(u / 8 + seed, v / 8);
      },
      mottled(color, "#b87a26", 8, { gloss: 0.1, seed, share: 0.3 }),
    );
  }
}

export function tortilla({ scene }, { x, y, radius = 70, turn = 0, quarter = true }) {
  scene.put(
    { x, y, turn, reach: radius, ground: scene.restAt(x, y, 30) },
    (u, v) => {
      // A quarter keeps u and v from 0 up, so `x` and `y` are its point, not its middle. Both cut
      // edges slope down over the last 3 units: 1 away from a cut, the height is 2 lower.
      if (Math.hypot(u, v) > radius || (quarter && (u < 0 || v < 0))) return -1;
      return 13 + 1.5 * noise(u / 12, v / 12) - (quarter ? Math.max(0, 3 - Math.min(u, v)) : 0);
    },
    mottled("#e3b768", "#a0632a", 14, { gloss: 0.15, share: 0.3 }),
  );
}
