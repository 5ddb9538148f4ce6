/*
 * Lists the children's plates by key, built with the same helpers as the large dishes but with
 * smaller radii and counts. Each puts its main food left of the middle and the sides mostly to the
 * right, and gives no place, so `platedOf` decides on the setting.
 */
import { strawberry } from "../fruit.mjs";
import { breaded, chickenBreast } from "../meat.mjs";
import { shortPasta } from "../pasta.mjs";
import { fries, mash } from "../potatoes.mjs";
import { burger } from "../sandwiches.mjs";
import { dip } from "../sauces.mjs";
import { broccoli, carrots } from "../vegetables.mjs";
import { platedOf } from "./settings.mjs";

/** Small plates for children. */

export const grillKids = {
  "kids-chicken-fingers": platedOf("Kids Chicken Fingers", "children", (k) => {
    // Steps of 27 across and 10 down make a slanting row, from (-70, -8) to (11, 22).
    for (let index = 0; index < 4; index++)
      breaded(k, { x: -70 + index * 27, y: -8 + index * 10, turn: 1.2, long: 56, wide: 20 });
    fries(k, { x: 80, y: 34, radius: 44, count: 40 });
    dip(k, { x: 66, y: -72, radius: 34, color: "#c9321c", other: "#a32212" });
  }),
  "kids-burger": platedOf("Kids Burger", "children grill", (k) => {
    burger(k, { x: -50, y: -6, radius: 72, layers: ["cheese"], seeds: false });
    fries(k, { x: 84, y: -20, radius: 44, count: 40 });
    // The row climbs to the right, from (24, 88) to (102, 64), below the fries.
    for (let index = 0; index < 4; index++)
      strawberry(k, { x: 24 + index * 26, y: 88 - index * 8, turn: index });
  }),
  "kids-mac-and-cheese": platedOf("Kids Mac & Cheese", "children", (k) => {
    shortPasta(k, {
      x: -20,
      y: 0,
      radius: 86,
      count: 130,
      kind: "macaroni",
      color: "#f3b73c",
      sauce: "#ee9a20",
    });
    broccoli(k, { x: 100, y: -34, size: 0.9 });
    broccoli(k, { x: 108, y: 10, size: 0.8 });
    carrots(k, { x: 92, y: 62, count: 8 });
  }),
  "kids-grilled-chicken": platedOf("Kids Grilled Chicken", "children", (k) => {
    chickenBreast(k, { x: -34, y: 4, long: 80, wide: 46 });
    mash(k, { x: 78, y: -46, radius: 42 });
    carrots(k, { x: 76, y: 50, count: 10 });
  }),
};
