/*
 * Builds a table of desserts in which each entry is a triple of title, space-separated tags and a
 * function that paints the dish through the drawing context k. Loading the module only assembles
 * these triples; painting starts when a caller runs the third element. Plated desserts go through
 * a shared wrapper that paints the place setting first and the food second. Desserts in a ramekin
 * or bowl lay the table with a spoon themselves and then draw their own vessel.
 */
import { brick, slab } from "../../relief/shapes.mjs";
import { mottled, plain } from "../dyes.mjs";
import { berries, citrus, strawberry } from "../fruit.mjs";
import { grains, oneLeaf, scatter } from "../leaves.mjs";
import { drizzle, sauce } from "../sauces.mjs";
import {
  brownie,
  cakeSlice,
  cannoli,
  chocolateCurl,
  cream,
  dots,
  pieSlice,
  ramekin,
  scoop,
  tart,
} from "../sweets.mjs";
import { bowl } from "../tableware.mjs";
import { lay, middle, plated } from "./settings.mjs";

/** Desserts. */

const mintLeaf = (k, x, y) => {
  // The angles are 2 radians apart, which leaves 2.28 between the last and the first, so the three
  // leaves spread almost evenly. Each centre is 8 units from the given point in the direction the
  // leaf is turned: for 0.3 that is about 7.6 in x and 2.4 in y.
  for (const turn of [0.3, 2.3, 4.3])
    oneLeaf(k, {
      x: x + 8 * Math.cos(turn),
      y: y + 8 * Math.sin(turn),
      turn,
      kind: "mint",
      long: 15,
      wide: 8,
      wavy: 0.1,
    });
};

/**
 * The spread comes first, so a radius or count carried by the position object is overridden by the
 * arguments.
 */
export const sugar = (k, at, radius = 110, count = 160) =>
  grains(k, { ...at, radius, count, colors: ["#ffffff"], size: 1.2 });

/**
 * The draw callback receives only k, so a dish that needs another setting must name it through
 * place, as the apple pie does with "grill".
 */
export const sweet = (title, tags, draw, place = "bakery") => [
  title,
  tags,
  (k) => {
    // The setting has to come before the food, since draw adds to the scene that this call
    // prepares.
    plated(k, place);
    draw(k);
  },
];

const cocoa = "#4a2815";

/**
 * Keys are the dish identifiers and are quoted only where they contain a hyphen. Entries written
 * as bare triples must keep the same order of title, tags and painter as those built by sweet.
 */
export const desserts = {
  tiramisu: sweet("Tiramisu", "italian", (k) => {
    cakeSlice(k, {
      x: -6,
      y: -8,
      long: 96,
      wide: 66,
      layers: [
        ["#b98145", 0.9],
        ["#f8ecd0", 1],
        ["#8a5a30", 0.8],
        ["#f8ecd0", 1.1],
        ["#5a3018", 0.3],
      ],
    });
    chocolateCurl(k, { x: 84, y: 70, turn: 0.4 });
    chocolateCurl(k, { x: 96, y: 56, turn: 1.1 });
    grains(k, { ...middle, radius: 120, count: 130, colors: ["#5a3018"], size: 1.2 });
  }),
  "chocolate-cake": sweet("Chocolate Layer Cake", "steakhouse grill", (k) => {
    // Spread three times below, this gives eight layers in total with the closing cocoa and icing
    // pairs. The repeats share the same inner arrays, so changing one pair in place would change
    // all three.
    const layer = [
      [cocoa, 1],
      ["#7a4a2c", 0.3],
    ];
    cakeSlice(k, {
      x: -18,
      y: -10,
      long: 108,
      wide: 72,
      layers: [...layer, ...layer, ...layer, [cocoa, 1], ["#33180c", 0.45]],
    });
    cream(k, { x: 94, y: 72, radius: 32 });
    strawberry(k, { x: 100, y: 26, turn: 2 });
    drizzle(k, {
      x: -20,
      y: 108,
      turn: 0.02,
      long: 84,
      wide: 10,
      lines: 9,
      thick: 1.8,
      color: "#33180c",
    });
  }),
  cheesecake: sweet("New York Cheesecake", "steakhouse fine-dining italian", (k) => {
    cakeSlice(k, {
      x: -10,
      y: -18,
      long: 100,
      wide: 56,
      layers: [
        ["#b98145", 0.45],
        ["#f8eac2", 2.6],
        ["#efc98a", 0.2],
      ],
    });
    sauce(k, {
      x: 52,
      y: 62,
      radius: 62,
      wide: 30,
      high: 4,
      color: "#a3182c",
      other: "#6d0d1c",
      turn: -0.25,
    });
    berries(k, { x: 52, y: 62, radius: 34, count: 9, kinds: ["strawberry", "raspberry"] });
    // The sprig is 12 units from the edge of the berry heap's centre line in y and 44 across in x,
    // just outside the 34-unit radius of the berries.
    mintLeaf(k, 96, 50);
  }),
  "creme-brulee": [
    "Crème Brûlée",
    "fine-dining steakhouse",
    (k) => {
      // The setting is called directly because sweet has no way to ask for a spoon.
      lay(k, "bakery", { spoon: true });
      ramekin(k, { radius: 152, fill: "#d98e2f", spots: "#6b3210", level: 24 });
      berries(k, { x: 56, y: -44, radius: 32, count: 9, kinds: ["raspberry", "blueberry"] });
      mintLeaf(k, 30, -74);
    },
  ],
  "key-lime-pie": sweet("Key Lime Pie", "island seafood", (k) => {
    pieSlice(k, {
      x: -14,
      y: -4,
      turn: 0.2,
      radius: 172,
      top: "#eef0b0",
      other: "#dfe68a",
      crust: "#c08a4a",
      angle: 0.44,
    });
    cream(k, { x: 60, y: 8, radius: 31 });
    // The lime's centre is under 5 units from the cream's, so the two garnishes read as one and
    // should be moved together.
    citrus(k, { x: 62, y: 4, kind: "lime", radius: 24, half: true, turn: 2.6 });
    citrus(k, { x: -66, y: 88, kind: "lime", radius: 26 });
  }),
  "apple-pie": sweet(
    "Warm Apple Pie",
    "grill children",
    (k) => {
      pieSlice(k, {
        x: -28,
        y: -4,
        turn: 0.2,
        radius: 172,
        top: "#dba552",
        other: "#9a5a20",
        angle: 0.46,
      });
      scoop(k, { x: 70, y: -62, radius: 46 });
      // The drizzle repeats the slice's turn of 0.2, which keeps the caramel lines aligned with
      // the pie; change both together.
      drizzle(k, {
        x: -10,
        y: 0,
        turn: 0.2,
        long: 90,
        wide: 34,
        lines: 7,
        thick: 2.4,
        color: "#a55c17",
      });
      sugar(k, middle);
    },
    "grill",
  ),
  "ice-cream-sundae": [
    "Ice Cream Sundae",
    "children grill",
    (k) => {
      lay(k, "bakery", { spoon: true });
      bowl(k, { radius: 160, deep: 26, color: "#f5e4e0" });
      for (const [x, y, color, other] of [
        [-50, -34, "#f9ecc9", "#f3dfae"],
        [50, -30, "#5a3420", "#43240f"],
        [0, 50, "#f2a7b4", "#dd7f92"],
      ])
        scoop(k, { x, y, radius: 62, color, other });
      sauce(k, { x: -4, y: -6, radius: 66, wide: 54, high: 6, color: "#3a1a0d", other: "#24100a" });
      cream(k, { x: 0, y: -4, radius: 42, high: 30 });
      slab(
        k.scene,
        { x: 0, y: -6 },
        { long: 14, high: 20, uneven: 0, edge: 0.98 },
        plain("#b8121f", 1),
      );
      // The colour is picked inside the callback, so it is chosen afresh for each sprinkle instead
      // of once for the whole scatter.
      scatter(k, { ...middle, radius: 100, count: 90 }, (at) =>
        brick(
          k.scene,
          at,
          { long: 4.4, wide: 1.6, high: 2.4, edge: 1.4 },
          plain(k.chance.pick(["#e8432e", "#f2b32e", "#4a9ad0", "#f4f1ea", "#6fae4a"]), 0.5),
        ),
      );
    },
  ],
  brownie: sweet("Fudge Brownie", "grill children steakhouse", (k) => {
    brownie(k, { x: -20, y: 8, size: 76 });
    scoop(k, { x: 26, y: -22, radius: 46 });
    drizzle(k, { x: 0, y: -2, long: 88, wide: 62, lines: 7, thick: 3, color: "#33180c" });
  }),
  cannoli: sweet("Cannoli", "italian", (k) => {
    // One multiplier sets both coordinates, giving centres at (-10, -60), (0, 0) and (10, 60), a
    // slightly slanted row.
    for (const side of [-1, 0, 1])
      cannoli(k, { x: side * 10, y: side * 60, turn: -0.22, long: 82, radius: 25 });
    sugar(k, middle, 130, 240);
  }),
  "fruit-tart": sweet("Fresh Fruit Tart", "fine-dining italian", (k) => {
    tart(k, { ...middle, radius: 124 });
    // Three concentric rings, from the outside in. Arc spacing shrinks with the radius: about 43
    // units between strawberries, 35 between raspberries and 29 between blueberries.
    for (const [count, radius, kind] of [
      [13, 88, "strawberry"],
      [10, 56, "raspberry"],
      [6, 28, "blueberry"],
    ])
      for (let index = 0; index < count; index++) {
        // 6.283 approximates a full turn. Because index stops at count - 1, the last berry falls
        // one step short of the first instead of on top of it.
        const way = (index / count) * 6.283;
        // One call per berry with a radius of 0.5 leaves the placing to the ring formula above.
        berries(k, {
          x: radius * Math.cos(way),
          y: radius * Math.sin(way),
          radius: 0.5,
          count: 1,
          kinds: [kind],
        });
      }
    mintLeaf(k, 0, 0);
  }),
  "chocolate-lava-cake": sweet("Warm Chocolate Lava Cake", "steakhouse fine-dining", (k) => {
    slab(
      k.scene,
      { x: -22, y: 0 },
      { long: 62, high: 38, uneven: 0.04, edge: 0.18, bumps: 2 },
      mottled("#4a2815", "#2a140a", 9, { gloss: 0.3 }),
    );
    // Both sauce pools step away from the cake's centre along the same diagonal, the second 40
    // units further in x and y, so together they read as one flow.
    sauce(k, {
      x: -6,
      y: 10,
      radius: 46,
      wide: 32,
      high: 4,
      color: "#35170b",
      other: "#230e07",
      gloss: 1,
      turn: 0.7,
    });
    sauce(k, {
      x: 34,
      y: 50,
      radius: 48,
      wide: 28,
      high: 6,
      color: "#35170b",
      other: "#230e07",
      gloss: 1,
      turn: 0.5,
    });
    scoop(k, { x: 82, y: -40, radius: 42 });
    berries(k, { x: -88, y: 70, radius: 24, count: 6, kinds: ["raspberry"] });
    // Centred on the cake, not the plate; the radius of 70 reaches just past the cake's 62.
    sugar(k, { x: -22, y: 0 }, 70, 120);
  }),
  "panna-cotta": sweet("Panna Cotta", "italian fine-dining", (k) => {
    // With a radius of 96 under a pudding of 62, about 34 units of sauce stay visible all round.
    sauce(k, { ...middle, radius: 96, high: 4, color: "#a3182c", other: "#6d0d1c", uneven: 0.1 });
    slab(k.scene, middle, { long: 62, high: 36, uneven: 0.01, edge: 0.3 }, plain("#fbf4e6", 0.6));
    berries(k, { x: 4, y: -2, radius: 30, count: 8, kinds: ["raspberry", "blueberry"] });
    mintLeaf(k, -20, -24);
    dots(k, { radius: 130, from: 0.5 });
  }),
  "berries-and-cream": [
    "Berries & Cream",
    "steakhouse fine-dining",
    (k) => {
      lay(k, "bakery", { spoon: true });
      bowl(k, { radius: 158, deep: 26 });
      berries(k, { ...middle, radius: 112, count: 78 });
      cream(k, { x: 6, y: 0, radius: 56, high: 32 });
      mintLeaf(k, 8, -2);
    },
  ],
};
