/*
 * Draws single leaves and strews leaves or grains over round areas. `oneLeaf` shapes and colours a
 * leaf, and both the salad heap and the chopped herbs are built from it. Places come from the
 * kitchen's `chance`, so adding, dropping or reordering a draw shifts what later calls get from
 * it.
 */
import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, leaf } from "../relief/shapes.mjs";
import { plain } from "./dyes.mjs";

/** Leaves, herbs, and how small things are strewn. */

const greens = {
  romaine: ["#6f9a35", "#c3d58a"],
  spinach: ["#3d6b24", "#87a860"],
  spring: ["#5f8f2e", "#a8c46a"],
  arugula: ["#4a7a2a", "#9dbd6d"],
  radicchio: ["#6f1f3c", "#d8b4c0"],
  basil: ["#3f7d2a", "#86b65a"],
  mint: ["#3b8440", "#8fc98a"],
  kale: ["#3a5f2c", "#7d9a62"],
};

/**
 * `kind` must be a key of `greens`, or the colour lookup throws. A default `turn` takes a draw
 * from `chance`, which a caller passing its own `turn` does not.
 */
export function oneLeaf(
  { scene, chance },
  {
    x,
    y,
    kind = "spring",
    long = 30,
    wide = long * 0.42,
    turn = chance.turn(),
    wavy = 0.25,
    high = 7,
    ground,
  },
) {
  const [green, rib] = greens[kind].map(light);
  const tone = chance.around(1, 0.16);
  const at = { x, y, turn };
  if (ground !== undefined) at.ground = ground;
  leaf(scene, at, { long, wide, high, wavy }, (ink, u, v) => {
    ink.fill(green, 0.22);
    ink.times(tone * (1 + 0.15 * noise(u / 6, v / 6)));
    // Taking `v` without its sign makes the side veins meet in a V at the midrib. Adding 900 keeps
    // the dividend positive, as `%` keeps the sign in JavaScript. A leaf 30 long has a vein every
    // 8.4.
    const vein = Math.abs(((u + Math.abs(v) * 0.9 + 900) % (long * 0.28)) - long * 0.14);
    ink.mix(rib, Math.abs(v) < wide * 0.07 + 0.5 ? 0.8 : vein < 0.7 ? 0.3 : 0);
  });
}

/** A heap of salad leaves. */
export function salad(
  kitchen,
  {
    x,
    y,
    radius = 110,
    count = 90,
    kinds = ["romaine", "spring", "spring", "arugula"],
    long = 34,
    flat = 1,
  },
) {
  const { chance } = kitchen;
  for (let index = 0; index < count; index++) {
    // The square root spreads leaves evenly by area instead of crowding the middle. Later leaves
    // are drawn in by up to a quarter, which builds the heap inwards: a draw of 0.25 gives 55 of
    // 110 at first, but 48 halfway through.
    const far = radius * Math.sqrt(chance.next()) * (1 - (index / count) * 0.25);
    const way = chance.turn();
    oneLeaf(kitchen, {
      x: x + Math.cos(way) * far,
      y: y + Math.sin(way) * far * flat,
      kind: chance.pick(kinds),
      long: chance.around(long, long * 0.25),
      wavy: 0.45,
    });
  }
}

/** Scatters small things over a round area: `draw` gets each place. */
export function scatter({ chance }, { x, y, radius, count, flat = 1 }, draw) {
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next());
    const way = chance.turn();
    draw(
      { x: x + Math.cos(way) * far, y: y + Math.sin(way) * far * flat, turn: chance.turn() },
      index,
    );
  }
}

/**
 * An undefined `flat` passes through and takes the default in `scatter`. The turn comes from
 * `scatter` too, so `oneLeaf` draws none of its own.
 */
export const parsley = (
  kitchen,
  { x, y, radius = 70, count = 60, flat, kind = "basil", size = 3.4 },
) =>
  scatter(kitchen, { x, y, radius, count, flat }, (at) =>
    oneLeaf(kitchen, {
      ...at,
      kind,
      long: kitchen.chance.around(size, 1.2),
      wide: size * 0.55,
      high: 1.2,
      wavy: 0,
    }),
  );

/** Crumbs, pepper, seeds, salt: small grains in given colours. */
export function grains(
  kitchen,
  { x, y, radius = 70, count = 80, flat, colors = ["#20140d", "#efe4cd"], size = 1.4 },
) {
  const dyes = colors.map((color) => plain(color, 0.2));
  scatter(kitchen, { x, y, radius, count, flat }, (at) =>
    ball(kitchen.scene, at, kitchen.chance.around(size, size * 0.4), kitchen.chance.pick(dyes)),
  );
}
