/*
 * Builds a restaurant's front as a relief and sets it in a street. `houseOf` picks the wall, roof
 * and light by the brand's code, makes the lettering as SVG and hands all to `street`, which lays
 * sky, greenery and pavement before it calls `front`. Shapes are functions of u and v, measured
 * from their own centre with v growing downwards; a height of -1 leaves the point empty.
 */
import { mottled, plain } from "../food/dyes.mjs";
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { slab } from "../relief/shapes.mjs";
import { logo, print, rasterise } from "./print.mjs";

/** Restaurants from the street. */

const wallColors = {
  brick: ["#9a5340", "#7a3d2e"],
  stone: ["#b9ab96", "#958770"],
  boards: ["#dfe6e6", "#c3cfd0"],
  dark: ["#4a4541", "#35312e"],
  timber: ["#8a5f3d", "#6a4429"],
};

/**
 * The front of a restaurant as a relief: walls, windows with lamps behind them, a door, an awning.
 * `colors` are the awning, the sign and the door.
 */
export function front(
  k,
  {
    wall = "brick",
    awning = "#a2402a",
    board = "#3a2a22",
    lettering,
    roof = "flat",
    plants = true,
    night = false,
    x = 0,
    y = 0,
    scale = 1,
  },
) {
  const { scene } = k;
  const [base, dark] = wallColors[wall].map(light);
  const [frame, glow, lamp] = ["#2f2a26", night ? "#ffca7a" : "#c9d6d9", "#ffe3a8"].map(light);
  scene.within({ x, y, scale }, () => {
    // The ridge is at v = -76 and falls by half a point for each point sideways, so it meets the
    // eaves at v = 54 when |u| is 260, just inside the reach of 262.
    if (roof === "gable")
      scene.put(
        { x: 0, y: -150, reach: 262, side: 80, ground: 14 },
        (u, v) => (v < -76 + Math.abs(u) * 0.5 || v > 54 ? -1 : 30 - Math.abs(u) * 0.02),
        mottled("#5a4a44", "#3f3430", 26, { gloss: 0.05 }),
      );
    scene.put(
      { x: 0, y: 0, reach: 240, side: 112, ground: 8 },
      (u, v) => {
        if (Math.abs(u) > 238 || Math.abs(v) > 110) return -1;
        const brick = wall === "brick" || wall === "stone";
        const height = wall === "stone" ? 17 : 9;
        // Adding 1000 keeps the remainders below from going negative above and left of the centre,
        // where the joints would otherwise come out wrong.
        const courses = Math.floor((v + 1000) / height);
        // Bricks are 2.4 times as long as high, and each second course is shifted by half a
        // length: at a height of 9 they are 21.6 long and move by 10.8. Boards and timber have
        // only the level grooves of `plank`.
        const joint =
          brick &&
          ((v + 1000) % height < 1.3 ||
            (u + 1000 + (courses % 2) * height * 1.2) % (height * 2.4) < 1.3);
        const plank = (wall === "boards" || wall === "timber") && (v + 1000) % 13 < 1.4;
        // The wall is 18 high, joints cut 1.6 into it, and a flat roof gets a ledge 9 higher along
        // its top 12 points.
        return (
          18 +
          (roof === "flat" && v < -98 ? 9 : 0) -
          (joint || plank ? 1.6 : 0) +
          0.5 * rough(u / 4, v / 4)
        );
      },
      (ink, u, v) => {
        ink.fill(base, 0);
        // The first noise is read once per cell of 21 by 9, so a whole cell shares one tone; the
        // second adds broad blotches across cells.
        ink.mix(
          dark,
          0.35 +
            0.7 * noise(Math.floor(u / 21) * 3.1, Math.floor(v / 9) * 1.7) +
            0.2 * rough(u / 40, v / 40),
        );
      },
    );
    for (const side of [-1, 1]) {
      scene.put(
        { x: side * 142, y: 22, reach: 66, side: 52, ground: 0 },
        (u, v) => (Math.abs(u) > 66 || Math.abs(v) > 52 ? -1 : 33),
        (ink) => ink.fill(frame, 0.2),
      );
      // The panes lie deeper than their frame; lamps hang behind them.
      scene.stain({ x: side * 142, y: 22, reach: 61, side: 47 }, (ink, u, v) => {
        // The 122 points of glass make three panes of about 40.7, and the remainder less 20.3 is
        // the distance from a pane's middle. Returning early leaves the frame's colour as bars,
        // some 3.7 wide between panes and 3.6 across them.
        if (Math.abs(((u + 61) % 40.7) - 20.3) > 18.5 || Math.abs(v + 18) < 1.8) return;
        ink.fill(glow, 0.15);
        ink.times(0.75 + 0.3 * noise(u / 30 + side, v / 40) + (night ? 0.35 : 0));
        // Each pane has its own lamp, 6 points above the middle of the window, whose light ends 17
        // points away.
        const far = Math.hypot(((u + 61) % 40.7) - 20.3, v + 6);
        ink.mix(lamp, Math.max(0, 1 - far / 17) * 1.3);
        if (v > 26) ink.mix(light("#4a3226"), 0.55);
        if (v > 20 && v < 27 && Math.abs(((u + 61) % 40.7) - 20.3) < 12)
          ink.mix(light("#f4efe6"), 0.6);
      });
    }
    scene.put(
      { x: 0, y: 44, reach: 34, side: 66, ground: 0 },
      (u, v) => (Math.abs(u) > 34 || Math.abs(v) > 66 ? -1 : 34),
      (ink) => ink.fill(light(board), 0.2),
    );
    scene.stain({ x: 0, y: 40, reach: 26, side: 50 }, (ink, u, v) => {
      // Leaves the door's own colour as a cross, which parts the glass into four.
      if (Math.abs(v - 18) < 2 || Math.abs(u) < 1.5) return;
      ink.fill(glow, 0.2);
      ink.mix(lamp, Math.max(0, 1 - Math.hypot(u, v + 26) / 40) * 0.7);
    });
    // The ground of 34 is the height of the door, so this sits on its face.
    slab(
      scene,
      { x: 20, y: 52, ground: 34 },
      { long: 2.5, wide: 9, high: 5, uneven: 0 },
      plain("#d9b25a", 0.9),
    );
    // An empty `awning` leaves all three out. Each is wider than what it shades: 74 against the
    // window's 66, and 44 against the door's 34.
    if (awning)
      for (const [at, half] of [
        [-142, 74],
        [0, 44],
        [142, 74],
      ]) {
        const [cloth, stripe] = [awning, "#f6f0e4"].map(light);
        scene.put(
          { x: at, y: -40, reach: half, side: 20, ground: 0 },
          (u, v) => {
            // The lower edge swings between 15 and 19, one scallop to about 17 points. The cloth
            // rises from 36 at the wall to 63 at v = 11, then drops as the hanging rim.
            const scallop = 15 + 4 * Math.abs(Math.sin(u / 5.5));
            return Math.abs(u) > half || v < -19 || v > scallop
              ? -1
              : 36 + (v + 19) * 0.9 - Math.max(0, v - 11) * 1.5;
          },
          (ink, u) => ink.fill(Math.floor((u + 300) / 11) % 2 ? cloth : stripe, 0.05),
        );
      }
    slab(
      scene,
      { x: 0, y: -78, ground: 26 },
      { long: 128, wide: 17, high: 8, square: 9, uneven: 0, edge: 0.1 },
      plain(board, 0.2),
    );
    // `lettering` is SVG laid out on 236 by 30 points, the same measures as the print, so that it
    // isn't stretched.
    if (lettering)
      print(k, { x: 0, y: -78, long: 236, wide: 30 }, rasterise(lettering, 236, 30, { scale: 3 }));
    for (const side of [-1, 1]) {
      slab(
        scene,
        { x: side * 108, y: -66, ground: 28 },
        { long: 4.5, wide: 8, high: 9, uneven: 0 },
        plain("#ffe9b8", 0.4),
      );
      // The lamps above are already drawn, so a front without plants still has them.
      if (!plants) continue;
      slab(
        scene,
        { x: side * 50, y: 99, ground: 30 },
        { long: 13, wide: 13, high: 16, square: 5, uneven: 0 },
        plain("#8a5a3c", 0.1),
      );
      slab(
        scene,
        { x: side * 50, y: 72, ground: 34 },
        { long: 15, wide: 21, high: 18, uneven: 0.14, edge: 0.95, bumps: 4, seed: side * 4 },
        mottled("#4f7f35", "#2f5520", 5, { gloss: 0.1 }),
      );
    }
  });
}

/** A street in front of a restaurant, under the sky. */
export function street(k, options) {
  const { scene } = k;
  // Half the picture in points, whatever its scale or zoom: 900 pixels at 3 give 150. Sky and
  // pavement use these to reach the edges.
  const half = scene.width / 2 / scene.frame.scale;
  const down = scene.height / 2 / scene.frame.scale;
  const [high, low] = (options.night ? ["#27344f", "#d98a5c"] : ["#8fc0dd", "#f3ead9"]).map(light);
  scene.put(
    { x: 0, y: 0, reach: Math.max(half, down), ground: 0.5 },
    () => 1,
    (ink, _u, v) => {
      ink.fill(high, 0);
      // The lower colour reaches its full share at v = down / 2, three quarters of the way down.
      ink.mix(low, (v + down) / (down * 1.5));
    },
  );
  // The greenery runs from -1.08 to 1.08 times `half`, a little past both edges, and each bush has
  // its own seed.
  for (let index = 0; index < 9; index++)
    slab(
      scene,
      { x: (index - 4) * half * 0.27, y: 64, ground: 1 },
      { long: 52, wide: 64, high: 7, uneven: 0.18, edge: 0.95, bumps: 5, seed: index * 3 },
      mottled(options.night ? "#3c4a3a" : "#6f9a55", options.night ? "#26332a" : "#4a7538", 9, {
        gloss: 0,
      }),
    );
  // The pavement sinks towards its far edge, from 16 to 12 over 40 points, with a groove 2 wide
  // every 66.
  scene.put(
    { x: 0, y: down - 22, reach: half, side: 40, ground: 8 },
    (u, v) => 16 - Math.max(0, -v) * 0.1 + (Math.abs(((u + 2000) % 66) - 33) > 32 ? -0.8 : 0),
    (ink, u, v) => {
      ink.fill(light(options.night ? "#8a7f78" : "#cfc6b8"), 0);
      ink.times(0.94 + 0.08 * rough(u / 4, v / 4));
    },
  );
  // A gable stands 226 points above the front's centre; at 0.86 and moved down by 20 it ends near
  // -174. `options` come last, so a caller's own place or scale wins.
  front(k, options.roof === "gable" ? { y: 20, scale: 0.86, ...options } : { y: 2, ...options });
}

/** Drawn by lot, too. */
const fronts = {
  PQ: { wall: "dark" },
  DZ: { wall: "dark" },
  FW: { wall: "boards", roof: "gable" },
  MQ: { wall: "brick", night: true },
  QN: { wall: "boards", night: true },
  A38: { wall: "timber" },
  UZ: { wall: "dark", night: true },
  NQ: { wall: "stone" },
  IW: { wall: "boards", roof: "gable" },
  JX: { wall: "timber", roof: "gable" },
  WJ: { wall: "stone", night: true },
};

/** The brand's own restaurant. */
export const houseOf = (k, brand) => {
  const { accent, dark } = brand.colors;
  // The sign is too low for a mark above the name.
  const sign = { ...brand, logo: { ...brand.logo, stacked: false } };
  // Centred on the 236 by 30 sign: 48 points are left at either side and 3 above and below.
  const lettering = logo(sign, "wordmark", {
    x: 48,
    y: 3,
    width: 140,
    height: 24,
    color: "#fbf3df",
  });
  // A brand without an entry in `fronts` gets the defaults of `front`, a brick wall by day.
  street(k, { ...fronts[brand.code], awning: accent, board: dark, lettering });
};
