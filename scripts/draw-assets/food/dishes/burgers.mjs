/*
 * Lists burgers, sandwiches and tacos by key. `withFries` and `halves` hold the two common
 * layouts, a burger or two sandwich halves beside a heap of fries, and leave the rest to
 * `onBoard`; dishes that fit neither call `onBoard` or `platedOf` themselves. What a dish adds is
 * drawn after its main piece, and so goes over it.
 */
import { brick } from "../../relief/shapes.mjs";
import { stick, tortilla } from "../bread.mjs";
import { mottled } from "../dyes.mjs";
import { citrus } from "../fruit.mjs";
import { scatter } from "../leaves.mjs";
import { bacon, breaded, sausage } from "../meat.mjs";
import { fries } from "../potatoes.mjs";
import { burger, sandwichHalf, taco } from "../sandwiches.mjs";
import { dip, drizzle } from "../sauces.mjs";
import { mushroom } from "../vegetables.mjs";
import { herbs, onBoard, platedOf } from "./settings.mjs";

/** Burgers, sandwiches and tacos. */

const withFries = (title, tags, options, draw = () => {}) =>
  onBoard(title, tags, (k) => {
    // The options are spread last, so a dish can override even the place and the radius. `draw`
    // runs after the fries and does nothing if left out.
    burger(k, { x: -66, y: 6, radius: 98, ...options });
    fries(k, { x: 122, y: 10, radius: 66, count: 66, long: 42 });
    draw(k);
  });

/**
 * A layer of a sandwich half is a pair of colours, as here, or a single colour, as for cheese.
 */
const ham = ["#d98f80", "#b9645a"];

const chicken = ["#ecd0a4", "#b9793c"];

/**
 * Not to be mixed up with the "lettuce" in a burger's `layers`: there the layer goes by name, here
 * by its colours.
 */
const lettuce = ["#7ba53d", "#c3d58a"];

const tomato = ["#d2402a", "#ef8f6a"];

/**
 * `layers` go to both halves alike. `options` come after them and can replace any setting, as the
 * steak sandwich does to add its `crumb` and `toast` colours.
 */
const halves = (title, tags, layers, options = {}) =>
  onBoard(title, tags, (k) => {
    for (const [x, y, turn] of [
      [-110, -42, -0.25],
      [-48, 56, -0.12],
    ])
      sandwichHalf(k, { x, y, turn, long: 84, thick: 12, layers, ...options });
    fries(k, { x: 140, y: 0, radius: 58, count: 54, long: 40 });
  });

export const burgers = {
  cheeseburger: withFries("Classic Cheeseburger", "grill", {}),
  "bacon-burger": withFries(
    "Bacon Burger",
    "grill steakhouse",
    { layers: ["lettuce", "cheese", "onion"], cheese: "#f4d27a" },
    (k) => {
      // Both rashers cross at one point, about 85 from the burger's middle and so just within its
      // radius of 98.
      for (const turn of [0.35, 0.7]) bacon(k, { x: -2, y: 62, turn, long: 62 });
    },
  ),
  "mushroom-burger": withFries(
    "Mushroom Swiss Burger",
    "grill steakhouse",
    { cheese: "#f7e9c0", layers: ["lettuce", "cheese"], shift: 22, seeds: false },
    (k) =>
      scatter(k, { x: -20, y: 62, radius: 30, count: 9 }, (at) =>
        mushroom(k, { ...at, size: 15, sliced: true }),
      ),
  ),
  "chicken-sandwich": withFries(
    "Crispy Chicken Sandwich",
    "grill",
    { pattyRadius: 60, layers: ["lettuce", "tomato"], seeds: false, shift: 26 },
    (k) => {
      // The fillet goes over the first burger, and a second one without layers then serves as the
      // lid. The lid sits 16 further left and 18 further up, which leaves the fillet open at the
      // lower right. Its patty of 20 is tiny beside the radius of 92. Drawn in another order, the
      // fillet would lie on top of the bun.
      breaded(k, { x: -30, y: 44, turn: 0.5, long: 88, wide: 60, high: 22 });
      burger(k, {
        x: -82,
        y: -12,
        radius: 92,
        layers: [],
        seeds: false,
        pattyRadius: 20,
        shift: 0,
      });
    },
  ),
  "club-sandwich": halves("Turkey Club", "grill fine-dining", [
    lettuce,
    tomato,
    chicken,
    ["#f0dcb4", "#cf9650"],
    ["#8e3322", "#e0a17a"],
    "#f0b93c",
    ham,
  ]),
  "fish-sandwich": withFries(
    "Fish Sandwich",
    "seafood island",
    { pattyRadius: 50, layers: ["lettuce"], seeds: false, shift: 26 },
    (k) => {
      breaded(k, { x: -34, y: 40, turn: 0.45, long: 112, wide: 46, high: 20, color: "#e0ab4a" });
      burger(k, {
        x: -82,
        y: -12,
        radius: 88,
        layers: [],
        seeds: false,
        pattyRadius: 20,
        shift: 0,
      });
      citrus(k, { x: 176, y: -96, radius: 26 });
    },
  ),
  "steak-sandwich": halves(
    "Steak Sandwich",
    "steakhouse grill",
    [lettuce, ["#b9564c", "#5a3020"], ["#b9564c", "#5a3020"], "#f7e9c0", ["#c98a4a", "#8a5224"]],
    { crumb: "#f2e0ba", toast: "#b9742f" },
  ),
  "fish-tacos": platedOf(
    "Fish Tacos",
    "island seafood",
    (k) => {
      // The tacos stand at x = -74, -6 and 62. These steps of 68 are less than the radius of 74,
      // so the tacos lean into each other.
      for (let index = 0; index < 3; index++)
        taco(k, {
          x: -74 + index * 68,
          y: 6,
          turn: 1.3,
          radius: 74,
          filling: ["#e0ab4a", "#e0ab4a", "#7a4a7a", "#f4f1e6"],
        });
      citrus(k, { x: -100, y: -96, radius: 25, kind: "lime" });
      herbs(k, 50, 100);
    },
    "coast",
  ),
  "chicken-quesadilla": platedOf("Chicken Quesadilla", "grill island", (k) => {
    // Puts four quarters together to a round, 1.571 being a quarter turn. Each is pushed out by 10
    // along its own middle line, at about 0.78 from its first edge, which opens the cuts. The
    // first one's point lands at about (7, -9), the second's at (-7, -9).
    for (let index = 0; index < 4; index++)
      tortilla(k, {
        x: 10 * Math.cos(0.78 + index * 1.571),
        y: 10 * Math.sin(0.78 + index * 1.571) - 16,
        radius: 116,
        turn: index * 1.571,
      });
    dip(k, { x: -92, y: 98, radius: 34 });
    dip(k, { x: 92, y: 98, radius: 34, color: "#b9cf6a", other: "#8fae45" });
    herbs(k, 50, 90);
  }),
  blt: halves("BLT", "grill", [
    ["#8e3322", "#e0a17a"],
    lettuce,
    tomato,
    ["#8e3322", "#e0a17a"],
    lettuce,
  ]),
  "pulled-pork-sandwich": withFries(
    "Pulled Pork Sandwich",
    "grill",
    { layers: [], pattyRadius: 96, seeds: false, shift: 20 },
    (k) =>
      scatter(k, { x: -40, y: 44, radius: 48, count: 60 }, (at) =>
        brick(
          k.scene,
          at,
          { long: 15, wide: 3, high: 6, edge: 2.6 },
          mottled("#8a4420", "#4a1e0c", 8, { gloss: 0.6 }),
        ),
      ),
  ),
  "hot-dog": onBoard("Grilled Hot Dog", "grill children", (k) => {
    // Two hot dogs, at y = -52 and 40. The bun is two sticks 32 apart with a radius of 22, so they
    // merge in the middle; the sausage must follow them to lie in the groove, and the drizzle must
    // follow the sausage.
    for (const side of [-1, 1]) {
      const y = side * 46 - 6;
      stick(k, { x: -40, y: y - 15, long: 122, radius: 22, color: "#d9a458" });
      stick(k, { x: -40, y: y + 17, long: 122, radius: 22, color: "#d9a458" });
      sausage(k, { x: -40, y, long: 122, radius: 17 });
      drizzle(k, {
        x: -40,
        y,
        long: 108,
        wide: 8,
        lines: 13,
        thick: 3,
        color: "#f0b41c",
        gloss: 0.6,
      });
    }
    fries(k, { x: 150, y: 6, radius: 54, count: 50 });
  }),
};
