/*
 * Builds the things that lie around food as height functions, which the scene samples point by
 * point, with a negative height meaning outside. Flat things go through one rounded sheet, which
 * prints its art after its surface is down. Bag, box and hand open a scaled frame and put their
 * parts in it from the bottom up. Box and hand also run a caller's function inside that frame, so
 * food or a held thing lands between the parts.
 */
import { baked, mottled, plain } from "../food/dyes.mjs";
import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { slab, strand } from "../relief/shapes.mjs";
import { block, logo, print, rasterise } from "./print.mjs";

/** What lies on a table beside food; all seen from above. */

/** A flat thing with round corners, which may carry a print. */
export function sheet(
  kitchen,
  {
    x = 0,
    y = 0,
    turn = 0,
    long,
    wide,
    high = 1.2,
    radius = 0,
    color = "#fbf8f1",
    gloss = 0.05,
    curl = 0,
    ground,
  },
  art,
) {
  const { scene } = kitchen;
  const base = light(color);
  const [halfLong, halfWide] = [long / 2, wide / 2];
  scene.put(
    { x, y, turn, reach: halfLong, side: halfWide, ...(ground === undefined ? {} : { ground }) },
    (u, v) => {
      // How far the point lies past the start of the rounded corner, along and across. With long
      // 100, wide 60 and radius 10, the point 45, 25 gives 5 and 5, which is 7.1 from the corner's
      // centre and inside; 49, 29 gives 9 and 9, which is 12.7 and outside.
      const [a, b] = [
        Math.max(0, Math.abs(u) - halfLong + radius),
        Math.max(0, Math.abs(v) - halfWide + radius),
      ];
      if (Math.abs(u) > halfLong || Math.abs(v) > halfWide || Math.hypot(a, b) > radius + 0.01)
        return -1;
      // The fourth power keeps the middle flat and bends up the two ends across `wide`: a curl of
      // 4 adds 0.25 halfway out and 4 at the edge. The noise is shifted by 1 so that crumples add
      // height and hardly ever take it away.
      return (
        high + curl * (v / halfWide) ** 4 + (curl ? 0.5 * curl * (1 + noise(u / long, v / 40)) : 0)
      );
    },
    (ink) => ink.fill(base, gloss),
  );
  if (art) print(kitchen, { x, y, turn, long, wide, gloss }, art);
}

/** A phone that shows `screen`, an SVG drawing of 180 by 380 points. */
export function phone(kitchen, { x = 0, y = 0, turn = 0, size = 1, ground = 4 }, screen) {
  const [long, wide] = [200 * size, 400 * size];
  const body = { x, y, turn, long, wide, radius: 30 * size, ground };
  sheet(kitchen, { ...body, high: 9 * size, color: "#8d8a86", gloss: 0.9 });
  // The dark face is 5 smaller and 1 higher than the body, with the same fixed ground, so a rim of
  // 2.5 of the body stays in sight all round.
  sheet(kitchen, {
    ...body,
    long: long - 5 * size,
    wide: wide - 5 * size,
    radius: 28 * size,
    high: 10 * size,
    color: "#111111",
    gloss: 0.7,
  });
  // The dark block is drawn after the screen to lie on top of it; 65 + 50 / 2 = 90 centres it on
  // the width of 180.
  const clip = `<defs><clipPath id="edge"><rect width="180" height="380" rx="20"/></clipPath></defs><g clip-path="url(#edge)">${screen}${block(65, 8, 50, 13, "#111", 6.5)}</g>`;
  // Sharpness follows the phone's size in the finished picture but stops at 1: size 0.5 in a frame
  // of scale 0.4 would give 0.6.
  print(
    kitchen,
    { x, y, turn, long: 182 * size, wide: 382 * size, glow: 1.12, gloss: 0.25 },
    rasterise(clip, 180, 380, { scale: Math.max(1, 3 * size * kitchen.scene.frame.scale) }),
  );
}

/** A printed strip such as a table's check; `art` is an SVG drawing `long` by `wide`. */
export const paper = (kitchen, at, shapes) =>
  sheet(
    kitchen,
    { curl: 4, ...at },
    rasterise(shapes, at.long, at.wide, { scale: 3 * kitchen.scene.frame.scale }),
  );

/** A paper bag lying on its back, its top folded over, with the brand's logo. */
export function bag(
  kitchen,
  { x = 0, y = 0, turn = 0, size = 1, color = "#c9a274", ink = "#5a2c1c", ground = 4 },
  brand,
) {
  const { scene } = kitchen;
  const base = mottled(color, "#b88d5c", 70, { gloss: 0.03, share: 0.2 });
  scene.within({ x, y, turn, scale: size }, () => {
    // Each pass lays half of the handle, and the halves meet at x 0. They go down before the body
    // and the folded top, which then lie over where the handle begins.
    for (const side of [-1, 1])
      strand(
        scene,
        [
          { x: side * 28, y: -92, z: ground + 16 },
          { x: side * 24, y: -122, z: ground + 20 },
          { x: 0, y: -132, z: ground + 20 },
        ],
        3.4,
        plain("#a87f50"),
        { flat: 0.8 },
      );
    scene.put(
      { x: 0, y: 0, reach: 74, side: 100, ground },
      (u, v) => {
        // Distance to the nearest edge, from which the bag swells over 26 units: 10 high at the
        // rim, 16 at 6.5 inwards and 22 from 26 on.
        const edge = Math.min(74 - Math.abs(u), 100 - Math.abs(v));
        if (edge < 0) return -1;
        // Taking the noise without its sign makes wrinkles that only rise. The second part presses
        // in two side folds, which run from 56 out at the middle to 53 at v 100. Even at the rim
        // 10 - 1.6 stays above zero, so a fold cannot tear a hole in the shape.
        const crease =
          1.6 * Math.abs(noise(u / 22, v / 26)) +
          (Math.abs(Math.abs(u) - 56 + v * 0.03) < 1.2 ? -1.6 : 0);
        return 10 + 12 * Math.sqrt(Math.min(1, edge / 26)) + crease;
      },
      base,
    );
    scene.put(
      { x: 0, y: -82, reach: 75, side: 19, ground: ground + 20 },
      (u, v) => (Math.abs(u) > 74 || Math.abs(v) > 18 ? -1 : 4 + 0.7 * noise(u / 16, v / 8)),
      base,
    );
    // Margins of 18 and 10 centre the logo's box in the 140 by 94 drawing, which is printed at
    // that same size.
    const art = logo(brand, "full", { x: 18, y: 10, width: 104, height: 74, color: ink });
    print(
      kitchen,
      { x: 0, y: 14, long: 140, wide: 94 },
      rasterise(art, 140, 94, { scale: 2.4 * scene.frame.scale }),
    );
  });
}

/** A box to take food home in; `fill` puts the food in it, in a frame of its own. */
export function takeaway(
  kitchen,
  { x = 0, y = 0, turn = 0, size = 1, color = "#2f2c2a", ground = 4 },
  fill,
) {
  const { scene } = kitchen;
  const dye = plain(color, 0.35);
  scene.within({ x, y, turn, scale: size }, () => {
    scene.put(
      { x: 0, y: 0, reach: 104, side: 82, ground },
      (u, v) => {
        // 1 at the rim of a rectangle with soft corners. The floor is 6 high up to 0.9, the wall
        // climbs to 32 at 0.96, and the rim stays level from there. At u 96.72 on the middle line
        // it is 0.93, halfway up at 19.
        const out = ((Math.abs(u) / 104) ** 8 + (Math.abs(v) / 82) ** 8) ** 0.125;
        if (out > 1) return -1;
        return out < 0.9 ? 6 : 6 + 26 * Math.min(1, (out - 0.9) / 0.06);
      },
      dye,
    );
    // Runs after the box is down, so that food can rest on its floor.
    scene.within({ x: 0, y: 0, scale: 0.55 }, fill);
  });
}

/** A hand that holds something flat: what it holds is drawn by `hold` between palm and thumb. */
export function hand(kitchen, { x = 0, y = 0, turn = 0, size = 1, sleeve = "#3a4a5a" }, hold) {
  const { scene } = kitchen;
  const skin = baked("#e2a682", "#b8734f", 150, { gloss: 0.2, grain: 60 });
  const nail = light("#f3cdb8");
  const finger = (points, thick) =>
    strand(
      scene,
      points,
      (way) => thick * (1 - 0.2 * way),
      (ink, way, side) => {
        // The skin must come first, as the nail is mixed into it at 75 percent near the finger's
        // tip.
        skin(ink, way * 60, side * 12);
        if (way > 0.84 && way < 0.96 && Math.abs(side) < 0.62) ink.mix(nail, 0.75);
      },
      { flat: 0.85 },
    );
  scene.within({ x, y, turn, scale: size }, () => {
    slab(
      scene,
      { x: 10, y: 190, turn: 0.12, ground: 0 },
      { long: 66, wide: 100, high: 20, square: 3, uneven: 0.02, edge: 0.7 },
      plain(sleeve, 0),
    );
    slab(
      scene,
      { x: 14, y: 92, turn: 0.2, ground: 0 },
      { long: 88, wide: 104, high: 24, square: 2.4, uneven: 0.04, edge: 0.8 },
      skin,
    );
    // The order makes the grip: the palm is already there, and the fingers and thumb put
    // afterwards close over what this draws.
    hold();
    for (let index = 0; index < 4; index++)
      finger(
        [
          { x: 116, y: 10 + index * 37, z: 4 },
          { x: 110, y: 2 + index * 37, z: 22 },
          { x: 80, y: -2 + index * 36, z: 24 },
        ],
        18 - index * 1.4,
      );
    finger(
      [
        { x: -92, y: 130, z: 8 },
        { x: -108, y: 70, z: 18 },
        { x: -92, y: 16, z: 26 },
        { x: -66, y: -20, z: 26 },
      ],
      22,
    );
  });
}
