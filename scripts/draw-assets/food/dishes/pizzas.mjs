/*
 * Holds two tables of dishes, each keyed by a slug, whose written-out entries carry a title, a
 * space-separated string of tags and a drawing function. That function prepares the setting first
 * and then adds the food. The spaghetti goes through pastaOf instead, so its callback lists only
 * what lies on the pasta plate.
 */
import { meatball } from "../meat.mjs";
import { noodles } from "../pasta.mjs";
import { pizza } from "../pizza.mjs";
import { sauce } from "../sauces.mjs";
import { plate } from "../tableware.mjs";
import { broccoli } from "../vegetables.mjs";
import { pastaOf } from "./pasta.mjs";
import { lay, middle } from "./settings.mjs";
import { shared } from "./starters.mjs";

/** Pizza and flatbread. */

export const flatbreads = {
  "margherita-pizza": [
    "Margherita Pizza",
    "italian",
    (k) => {
      shared(k);
      pizza(k, { ...middle, radius: 160 });
    },
  ],
  "pepperoni-pizza": [
    "Pepperoni Pizza",
    "italian children",
    (k) => {
      shared(k);
      pizza(k, { ...middle, radius: 160, top: { pepperoni: 21 } });
    },
  ],
  "vegetable-flatbread": [
    "Garden Flatbread",
    "grill italian fine-dining",
    (k) => {
      shared(k, "cellar");
      // Overrides the outline and turns cuts off with 0, where the two round pizzas give only a
      // radius and leave the rest to pizza's defaults.
      pizza(k, {
        ...middle,
        radius: 205,
        long: 1.75,
        square: 3.4,
        cuts: 0,
        top: { mozzarella: 8, tomato: 12, pepper: 14, mushroom: 9, olive: 12, onion: 7, basil: 8 },
      });
    },
  ],
};

export const kids = {
  "kids-spaghetti": pastaOf("Kids Spaghetti", "children italian", (k) => {
    noodles(k, { ...middle, radius: 96, count: 80, thick: 4.6 });
    sauce(k, { ...middle, radius: 52, high: 8 });
    for (const [x, y] of [
      [-16, 0],
      [20, -6],
    ])
      meatball(k, { x, y, radius: 20 });
    broccoli(k, { x: 104, y: 70, size: 0.9 });
  }),
  "kids-pizza": [
    "Kids Pizza",
    "children italian",
    (k) => {
      lay(k, "trattoria");
      plate(k, {});
      // An empty top names no topping.
      pizza(k, { ...middle, radius: 122, top: {}, cuts: 3 });
    },
  ],
};
