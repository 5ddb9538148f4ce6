/*
 * Places slices of vegetables, olives, eggs and avocado on the scene, each from a ready shape with
 * a small ink function for its markings. Those functions mostly turn u and v into a share of the
 * radius and an angle, so the pattern grows with the piece. Borders are made by a steep mix whose
 * amount passes zero at the inner edge of the skin or rim.
 */
import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { ball, slab, slice } from "../relief/shapes.mjs";
import { plain } from "./dyes.mjs";

/** What a salad is strewn with: slices of vegetables, olives, eggs. */

export function tomatoSlice({ scene }, { x, y, radius = 26, ground }) {
  const [flesh, skin, pale] = ["#d2402a", "#a81c14", "#ef8f6a"].map(light);
  // `ground` is left out altogether unless the caller sets it, as the burger does to lay tomato on
  // its cheese.
  const at = ground === undefined ? { x, y } : { x, y, ground };
  slice(scene, at, radius, 6, (ink, u, v) => {
    const out = Math.hypot(u, v) / radius;
    const way = Math.atan2(v, u);
    ink.fill(flesh, 0.6);
    // The sine of three times the angle has six humps in a circle, giving six seed chambers
    // between 0.3 and 0.82 of the radius.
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
      // Two bands of seeds, one on each side of the middle line: at radius 14 they cover 2.8 to 9
      // units from it.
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
    // A factor of 4.5 gives nine lobes, and the pattern still closes where `atan2` jumps from π to
    // -π, because the absolute sine repeats every half turn. `out * 5` twists the lobes.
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
      // The yolk, centred 2 units off the middle, begins at 0.6 of the radius and is full by about
      // 0.53.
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
  // The yolk follows the white, as it lies on top of it.
  ball(scene, { x: x + 3, y: y - 2 }, radius * 0.4, plain("#f0a21c", 0.85), { flat: 0.6 });
}

export function avocado({ scene }, { x, y, turn = 0, count = 6, long = 34 }) {
  const [flesh, rim] = ["#d8dd8a", "#5f8a35"].map(light);
  for (let index = 0; index < count; index++) {
    // Each slice turns 0.1 more than the one before: six of them go from -0.3 to 0.2 around
    // `turn`, and the quarter turn below sets them across the row.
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
