/*
 * Draws a pizza from the base up: dough and cheese as one relief, then toppings, then the cuts
 * stained across it all. A single measure of how far out a point lies drives height, colour and
 * cuts, so rim and crust stay in line. Toppings are looked up by name and called with the kitchen
 * and a place, so a new one needs just an entry in the table.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { brick, slab, slice } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";
import { oneLeaf } from "./leaves.mjs";

/** Pizza and what lies on it. */

const toppings = {
  pepperoni: (kitchen, at) =>
    slice(kitchen.scene, at, 15, 4, (ink, u, v) => {
      ink.fill(light("#b3371f"), 0.55);
      // The slice darkens from 0.7 of its radius outwards, and the noise breaks up the ring.
      ink.mix(light("#7a1d12"), (Math.hypot(u, v) / 15 - 0.7) * 3 + 0.35 * noise(u / 3, v / 3));
    }),
  basil: (kitchen, at) => oneLeaf(kitchen, { ...at, kind: "basil", long: 17, wide: 9, wavy: 0.1 }),
  olive: (kitchen, at) => slice(kitchen.scene, at, 7, 5, plain("#2f2527", 0.6), { hole: 0.4 }),
  pepper: (kitchen, at) =>
    brick(
      kitchen.scene,
      at,
      { long: 13, wide: 3.2, high: 5, edge: 2.5 },
      plain(kitchen.chance.pick(["#c5301d", "#5f8f2e", "#e2a12a"]), 0.5),
    ),
  mushroom: (kitchen, at) =>
    slab(
      kitchen.scene,
      at,
      { long: 11, wide: 7, high: 4, uneven: 0.1 },
      mottled("#d9c3a2", "#9a7448", 6),
    ),
  mozzarella: (kitchen, at) =>
    slab(
      kitchen.scene,
      at,
      { long: 20, wide: 17, high: 4, uneven: 0.2, edge: 0.6 },
      plain("#fbf3df", 0.45),
    ),
  tomato: (kitchen, at) => slice(kitchen.scene, at, 12, 5, plain("#d2452c", 0.6)),
  onion: (kitchen, at) => slice(kitchen.scene, at, 13, 4, plain("#a85a7c", 0.4), { hole: 0.75 }),
};

/** A pizza or, with `long` above 1, a flatbread. */
export function pizza(
  kitchen,
  {
    x,
    y,
    radius = 165,
    top = { mozzarella: 9, basil: 7 },
    long = 1,
    cuts = 4,
    turn = 0,
    square = 2,
  },
) {
  const { scene, chance } = kitchen;
  const [sauce, cheese, brown] = ["#c2431f", "#f0cd7d", "#b7701f"].map(light);
  const crust = mottled("#d79c4d", "#8a4c17", 16, { gloss: 0.12, share: 0.4 });
  // A larger `long` narrows the pizza instead of lengthening it: 1.5 turns a radius of 165 into
  // 110 across.
  const across = radius / long;
  // Gives 0 in the middle and 1 at the edge, with noise to make the outline uneven. A `square` of
  // 2 makes an ellipse, and higher powers push the shape towards a rectangle.
  const outOf = (u, v) =>
    ((Math.abs(u) / radius) ** square + (Math.abs(v) / across) ** square) ** (1 / square) +
    0.02 * noise(u / 24, v / 24);
  scene.put(
    { x, y, turn, reach: radius * 1.3, ground: scene.restAt(x, y, 30) },
    (u, v) => {
      const out = outOf(u, v);
      if (out > 1) return -1;
      // A half-round ridge centred on 0.93: it rises from 0 at 0.86 to 13 and is back at 0 at the
      // edge. The inner `Math.max` keeps the root from a negative number.
      const rim = out > 0.86 ? Math.sqrt(Math.max(0, 1 - ((out - 0.93) / 0.07) ** 2)) * 13 : 0;
      return 5 + rim + (out < 0.9 ? 1.5 * (1 + rough(u / 13, v / 13)) : 0.8 * noise(u / 5, v / 5));
    },
    (ink, u, v) => {
      const out = outOf(u, v);
      // Returns early so that cheese and sauce never cover the crust. Between 0.84 and here, extra
      // sauce forms a red ring.
      if (out > 0.875) return crust(ink, u, v);
      ink.fill(cheese, 0.4);
      const patch = rough(u / 20 + 3, v / 20);
      ink.mix(sauce, (patch - 0.02) * 3.2 + (out > 0.84 ? 0.8 : 0));
      ink.mix(brown, Math.max(0, rough(u / 9, v / 9 + 8) - 0.42) * 2.6);
      return undefined;
    },
  );
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  for (const [name, count] of Object.entries(top))
    for (let index = 0; index < count; index++) {
      // A sunflower's order spreads toppings evenly, yet not in rows.
      const far = 0.76 * Math.sqrt((index + 0.6) / count);
      // The name's length shifts the starting angle, which keeps mozzarella (10) and basil (5)
      // from following the same places.
      const way = index * 2.4 + name.length + chance.around(0, 0.2);
      // At most 0.76 of the way out, toppings keep their centres inside the rim at 0.86. Using
      // `across` for `v` fits the spread to a flatbread.
      const [u, v] = [far * radius * Math.cos(way), far * across * Math.sin(way)];
      toppings[name](kitchen, {
        x: x + u * cos - v * sin,
        y: y + u * sin + v * cos,
        turn: chance.turn(),
      });
    }
  // Each cut crosses the whole pizza, so four make eight pieces. Cuts come last to run over the
  // toppings, and they stop at 0.98, just short of the edge.
  for (let cut = 0; cut < cuts; cut++)
    scene.stain({ x, y, turn: turn + 0.4 + (cut * Math.PI) / cuts, reach: radius }, (ink, u, v) => {
      if (Math.abs(v) < 1.3 && outOf(u, 0) < 0.98) ink.times(0.45);
    });
}
