import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, leaf } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";
import { scatter } from "./leaves.mjs";

/** Fruit. */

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
