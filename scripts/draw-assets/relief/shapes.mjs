import { noise, rough } from "./noise.mjs";

/** The basic forms that food is made of. Each function puts one of them on a scene. */

/** A rounded slab with an uneven outline: meat, fillets, dough, leaves, puddles. */
export function slab(
  scene,
  at,
  { long, wide = long, high, uneven = 0.08, edge = 0.35, square = 2, bumps = 0, seed = 0 },
  dye,
) {
  const spare = 1 + uneven * 1.7;
  const turned = long < wide;
  scene.put(
    {
      ...at,
      reach: Math.max(long, wide) * spare,
      side: (turned ? Math.max(long, wide) : wide) * spare,
    },
    (u, v) => {
      const x = Math.abs(u / long);
      const y = Math.abs(v / wide);
      const round =
        square === 2 ? Math.sqrt(x * x + y * y) : (x ** square + y ** square) ** (1 / square);
      // The outline only matters near it.
      const most = uneven * 1.6;
      if (round > 1 + most) return -1;
      const isDeep = 1 - round - most >= edge;
      const shift =
        isDeep || !uneven
          ? 0
          : most * noise((u / long) * 1.6 + seed, (v / wide) * 1.6 + seed * 1.7);
      const inside = 1 - round - shift;
      if (inside <= 0) return -1;
      const rise = inside >= edge ? 1 : Math.sqrt(1 - (1 - inside / edge) ** 2);
      return high * rise + (bumps ? bumps * rise * (1 + rough(u / 5 + seed, v / 5)) : 0);
    },
    dye,
  );
}

/** A ball, or with `flat` a pressed one: peas, berries, meatballs, cherry tomatoes. */
export function ball(scene, at, radius, dye, { flat = 1, long = 1 } = {}) {
  scene.put(
    { reach: radius * long, ...at },
    (u, v) => {
      const rest = 1 - (u / (radius * long)) ** 2 - (v / radius) ** 2;
      return rest <= 0 ? -1 : radius * flat * (0.35 + Math.sqrt(rest));
    },
    dye,
  );
}

/** A brick with softened edges: fries, croutons, cheese, cake. */
export function brick(scene, at, { long, wide, high, edge = 2 }, dye) {
  scene.put(
    { reach: long, side: wide, ...at },
    (u, v) => {
      const inside = Math.min(long - Math.abs(u), wide - Math.abs(v));
      if (inside <= 0) return -1;
      return inside >= edge
        ? high
        : high - edge + Math.sqrt(Math.max(0, edge * edge - (edge - inside) ** 2));
    },
    dye,
  );
}

/**
 * A strand along points {x, y, z}: noodles, beans, shrimps, straws. `thick` may change along the
 * way; `dye` gets how far along the strand a point lies (0 to 1) and how far across (-1 to 1).
 */
export function strand(scene, points, thick, dye, { flat = 1 } = {}) {
  const radiusAt = typeof thick === "function" ? thick : () => thick;
  const pieces = points.length - 1;
  for (let piece = 0; piece < pieces; piece++) {
    const from = points[piece];
    const to = points[piece + 1];
    const dx = to.x - from.x;
    const dy = to.y - from.y;
    const length = Math.hypot(dx, dy) || 0.001;
    const radius = Math.max(radiusAt(piece / pieces), radiusAt((piece + 1) / pieces));
    const middle = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2, turn: Math.atan2(dy, dx) };
    let along = 0;
    let across = 0;
    scene.put(
      { ...middle, reach: length / 2 + radius, side: radius, ground: 0 },
      (u, v) => {
        const way = Math.min(1, Math.max(0, u / length + 0.5));
        const over = u - (way - 0.5) * length;
        const here = radiusAt((piece + way) / pieces);
        const rest = here * here - v * v - over * over;
        if (rest <= 0) return -1;
        along = (piece + way) / pieces;
        across = v / here;
        return from.z + (to.z - from.z) * way + Math.sqrt(rest) * flat;
      },
      (ink) => dye(ink, along, across),
    );
  }
}

/** A flat slice with a rim: tomato, cucumber, lemon, onion, egg. */
export function slice(scene, at, radius, high, dye, { long = 1, hole = 0 } = {}) {
  scene.put(
    { reach: radius * long, ...at },
    (u, v) => {
      const round = Math.hypot(u / long, v) / radius;
      if (round >= 1 || round < hole) return -1;
      const edge = Math.min(1, (1 - round) * 7, hole ? (round - hole) * 9 : 1);
      return high * (0.4 + 0.6 * Math.sqrt(edge));
    },
    dye,
  );
}

const along = Array.from({ length: 129 }, (_, step) => step / 128);
const leafWidth = Float32Array.from(along, (way) => Math.sin(Math.PI * way ** 0.8));
const leafHeight = Float32Array.from(along, (way) => Math.sin(Math.PI * way) ** 0.6);

/** A leaf with a rib, its sides bent up: basil, spinach, mint, lettuce. */
export function leaf(scene, at, { long, wide, high = 6, wavy = 0 }, dye) {
  scene.put(
    { reach: long, side: wide * (1 + wavy), ...at },
    (u, v) => {
      const step = (u / long + 1) * 64;
      if (!(step > 0 && step < 128)) return -1;
      const flat = wide * leafWidth[step | 0];
      const off = Math.abs(v);
      if (off >= flat * (1 + wavy)) return -1;
      const half = wavy ? flat * (1 + wavy * noise(u / 4, at.x + v * 0.02)) : flat;
      const side = off / half;
      if (side >= 1) return -1;
      const ruffle = wavy ? wavy * 5 * side * (1 + noise(u / 3.5 + at.x, v / 5)) : 0;
      const bend = 0.35 + 0.65 * side * (0.4 + 0.6 * side);
      return 1 + high * bend * leafHeight[step | 0] + ruffle - Math.max(0, 0.12 - side) * 5;
    },
    dye,
  );
}
