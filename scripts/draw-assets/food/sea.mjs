/*
 * Lays fish and shellfish on the scene, some from ready shapes such as slabs, strands and leaves,
 * others from height functions written here. Where a piece has its own height function, -1 means
 * nothing is there, and the ink function has to find the same borders again to colour the parts.
 * Seeds drawn from `chance` vary the outlines and patterns between pieces, so the order and number
 * of draws affect the result. The lobster and the lobster tail share one red dye maker.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, leaf, slab, slice, strand } from "../relief/shapes.mjs";
import { baked, grilled, mottled, plain } from "./dyes.mjs";

/** Fish and shellfish. */

export function fillet(
  { scene, chance },
  {
    x,
    y,
    turn = 0.3,
    long = 92,
    wide = 42,
    color = "#ec9468",
    pale = "#f6c3a0",
    crust = "#a5562c",
    marks = false,
    high = 24,
  },
) {
  const seed = chance.next() * 60;
  const [flesh, line, brown] = [color, pale, crust].map(light);
  const dye = (ink, u, v) => {
    // Adding 900 keeps the left side of `%` positive, since JavaScript's remainder takes its sign.
    // The square of v bends the lines: at u = 0 a pale line passes v = 0 and comes again at v =
    // 30, where 900 / 30 adds two whole steps of 15.
    ink.fill(flesh, 0.4);
    // The flakes of a fish lie in bows along its side.
    const bow = (u + (v * v) / 30 + 900) % 15;
    ink.mix(line, bow < 3 ? 0.7 : 0.12);
    // The second term is -1.05 in the middle and 0.35 at the rim, so the crust gathers along the
    // edge and the noise only breaks it up.
    ink.mix(
      brown,
      rough(u / 17 + seed, v / 13) * 1.1 + (Math.hypot(u / long, v / wide) - 0.75) * 1.4,
    );
  };
  slab(
    scene,
    { x, y, turn },
    { long, wide, high, square: 2.5, uneven: 0.09, edge: 0.45, bumps: 0.8, seed },
    marks ? grilled(dye, { gap: 25, width: 3, seed, color: "#5a2a14" }) : dye,
  );
}

/**
 * `size` is the radius of the curl, not the length. Leaving out `turn` takes one more draw from
 * `chance` than passing it, which changes what is drawn afterwards.
 */
export function shrimp(
  { scene, chance },
  { x, y, turn = chance.turn(), size = 22, color = "#ee8f5e", pale = "#fbe0cb", tail = true },
) {
  // The second colour can't be called `light`: that would hide the imported function within this
  // body and make the `map` call throw.
  const [base, light2, line] = [color, pale, "#d5623a"].map(light);
  const ground = scene.restAt(x, y, size * 0.6);
  const points = [];
  // Thirteen points along an arc of 3.7 radians, winding in from the full `size` to 0.84 of it.
  for (let step = 0; step <= 12; step++) {
    const way = turn + (step / 12) * 3.7;
    const far = size * (1 - 0.16 * (step / 12));
    points.push({ x: x + far * Math.cos(way), y: y + far * Math.sin(way), z: ground + 2 });
  }
  // With size 22 the thickness starts near 6.2, swells to about 10 in the first fifteenth of the
  // length, then tapers to 4.7 at the tail.
  strand(
    scene,
    points,
    (way) => size * 0.47 * (1 - way * 0.55) * Math.min(1, 0.6 + way * 6),
    (ink, way, side) => {
      ink.fill(light2, 0.6);
      const ring = (way * 7) % 1;
      ink.mix(base, 0.35 + 0.5 * Math.sin(ring * 3.14) - side * 0.25);
      ink.mix(line, ring < 0.1 ? 0.6 : 0);
    },
  );
  if (!tail) return;
  // The body ends at angle turn + 3.7. Both tail leaves are moved 6 units along turn + 5.87, the
  // middle direction of their fan, and `...end` has to come first so that the new x and y replace
  // its own.
  const end = points.at(-1);
  for (const side of [-0.4, 0.4])
    leaf(
      scene,
      {
        ...end,
        turn: turn + 4.3 + Math.PI / 2 + side,
        x: end.x + 6 * Math.cos(turn + 5.87),
        y: end.y + 6 * Math.sin(turn + 5.87),
        ground,
      },
      { long: size * 0.36, wide: size * 0.15, high: 3 },
      plain("#d9542c", 0.6),
    );
}

const shell = (seed) => mottled("#c8321c", "#7f1a10", 12, { gloss: 0.75, share: 0.3, seed });

/** A split lobster tail: the red shell open over white meat. */
export function lobsterTail({ scene, chance }, { x, y, turn = 0, long = 74, wide = 32 }) {
  const seed = chance.next() * 50;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // Turns the tail's own u and v into scene positions; the fan needs it because its leaves are
  // placed apart from the relief below, which gets `turn` directly.
  const at = (u, v) => ({ x: x + u * cos - v * sin, y: y + u * sin + v * cos });
  for (const way of [-0.7, -0.33, 0, 0.33, 0.7])
    leaf(
      scene,
      { ...at(long * 1.08, way * wide * 0.9), turn: turn + way, ground: 10 },
      { long: 22, wide: 10, high: 4 },
      shell(seed),
    );
  const red = shell(seed);
  const [meat, blush] = ["#fbeee0", "#eb8a62"].map(light);
  scene.put(
    { x, y, turn, reach: long * 1.1, ground: 9 },
    (u, v) => {
      // Half the width at u, narrowing towards the fan: with the defaults it is about 34 at u =
      // -37, 32 at 0 and 28 at 37.
      const half = wide * Math.sqrt(Math.max(0, 1 - (u / long) ** 4)) * (1 - (u / long) * 0.22);
      const side = Math.abs(v) / half;
      // Written as a negation to catch NaN as well: at and past the ends `half` is 0, and 0 / 0 on
      // the middle line would slip through `side >= 1`.
      if (!(side < 1)) return -1;
      const ring = 1.8 * Math.abs(Math.sin((u / long) * 11));
      // Beyond 0.58 of the half width lies the ribbed shell, within it the meat, which rises from
      // 27 at that border to 31 in the middle before the noise.
      return side > 0.58
        ? 26 * Math.sqrt(1 - side * side) + 7 + ring
        : 27 + 4 * Math.sqrt(1 - (side / 0.58) ** 2) + 1.5 * rough(u / 8 + seed, v / 5);
    },
    (ink, u, v) => {
      // The same width as in the height function, and the two must change together with the 0.58,
      // or the colours leave the relief. The floor of 0.01 keeps the divisor above zero at the
      // ends.
      const half = wide * Math.sqrt(Math.max(0.01, 1 - (u / long) ** 4)) * (1 - (u / long) * 0.22);
      if (Math.abs(v) / half > 0.58) return red(ink, u, v);
      ink.fill(meat, 0.55);
      ink.mix(blush, 0.1 + rough(u / 9 + seed, v / 6) * 0.9);
      return undefined;
    },
  );
}

/** A whole lobster: claws forward, tail behind. */
export function lobster(kitchen, { x, y, turn = 0, size = 1 }) {
  const { scene, chance } = kitchen;
  // Everything inside uses the lobster's own frame at size 1, with the head towards negative x and
  // the tail towards positive x; position, turn and scale come from `within`.
  scene.within({ x, y, turn, scale: size }, () => {
    const seed = chance.next() * 50;
    const red = shell(seed);
    // Each pass makes one side of the animal. Multiplying both y and the claw's turn by `side`
    // mirrors it, so a new part needs both.
    for (const side of [-1, 1]) {
      for (let leg = 0; leg < 4; leg++)
        strand(
          scene,
          [
            { x: -20 + leg * 13, y: side * 20, z: 10 },
            { x: -34 + leg * 22, y: side * 56, z: 14 },
            { x: -44 + leg * 28, y: side * 74, z: 6 },
          ],
          (way) => 4 - way * 2.4,
          red,
        );
      strand(
        scene,
        [
          { x: -52, y: side * 12, z: 14 },
          { x: -82, y: side * 42, z: 14 },
          { x: -104, y: side * 46, z: 12 },
        ],
        8.5,
        red,
      );
      slab(
        scene,
        { x: -140, y: side * 46, turn: side * -0.25, ground: 8 },
        { long: 42, wide: 23, high: 24, uneven: 0.06, edge: 0.95, bumps: 1, seed },
        red,
      );
      slab(
        scene,
        { x: -152, y: side * 25, turn: side * 0.2, ground: 8 },
        { long: 27, wide: 9, high: 15, uneven: 0.06, edge: 0.95, seed },
        red,
      );
      strand(
        scene,
        [
          { x: -62, y: side * 6, z: 20 },
          { x: -120, y: side * 10, z: 20 },
          { x: -190, y: side * 84, z: 6 },
        ],
        1.4,
        red,
      );
    }
    slab(
      scene,
      { x: -26, y: 0, ground: 9 },
      { long: 50, wide: 27, high: 32, uneven: 0.03, edge: 0.95, bumps: 1, seed },
      red,
    );
    // Rings 16 apart but 28 long overlap like plates; from first to last the half width falls from
    // 26 to 16 and the height from 29 to 17.
    for (let ring = 0; ring < 6; ring++)
      slab(
        scene,
        { x: 26 + ring * 16, y: 0, ground: 8 },
        {
          long: 14,
          wide: 26 - ring * 2,
          high: 29 - ring * 2.4,
          square: 2.4,
          uneven: 0.02,
          edge: 0.9,
          seed: ring,
        },
        red,
      );
    for (const way of [-0.8, -0.4, 0, 0.4, 0.8])
      leaf(
        scene,
        { x: 132 + 12 * Math.cos(way), y: 26 * Math.sin(way), turn: way, ground: 8 },
        { long: 22, wide: 10, high: 4 },
        red,
      );
    for (const side of [-1, 1]) ball(scene, { x: -68, y: side * 10 }, 3.6, plain("#1c0f0d", 0.9));
  });
}

/**
 * Each leg is two strands meeting at a knee. The rows are centred on x and y: five legs get
 * offsets -42, -21, 0, 21 and 42, and a count of 0 draws nothing.
 */
export function crabLegs({ scene, chance }, { x, y, turn = 0, count = 5, long = 120 }) {
  const dye = (ink, way, side) => {
    ink.fill(light("#d8522c"), 0.65);
    ink.mix(light("#f3c6a0"), side * 0.7 + 0.1 * noise(way * 20, side * 3));
  };
  for (let leg = 0; leg < count; leg++) {
    const off = (leg - (count - 1) / 2) * 21;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    const at = (u, v, z) => ({ x: x + u * cos - v * sin, y: y + u * sin + v * cos, z });
    // Drawn anew for each leg, so that the knees don't line up.
    const knee = chance.around(-6, 14);
    strand(
      scene,
      [at(-long, off * 0.5 + 16, 12), at(knee, off - 12, 17)],
      (way) => 9.5 - 2 * Math.sin(way * 3.1),
      dye,
    );
    // Far ends spread by 1.3 of the offset against 0.5 at the near ends, which fans the legs out.
    // The strand thins from 8 to 2.
    strand(
      scene,
      [at(knee + 4, off - 11, 15), at(long * 0.95, off * 1.3 + 26, 11)],
      (way) => 8 * (1 - way * 0.75),
      dye,
    );
  }
}

/** Open shells with what lives in them: "mussel", "clam" or "oyster". */
export function shellfish(
  { scene, chance },
  { x, y, turn = chance.turn(), kind = "mussel", size = 24 },
) {
  const looks = {
    mussel: {
      out: ["#23242f", "#4d5468"],
      meat: ["#e9a24a", "#c9742a"],
      narrow: 0.55,
      inside: "#8f93a6",
    },
    clam: {
      out: ["#c9b79c", "#8f7a60"],
      meat: ["#ecc08c", "#c98a55"],
      narrow: 0.82,
      inside: "#efe7da",
    },
    oyster: {
      out: ["#7d766a", "#4a443c"],
      meat: ["#cfc9b8", "#9a988a"],
      narrow: 0.68,
      inside: "#e6e3dc",
    },
  };
  // A `kind` that is not in the table throws here. `narrow` is the width as a share of the length.
  const { out, meat, narrow, inside } = looks[kind];
  const seed = chance.next() * 60;
  const rim = mottled(...out, 5, { gloss: 0.55, seed });
  const pearl = light(inside);
  scene.put(
    { x, y, turn, reach: size * 1.15 },
    (u, v) => {
      // The factor at the end makes an egg shape, fuller towards positive u: 0.97 of the middle
      // width at half way out on that side, 0.76 on the other.
      const half =
        size * narrow * Math.sqrt(Math.max(0, 1 - (u / size) ** 2)) * (1 + (u / size) * 0.25);
      // `half` is 0 at the tips, so 1 stands in as divisor there and the test below rejects the
      // point. Only the oyster's noise can push `far` over 1 within the outline, which frays its
      // rim.
      const far =
        Math.max(Math.abs(u / size), Math.abs(v) / (half || 1)) +
        (kind === "oyster" ? 0.09 * noise(u / 4 + seed, v / 4) : 0);
      if (!(Math.abs(v) < half) || far > 1) return -1;
      const round = Math.hypot(u / size, v / (size * narrow));
      // A hollow cup: 3 high in the middle and about 14 at the rim, rising steeply only near the
      // edge.
      return 3 + 11 * round ** 2.6;
    },
    (ink, u, v) => {
      if (Math.hypot(u / size, v / (size * narrow)) > (kind === "oyster" ? 0.82 : 0.88))
        return rim(ink, u, v);
      ink.fill(pearl, 0.8);
      return undefined;
    },
  );
  // Comes after the shell and is smaller than its hollow, so the rim and some of the inside stay
  // visible around the meat.
  slab(
    scene,
    { x, y, turn: turn + 0.2 },
    {
      long: size * 0.6,
      wide: size * narrow * 0.55,
      high: 8,
      uneven: 0.2,
      edge: 0.8,
      bumps: 1.2,
      seed,
    },
    mottled(...meat, 6, { gloss: 0.9, seed }),
  );
}

export function scallop({ scene, chance }, { x, y, radius = 23 }) {
  const seed = chance.next() * 60;
  const side = light("#f2dfbd");
  const top = mottled("#c07a32", "#7a3f15", 9, { gloss: 0.45, seed, share: 0.3 });
  slab(scene, { x, y }, { long: radius, high: 20, uneven: 0.05, edge: 0.22, seed }, (ink, u, v) => {
    // The seared top goes on first and the pale side over it, starting around 0.66 of the radius
    // and complete near 0.83, with noise moving that border.
    top(ink, u, v);
    ink.mix(side, (Math.hypot(u, v) / radius - 0.66 + 0.15 * noise(u / 5, v / 5)) * 6);
  });
}

/**
 * The draw for the turn comes before the one for the dye's seed, as the arguments are evaluated in
 * order.
 */
export function calamari({ scene, chance }, { x, y, radius = 20 }) {
  slice(
    scene,
    { x, y, turn: chance.turn() },
    radius,
    11,
    mottled("#e0a648", "#a5651f", 5, { gloss: 0.15, seed: chance.next() * 40, share: 0.3 }),
    { hole: 0.42, long: 1.15 },
  );
}

/** A golden cake of crab or fish. */
export function cake({ scene, chance }, { x, y, radius = 38 }) {
  slab(
    scene,
    { x, y },
    { long: radius, high: 22, uneven: 0.06, edge: 0.4, bumps: 2.6, seed: chance.next() * 60 },
    baked("#cf9242", "#8a4d1a", radius, { gloss: 0.15, seed: chance.next() * 9, grain: 6 }),
  );
}
