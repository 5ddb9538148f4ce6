/*
 * Models meat, poultry and fried pieces as slabs, strands and balls put into a shared scene. Most
 * functions draw a seed from `chance` first and give it to both shape and dye, so that two pieces
 * differ in outline and in browning. Dyes are functions called with a point on the piece, and they
 * layer colour over colour. Where parts overlap, bones and sticks go in before the meat that
 * covers them, and resting heights are read before the piece itself is added.
 */
import { rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, slab, strand } from "../relief/shapes.mjs";
import { baked, grilled, mottled, plain } from "./dyes.mjs";

/** Meat and poultry, as it comes from the grill, the oven or the fryer. */

const fat = light("#d9a566");

/**
 * Returns a dye that lays the crust first and then mixes fat over it, so the order matters. `u` is
 * divided by more than `v`, which stretches the streaks along the piece. Roughness up to 0.25 adds
 * no fat, while 0.45 gives a share of 0.22.
 */
const seared = (seed, { base = "#6b3a22", char = "#2b1710" } = {}) => {
  const crust = mottled(base, char, 14, { gloss: 0.28, seed });
  return (ink, u, v) => {
    crust(ink, u, v);
    ink.mix(fat, Math.max(0, rough(u / 22 + seed, v / 9) - 0.25) * 1.1);
  };
};

export function steak(
  { scene, chance },
  { x, y, turn = -0.35, long = 104, wide = 70, high = 22, marks = true, bone = false },
) {
  // One seed serves the outline, the crust and the grill marks.
  const seed = chance.next() * 90;
  const dye = seared(seed);
  if (bone) {
    const white = baked("#efe2cb", "#a47b52", 60);
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    // Turns a place on the steak into one in the scene by the same angle the slab gets, so the
    // bones follow the meat when `turn` changes.
    const at = (u, v) => ({ x: x + u * cos - v * sin, y: y + u * sin + v * cos, z: 16 });
    strand(
      scene,
      [at(-long * 0.25, -wide * 0.98), at(0, -wide * 0.35), at(long * 0.1, wide * 0.6)],
      8,
      white,
      { flat: 0.9 },
    );
    strand(scene, [at(-long * 0.75, -wide * 0.7), at(long * 0.6, -wide * 0.95)], 8, white, {
      flat: 0.9,
    });
  }
  // The slab goes in after the bones. Marks are spaced by a quarter of `long`, 26 by default, so
  // their number stays about the same on a larger steak.
  slab(
    scene,
    { x, y, turn },
    { long, wide, high, uneven: 0.15, edge: 0.32, bumps: 2, seed },
    marks ? grilled(dye, { gap: long / 4, seed }) : dye,
  );
}

export function filet({ scene, chance }, { x, y, radius = 52, high = 34 }) {
  const seed = chance.next() * 90;
  // No `wide` is given, so the outline is left to the default in `slab`. The gap of half the
  // radius scales the crossed marks with the piece.
  slab(
    scene,
    { x, y, turn: 0.4 },
    { long: radius, high, uneven: 0.06, edge: 0.3, bumps: 1.8, seed },
    grilled(seared(seed), { gap: radius / 2, seed, cross: true }),
  );
}

/** Slices of pink roast or tuna, fanned out. */
export function slices(
  { scene, chance },
  {
    x,
    y,
    turn = 0,
    count = 6,
    long = 46,
    gap = 17,
    middle = "#c4615a",
    rim = "#5a3020",
    thick = 9,
  },
) {
  const pink = light(middle);
  const crust = light(rim);
  // Read once, before the first slice is laid. Reading it inside the loop would count the slices
  // already there and pile them up.
  const ground = scene.restAt(x, y, long);
  for (let index = 0; index < count; index++) {
    // Centres the row on `x`, `y`: six slices with a gap of 17 sit from -42.5 to 42.5.
    const off = (index - (count - 1) / 2) * gap;
    const seed = chance.next() * 90;
    // Each slice lies nearly at right angles to the row, with a little jitter. The ground rises by
    // 2.4 a slice, from 7 to 19 for six, so each overlaps the one before it.
    slab(
      scene,
      {
        x: x + off * Math.cos(turn),
        y: y + off * Math.sin(turn),
        turn: turn + Math.PI / 2 + 0.12 + chance.around(0, 0.05),
        ground: ground + 7 + index * 2.4,
      },
      { long, wide: long * 0.56, high: thick, uneven: 0.07, edge: 0.12, seed },
      (ink, u, v) => {
        // `out` is 0 in the middle and 1 on the slice's plain oval edge. The crust begins at 0.72,
        // is half mixed in at 0.82 and full at 0.92.
        const out = Math.hypot(u / long, v / (long * 0.56));
        ink.fill(pink, 0.3);
        ink.times(1 + 0.12 * rough(u / 8 + seed, v / 3));
        ink.mix(crust, (out - 0.72) * 5);
      },
    );
  }
}

export function chickenBreast(
  { scene, chance },
  { x, y, turn = 0.3, long = 92, wide = 52, marks = true, color = "#c98c4e" },
) {
  const seed = chance.next() * 90;
  const skin = baked(color, "#8a4a1e", long, { gloss: 0.3, seed, grain: 16 });
  const taper = { long, wide, high: 24, uneven: 0.13, edge: 0.6, bumps: 1.1, seed };
  slab(
    scene,
    { x, y, turn },
    taper,
    marks ? grilled(skin, { gap: 23, width: 3.2, seed, color: "#3a1c0c" }) : skin,
  );
}

/** Crisp, breaded pieces: fingers, nuggets, cutlets, fried fish. */
export function breaded(
  { scene, chance },
  { x, y, turn = 0, long = 50, wide = 20, high = 17, color = "#d9993f" },
) {
  const seed = chance.next() * 90;
  slab(
    scene,
    { x, y, turn },
    { long, wide, high, uneven: 0.16, edge: 0.7, bumps: 3.2, seed },
    mottled(color, "#9a551d", 7, { gloss: 0.14, seed, share: 0.35 }),
  );
}

export function meatball({ scene, chance }, { x, y, radius = 24, color = "#7a4424" }) {
  const seed = chance.next() * 90;
  const dye = mottled(color, "#3d1e10", 7, { gloss: 0.3, seed });
  // The height follows the radius, 27.6 for a radius of 24, so the ball keeps its proportions at
  // other sizes.
  slab(
    scene,
    { x, y },
    { long: radius, high: radius * 1.15, uneven: 0.06, edge: 0.95, bumps: 2, seed },
    dye,
  );
}

export function bacon({ scene, chance }, { x, y, turn = 0, long = 84, wide = 13 }) {
  const lean = light("#8e2f1d");
  const pale = light("#e0a878");
  const points = [];
  for (let step = 0; step <= 14; step++) {
    // Runs from `-long` to `long` over 15 points, so `long` is half the strip's length.
    const u = (step / 14 - 0.5) * 2 * long;
    const v = chance.around(0, 1.5);
    // The resting height is read at the strip's centre for all points, giving one base level. The
    // sine then ripples it between 2 below and 6 above that level, a little over three waves along
    // the strip.
    points.push({
      x: x + u * Math.cos(turn) - v * Math.sin(turn),
      y: y + u * Math.sin(turn) + v * Math.cos(turn),
      z: scene.restAt(x, y, 20) + 2 + 4 * Math.sin(step * 1.5),
    });
  }
  strand(
    scene,
    points,
    wide,
    (ink, way, side) => {
      ink.fill(lean, 0.4);
      // The stripes depend mainly on `side`, so they run lengthwise. The roughness changes with
      // `way` and makes them waver.
      const band = Math.sin(side * 4.6 + rough(way * 9, 3) * 1.2);
      ink.mix(pale, band > 0.35 ? 0.85 : 0);
    },
    { flat: 0.3 },
  );
}

export function sausage({ scene }, { x, y, turn = 0, long = 70, radius = 13, color = "#9c4a26" }) {
  // Five points along the length, pushed sideways by the square of the step. That bows the
  // sausage: 0 in the middle, 2 halfway out and 8 at the ends.
  const points = [-1, -0.5, 0, 0.5, 1].map((step) => ({
    x: x + step * long * Math.cos(turn) - 8 * step * step * Math.sin(turn),
    y: y + step * long * Math.sin(turn) + 8 * step * step * Math.cos(turn),
    z: scene.restAt(x, y, 10) + 2,
  }));
  const skin = light(color);
  const char = light("#3c170b");
  // The radius starts at 0.55 of its full size at the tips and is capped at 1 after about 9% of
  // the length, which rounds the ends and keeps the middle even.
  strand(
    scene,
    points,
    (way) => radius * Math.min(1, 0.55 + Math.sin(way * Math.PI) * 1.6),
    (ink, way, side) => {
      ink.fill(skin, 0.5);
      // Some ten dark bars cross the length, since 62 radians hold nearly ten waves. Adding `side`
      // slants them.
      ink.mix(
        char,
        Math.sin(way * 62 + side) > 0.78 ? 0.75 : 0.2 * rough(way * 20, side * 3) + 0.1,
      );
    },
  );
}

/** A rack of ribs, glazed, bone beside bone. */
export function ribs({ scene, chance }, { x, y, turn = 0, count = 7, gap = 29, long = 62 }) {
  const glaze = mottled("#7c2c12", "#33100a", 12, { gloss: 0.85, seed: chance.next() * 50 });
  const bone = plain("#e8d5b5", 0.2);
  const half = (count - 1) / 2;
  const place = (u, v) => ({
    x: x + u * Math.cos(turn) - v * Math.sin(turn),
    y: y + u * Math.sin(turn) + v * Math.cos(turn),
  });
  // Bones first, from `-long - 10` to `long + 12`. The meat laid over them reaches just 0.98 of
  // `long`, so both bone ends stay in view.
  for (let index = 0; index < count; index++) {
    const u = (index - half) * gap;
    strand(
      scene,
      [
        { ...place(u, -long - 10), z: 12 },
        { ...place(u + 3, 0), z: 12 },
        { ...place(u, long + 12), z: 12 },
      ],
      6.5,
      bone,
    );
  }
  for (let index = 0; index < count; index++) {
    const u = (index - half) * gap;
    // A quarter turn lays the meat along its bone. At 0.66 of the gap to either side, neighbours
    // overlap and read as one rack: 19 each way against a gap of 29. The fixed ground keeps them
    // level.
    slab(
      scene,
      { ...place(u, chance.around(0, 4)), turn: turn + Math.PI / 2, ground: 11 },
      {
        long: long * 0.98,
        wide: gap * 0.66,
        high: 20,
        uneven: 0.1,
        edge: 0.9,
        bumps: 2,
        seed: index * 3.1,
      },
      glaze,
    );
  }
}

/** Drumsticks, wings and chops: meat at one end, a bone at the other. */
export function onTheBone(
  { scene, chance },
  {
    x,
    y,
    turn = 0,
    long = 44,
    wide = 26,
    color = "#a85a22",
    dark = "#5a260d",
    gloss = 0.5,
    bone = 1,
  },
) {
  const seed = chance.next() * 90;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // Read before the bone is drawn, so bone, knuckle and meat share one level.
  const ground = scene.restAt(x, y, 20);
  // Even with `bone` at 0 the end lies at 1.15 of `long`, just past the meat. With 1 it reaches
  // 1.9, or 83.6 for a `long` of 44.
  const end = long * (1.15 + bone * 0.75);
  const white = plain("#ead9bd", 0.25);
  strand(
    scene,
    [
      { x: x + long * 0.3 * cos, y: y + long * 0.3 * sin, z: ground + 4 },
      { x: x + end * cos, y: y + end * sin, z: ground + 3 },
    ],
    5.2,
    white,
  );
  // Two balls, 4 to either side of the bone's line, form the knuckle.
  for (const side of [-1, 1])
    ball(
      scene,
      { x: x + end * cos - side * 4 * sin, y: y + end * sin + side * 4 * cos, ground: ground - 1 },
      6,
      white,
    );
  // Comes last to cover the bone's inner end, which starts at 0.3 of `long`.
  slab(
    scene,
    { x, y, turn, ground },
    { long, wide, high: wide * 0.95, uneven: 0.14, edge: 0.95, bumps: 1.6, seed },
    mottled(color, dark, 15, { gloss, seed, share: 0.35 }),
  );
}

/** Meat and vegetables on a skewer. */
export function skewer(
  { scene, chance },
  {
    x,
    y,
    turn = 0,
    long = 150,
    pieces = ["meat", "pepper", "meat", "onion", "meat", "green", "meat"],
  },
) {
  // Names in `pieces` must be keys here, or taking the colours apart below throws.
  const looks = {
    meat: ["#6f3b21", "#2e160c"],
    shrimp: ["#e58a55", "#f6d3b4"],
    pepper: ["#c5301d", "#8a1c12"],
    green: ["#5f8f2e", "#33581a"],
    onion: ["#d9c3a8", "#a0744c"],
    pineapple: ["#e8b23a", "#a9701c"],
  };
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const at = (u) => ({ x: x + u * cos, y: y + u * sin });
  strand(
    scene,
    [
      { ...at(-long), z: 18 },
      { ...at(long), z: 18 },
    ],
    2.2,
    plain("#c9a36c"),
  );
  // The pieces share 1.6 of the stick's 2 `long`, leaving both ends bare. Seven pieces on 150 get
  // 34.3 each, and at 0.52 of that to either side they just touch. An empty list leaves a bare
  // stick.
  const step = (long * 1.6) / pieces.length;
  for (const [index, piece] of pieces.entries()) {
    const [color, other] = looks[piece];
    const seed = chance.next() * 50;
    const wide = piece === "meat" ? 20 : 22;
    slab(
      scene,
      {
        ...at((index - (pieces.length - 1) / 2) * step),
        turn: turn + chance.around(0, 0.25),
        ground: 10,
      },
      {
        long: step * 0.52,
        wide,
        high: piece === "meat" ? 26 : 20,
        square: 3,
        uneven: 0.12,
        edge: 0.5,
        bumps: 1.5,
        seed,
      },
      mottled(color, other, 8, { gloss: 0.4, seed, share: 0.3 }),
    );
  }
}
