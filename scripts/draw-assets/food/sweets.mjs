/*
 * Makes cakes, pies, ice cream, pancakes and small sweets, either from ready shapes or from height
 * functions passed to `scene.put`, where -1 means outside. Toppings are placed after the piece
 * that carries them, and the sugar on the cannoli even reads the finished surface with `levelAt`.
 * Waffle and tart choose their colours by `rise`, so their heights and the limits in their ink
 * functions belong together. Variation comes from draws on `chance`, where a function takes it.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab, slice, strand } from "../relief/shapes.mjs";
import { baked, mottled, plain } from "./dyes.mjs";

/** Cakes, ice cream and what is eaten with a small spoon; pancakes and waffles too. */

/**
 * A slice of a layered cake lying on its side: `layers` from the plate side up, each [colour,
 * share of the height]; the last one also runs down the back as its icing.
 */
export function cakeSlice(
  { scene, chance },
  { x, y, turn = -0.25, long = 92, wide = 50, layers, icing = layers.at(-1)[0] },
) {
  // Shares are divided by their sum, so they need not add up to 1.
  const total = layers.reduce((sum, [, share]) => sum + share, 0);
  const coat = light(icing);
  const seed = chance.next() * 50;
  // Walks up from the plate side, where v equals `wide`, taking off each share until nothing is
  // left. With shares 1, 0.3 and 1 the middle, v = 0, starts at 1.15 and ends in the second layer.
  const layerAt = (v) => {
    let way = (1 - (v + wide) / (2 * wide)) * total;
    for (const layer of layers) {
      way -= layer[1];
      if (way <= 0) return layer;
    }
    // Reached when rounding, or the noise added to v by the ink function, goes past the top edge.
    return layers.at(-1);
  };
  scene.put(
    { x, y, turn, reach: Math.hypot(long, wide), ground: scene.restAt(x, y, 30) },
    (u, v) => {
      // The tip of the slice is lower than its back.
      const inside = Math.min(long - Math.abs(u), wide - Math.abs(v));
      if (inside < 0) return -1;
      // Layers with a share below 0.6 count as filling and stand 1.4 higher; the same limit
      // decides below which layers get a crumb texture.
      const soft = layerAt(v)[1] < 0.6 ? 1.4 : 0;
      return (
        30 + u * 0.16 + soft + 1.3 * rough(u / 4 + seed, v / 4) - Math.max(0, 3 - inside) ** 2 * 0.7
      );
    },
    (ink, u, v) => {
      const [color, share] = layerAt(v + 0.8 * noise(u / 12, v / 9));
      ink.fill(light(color), 0.2);
      if (share >= 0.6) ink.times(1 + 0.22 * rough(u / 3.5, v / 3.5));
      if (u > long - 9) ink.mix(coat, 1);
    },
  );
}

/** A wedge of pie or tart as seen from above. */
export function pieSlice(
  { scene, chance },
  {
    x,
    y,
    turn = 0,
    radius = 130,
    top = "#dba552",
    other = "#9a5a20",
    crust = "#c98d45",
    high = 26,
    angle = 0.42,
  },
) {
  const seed = chance.next() * 50;
  const [dye, edge] = [
    mottled(top, other, 11, { gloss: 0.35, share: 0.25, seed }),
    mottled(crust, "#8d5420", 7, { gloss: 0.1, seed }),
  ];
  // The wedge's own origin is its tip, so the tip is set half a radius back and x, y fall on the
  // middle of its length.
  scene.put(
    {
      x: x - (radius / 2) * Math.cos(turn),
      y: y - (radius / 2) * Math.sin(turn),
      turn,
      reach: radius * 1.05,
      ground: scene.restAt(x, y, 30),
    },
    (u, v) => {
      const far = Math.hypot(u, v);
      // Distance to the nearer cut, measured along the arc. `angle` is therefore half the opening:
      // 0.42 makes a wedge of 0.84 radians.
      const side = (angle - Math.abs(Math.atan2(v, u))) * far;
      if (far > radius + 2.5 * Math.sin(Math.atan2(v, u) * 40) || side < 0 || u < 0) return -1;
      const rim = far > radius * 0.87 ? 7 : 0;
      // The cut edges begin at 16 and climb 4 per unit, so the top at 26 is reached 2.5 units in,
      // while the crust goes on to 33.
      return Math.min(high + rim, 16 + side * 4) + 0.8 * rough(u / 9 + seed, v / 9);
    },
    (ink, u, v) => (Math.hypot(u, v) > radius * 0.87 ? edge(ink, u, v) : dye(ink, u, v)),
  );
}

/**
 * `other` follows `color` unless given, so a scoop with one colour is not speckled with a second.
 */
export function scoop({ scene, chance }, { x, y, radius = 34, color = "#f7e7c6", other = color }) {
  slab(
    scene,
    { x, y },
    {
      long: radius,
      high: radius * 0.95,
      uneven: 0.07,
      edge: 0.97,
      bumps: 1.8,
      seed: chance.next() * 60,
    },
    mottled(color, other, 7, { gloss: 0.3, share: 0.2 }),
  );
}

export const cream = ({ scene, chance }, { x, y, radius = 24, high = 24, color = "#fdf9f0" }) => {
  const base = light(color);
  // One draw shifts both the seven petals of the outline and the ridges on top, so dabs differ
  // from each other.
  const start = chance.turn();
  scene.put(
    { x, y, reach: radius * 1.1 },
    (u, v) => {
      const far = Math.hypot(u, v) / radius;
      const petal = 0.1 * Math.cos(Math.atan2(v, u) * 7 + far * 4 + start);
      return far + petal > 1
        ? -1
        : high * (1 - far) ** 0.6 +
            2.5 * Math.cos(far * 17 + Math.atan2(v, u) * 2 + start) * (1 - far);
    },
    (ink) => ink.fill(base, 0.3),
  );
};

export function ramekin(
  { scene },
  {
    x = 0,
    y = 0,
    radius = 74,
    color = "#f4efe6",
    fill = "#d9a24a",
    spots = "#7a3f12",
    gloss = 0.8,
    level = 26,
  },
) {
  const white = light(color);
  const top = mottled(fill, spots, 11, { gloss, share: 0.3 });
  scene.put(
    { x, y, reach: radius, ground: 6 },
    (u, v) => {
      const far = Math.hypot(u, v) / radius;
      if (far > 1) return -1;
      if (far < 0.88) return level + 0.8 * rough(u / 9, v / 9);
      // The wall peaks 9 above the filling in the middle of its thickness and drops to 4 at both
      // its edges, with fine ribs around it. The 0.88 where it begins returns in the ink function.
      return level + 9 - ((far - 0.94) / 0.06) ** 2 * 5 + 0.6 * Math.sin(Math.atan2(v, u) * 60);
    },
    (ink, u, v) => (Math.hypot(u, v) / radius < 0.88 ? top(ink, u, v) : ink.fill(white, 0.45)),
  );
}

export function pancake({ scene, chance }, { x, y, radius = 92, high = 11 }) {
  const seed = chance.next() * 60;
  slab(scene, { x, y }, { long: radius, high, uneven: 0.03, edge: 0.12, seed }, (ink, u, v) => {
    const far = Math.hypot(u, v) / radius;
    ink.fill(light("#c57a30"), 0.22);
    // The pale edge starts around 0.86 of the radius and is complete about 0.06 further out, with
    // noise making it uneven. The brown patches come last and so lie over it too.
    ink.mix(light("#f0cf8e"), (far - 0.86 + 0.05 * noise(u / 9 + seed, v / 9)) * 16);
    ink.mix(light("#96531b"), rough(u / 24 + seed, v / 24) * 0.7);
  });
}

export function waffle({ scene }, { x, y, radius = 100, turn = 0.2 }) {
  const [gold, dark] = ["#d9973c", "#a5611f"].map(light);
  scene.put(
    { x, y, turn, reach: radius, ground: scene.restAt(x, y, 30) },
    (u, v) => {
      if (Math.hypot(u, v) > radius) return -1;
      // Distance to the nearest ridge line of a grid of 24. Adding 900 keeps the remainder
      // positive and puts a ridge through the middle, as 900 % 24 is 12.
      const pit = Math.min(Math.abs(((u + 900) % 24) - 12), Math.abs(((v + 900) % 24) - 12));
      return (
        9 +
        (pit < 3.6 || Math.hypot(u, v) > radius - 6 ? 9 : 0) -
        Math.max(0, Math.hypot(u, v) - radius + 4)
      );
    },
    (ink, u, v, rise) => {
      ink.fill(gold, 0.2);
      // Pits lie at 9 and ridges at 18, falling to no less than 14 at the rim, so a limit of 12
      // darkens the pits alone.
      ink.mix(dark, (rise < 12 ? 0.45 : 0.05) + 0.4 * rough(u / 20, v / 20));
    },
  );
}

export function brownie({ scene, chance }, { x, y, turn = 0.2, size = 42 }) {
  const seed = chance.next() * 40;
  slab(
    scene,
    { x, y, turn },
    { long: size, high: 32, square: 7, uneven: 0.03, edge: 0.12, bumps: 2.4, seed },
    mottled("#4a2815", "#26130a", 9, { gloss: 0.35, seed }),
  );
  for (let index = 0; index < 9; index++)
    ball(
      scene,
      {
        x: x + chance.around(0, size * 0.7),
        y: y + chance.around(0, size * 0.7),
        turn: chance.turn(),
      },
      4.6,
      plain("#b98a52", 0.2),
      { long: 1.4, flat: 0.7 },
    );
}

export function cannoli({ scene, chance }, { x, y, turn = 0, long = 66, radius = 19 }) {
  const shell = mottled("#c98840", "#8f501c", 7, {
    gloss: 0.12,
    share: 0.35,
    seed: chance.next() * 30,
  });
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // Read once, before the cream is put, so that cream and shell share the same base.
  const ground = scene.restAt(x, y, 20);
  for (const side of [-1, 1]) {
    const end = { x: x + side * long * cos, y: y + side * long * sin };
    slab(
      scene,
      { ...end, ground },
      {
        long: radius * 0.95,
        high: radius * 1.7,
        uneven: 0.1,
        edge: 0.95,
        bumps: 2.4,
        seed: side * 5,
      },
      plain("#fbf5e6", 0.3),
    );
    // Of the ten bits on each end, those at 0, 3, 6 and 9 are green and the other six dark.
    for (let index = 0; index < 10; index++)
      ball(
        scene,
        { x: end.x + chance.around(0, 13), y: end.y + chance.around(0, 13) },
        2.2,
        plain(index % 3 ? "#3a2014" : "#6d9a4a", 0.4),
      );
  }
  // The shell is widest near its ends, 1.04 of the radius against 0.92 in the middle, and closes
  // to 0.4 of that in the last fiftieth on each side.
  strand(
    scene,
    [
      { x: x - long * cos, y: y - long * sin, z: ground + 3 },
      { x: x + long * cos, y: y + long * sin, z: ground + 3 },
    ],
    (way) => radius * (0.98 + 0.06 * Math.cos(way * 6.28)) * (way < 0.02 || way > 0.98 ? 0.4 : 1),
    (ink, way, side) => {
      // `way` runs from 0 to 1, so it is stretched to lengths that suit the dye's pattern.
      shell(ink, way * 90, side * 15);
      if (way > 0.44 + side * 0.1 && way < 0.5 + side * 0.1) ink.times(0.6);
    },
  );
  for (let index = 0; index < 130; index++) {
    const u = chance.around(0, long);
    const v = chance.around(0, radius * 0.85);
    const at = { x: x + u * cos - v * sin, y: y + u * sin + v * cos };
    // The sugar has to come last: each grain asks for the level of what already lies there and
    // sinks 0.8 into it.
    ball(scene, { ...at, ground: scene.levelAt(at.x, at.y) - 0.8 }, 1.3, plain("#ffffff", 0));
  }
}

/** A round tart filled with fruit, or a pie with a lattice. */
export function tart(
  { scene },
  { x, y, radius = 100, fill = "#f5dc8c", crust = "#cf9145", lattice = false },
) {
  const rim = mottled(crust, "#8d5420", 8, { gloss: 0.12, share: 0.35 });
  const inner = mottled(fill, fill, 9, { gloss: 0.6 });
  scene.put(
    { x, y, reach: radius * 1.05, ground: scene.restAt(x, y, 30) },
    (u, v) => {
      // Twenty-six waves move the edge by 2.2% either way, which the reach of 1.05 radii leaves
      // room for.
      const far = Math.hypot(u, v) / (radius * (1 + 0.022 * Math.cos(Math.atan2(v, u) * 26)));
      if (far > 1) return -1;
      if (far > 0.86) return 27 - ((far - 0.93) / 0.07) ** 2 * 5;
      // Strips run both ways where either sine passes 0.78, and rise from 18 to 24 at their crest.
      const strip = lattice
        ? Math.max(Math.abs(Math.sin(u / 9.5)), Math.abs(Math.sin(v / 9.5)))
        : 0;
      return 18 + (strip > 0.78 ? 6 * Math.sqrt((strip - 0.78) / 0.22) : 0);
    },
    (ink, u, v, rise) => (rise > 18.5 ? rim(ink, u, v) : inner(ink, u, v)),
  );
}

export function cookie({ scene, chance }, { x, y, radius = 34 }) {
  slab(
    scene,
    { x, y },
    { long: radius, high: 12, uneven: 0.05, edge: 0.4, bumps: 1.8, seed: chance.next() * 30 },
    baked("#cf9347", "#9a5a22", radius, { seed: chance.next() }),
  );
  for (let index = 0; index < 9; index++)
    slab(
      scene,
      { x: x + chance.around(0, radius * 0.65), y: y + chance.around(0, radius * 0.65) },
      { long: 5, high: 4, uneven: 0.2 },
      plain("#3b1f12", 0.4),
    );
}

/** A smear or ring of syrup on a plate. */
export function dots(
  { scene, chance },
  { x, y, radius = 110, count = 7, color = "#8a1f2e", from = 0, size = 6 },
) {
  // Dots go round in steps of 0.24 radians and shrink as they go: of seven, the last has 0.43 of
  // the first one's size. The factor stays above a third for any count.
  for (let index = 0; index < count; index++) {
    const way = from + index * 0.24;
    slice(
      scene,
      { x: x + radius * Math.cos(way), y: y + radius * Math.sin(way) },
      size * (1 - index / (count * 1.5)),
      2.4,
      plain(color, 0.9),
    );
  }
  // The value is dropped; the call counts only as one more draw, so removing it can change what is
  // drawn later.
  chance.next();
}

export const chocolateCurl = ({ scene }, { x, y, turn = 0, long = 22 }) =>
  brick(scene, { x, y, turn }, { long, wide: 3.6, high: 5, edge: 3 }, plain("#3d2013", 0.5));
