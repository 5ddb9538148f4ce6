/*
 * Holds the starters for sharing as a map from slug to an array of title, tags and draw function,
 * built by platedOf. Running an array's third element first lays the "grill" table and the plate,
 * then calls the function given here with the same kitchen `k`, so the drawings below add only
 * food and dips. Positions are measured from the middle of the plate.
 */
import { brick, slab } from "../../relief/shapes.mjs";
import { chips } from "../bread.mjs";
import { plain } from "../dyes.mjs";
import { scatter } from "../leaves.mjs";
import { onTheBone } from "../meat.mjs";
import { bakedPotato } from "../potatoes.mjs";
import { dip, sauce } from "../sauces.mjs";
import { cream } from "../sweets.mjs";
import { herbs, middle, platedOf } from "./settings.mjs";
import { friedRing } from "./steaks.mjs";

/** Starters to share. */

export const sharing = {
  "chicken-wings": platedOf("Chicken Wings", "grill", (k) => {
    scatter(k, { x: -14, y: 8, radius: 78, count: 13 }, (at) =>
      onTheBone(k, {
        ...at,
        long: 34,
        wide: 20,
        color: "#c4541a",
        dark: "#7a2409",
        gloss: 0.9,
        bone: 0.7,
      }),
    );
    dip(k, { x: 108, y: -72, radius: 42, color: "#f7f3e6", other: "#e2e6d0" });
    // Five parallel sticks step 11 across and 5 down, from (-104, 96) to (-60, 116), so they read
    // as one fanned bundle.
    for (let index = 0; index < 5; index++)
      brick(
        k.scene,
        { x: -104 + index * 11, y: 96 + index * 5, turn: 0.9 },
        { long: 34, wide: 5, high: 9, edge: 4 },
        plain("#b9d07a", 0.4),
      );
  }),
  nachos: platedOf("Loaded Nachos", "grill island", (k) => {
    chips(k, { ...middle, radius: 120, count: 70 });
    scatter(k, { ...middle, radius: 95, count: 13 }, (at) =>
      sauce(k, { ...at, radius: 24, high: 5, color: "#f0ad32", other: "#d98a1c" }),
    );
    // The pick sits inside the callback, so the colour is chosen per piece; the red fills two of
    // the four entries.
    scatter(k, { ...middle, radius: 95, count: 44 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 7, wide: 6, high: 7, uneven: 0.15 },
        plain(k.chance.pick(["#cf3322", "#2b1713", "#5f8f2e", "#cf3322"]), 0.5),
      ),
    );
    cream(k, { ...middle, radius: 30, high: 16 });
    herbs(k, 50, 90);
  }),
  "loaded-potato-skins": platedOf("Loaded Potato Skins", "grill steakhouse", (k) => {
    // 1.047 is close to a sixth of a full turn in radians, so six skins close the ring; index 3
    // lands near (-86, 0), turned by the same angle.
    for (let index = 0; index < 6; index++)
      bakedPotato(k, {
        x: 86 * Math.cos(index * 1.047),
        y: 86 * Math.sin(index * 1.047),
        turn: index * 1.047,
        long: 56,
        wide: 33,
      });
    dip(k, { ...middle, radius: 32, color: "#fdfaf2", other: "#efe9da" });
  }),
  "onion-rings": platedOf("Onion Rings", "grill steakhouse", (k) => {
    scatter(k, { x: -10, y: 10, radius: 82, count: 21 }, (at) => friedRing(k, at));
    dip(k, { x: 108, y: -80, radius: 38, color: "#d9853c", other: "#b9652a" });
  }),
};
