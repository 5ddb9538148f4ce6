/*
 * Builds tables and tableware as reliefs in the `scene` the caller passes in, and returns nothing.
 * Each object gives `scene.put` a placement, a function for the height at a point (u, v) of its
 * own plane, and a function that inks the same point; the height is -1 outside an outline. Cutlery
 * and pan handles are strands laid through scene points instead. `planks` serves both the wooden
 * tabletop and the board.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { strand } from "../relief/shapes.mjs";
import { plain } from "./dyes.mjs";

/** What stands under and beside the food: tables, plates, bowls, boards, cutlery, napkins. */

const woods = {
  oak: ["#a9784c", "#74492a", "#c79a6b"],
  walnut: ["#6a4429", "#3c2415", "#8a5f3d"],
  ash: ["#cdb08c", "#a5835c", "#e2ccac"],
  grey: ["#8b8378", "#5f5850", "#aaa295"],
};

/**
 * `inside` gives outline and thickness at once: below 0 the wood ends, otherwise the value is
 * added to the planks' own height. The default of 0 leaves a sheet without edges.
 */
function planks(
  scene,
  wood,
  { x, y, reach, turn = 0, width = 112, seed = 0, ground = 0, inside = () => 0 },
) {
  const [base, dark, pale] = woods[wood].map(light);
  scene.put(
    { x, y, turn, reach, ground },
    (u, v) => {
      const shape = inside(u, v);
      if (shape < 0) return -1;
      // Seams are 2.6 wide. The 10000 keeps the remainder positive for negative v; at width 112 it
      // puts v = 0 at 32 within its plank, so the nearest seams lie at v = -32 and 80.
      const seam = Math.abs(((v + 10000) % width) - width / 2) > width / 2 - 1.3;
      return 4 + shape - (seam ? 2.5 : 0) + 0.22 * noise(u / 60, v / 1.7);
    },
    (ink, u, v) => {
      // Needs the same offset and width as the seam test, so that the grain changes exactly where
      // a seam runs. `seed` shifts the plank number to get other grain.
      const plank = Math.floor((v + 10000) / width) * 7.3 + seed;
      const grain = noise(u / 110 + plank * 9, v / 5.5 + plank * 3 + noise(u / 80, v / 45) * 2.2);
      ink.fill(base, 0.06);
      ink.mix(dark, Math.max(0, grain) * 0.75 + 0.2 * Math.max(0, noise(u / 34, v / 1.3)));
      ink.mix(pale, Math.max(0, -grain) * 0.55);
      ink.times(1 + 0.1 * noise(plank, 3));
    },
  );
}

const stones = {
  slate: ["#3f4346", "#2a2d30", "#5b6064"],
  marble: ["#ece9e4", "#b9b5b0", "#fbfaf8"],
  plaster: ["#e6dccb", "#d3c6b1", "#f1eadd"],
};

function stone(scene, kind, { x, y, reach }) {
  const [base, dark, pale] = stones[kind].map(light);
  scene.put(
    { x, y, reach, ground: 0 },
    (u, v) => 4 + (kind === "marble" ? 0 : 0.7 * rough(u / 12, v / 12)),
    (ink, u, v) => {
      const bend = rough(u / 120, v / 120);
      // Veins follow the lines where the noise crosses 0: 0.5 - vein * 7 is above 0 only while
      // `vein` is under about 0.07. `bend` makes those lines wander.
      const vein = Math.abs(noise(u / 150 + bend * 1.6, v / 95 + bend));
      ink.fill(base, kind === "marble" ? 0.3 : 0.05);
      ink.mix(
        dark,
        kind === "marble"
          ? Math.max(0, 0.5 - vein * 7) + 0.1 * Math.max(0, bend)
          : 0.4 * rough(u / 30, v / 30),
      );
      ink.mix(pale, Math.max(0, bend) * 0.5);
    },
  );
}

/** Covers the whole scene with a tabletop: a wood, a stone, or a cloth in any colour. */
export function table({ scene }, kind, options = {}) {
  const at = { x: 0, y: 0, reach: Math.max(scene.width, scene.height) / scene.frame.scale };
  // `options` come last and so can override position and reach, but only for wood. A `kind` in
  // neither list is taken as a colour.
  if (woods[kind]) planks(scene, kind, { ...at, ...options });
  else if (stones[kind]) stone(scene, kind, at);
  else cloth(scene, kind, at);
}

function cloth(scene, color, at) {
  const base = light(color);
  scene.put(
    { ...at, ground: 0 },
    (u, v) => 3.4 + 0.4 * Math.sin(u * 2.1) * Math.sin(v * 2.1) + noise(u / 170, v / 120),
    (ink, u, v) => {
      ink.fill(base, 0);
      ink.times(0.97 + 0.05 * noise(u / 2, v / 40) + 0.05 * noise(u / 40, v / 2));
    },
  );
}

/** A plate; `ring` colours a line on its rim. What it holds lies about 10 points above the table. */
export function plate(
  { scene },
  { x = 0, y = 0, radius = 190, color = "#f5f1ea", ring, square = 2 } = {},
) {
  const glaze = light(color);
  const line = ring && light(ring);
  const round = (u, v) =>
    (square === 2
      ? Math.hypot(u, v)
      : (Math.abs(u) ** square + Math.abs(v) ** square) ** (1 / square)) / radius;
  scene.put(
    { x, y, reach: radius, ground: 4 },
    (u, v) => {
      const out = round(u, v);
      if (out > 1) return -1;
      const rim = Math.max(0, (out - 0.66) / 0.34);
      const lip = out > 0.965 ? ((out - 0.965) / 0.035) ** 2 * 5 : 0;
      // Flat at 6 up to 0.66 of the radius, then a smooth rise, with a lip that rolls off at the
      // very edge. At radius 190 the edge ends at 6 + 10 + 5 - 5 = 16; a smaller plate has a lower
      // rise but the same roll-off.
      return 6 + (radius / 190) * (10 * rim * rim * (3 - 2 * rim) + 5 * rim) - lip;
    },
    (ink, u, v) => {
      ink.fill(glaze, 0.42);
      const out = round(u, v);
      if (line && out > 0.925 && out < 0.95) ink.mix(line, 0.9);
    },
  );
}

/** A bowl, `deep` inside; fill it with `pool` or pile food into it. */
export function bowl(
  { scene },
  { x = 0, y = 0, radius = 150, deep = 34, color = "#f5f1ea", inner = color } = {},
) {
  const outside = light(color);
  const inside = light(inner);
  scene.put(
    { x, y, reach: radius, ground: 4 },
    (u, v) => {
      const out = Math.hypot(u, v) / radius;
      if (out > 1) return -1;
      // The fourth power keeps the bottom nearly flat: halfway to the 0.9 mark the default bowl
      // has risen only 34 * 0.0625, about 2. From there to the lip the rim is level.
      const wall = out < 0.9 ? (out / 0.9) ** 4 : 1;
      const lip = out > 0.955 ? ((out - 0.955) / 0.045) ** 2 * 6 : 0;
      return 6 + deep * wall - lip;
    },
    (ink, u, v) => ink.fill(Math.hypot(u, v) / radius > 0.93 ? outside : inside, 0.42),
  );
}

/** A liquid standing level in a bowl or on a plate. */
export function pool(
  { scene },
  { x = 0, y = 0, radius, level = 26, gloss = 0.5, ripple = 0.5 },
  dye,
) {
  // Shares its ground of 4 with `bowl`, so `level` compares directly with the bowl's heights: 26
  // meets the wall of a default bowl about 118 from the centre.
  scene.put(
    { x, y, reach: radius, ground: 4 },
    (u, v) => (Math.hypot(u, v) > radius ? -1 : level + ripple * rough(u / 14, v / 14)),
    (ink, u, v) => {
      // The dye runs first, so that `gloss` replaces any gloss it sets.
      dye(ink, u, v);
      ink.gloss = gloss;
    },
  );
}

/** A wooden board with round corners. */
export function board(
  { scene },
  { x = 0, y = 0, long = 235, wide = 165, turn = 0, wood = "walnut", round = 5 } = {},
) {
  planks(scene, wood, {
    x,
    y,
    turn,
    reach: Math.hypot(long, wide),
    width: wide * 0.7,
    ground: 4,
    seed: 40,
    // `planks` adds its own 4 to this, so a board stands about 13 high in the middle and 8 at its
    // rounded edge.
    inside: (u, v) => {
      const out = ((Math.abs(u) / long) ** round + (Math.abs(v) / wide) ** round) ** (1 / round);
      if (out > 1) return -1;
      return 9 - (out > 0.97 ? ((out - 0.97) / 0.03) ** 2 * 5 : 0);
    },
  });
}

/** A pan, a black tray or a slate: dark, with a low rim. */
export function pan(
  { scene },
  {
    x = 0,
    y = 0,
    long = 200,
    wide = 150,
    square = 2,
    color = "#24211f",
    handles = true,
    rim = 14,
    turn = 0,
    gloss = 0.14,
  } = {},
) {
  const iron = light(color);
  const grip = plain(color, gloss);
  if (handles)
    for (const side of [-1, 1]) {
      const end = {
        x: x + side * (long + 16) * Math.cos(turn),
        y: y + side * (long + 16) * Math.sin(turn),
      };
      strand(
        scene,
        [
          { x: end.x, y: end.y - 26, z: 10 },
          { ...end, x: end.x + side * 8, z: 12 },
          { x: end.x, y: end.y + 26, z: 10 },
        ],
        9,
        grip,
      );
    }
  // With `square` at 2 the outline is an ellipse that stays within `long`, provided `wide` is no
  // greater. A squarer outline pushes into the corners, so the reach becomes the diagonal.
  scene.put(
    { x, y, turn, reach: Math.hypot(long, square > 2 ? wide : 0), ground: 9 },
    (u, v) => {
      const out = ((Math.abs(u) / long) ** square + (Math.abs(v) / wide) ** square) ** (1 / square);
      if (out > 1) return -1;
      const wall = out > 0.88 ? Math.min(1, (out - 0.88) / 0.06) : 0;
      return 5 + rim * wall - (out > 0.97 ? ((out - 0.97) / 0.03) ** 2 * 4 : 0);
    },
    (ink, u, v) => {
      ink.fill(iron, gloss);
      ink.times(1 + 0.15 * noise(u / 3, v / 3));
    },
  );
}

const steel = (ink) => ink.fill(light("#c9c6c1"), 0.75);

/** A fork, a knife or a spoon, its handle pointing down when `turn` is 0. */
export function cutlery({ scene }, kind, { x, y, turn = 0, size = 1, ground = 7 }, dye = steel) {
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  // The local origin is where handle and head meet: the handle runs to positive v, the head to
  // negative v. `size` scales the outline but not the heights.
  const at = (u, v, z = 0) => ({
    x: x + (u * cos - v * sin) * size,
    y: y + (u * sin + v * cos) * size,
    z: ground + z,
  });
  const bar = (points, thick) =>
    strand(
      scene,
      points.map((point) => at(...point)),
      thick,
      dye,
      { flat: 0.55 },
    );
  bar(
    [
      [0, 0, 1],
      [0, 80],
      [0, 172, 1],
    ],
    (way) => (3.4 + way * 4.2 - Math.max(0, way - 0.9) * 16) * size,
  );
  if (kind === "fork") {
    bar(
      [
        [0, 4],
        [0, -14],
        [0, -30],
      ],
      (way) => (3.4 + 9 * Math.sin(way * 1.5)) * size,
    );
    // The tines start at -28, just inside the neck that ends at -30, and the neck widens to about
    // 12.4 there, enough to carry the outer tines at 9.6 + 2.7 = 12.3.
    for (const tine of [-9.6, -3.2, 3.2, 9.6])
      bar(
        [
          [tine, -28],
          [tine, -50],
          [tine * 0.95, -80, 3],
        ],
        (way) => (2.7 - way * 1.3) * size,
      );
  } else if (kind === "spoon")
    bar(
      [
        [0, 2],
        [0, -20],
        [0, -38],
        [0, -56],
      ],
      (way) => (3 + 15 * Math.sin(Math.min(1, way * 1.02) ** 0.8 * 3.1)) * size,
    );
  else
    bar(
      [
        [0, 4],
        [-2, -50],
        [-1, -106],
      ],
      (way) => (5 + 3.6 * Math.sin(way * 2.2) - Math.max(0, way - 0.85) * 36) * size,
    );
}

/** A folded cloth; `stripe` weaves lines into it. */
export function napkin(
  { scene },
  { x, y, turn = 0, long = 130, wide = 70, color = "#e9e2d6", stripe },
) {
  const base = light(color);
  const line = stripe && light(stripe);
  scene.put(
    { x, y, turn, reach: Math.hypot(long, wide), ground: 4 },
    (u, v) => {
      // Distance to the nearest hem, which noise shifts by a few units so that it isn't
      // ruler-straight. It also rounds the hem off below, over the last 4 units.
      const edge = Math.min(
        long - Math.abs(u + 3 * noise(v / 40, 7)),
        wide - Math.abs(v + 3 * noise(u / 40, 1)),
      );
      if (edge < 0) return -1;
      // The upper layer of the fold: with `wide` at 70 the cloth steps up by 3 from about v = 14.
      const fold = v > wide * 0.2 + 3 * noise(u / 50, 4) ? 3 : 0;
      return (
        3 +
        fold +
        2.4 * noise(u / 46, v / 34) +
        Math.min(2, edge * 0.5) +
        0.35 * Math.sin(u * 2) * Math.sin(v * 2)
      );
    },
    (ink, u, v) => {
      ink.fill(base, 0);
      ink.times(0.95 + 0.07 * noise(u / 2, v / 30));
      if (
        line &&
        (Math.abs(Math.abs(v) - wide * 0.72) < 2.6 || Math.abs(Math.abs(v) - wide * 0.6) < 1.2)
      )
        ink.mix(line, 0.85);
    },
  );
}
