/*
 * Makes the pictures of maps, signs and the parking place out of height functions and flat
 * artwork. A height function gets a point u, v counted from the thing's own middle and returns its
 * height there, or -1 outside the shape. Artwork is drawn as SVG in points, rasterised and then
 * laid on a sheet, a sign or the folded map.
 */
import { plain } from "../food/dyes.mjs";
import { rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { car, pin, sign, streetMap } from "./outdoors.mjs";
import { block, logo, print, rasterise, text } from "./print.mjs";
import { bag, sheet } from "./things.mjs";

/** Maps, signs and cars. */

const mapSheet = (k, { width, height, ...at }) => {
  const art = rasterise(streetMap({ width, height, chance: k.chance }), width, height, {
    scale: 2 * k.scene.frame.scale,
  });
  sheet(k, { long: width, wide: height, high: 2, ground: 2, ...at }, art);
};

/**
 * The map is 6 points wider and higher than the picture's 390 by 200, which leaves 3 to spare on
 * each side.
 */
export const wholeMap = (k, brand) => {
  mapSheet(k, { width: 396, height: 206 });
  pin(k, { x: 6, y: -8, size: 0.9, color: brand.colors.accent });
};

export const foldedMap = (k, brand) => {
  // The panels stand 46 apart but reach 23.5 each way, so neighbours overlap by 1 and no gap opens
  // at a fold. Heights slope between 3 and 12: the right panel has 3 at u = -23 and 12 at u = 23.
  for (const [fold, lean] of [
    [-1, 5],
    [0, 0],
    [1, 5],
  ])
    k.scene.put(
      { x: fold * 46, y: 16, reach: 23.5, side: 50 - lean * 0.4, ground: 2 },
      (u) => 3 + (fold % 2 ? 9 * (0.5 + (u * fold) / 46) : 9 * (0.5 - u / 46)),
      plain("#f4efe6", 0.1),
    );
  // One map is printed over all three panels, so it has to come after them. Its 139 is their full
  // width, 3 × 46 + 1.
  const art = streetMap({ width: 138, height: 100, chance: k.chance });
  print(
    k,
    { x: 0, y: 16, long: 139, wide: 100 },
    rasterise(art, 138, 100, { scale: 3 * k.scene.frame.scale }),
  );
  pin(k, { x: 0, y: -16, size: 1.15, color: brand.colors.accent });
};

export const mapAndGlass = (k, brand) => {
  foldedMap(k, brand);
  const steel = plain(brand.colors.ink, 0.6);
  k.scene.put(
    { x: 44, y: 30, reach: 24, ground: 16 },
    (u, v) => (Math.hypot(u, v) > 23 || Math.hypot(u, v) < 18 ? -1 : 6),
    steel,
  );
  // The handle points straight out from the ring: from 44, 30 to 64, 53 is an angle of about 0.85
  // and a distance of 30.5. Its inner end, at 30.5 - 14 = 16.5, reaches under the ring.
  k.scene.put(
    { x: 64, y: 53, turn: 0.85, reach: 15, side: 4, ground: 14 },
    (u, v) => (Math.abs(u) > 14 || Math.abs(v) > 4 ? -1 : 6),
    steel,
  );
};

export const parkedCar = (k, brand) => {
  const asphalt = plain("#6d6c6b", 0);
  // The eighth powers give a rectangle with rounded corners: 130, 0 still belongs to it, but 120,
  // 78 doesn't.
  k.scene.put(
    { x: 0, y: 0, reach: 132, side: 92, ground: 0.5 },
    (u, v) =>
      ((Math.abs(u) / 130) ** 8 + (Math.abs(v) / 84) ** 8) ** 0.125 > 1
        ? -1
        : 1 + 0.2 * rough(u / 2, v / 2),
    (ink, u, v) => {
      asphalt(ink);
      // The speckle goes on the asphalt before the lines are filled in, so the lines stay even.
      ink.times(0.95 + 0.1 * rough(u / 3, v / 3));
      if (Math.abs(Math.abs(v) - 54) < 2.4 && u < 104) ink.fill(light("#f4f1ea"), 0);
    },
  );
  k.scene.within({ x: -22, y: 0, turn: -Math.PI / 2, scale: 0.92 }, () =>
    car(k, { color: brand.colors.accent }),
  );
  bag(k, { x: 98, y: 4, turn: 0.1, size: 0.4, ground: 6 }, brand);
};

/** The stand that tells a waiting guest's number: numbers and words are laid over its board. */
export const waitingStand = (k, brand) =>
  sign(
    k,
    { y: 3, long: 98, wide: 112, post: 40, color: brand.colors.accent },
    block(16, 56, 66, 1.2, "#ffffff55") +
      logo(brand, "wordmark", { x: 19, y: 90, width: 60, height: 15, color: "#fff" }),
  );

/** A parking sign with room for a number. */
export const parkingSign = (k, brand) =>
  sign(
    k,
    { y: 6, long: 132, wide: 118, post: 24, color: brand.colors.accent },
    text("TO GO PARKING", {
      x: 66,
      y: 22,
      size: 11.5,
      weight: 600,
      color: "#ffffff",
      spacing: 0.6,
    }) +
      block(11, 32, 110, 66, "#ffffff", 7) +
      logo(brand, "wordmark", { x: 36, y: 101, width: 60, height: 12, color: "#fff" }),
  );
