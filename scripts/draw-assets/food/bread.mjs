import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab, slice } from "../relief/shapes.mjs";
import { baked, mottled, plain } from "./dyes.mjs";
import { oneLeaf, tomatoSlice } from "./garden.mjs";

/** Bread, and what is made with it: burgers, sandwiches, pizza, tacos. */

function bun({ scene, chance }, { x, y, radius = 74, high = 46, seeds = true, ground }) {
  const dye = baked("#c98238", "#8a4716", radius, {
    gloss: 0.42,
    seed: chance.next() * 9,
    grain: 30,
  });
  const at = ground === undefined ? { x, y } : { x, y, ground };
  slab(scene, at, { long: radius, high, uneven: 0.025, edge: 0.98 }, dye);
  if (!seeds) return;
  const grain = plain("#f3e2bd", 0.3);
  for (let index = 0; index < 70; index++) {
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

/** A burger from above: the bun a little aside, so that what it holds looks out. */
export function burger(
  kitchen,
  {
    x,
    y,
    radius = 82,
    layers = ["lettuce", "tomato", "cheese"],
    shift = 13,
    cheese = "#f0a62a",
    seeds = true,
    pattyRadius = radius * 1.04,
  },
) {
  const { scene, chance } = kitchen;
  slab(
    scene,
    { x, y, ground: 10 },
    { long: radius, high: 16, uneven: 0.02, edge: 0.5 },
    plain("#c9924f", 0.2),
  );
  if (layers.includes("lettuce"))
    for (let index = 0; index < 13; index++)
      oneLeaf(kitchen, {
        x: x + radius * 0.8 * Math.cos(index * 0.483),
        y: y + radius * 0.8 * Math.sin(index * 0.483),
        turn: index * 0.483,
        kind: "romaine",
        long: radius * 0.42,
        wide: radius * 0.3,
        wavy: 0.7,
        ground: 20,
      });
  slab(
    scene,
    { x: x + 3, y: y + 4, ground: 24 },
    { long: pattyRadius, high: 14, uneven: 0.05, edge: 0.15, bumps: 3, seed: 4 },
    mottled("#5b3119", "#2a150b", 8, { gloss: 0.3 }),
  );
  if (layers.includes("cheese"))
    scene.put(
      { x: x + 5, y: y + 6, turn: 0.5, reach: radius * 1.6, ground: 36 },
      (u, v) => {
        const inside = radius * 0.94 - Math.max(Math.abs(u), Math.abs(v));
        const droop = Math.max(0, Math.hypot(u, v) - radius * 0.95);
        return inside < 0 ? -1 : Math.max(0, 7 - droop * 0.5) + Math.min(1, inside);
      },
      plain(cheese, 0.5),
    );
  if (layers.includes("tomato"))
    for (const way of [0.5, 2, 3.6])
      tomatoSlice(kitchen, {
        x: x + radius * 0.62 * Math.cos(way),
        y: y + radius * 0.62 * Math.sin(way),
        radius: radius * 0.42,
        ground: 42,
      });
  if (layers.includes("onion"))
    for (const way of [0.9, 1.7])
      slice(
        scene,
        { x: x + radius * 0.66 * Math.cos(way), y: y + radius * 0.66 * Math.sin(way), ground: 44 },
        radius * 0.36,
        5,
        plain("#ead9e0", 0.4),
        { hole: 0.7 },
      );
  if (layers.includes("egg"))
    slab(
      scene,
      { x: x + 8, y: y + 10, ground: 44 },
      { long: radius * 0.95, high: 5, uneven: 0.18, edge: 0.2 },
      plain("#faf6ec", 0.4),
    );
  bun(kitchen, { x: x - shift, y: y - shift, radius: radius * 0.9, ground: 48, seeds });
  chance.next();
}

/**
 * Half a sandwich lying on its side, its cut face up: `layers` are its fillings from one slice of
 * bread to the other, each a colour, or [colour, darker colour].
 */
export function sandwichHalf(
  { scene, chance },
  { x, y, turn = 0, long = 62, layers, thick = 9, toast = "#cf9650", crumb = "#f0dcb4" },
) {
  const rows = [[crumb, toast], ...layers, [crumb, toast]];
  const wide = (rows.length * thick) / 2;
  const dyes = rows.map((row, index) => {
    const [color, other = color] = Array.isArray(row) ? row : [row];
    return mottled(color, other, index % 2 ? 6 : 9, {
      gloss: index === 0 || index === rows.length - 1 ? 0.05 : 0.35,
      seed: index * 3 + chance.next() * 9,
      share: 0.25,
    });
  });
  scene.put(
    { x, y, turn, reach: Math.hypot(long, wide) + 6, ground: scene.restAt(x, y, 20) },
    (u, v) => {
      const row = Math.floor((v + wide) / thick);
      const filling = row > 0 && row < rows.length - 1;
      const reach = filling
        ? long + 3 * noise(row * 7, u > 0 ? 3 : 9) + 1.5 * noise(v / 3, row)
        : long - 2;
      if (row < 0 || row >= rows.length || Math.abs(u) > reach) return -1;
      const inRow = ((v + wide) / thick) % 1;
      return (
        34 +
        (filling ? 3 * Math.sin(inRow * Math.PI) + 1.6 * rough(u / 9 + row * 5, v / 5) : 0) -
        Math.max(0, Math.abs(u) - reach + 2)
      );
    },
    (ink, u, v) => {
      const row = Math.max(0, Math.min(rows.length - 1, Math.floor((v + wide) / thick)));
      dyes[row](ink, u, v);
      const outside = row === 0 ? -v - wide : row === rows.length - 1 ? v - wide : -thick;
      if (outside > -2.6 || Math.abs(u) > long - 4.5)
        if (row === 0 || row === rows.length - 1) ink.mix(light("#8f5520"), 0.8);
    },
  );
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
        const inside = Math.min(v + 13, (26 - v * 1.15 - Math.abs(u) * 1.75) * 0.6);
        return inside < 0
          ? -1
          : 4 + Math.abs(u) * 0.12 + tilt * u + v * 0.15 + 1.2 * noise(u / 8 + seed, v / 8);
      },
      mottled(color, "#b87a26", 8, { gloss: 0.1, seed, share: 0.3 }),
    );
  }
}

const toppings = {
  pepperoni: (kitchen, at) =>
    slice(kitchen.scene, at, 15, 4, (ink, u, v) => {
      ink.fill(light("#b3371f"), 0.55);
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
  const across = radius / long;
  const outOf = (u, v) =>
    ((Math.abs(u) / radius) ** square + (Math.abs(v) / across) ** square) ** (1 / square) +
    0.02 * noise(u / 24, v / 24);
  scene.put(
    { x, y, turn, reach: radius * 1.3, ground: scene.restAt(x, y, 30) },
    (u, v) => {
      const out = outOf(u, v);
      if (out > 1) return -1;
      const rim = out > 0.86 ? Math.sqrt(Math.max(0, 1 - ((out - 0.93) / 0.07) ** 2)) * 13 : 0;
      return 5 + rim + (out < 0.9 ? 1.5 * (1 + rough(u / 13, v / 13)) : 0.8 * noise(u / 5, v / 5));
    },
    (ink, u, v) => {
      const out = outOf(u, v);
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
      const way = index * 2.4 + name.length + chance.around(0, 0.2);
      const [u, v] = [far * radius * Math.cos(way), far * across * Math.sin(way)];
      toppings[name](kitchen, {
        x: x + u * cos - v * sin,
        y: y + u * sin + v * cos,
        turn: chance.turn(),
      });
    }
  for (let cut = 0; cut < cuts; cut++)
    scene.stain({ x, y, turn: turn + 0.4 + (cut * Math.PI) / cuts, reach: radius }, (ink, u, v) => {
      if (Math.abs(v) < 1.3 && outOf(u, 0) < 0.98) ink.times(0.45);
    });
}

/** A folded shell on its side, the filling showing along its open edge. */
export function taco(
  kitchen,
  { x, y, turn = 0, radius = 62, filling = ["#d9993f", "#e9e2c8", "#c5301d"], soft = true },
) {
  const { scene, chance } = kitchen;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const ground = scene.restAt(x, y, 30);
  for (let index = 0; index < 34; index++) {
    const way = -0.15 - (index / 33) * 2.84;
    const far = radius * chance.around(0.97, 0.07);
    const at = {
      x: x + far * (Math.cos(way) * cos - Math.sin(way) * sin),
      y: y + far * (Math.cos(way) * sin + Math.sin(way) * cos),
      turn: chance.turn(),
    };
    if (index % 2)
      oneLeaf(kitchen, {
        ...at,
        kind: "romaine",
        long: 15,
        wide: 9,
        wavy: 0.6,
        ground: ground + 8,
      });
    else
      slab(
        scene,
        { ...at, ground: ground + 12 },
        { long: 12, wide: 8, high: 9, uneven: 0.2, edge: 0.7, seed: index },
        mottled(chance.pick(filling), "#7a3d1a", 9, { gloss: 0.3, share: 0.1, seed: index }),
      );
  }
  const shell = mottled(soft ? "#ecd5a3" : "#e0a63f", soft ? "#b98545" : "#b97424", 12, {
    gloss: 0.08,
    share: 0.2,
    seed: chance.next() * 40,
  });
  scene.put(
    { x, y, turn, reach: radius, ground },
    (u, v) => {
      const out = Math.hypot(u, v) / radius;
      if (out > 0.96 || v > 4) return -1;
      return 24 * Math.sqrt(Math.min(1, (4 - v) / 12)) + 1.2 * noise(u / 9, v / 9) + out * 4;
    },
    shell,
  );
}

export function tortilla({ scene }, { x, y, radius = 70, turn = 0, quarter = true }) {
  scene.put(
    { x, y, turn, reach: radius, ground: scene.restAt(x, y, 30) },
    (u, v) => {
      if (Math.hypot(u, v) > radius || (quarter && (u < 0 || v < 0))) return -1;
      return 13 + 1.5 * noise(u / 12, v / 12) - (quarter ? Math.max(0, 3 - Math.min(u, v)) : 0);
    },
    mottled("#e3b768", "#a0632a", 14, { gloss: 0.15, share: 0.3 }),
  );
}
