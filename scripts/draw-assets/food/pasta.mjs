/*
 * Builds heaps of noodles and short pasta, filled parcels, and a square cut from a baked dish. The
 * heaps are made piece by piece in a loop, with position and tone drawn from `chance`. Long
 * noodles get computed heights, whereas short pieces rest on what the scene already holds, so
 * there the order of drawing builds the heap.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { slab, strand } from "../relief/shapes.mjs";
import { mottled, plain } from "./dyes.mjs";

/** Pasta, and what is baked in a dish. */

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
    // Sizes run from 0.35 of the radius to all of it, and shrink by up to 30% as the nest fills,
    // so late noodles curl nearer the middle.
    const size = radius * (0.35 + 0.65 * Math.sqrt(chance.next())) * (1 - 0.3 * (index / count));
    // The loop's centre moves by no more than the room its size leaves, which keeps the noodle
    // inside the nest's radius.
    const off = Math.max(0, radius - size) * chance.next();
    const way = chance.turn();
    const [cx, cy] = [x + off * Math.cos(way), y + off * Math.sin(way)];
    const sweep = chance.between(1.6, 4);
    const oval = chance.between(0.65, 1);
    const points = [];
    const steps = 14;
    for (let step = 0; step <= steps; step++) {
      const angle = turn + (step / steps) * sweep;
      // 3.1 is close to a half turn, so the noodle is pulled in by up to 12% midway and returns to
      // its full size at the end.
      const far = size * (1 - 0.12 * Math.sin((step / steps) * 3.1));
      const px = cx + far * Math.cos(angle);
      const py = cy + far * oval * Math.sin(angle);
      const out = Math.min(1, Math.hypot(px - x, py - y) / radius);
      // Height grows with the noodle's index and falls to nothing at the rim. Capping `out` at 1
      // keeps that term from going negative. Halfway through, a point in the middle gains 13 of
      // the 26.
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
        // The fourth power keeps the shading at the edges: 0.03 at half way out, 0.55 at the very
        // side.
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
  // Without a sauce, the third colour falls back to the pasta's own and `coated` is 0, so the
  // later mix has nothing to show.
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
      // Darkens the inner part of both ends, the first and last 7% of the length, to look like the
      // openings of a tube.
      if (kind === "penne" && (step < 0.07 || step > 0.93) && Math.abs(side) < 0.55)
        ink.times(0.45);
    };
    // Read at the piece's centre before it is laid, and used for the whole piece so that it stays
    // about level on the heap.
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
    // Pushes the middle point sideways to bend macaroni. At 0 the other kinds stay straight.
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
    // With a turn of 2.4 radians a piece, near the golden angle, the square root spreads the
    // parcels evenly without random places. Nine of them run from 13.5 to 71 out of 74.
    const far = radius * Math.sqrt((index + 0.3) / count);
    const at = {
      x: x + far * Math.cos(index * 2.4),
      y: y + far * Math.sin(index * 2.4),
      turn: chance.turn(),
    };
    scene.put(
      { ...at, reach: 42 },
      (u, v) => {
        // The larger of the two distances makes a square, and the sines crimp its edge. A corner
        // can lie 41.3 from the centre, so the reach of 42 has to grow if the 28 below does.
        const out =
          Math.max(Math.abs(u), Math.abs(v)) + 1.2 * Math.sin(u * 1.1) * Math.sin(v * 1.1);
        if (out > 28) return -1;
        // A flat border 5 high surrounds a cushion that rises to 19 in the middle and ends 23 out.
        return 5 + Math.max(0, 1 - (Math.hypot(u, v) / 23) ** 2) * 14;
      },
      mottled(color, "#d7aa55", 20, { gloss: 0.45, share: 0.2, seed: index }),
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
  // A thin pool of sauce, a little larger than the square, goes in first so that it shows around
  // the foot.
  slab(
    scene,
    { x, y, turn, ground: 8 },
    { long: long * 1.1, wide: wide * 1.12, high: 4, uneven: 0.16 },
    plain(side, 0.6),
  );
  scene.put(
    { x, y, turn, reach: Math.hypot(long, wide), ground: 10 },
    (u, v) => {
      // Distance to the nearest edge, frayed by noise. Below 0 the point lies outside, which the
      // height function marks with -1.
      const inside =
        Math.min(long - Math.abs(u), wide - Math.abs(v)) + 2.5 * noise(u / 9 + seed, v / 9);
      // The side climbs from 12 by 3.4 for each unit inwards, reaching the default 34 after about
      // 6.5.
      return inside < 0 ? -1 : Math.min(high, 12 + inside * 3.4) + 2.5 * rough(u / 12, v / 12);
    },
    (ink, u, v) => {
      const inside = Math.min(long - Math.abs(u), wide - Math.abs(v));
      ink.fill(cheese, 0.45);
      ink.mix(red, rough(u / 17 + seed, v / 17) * 1.8 - 0.1);
      ink.mix(burnt, Math.max(0, rough(u / 10, v / 10 + seed) - 0.12) * 1.9);
      // Stripes 1.8 wide alternate cheese and sauce over the outer 6, which is nearly the whole
      // sloping side. Mixed last, they cover the browning there.
      if (inside < 6) ink.mix(Math.floor(inside / 1.8) % 2 ? red : cheese, 0.85);
    },
  );
}
