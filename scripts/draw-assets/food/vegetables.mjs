/*
 * Adds vegetables to the `scene` around a given point, as strands, bricks, slabs and a ball, or as
 * height functions of their own where no ready shape is used. Corn and the whole mushroom are
 * fixed by their options; the others also take places, turns or bends from `chance`. Colours come
 * mostly from `mottled` dyes, made from a main and a second colour.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab, strand } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";
import { scatter } from "./leaves.mjs";

/** Vegetables that are served beside a dish. */

export function asparagus(
  { scene, chance },
  { x, y, turn = 0, count = 7, long = 72, color = "#5d8a2c" },
) {
  const [green, tip, foot] = [color, "#2f5a1c", "#b3c77c"].map(light);
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  for (let index = 0; index < count; index++) {
    const side = (index - (count - 1) / 2) * 9.5;
    const shift = chance.around(0, 9);
    // `shift` is drawn once per spear and slides it lengthwise as a whole, while the height is
    // drawn anew for each of its three points. The side factors below narrow the bundle towards
    // the tips: an outer spear of seven goes from 31 to about 23.
    const at = (u, v) => ({
      x: x + (u + shift) * cos - v * sin,
      y: y + (u + shift) * sin + v * cos,
      z: 15 + chance.next() * 5,
    });
    strand(
      scene,
      [at(-long, side * 1.1), at(0, side), at(long, side * 0.8 + chance.around(0, 3))],
      (way) => 5.2 - way * 1.1 + (way > 0.8 ? Math.sin(((way - 0.8) / 0.2) * 3.14) * 2.1 : 0),
      (ink, way, across) => {
        ink.fill(green, 0.35);
        ink.mix(tip, way > 0.8 ? 0.7 : 0.15 + 0.25 * noise(way * 40, across));
        ink.mix(foot, way < 0.16 ? 0.6 : 0);
      },
    );
  }
}

export function beans(
  { scene, chance },
  { x, y, turn = 0, count = 26, long = 38, color = "#4f7f2b", radius = 4 },
) {
  const dye = mottled(color, "#2f5519", 10, { gloss: 0.45 });
  for (let index = 0; index < count; index++) {
    const way = turn + chance.around(0, 0.5);
    const [cos, sin] = [Math.cos(way), Math.sin(way)];
    const middle = { x: x + chance.around(0, 26), y: y + chance.around(0, 22) };
    // Looked up for each bean at its own middle, after the earlier beans are in the scene. A
    // single lookup before the loop would give them all one height.
    const z = scene.restAt(middle.x, middle.y, 8) + 1;
    const bow = chance.around(0, 7);
    strand(
      scene,
      [
        { x: middle.x - long * cos, y: middle.y - long * sin, z },
        { x: middle.x - bow * sin, y: middle.y + bow * cos, z: z + 2 },
        { x: middle.x + long * cos, y: middle.y + long * sin, z },
      ],
      (step) => radius * Math.min(1, Math.sin(step * 3.14) * 2.4 + 0.35),
      dye,
    );
  }
}

export function broccoli({ scene, chance }, { x, y, size = 1 }) {
  const stem = mottled("#a9c07a", "#7f9f52", 10, { gloss: 0.3 });
  const way = chance.turn();
  strand(
    scene,
    [
      { x, y, z: 12 },
      { x: x + 34 * size * Math.cos(way), y: y + 34 * size * Math.sin(way), z: 10 },
    ],
    8 * size,
    stem,
  );
  const bud = mottled("#3e7029", "#234a18", 3, { gloss: 0.18 });
  for (let index = 0; index < 26; index++) {
    // The square root spreads the buds evenly over the disc; without it they would crowd the
    // centre. The ground below makes a dome of them, from 16 at the edge to 25.2 in the middle at
    // size 1.
    const far = 23 * size * Math.sqrt(chance.next());
    const turn = chance.turn();
    slab(
      scene,
      {
        x: x + far * Math.cos(turn),
        y: y + far * Math.sin(turn),
        ground: 16 + (23 * size - far) * 0.4,
      },
      { long: 9 * size, high: 9 * size, uneven: 0.2, edge: 0.95, bumps: 2.2, seed: index * 2.3 },
      bud,
    );
  }
}

export function carrots({ scene, chance }, { x, y, count = 12, long = 24, color = "#e07b24" }) {
  const dye = mottled(color, "#b9551a", 8, { gloss: 0.5, share: 0.2 });
  for (let index = 0; index < count; index++)
    brick(
      scene,
      { x: x + chance.around(0, 28), y: y + chance.around(0, 20), turn: chance.around(0.4, 0.7) },
      { long, wide: 4.6, high: 8, edge: 3.4 },
      dye,
    );
}

export function corn({ scene }, { x, y, turn = 0, long = 82, wide = 23 }) {
  const [kernel, gap, char] = ["#f2c238", "#b98219", "#6b3a10"].map(light);
  scene.put(
    { x, y, turn, reach: long },
    (u, v) => {
      const half = wide * Math.min(1, Math.sqrt(Math.max(0, 1 - (u / long) ** 4)));
      if (Math.abs(u) >= long || Math.abs(v) >= half) return -1;
      const round = Math.sqrt(half * half - v * v);
      // The angle around the cob, not v, sets the rows, so they look narrower towards the sides.
      // Gaps fall near odd values of `row` and rows centre on even ones, which shows seven rows;
      // along u a kernel is about 9 long.
      const row = Math.asin(v / half) * 4.4;
      return round + 2.6 * Math.sqrt(Math.abs(Math.sin(u / 2.9) * Math.sin(row * 1.57 + 1.57)));
    },
    (ink, u, v) => {
      const half = wide * Math.sqrt(Math.max(0.01, 1 - (u / long) ** 4));
      // Clamped because inking has no outline test of its own: beyond -1 to 1 `asin` gives NaN.
      const row = Math.asin(Math.max(-1, Math.min(1, v / half))) * 4.4;
      ink.fill(kernel, 0.5);
      ink.mix(gap, 0.75 - Math.abs(Math.sin(u / 2.9) * Math.sin(row * 1.57 + 1.57)) * 1.6);
      ink.mix(char, Math.max(0, rough(u / 15, v / 9) - 0.28) * 2);
    },
  );
}

export function mushroom(
  { scene, chance },
  { x, y, size = 15, color = "#b58a5e", sliced = false },
) {
  const cap = mottled(color, "#6d4526", 9, { gloss: 0.4, share: 0.3 });
  // A whole mushroom returns what `ball` returns, a sliced one undefined.
  if (!sliced) return ball(scene, { x, y }, size, cap, { flat: 0.8 });
  const turn = chance.turn();
  const pale = plain("#e3cdae", 0.35);
  brick(
    scene,
    { x: x + Math.sin(turn) * -size * 0.6, y: y + Math.cos(turn) * size * 0.6, turn },
    { long: size * 0.3, wide: size * 0.6, high: 5 },
    pale,
  );
  // The cap is cut flat at a quarter of `size`, on the side where the stem lies: at size 15 the
  // cut is at v = 3.75 and the stem's centre at 9. Pale flesh is inked first, then skin over the
  // outer fifth.
  scene.put(
    { x, y, turn, reach: size * 1.1 },
    (u, v) => (Math.hypot(u, v * 1.35) > size || v > size * 0.25 ? -1 : 5.5),
    (ink, u, v) => {
      pale(ink);
      if (Math.hypot(u, v * 1.35) > size * 0.8) cap(ink, u, v);
    },
  );
  return undefined;
}

export function wedges(
  { scene, chance },
  { x, y, count = 10, radius = 46, color = "#d59a3c", long = 30 },
) {
  scatter({ chance }, { x, y, radius, count }, (at) => {
    scene.put(
      { ...at, reach: long },
      (u, v) => {
        // Narrows to 0 at both ends, where `>=` still rejects v = 0. The ridge along the middle is
        // highest at the centre, 4 + 10 * 1.1 = 15.
        const half = 10 * Math.sqrt(Math.max(0, 1 - (u / long) ** 2));
        return Math.abs(v) >= half ? -1 : 4 + (half - Math.abs(v)) * 1.1;
      },
      mottled(color, "#93551c", 9, { gloss: 0.25, share: 0.3 }),
    );
  });
}
