import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, leaf, slab, slice, strand } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";

/** Vegetables, salad, fruit and herbs. */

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

export function tomatoSlice({ scene }, { x, y, radius = 26, ground }) {
  const [flesh, skin, pale] = ["#d2402a", "#a81c14", "#ef8f6a"].map(light);
  const at = ground === undefined ? { x, y } : { x, y, ground };
  slice(scene, at, radius, 6, (ink, u, v) => {
    const out = Math.hypot(u, v) / radius;
    const way = Math.atan2(v, u);
    ink.fill(flesh, 0.6);
    const chamber = out > 0.3 && out < 0.82 && Math.abs(Math.sin(way * 3)) > 0.38;
    ink.mix(pale, chamber ? 0.15 : 0.4);
    if (chamber && noise(u / 2.2, v / 2.2) > 0.45) ink.mix(light("#f3cf8a"), 0.7);
    ink.mix(skin, (out - 0.88) * 9);
  });
}

export function halfTomato({ scene, chance }, { x, y, radius = 14 }) {
  const [flesh, seed] = ["#e0523a", "#f2c982"].map(light);
  const turn = chance.turn();
  slice(
    scene,
    { x, y, turn },
    radius,
    9,
    (ink, u, v) => {
      ink.fill(flesh, 0.65);
      if (Math.abs(Math.abs(v) - radius * 0.42) < radius * 0.22 && Math.abs(u) < radius * 0.6)
        ink.mix(seed, 0.45 + 0.3 * noise(u / 2, v / 2));
      ink.mix(light("#a51a12"), (Math.hypot(u, v) / radius - 0.86) * 7);
    },
    { long: 1.15 },
  );
}

export function cucumber({ scene }, { x, y, radius = 18 }) {
  const [flesh, skin, seeds] = ["#d9e8b6", "#3f6d2c", "#b9cf8d"].map(light);
  slice(scene, { x, y }, radius, 5, (ink, u, v) => {
    const out = Math.hypot(u, v) / radius;
    ink.fill(flesh, 0.45);
    if (out < 0.55 && Math.abs(Math.sin(Math.atan2(v, u) * 4.5 + out * 5)) > 0.6)
      ink.mix(seeds, 0.7);
    ink.mix(skin, (out - 0.84) * 9);
  });
}

export function onionRing({ scene }, { x, y, radius = 20, color = "#8d3a62", hole = 0.78 }) {
  const [skin, flesh] = [color, "#f0dfe4"].map(light);
  slice(
    scene,
    { x, y },
    radius,
    5,
    (ink, u, v) => {
      ink.fill(flesh, 0.4);
      ink.mix(skin, (Math.hypot(u, v) / radius - 0.86) * 8);
    },
    { hole },
  );
}

export const olive = ({ scene }, { x, y, radius = 8, color = "#3a2a2c" }) => {
  const dye = plain(color, 0.8);
  slice(scene, { x, y }, radius, radius, dye, { hole: 0.34 });
};

export function egg({ scene, chance }, { x, y, radius = 20 }) {
  const [white, yolk] = ["#f7f3ea", "#eba92c"].map(light);
  slice(
    scene,
    { x, y, turn: chance.turn() },
    radius,
    10,
    (ink, u, v) => {
      const out = Math.hypot(u - 2, v) / radius;
      ink.fill(white, 0.4);
      ink.mix(yolk, (0.6 - out) * 14);
    },
    { long: 1.28 },
  );
}

export function friedEgg({ scene, chance }, { x, y, radius = 44 }) {
  slab(
    scene,
    { x, y },
    {
      long: radius,
      wide: radius * 0.92,
      high: 6,
      uneven: 0.2,
      edge: 0.3,
      seed: chance.next() * 50,
    },
    (ink, u, v) => {
      ink.fill(light("#faf6ec"), 0.4);
      ink.mix(light("#c98a45"), (Math.hypot(u, v) / radius - 0.86) * 3);
    },
  );
  ball(scene, { x: x + 3, y: y - 2 }, radius * 0.4, plain("#f0a21c", 0.85), { flat: 0.6 });
}

export function avocado({ scene }, { x, y, turn = 0, count = 6, long = 34 }) {
  const [flesh, rim] = ["#d8dd8a", "#5f8a35"].map(light);
  for (let index = 0; index < count; index++) {
    const bend = turn + (index - count / 2) * 0.1;
    slab(
      scene,
      {
        x: x + index * 9 * Math.cos(turn),
        y: y + index * 9 * Math.sin(turn),
        turn: bend + Math.PI / 2,
      },
      { long, wide: 11, high: 7, uneven: 0.04, edge: 0.5 },
      (ink, _u, v) => {
        ink.fill(flesh, 0.4);
        ink.mix(rim, (v / 11 - 0.35) * 2.4);
      },
    );
  }
}

const citrusColors = {
  lemon: ["#f4df6a", "#e9c32f", "#fbf3c4"],
  lime: ["#bcd766", "#6f9f2f", "#e9f2c6"],
  orange: ["#f2a33c", "#e2821c", "#fbe3bd"],
};

/** A round slice of a citrus fruit, or half of one. */
export function citrus(
  { scene, chance },
  { x, y, radius = 22, kind = "lemon", half = false, turn = chance.turn(), ground, high = 6 },
) {
  const [flesh, peel, pith] = citrusColors[kind].map(light);
  const at = ground === undefined ? { x, y, turn } : { x, y, turn, ground };
  scene.put(
    { ...at, reach: radius },
    (u, v) => {
      const out = Math.hypot(u, v) / radius;
      if (out >= 1 || (half && v < 0)) return -1;
      return (
        high * Math.min(1, 0.5 + (1 - out) * 5) -
        (out < 0.84 && Math.abs(Math.sin(Math.atan2(v, u) * 4)) < 0.14 ? 0.8 : 0)
      );
    },
    (ink, u, v) => {
      const out = Math.hypot(u, v) / radius;
      const way = Math.atan2(v, u) * 4;
      ink.fill(flesh, 0.6);
      ink.times(1 + 0.1 * noise(way * 3, out * 3));
      ink.mix(pith, out > 0.8 || Math.abs(Math.sin(way)) < 0.13 || out < 0.08 ? 0.9 : 0);
      ink.mix(peel, (out - 0.88) * 12);
    },
  );
}

export function asparagus(
  { scene, chance },
  { x, y, turn = 0, count = 7, long = 72, color = "#5d8a2c" },
) {
  const [green, tip, foot] = [color, "#2f5a1c", "#b3c77c"].map(light);
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  for (let index = 0; index < count; index++) {
    const side = (index - (count - 1) / 2) * 9.5;
    const shift = chance.around(0, 9);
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
      const row = Math.asin(v / half) * 4.4;
      return round + 2.6 * Math.sqrt(Math.abs(Math.sin(u / 2.9) * Math.sin(row * 1.57 + 1.57)));
    },
    (ink, u, v) => {
      const half = wide * Math.sqrt(Math.max(0.01, 1 - (u / long) ** 4));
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
  if (!sliced) return ball(scene, { x, y }, size, cap, { flat: 0.8 });
  const turn = chance.turn();
  const pale = plain("#e3cdae", 0.35);
  brick(
    scene,
    { x: x + Math.sin(turn) * -size * 0.6, y: y + Math.cos(turn) * size * 0.6, turn },
    { long: size * 0.3, wide: size * 0.6, high: 5 },
    pale,
  );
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

export function berries(
  { scene, chance },
  { x, y, radius = 40, count = 14, kinds = ["strawberry", "blueberry", "raspberry"] },
) {
  scatter({ chance }, { x, y, radius, count }, (at) => {
    const kind = chance.pick(kinds);
    if (kind === "blueberry")
      ball(scene, at, chance.around(8.5, 1.5), mottled("#34406f", "#5d6a9c", 6, { gloss: 0.3 }));
    else if (kind === "raspberry") {
      const dye = plain("#b81f3f", 0.5);
      const ground = scene.restAt(at.x, at.y, 6);
      for (let index = 0; index < 17; index++) {
        const far = 7.5 * Math.sqrt(index / 17);
        ball(
          scene,
          {
            x: at.x + far * Math.cos(index * 2.4),
            y: at.y + far * Math.sin(index * 2.4),
            ground: ground + 7 - far * 0.7,
          },
          3,
          dye,
        );
      }
    } else strawberry({ scene, chance }, at);
  });
}

export function strawberry({ scene }, { x, y, turn = 0, size = 14 }) {
  const [red, seed] = ["#c9202b", "#f0c565"].map(light);
  scene.put(
    { x, y, turn, reach: size * 1.3 },
    (u, v) => {
      const half =
        size * 0.82 * Math.sqrt(Math.max(0, 1 - (u / (size * 1.2)) ** 2)) * (1 - u / (size * 4.2));
      return Math.abs(v) >= half ? -1 : Math.sqrt(half * half - v * v) * 0.95 + 2;
    },
    (ink, u, v) => {
      ink.fill(red, 0.65);
      if (
        Math.hypot(
          ((u + 90) % 5) - 2.5,
          ((v + 90 + (Math.floor((u + 90) / 5) % 2) * 2.5) % 5) - 2.5,
        ) < 0.9
      )
        ink.mix(seed, 0.8);
    },
  );
  for (let index = 0; index < 5; index++)
    leaf(
      scene,
      {
        x: x - size * 1.05 * Math.cos(turn),
        y: y - size * 1.05 * Math.sin(turn),
        turn: index * 1.26,
      },
      { long: 6, wide: 2.4, high: 2 },
      plain("#4f8a2e", 0.2),
    );
}

export function wedges(
  { scene, chance },
  { x, y, count = 10, radius = 46, color = "#d59a3c", long = 30 },
) {
  scatter({ chance }, { x, y, radius, count }, (at) => {
    scene.put(
      { ...at, reach: long },
      (u, v) => {
        const half = 10 * Math.sqrt(Math.max(0, 1 - (u / long) ** 2));
        return Math.abs(v) >= half ? -1 : 4 + (half - Math.abs(v)) * 1.1;
      },
      mottled(color, "#93551c", 9, { gloss: 0.25, share: 0.3 }),
    );
  });
}
