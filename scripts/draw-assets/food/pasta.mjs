import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab, strand } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";

/** Pasta, rice, potatoes and what is baked in a dish; sauces that go over them. */

/** A nest of long noodles, wound on the plate and rising to the middle. */
export function noodles(
  { scene, chance },
  {
    x,
    y,
    radius = 105,
    count = 95,
    thick = 4.2,
    color = "#efc878",
    flat = 1,
    high = 26,
    gloss = 0.35,
  },
) {
  const [base, dark] = [light(color), light("#b98535")];
  for (let index = 0; index < count; index++) {
    const turn = chance.turn();
    const size = radius * (0.35 + 0.65 * Math.sqrt(chance.next())) * (1 - 0.3 * (index / count));
    const off = Math.max(0, radius - size) * chance.next();
    const way = chance.turn();
    const [cx, cy] = [x + off * Math.cos(way), y + off * Math.sin(way)];
    const sweep = chance.between(1.6, 4);
    const oval = chance.between(0.65, 1);
    const points = [];
    const steps = 14;
    for (let step = 0; step <= steps; step++) {
      const angle = turn + (step / steps) * sweep;
      const far = size * (1 - 0.12 * Math.sin((step / steps) * 3.1));
      const px = cx + far * Math.cos(angle);
      const py = cy + far * oval * Math.sin(angle);
      const out = Math.min(1, Math.hypot(px - x, py - y) / radius);
      points.push({
        x: px,
        y: py,
        z: 12 + (index / count) * high * (1 - out * out) + 2 * Math.sin(step + index),
      });
    }
    const tone = chance.around(1, 0.07);
    strand(
      scene,
      points,
      thick,
      (ink, _way, side) => {
        ink.fill(base, gloss);
        ink.times(tone);
        ink.mix(dark, Math.abs(side) ** 4 * 0.55);
      },
      { flat },
    );
  }
}

/** Short pasta in a heap. */
export function shortPasta(
  { scene, chance },
  { x, y, radius = 100, count = 120, kind = "penne", color = "#efc574", sauce },
) {
  const [base, dark, red] = [light(color), light("#a8742a"), light(sauce ?? color)];
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next()) * (1 - 0.25 * (index / count));
    const way = chance.turn();
    const at = { x: x + far * Math.cos(way), y: y + far * Math.sin(way) };
    const turn = chance.turn();
    const coated = sauce ? chance.between(0.1, 0.6) : 0;
    const dye = (ink, step, side) => {
      ink.fill(base, 0.4);
      ink.mix(dark, Math.abs(side ?? 0) ** 4 * 0.5);
      ink.mix(red, coated);
      if (kind === "penne" && (step < 0.07 || step > 0.93) && Math.abs(side) < 0.55)
        ink.times(0.45);
    };
    const z = scene.restAt(at.x, at.y, 9) + 1;
    if (kind === "gnocchi") {
      slab(
        scene,
        { ...at, turn },
        { long: 15, wide: 10.5, high: 12, uneven: 0.08, edge: 0.95, seed: index },
        (ink, u) => {
          ink.fill(base, 0.4);
          ink.mix(dark, Math.sin(u * 1.5) > 0.4 ? 0.16 : 0);
          ink.mix(red, coated);
        },
      );
      continue;
    }
    const long = kind === "penne" ? 17 : 9;
    const bow = kind === "macaroni" ? 6 : 0;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    strand(
      scene,
      [
        { x: at.x - long * cos, y: at.y - long * sin, z },
        { x: at.x - bow * sin, y: at.y + bow * cos, z: z + 1.5 },
        { x: at.x + long * cos, y: at.y + long * sin, z },
      ],
      kind === "penne" ? 6.2 : 5,
      dye,
    );
  }
}

export function ravioli({ scene, chance }, { x, y, count = 9, radius = 74, color = "#f0d28c" }) {
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt((index + 0.3) / count);
    const at = {
      x: x + far * Math.cos(index * 2.4),
      y: y + far * Math.sin(index * 2.4),
      turn: chance.turn(),
    };
    scene.put(
      { ...at, reach: 42 },
      (u, v) => {
        const out =
          Math.max(Math.abs(u), Math.abs(v)) + 1.2 * Math.sin(u * 1.1) * Math.sin(v * 1.1);
        if (out > 28) return -1;
        return 5 + Math.max(0, 1 - (Math.hypot(u, v) / 23) ** 2) * 14;
      },
      mottled(color, "#d7aa55", 20, { gloss: 0.45, share: 0.2, seed: index }),
    );
  }
}

/** A smooth or chunky layer poured over the food: sauces, melted cheese, gravy. */
export function sauce(
  { scene, chance },
  {
    x,
    y,
    turn = 0,
    radius = 60,
    wide = radius,
    color = "#b93a1c",
    other = "#8a2412",
    high = 7,
    gloss = 0.65,
    bumps = 1.5,
    uneven = 0.2,
    ground,
  },
) {
  const seed = chance.next() * 60;
  const at = ground === undefined ? { x, y, turn } : { x, y, turn, ground };
  slab(
    scene,
    at,
    { long: radius, wide, high, uneven, edge: 0.5, bumps, seed },
    mottled(color, other, 9, { gloss, share: 0.3, seed }),
  );
}

/** A thin stream of sauce over what lies there, to and fro. */
export function drizzle(
  { scene, chance },
  { x, y, turn = 0, long = 90, wide = 60, lines = 6, thick = 2.6, color = "#4a1f14", gloss = 0.8 },
) {
  const dye = plain(color, gloss);
  const points = [];
  for (let step = 0; step <= lines * 8; step++) {
    const way = step / (lines * 8);
    const u = (way * 2 - 1) * long;
    const v = Math.sin(way * lines * Math.PI) * wide * chance.around(1, 0.06);
    const at = {
      x: x + u * Math.cos(turn) - v * Math.sin(turn),
      y: y + u * Math.sin(turn) + v * Math.cos(turn),
    };
    points.push({ ...at, z: scene.levelAt(at.x, at.y) - thick * 0.3 });
  }
  strand(scene, points, thick, dye, { flat: 0.8 });
}

export function rice(
  { scene, chance },
  { x, y, radius = 62, count = 520, color = "#f6efdd", mixed = [], high = 26 },
) {
  slab(
    scene,
    { x, y, ground: 8 },
    { long: radius, high, uneven: 0.08, edge: 0.9 },
    plain(color, 0.2),
  );
  const dyes = [color, color, color, color, ...mixed].map((tone) => plain(tone, 0.3));
  for (let index = 0; index < count; index++) {
    const far = radius * Math.sqrt(chance.next());
    const way = chance.turn();
    const at = { x: x + far * Math.cos(way), y: y + far * Math.sin(way), turn: chance.turn() };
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
      if (out > 1) return -1;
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
  for (let index = 0; index < 46; index++) {
    const [u, v] = [chance.around(0, long * 0.6), chance.around(0, wide * 0.4)];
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

/** A square cut from a baked dish: layers at its side, browned cheese on top. */
export function bakedSquare(
  { scene, chance },
  {
    x,
    y,
    turn = 0.2,
    long = 82,
    wide = 64,
    high = 34,
    top = "#efc15e",
    brown = "#a95a1c",
    side = "#b83a1c",
  },
) {
  const seed = chance.next() * 40;
  const [cheese, burnt, red] = [top, brown, side].map(light);
  slab(
    scene,
    { x, y, turn, ground: 8 },
    { long: long * 1.1, wide: wide * 1.12, high: 4, uneven: 0.16 },
    plain(side, 0.6),
  );
  scene.put(
    { x, y, turn, reach: Math.hypot(long, wide), ground: 10 },
    (u, v) => {
      const inside =
        Math.min(long - Math.abs(u), wide - Math.abs(v)) + 2.5 * noise(u / 9 + seed, v / 9);
      return inside < 0 ? -1 : Math.min(high, 12 + inside * 3.4) + 2.5 * rough(u / 12, v / 12);
    },
    (ink, u, v) => {
      const inside = Math.min(long - Math.abs(u), wide - Math.abs(v));
      ink.fill(cheese, 0.45);
      ink.mix(red, rough(u / 17 + seed, v / 17) * 1.8 - 0.1);
      ink.mix(burnt, Math.max(0, rough(u / 10, v / 10 + seed) - 0.12) * 1.9);
      if (inside < 6) ink.mix(Math.floor(inside / 1.8) % 2 ? red : cheese, 0.85);
    },
  );
}

/** Cream or oil drawn into a liquid as a spiral. */
export function swirl(
  { scene, chance },
  { x = 0, y = 0, radius = 78, turns = 2.6, wide = 5, color = "#fdf3e0" },
) {
  const cream = light(color);
  const start = chance.turn();
  scene.stain({ x, y, reach: radius }, (ink, u, v) => {
    const far = Math.hypot(u, v) + 2.5 * noise(u / 16, v / 16);
    const way = (Math.atan2(v, u) + start + Math.PI * 4) / (2 * Math.PI);
    const arm = radius / turns;
    const off = Math.abs(((far / arm - way + 20) % 1) - 0.5) * arm;
    if (far < radius * 0.96) ink.mix(cream, (wide * (1 - far / radius / 1.6) - off) * 0.6);
  });
}
