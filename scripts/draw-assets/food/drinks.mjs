import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, brick, slab, slice, strand } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";
import { oneLeaf } from "./leaves.mjs";

/** Glasses, cups and bottles, seen from above like everything else. */

/**
 * A glass with its drink. `foot` draws the round foot of a stemmed glass around it; `salt` frosts
 * the rim; `foam` is the colour of a head; `light` leaves a spot of coloured light on the table.
 */
export function glass(
  kitchen,
  {
    x = 0,
    y = 0,
    radius = 62,
    color = "#7a1226",
    edge = color,
    foot = 0,
    salt = false,
    foam,
    level = 46,
    ice = 0,
    glow = color,
  },
) {
  const { scene, chance } = kitchen;
  const [drink, deep, shine] = [color, edge, glow].map(light);
  // Light falls through the drink onto the table, at the side away from the sun.
  scene.stain(
    { x: x + radius * 0.75, y: y + radius * 0.9, turn: 0.9, reach: radius * 1.5 },
    (ink, u, v) => {
      const far = Math.hypot(u / 1.25, v) / radius;
      if (far < 1) ink.mix(shine, (1 - far) * 0.5);
      if (far < 0.45) ink.times(1 + (0.45 - far) * 1.6);
    },
  );
  if (foot) {
    scene.put(
      { x, y, reach: foot, ground: 4 },
      (u, v) =>
        Math.hypot(u, v) > foot ? -1 : 2.4 - Math.max(0, Math.hypot(u, v) - foot + 2) * 0.6,
      (ink, u, v) => {
        ink.mix(light("#dfe6e8"), Math.hypot(u, v) > foot - 3 ? 0.4 : 0.12);
        ink.gloss = 0.9;
      },
    );
  }
  const rim = light(salt ? "#ffffff" : "#dfe6e8");
  scene.put(
    { x, y, reach: radius, ground: 4 },
    (u, v) => {
      const far = Math.hypot(u, v) / radius;
      if (far > 1) return -1;
      if (far > 0.955)
        return (
          level +
          16 -
          ((far - 0.9775) / 0.0225) ** 2 * 3 +
          (salt ? 3 * Math.max(0, noise(u / 1.5, v / 1.5)) : 0)
        );
      if (far > 0.88) return level + 14 * ((far - 0.88) / 0.075) ** 2;
      return level + (foam ? 6 + 1.6 * rough(u / 3, v / 3) + 4 * (1 - far * far) : 0);
    },
    (ink, u, v) => {
      const far = Math.hypot(u, v) / radius;
      if (far > 0.955) {
        ink.mix(rim, salt ? 0.95 : 0.45);
        ink.gloss = salt ? 0.1 : 1;
        return;
      }
      if (foam && far < 0.88) {
        ink.fill(light(foam), 0.12);
        ink.mix(drink, Math.max(0, far - 0.78) * 5 + Math.max(0, noise(u / 2, v / 2) - 0.5) * 0.5);
        return;
      }
      ink.fill(drink, far > 0.88 ? 0.8 : 0.12);
      ink.mix(deep, far ** 4 * 0.7);
      if (far > 0.88) {
        ink.mix(rim, 0.16 + 0.3 * Math.max(0, (u + v) / radius));
        return;
      }
      // The far wall throws a bright crescent into the drink, and a window lies on its surface.
      ink.times(
        1 + Math.max(0, Math.hypot(u + radius * 0.2, v + radius * 0.24) / radius - 0.68) * 2.4,
      );
      const [a, b] = [(u + v * 0.3) / radius + 0.36, (v - u * 0.3) / radius + 0.34];
      if (Math.abs(a) < 0.13 && Math.abs(b) < 0.2 && Math.abs(a) > 0.012) ink.mix(rim, 0.32);
    },
  );
  for (let index = 0; index < ice; index++)
    iceCube(kitchen, {
      x: x + Math.cos(index * 2.3 + 0.6) * radius * 0.42,
      y: y + Math.sin(index * 2.3 + 0.6) * radius * 0.42,
      size: radius * 0.28,
      ground: level - 2,
    });
  chance.next();
}

function iceCube({ scene, chance }, { x, y, size = 16, ground }) {
  const white = light("#ffffff");
  brick(
    scene,
    { x, y, turn: chance.turn(), ground },
    { long: size, wide: size * 0.94, high: 11, edge: 4 },
    (ink, u, v) => {
      const inside = Math.min(size - Math.abs(u), size - Math.abs(v));
      ink.mix(white, inside < 4 ? 0.5 : 0.2 + 0.14 * noise(u / 5, v / 5));
      ink.gloss = 1;
    },
  );
}

export function straw({ scene }, { x, y, turn = -0.9, long = 90, color = "#c8323a", z = 56 }) {
  const [paper, stripe] = ["#fbf7f0", color].map(light);
  strand(
    scene,
    [
      { x, y, z: z - 6 },
      { x: x + long * Math.cos(turn), y: y + long * Math.sin(turn), z: z + 22 },
    ],
    4.4,
    (ink, way, side) => {
      ink.fill(paper, 0.25);
      if ((way * 11 + side * 0.5) % 1 < 0.5) ink.mix(stripe, 0.9);
    },
  );
}

export const mint = (kitchen, { x, y, z = 56, count = 6 }) => {
  for (let index = 0; index < count; index++)
    oneLeaf(kitchen, {
      x: x + 8 * Math.cos(index * 1.05),
      y: y + 8 * Math.sin(index * 1.05),
      turn: index * 1.05,
      kind: "mint",
      long: 15,
      wide: 8,
      ground: z + index,
      wavy: 0.1,
    });
};

export function cherry({ scene }, { x, y, z = 52 }) {
  ball(scene, { x, y, ground: z }, 9, plain("#a8121f", 1));
  strand(
    scene,
    [
      { x, y, z: z + 9 },
      { x: x + 12, y: y - 16, z: z + 16 },
      { x: x + 15, y: y - 34, z: z + 14 },
    ],
    1.2,
    plain("#6f7a2e", 0.3),
  );
}

/** A cup on its saucer; `art` draws a leaf of milk on the coffee. */
export function cup(
  { scene },
  {
    x = 0,
    y = 0,
    radius = 66,
    color = "#f6f2ea",
    drink = "#3a1d0f",
    crema = "#a5652c",
    art = false,
    saucer = 124,
  },
) {
  const white = light(color);
  if (saucer)
    scene.put(
      { x, y, reach: saucer, ground: 4 },
      (u, v) => {
        const far = Math.hypot(u, v) / saucer;
        return far > 1 ? -1 : 4 + 9 * Math.max(0, (far - 0.5) / 0.5) ** 1.5 - (far > 0.97 ? 3 : 0);
      },
      (ink) => ink.fill(white, 0.45),
    );
  const grip = { x: x + radius * 0.9, y: y + radius * 0.35 };
  strand(
    scene,
    [
      { x: grip.x, y: grip.y - 16, z: 34 },
      { x: grip.x + 34, y: grip.y - 4, z: 34 },
      { x: grip.x + 32, y: grip.y + 18, z: 32 },
      { x: grip.x - 6, y: grip.y + 22, z: 30 },
    ],
    6.5,
    plain(color, 0.45),
  );
  const [coffee, ring, milk] = [drink, crema, "#f3dfbe"].map(light);
  scene.put(
    { x, y, reach: radius, ground: 8 },
    (u, v) => {
      const far = Math.hypot(u, v) / radius;
      if (far > 1) return -1;
      return far < 0.89 ? 38 : 50 - ((far - 0.945) / 0.055) ** 2 * 5;
    },
    (ink, u, v) => {
      const far = Math.hypot(u, v) / radius;
      if (far > 0.89) return ink.fill(white, 0.45);
      ink.fill(coffee, 0.6);
      ink.mix(ring, (far - 0.74) * 6 + (art ? 0.75 : 0.12 * noise(u / 6, v / 6)));
      if (art) {
        const leafWidth = 30 * Math.sin(Math.min(1, Math.max(0, (v + 42) / 84)) * 3.14);
        const vein = Math.sin((v + Math.abs(u) * 0.9) / 3.7);
        if (Math.abs(u) < leafWidth && (vein > -0.15 || Math.abs(u) < 1.6)) ink.mix(milk, 0.92);
      }
      return undefined;
    },
  );
}

/** A wine bottle lying on the table, its label up. */
export function bottle(
  { scene },
  {
    x,
    y,
    turn = -0.5,
    long = 170,
    radius = 35,
    color = "#1d2b1c",
    label = "#f2ead8",
    foil = "#7a1226",
    mark = "#8a2b2b",
  },
) {
  const [tint, paper, cap, print] = [color, label, foil, mark].map(light);
  const widthAt = (u) => {
    const way = (u + long) / (2 * long);
    if (way > 0.72) return radius * 0.34 + (way > 0.955 ? 2.2 : 0);
    if (way > 0.54) return radius * (0.34 + 0.66 * Math.cos(((way - 0.54) / 0.18) * 1.571) ** 0.9);
    return radius * (way < 0.02 ? 0.9 : 1);
  };
  scene.put(
    { x, y, turn, reach: long, ground: 4 },
    (u, v) => {
      const half = widthAt(u);
      return Math.abs(u) > long || Math.abs(v) > half ? -1 : half + Math.sqrt(half * half - v * v);
    },
    (ink, u, v) => {
      const way = (u + long) / (2 * long);
      ink.fill(tint, 1);
      const side = v / widthAt(u);
      ink.times(1 + 1.6 * Math.max(0, side - 0.2));
      if (way > 0.78) ink.fill(cap, 0.6);
      if (way > 0.1 && way < 0.46 && Math.abs(side) < 0.93) {
        ink.fill(paper, 0.05);
        const [a, b] = [(way - 0.28) / 0.18, side / 0.93];
        if (Math.max(Math.abs(a), Math.abs(b)) > 0.88) ink.mix(print, 0.7);
        if (
          Math.hypot((a + 0.45) * 1.7, b * 1.1) < 0.28 ||
          (Math.abs(b) < 0.5 && (Math.abs(a - 0.12) < 0.045 || Math.abs(a - 0.34) < 0.025)) ||
          (Math.abs(b) < 0.3 && Math.abs(a - 0.5) < 0.02)
        )
          ink.mix(print, 0.85);
      }
    },
  );
}

export const cork = ({ scene }, { x, y, turn = 0.6 }) =>
  strand(
    scene,
    [
      { x, y, z: 8 },
      { x: x + 26 * Math.cos(turn), y: y + 26 * Math.sin(turn), z: 8 },
    ],
    8.5,
    mottled("#c79a66", "#8f6338", 4, { gloss: 0 }),
  );

export const blossom = ({ scene }, { x, y, size = 16, color = "#f4a7c0", z }) => {
  for (let index = 0; index < 5; index++)
    slab(
      scene,
      {
        x: x + size * 0.6 * Math.cos(index * 1.257),
        y: y + size * 0.6 * Math.sin(index * 1.257),
        turn: index * 1.257,
        ground: z,
      },
      { long: size * 0.62, wide: size * 0.46, high: 3.5, uneven: 0.05, edge: 0.8 },
      plain(color, 0.15),
    );
  slice(scene, { x, y, ground: z + 3 }, size * 0.22, 3, plain("#f4d24a", 0.2));
};
