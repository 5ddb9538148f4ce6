import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { slab, strand } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";
import { bowl, pool } from "./tableware.mjs";

/** What is poured over food, and what it is dipped into. */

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

/** Dipping sauce in a small dish. */
export const dip = (k, { x, y, radius = 42, color = "#c0401f", other = "#8f2913" }) => {
  bowl(k, { x, y, radius, deep: 22 });
  pool(
    k,
    { x, y, radius: radius * 0.88, level: 22, gloss: 0.25 },
    mottled(color, other, 12, { share: 0.3 }),
  );
};
