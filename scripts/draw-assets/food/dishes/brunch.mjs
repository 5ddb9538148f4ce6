/*
 * Lists the breakfast dishes by key, each with a title, tags in one string, a function that draws
 * it and the place where it is served. The drawing function gets the kitchen `k`, with its scene
 * and chance, and hands it on to the helpers for each food. Calls run from the bottom of a pile to
 * its top, so their order is part of the recipe.
 */
import { brick, slab, slice } from "../../relief/shapes.mjs";
import { toast } from "../bread.mjs";
import { mottled, plain } from "../dyes.mjs";
import { berries } from "../fruit.mjs";
import { parsley, scatter } from "../leaves.mjs";
import { bacon, sausage } from "../meat.mjs";
import { sauce } from "../sauces.mjs";
import { avocado, friedEgg, halfTomato } from "../slices.mjs";
import { cream, pancake, waffle } from "../sweets.mjs";
import { wedges } from "../vegetables.mjs";
import { sugar, sweet } from "./desserts.mjs";
import { middle } from "./settings.mjs";

/** Breakfast and brunch. */

const syrup = "#9a4c10";

export const brunch = {
  pancakes: sweet(
    "Buttermilk Pancakes",
    "brunch children",
    (k) => {
      // The shifts of a few units against a radius of 104 let the lower rims show.
      for (const [x, y] of [
        [-12, 8],
        [-4, 0],
        [-10, -3],
      ])
        pancake(k, { x, y, radius: 104 });
      // Its middle is under 4 units from that of the last pancake, so a radius of 66 leaves a dry
      // rim.
      sauce(k, {
        x: -8,
        y: 0,
        radius: 66,
        wide: 50,
        high: 3,
        color: syrup,
        other: "#6f3208",
        gloss: 0.9,
      });
      brick(
        k.scene,
        { x: -12, y: -6, turn: 0.4 },
        { long: 19, wide: 17, high: 13, edge: 5 },
        plain("#f8da72", 0.7),
      );
      berries(k, { x: 104, y: 62, radius: 32, count: 10, kinds: ["strawberry", "blueberry"] });
    },
    "trattoria",
  ),
  waffles: sweet(
    "Belgian Waffle",
    "brunch children",
    (k) => {
      waffle(k, { ...middle, radius: 124 });
      cream(k, { x: 0, y: 0, radius: 38 });
      // Reaches 74 against the cream's 38, so berries lie both on the cream and around it.
      berries(k, { x: 0, y: 6, radius: 74, count: 13 });
      sugar(k, middle);
    },
    "trattoria",
  ),
  "eggs-benedict": sweet(
    "Eggs Benedict",
    "brunch fine-dining",
    (k) => {
      // Builds each half as a whole pile before the next. The layers narrow on the way up, 52, 50,
      // 42, 38 and then 26 for the parsley, so a rim of each stays in sight. The piles' middles
      // are about 98 apart.
      for (const [x, y] of [
        [-54, -22],
        [44, -14],
      ]) {
        toast(k, { x, y, long: 52, wide: 52 });
        slab(
          k.scene,
          { x, y },
          { long: 50, high: 6, uneven: 0.08 },
          mottled("#d98f80", "#b9645a", 12, { gloss: 0.4 }),
        );
        slab(
          k.scene,
          { x, y },
          { long: 42, wide: 38, high: 28, uneven: 0.1, edge: 0.95 },
          plain("#fdfaf2", 0.5),
        );
        sauce(k, {
          x,
          y,
          radius: 38,
          wide: 33,
          high: 6,
          color: "#f5c842",
          other: "#eab52c",
          bumps: 0.4,
        });
        parsley(k, { x, y, radius: 26, count: 16 });
      }
      wedges(k, { x: -10, y: 92, radius: 44, count: 13 });
    },
    "trattoria",
  ),
  omelette: sweet(
    "Garden Omelette",
    "brunch",
    (k) => {
      slab(
        k.scene,
        { x: -8, y: -22, turn: -0.2 },
        { long: 112, wide: 50, high: 28, uneven: 0.09, edge: 0.8, bumps: 2 },
        mottled("#f4ca50", "#d99a2c", 24, { gloss: 0.35, share: 0.3 }),
      );
      // The colour is picked inside the function, so each bit is red or green for itself.
      scatter(k, { x: -8, y: -22, radius: 66, count: 26, flat: 0.4 }, (at) =>
        slab(
          k.scene,
          at,
          { long: 7, wide: 5, high: 5, uneven: 0.1 },
          plain(k.chance.pick(["#cf3322", "#5f8f2e"]), 0.5),
        ),
      );
      avocado(k, { x: 54, y: 66, turn: 0.1 });
      for (const [x, y] of [
        [-70, 74],
        [-38, 92],
        [-92, 50],
      ])
        halfTomato(k, { x, y, radius: 19 });
      parsley(k, { x: -8, y: -22, radius: 70, count: 40 });
    },
    "trattoria",
  ),
  "breakfast-plate": sweet(
    "Farmhouse Breakfast",
    "brunch",
    (k) => {
      friedEgg(k, { x: -58, y: -50, radius: 56 });
      friedEgg(k, { x: 32, y: -62, radius: 54 });
      // One number sets both the tilt and the place: 0.05 puts a rasher at y = 29, and 0.18 puts
      // the other at 52.4.
      for (const turn of [0.05, 0.18])
        bacon(k, { x: 44, y: 20 + turn * 180, turn, long: 78, wide: 15 });
      for (const y of [38, 70]) sausage(k, { x: -66, y, turn: 0.25, long: 50, radius: 14 });
      toast(k, { x: 18, y: 106, long: 48, wide: 38 });
      slice(k.scene, { x: 104, y: -16 }, 22, 8, plain("#d2452c", 0.6));
    },
    "trattoria",
  ),
};
