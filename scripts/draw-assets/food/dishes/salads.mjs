/*
 * Builds a table of salads keyed by slug, each entry holding a title, a space-separated string of
 * tags and a function that draws the dish. A drawing function starts with the plate, through
 * plated alone or through plateOfLeaves, and then adds toppings in the order written. Loose
 * toppings go through scatter, which hands each spot to a callback, while arranged ones compute
 * their own places from an angle, a side or a grid cell. Shapes from relief are drawn on k.scene
 * and coloured by plain or mottled; the food helpers take k itself.
 */
import { brick, slab, slice } from "../../relief/shapes.mjs";
import { croutons } from "../bread.mjs";
import { mottled, plain } from "../dyes.mjs";
import { berries, citrus } from "../fruit.mjs";
import { grains, oneLeaf, parsley, salad, scatter } from "../leaves.mjs";
import { slices } from "../meat.mjs";
import { drizzle } from "../sauces.mjs";
import { shrimp } from "../sea.mjs";
import { avocado, cucumber, egg, halfTomato, olive, onionRing, tomatoSlice } from "../slices.mjs";
import { middle, plated } from "./settings.mjs";

/** Salads. */

/** Thin curls of hard cheese, or crumbs of a soft one. */
const shavings = (k, { count = 16, radius = 90, color = "#f6e7bd" } = {}) =>
  scatter(k, { ...middle, radius, count }, (at) =>
    slab(k.scene, at, { long: 15, wide: 8, high: 3, uneven: 0.25, seed: at.x }, plain(color, 0.25)),
  );

/**
 * One number scales the whole crumb: size 3, as on the island salad, gives 3 by 2.4 by 3. Seeding
 * with the spot's x ties the uneven shape to the place, so crumbs at different x get different
 * seeds. It is exported by name and again within saladHelpers, so a change to its options affects
 * users of both.
 */
export const crumbled = (k, { count = 60, radius = 95, color = "#fbf8f0", size = 4 } = {}) =>
  scatter(k, { ...middle, radius, count }, (at) =>
    slab(
      k.scene,
      at,
      { long: size, wide: size * 0.8, high: size, uneven: 0.25, edge: 0.8, seed: at.x },
      plain(color, 0.15),
    ),
  );

/**
 * Draws the plate and then the bed of leaves, which is why recipes call it ahead of their
 * toppings. Options override the defaults key by key: the Caesar's long of 46 replaces 38 but
 * keeps the radius of 128 and the count of 120. With no options, as in the garden salad, kinds is
 * left for salad to decide.
 */
const plateOfLeaves = (k, place, options) => {
  plated(k, place);
  salad(k, { ...middle, radius: 128, count: 120, long: 38, ...options });
};

export const salads = {
  "caesar-salad": [
    "Caesar Salad",
    "italian",
    (k) => {
      plateOfLeaves(k, "trattoria", { kinds: ["romaine"], long: 46 });
      croutons(k, { ...middle, radius: 95 });
      // Called with k alone, so the default object applies: 16 curls within a radius of 90.
      shavings(k);
      grains(k, { ...middle, radius: 100 });
    },
  ],
  "garden-salad": [
    "Garden Salad",
    "italian grill",
    (k) => {
      plateOfLeaves(k, "trattoria");
      scatter(k, { ...middle, radius: 100, count: 9 }, (at) => halfTomato(k, at));
      scatter(k, { ...middle, radius: 95, count: 7 }, (at) => cucumber(k, at));
      scatter(k, { ...middle, radius: 95, count: 7 }, (at) => onionRing(k, at));
      scatter(k, { ...middle, radius: 95, count: 8 }, (at) => olive(k, at));
      croutons(k, { ...middle, radius: 90, count: 12 });
    },
  ],
  "greek-salad": [
    "Greek Salad",
    "seafood island",
    (k) => {
      plateOfLeaves(k, "coast", { kinds: ["romaine", "spring"] });
      scatter(k, { ...middle, radius: 105, count: 12 }, (at) => cucumber(k, at));
      scatter(k, { ...middle, radius: 100, count: 12 }, (at) =>
        halfTomato(k, { ...at, radius: 17 }),
      );
      // The colour follows the spread spot so that it wins over any key of the same name in it.
      scatter(k, { ...middle, radius: 95, count: 7 }, (at) =>
        onionRing(k, { ...at, color: "#8d3a62" }),
      );
      scatter(k, { ...middle, radius: 85, count: 12 }, (at) =>
        brick(k.scene, at, { long: 12, wide: 11, high: 15, edge: 3 }, plain("#fbf9f3", 0.15)),
      );
      scatter(k, { ...middle, radius: 95, count: 10 }, (at) =>
        olive(k, { ...at, color: "#4a2433" }),
      );
    },
  ],
  "caprese-salad": [
    "Caprese",
    "italian",
    (k) => {
      plated(k, "trattoria");
      // The index sets both place and kind: each step is a twelfth of a turn on a ring of radius
      // 82, with slabs on even indexes and tomatoes on odd ones. Index 0 is a slab at 82, 0 and
      // index 3 a tomato near 0, 82. Keep the total even, or two slabs meet where the ring closes.
      for (let index = 0; index < 12; index++) {
        const way = (index / 12) * 6.283;
        const at = { x: 82 * Math.cos(way), y: 82 * Math.sin(way) };
        if (index % 2) tomatoSlice(k, { ...at, radius: 39 });
        else
          slab(
            k.scene,
            at,
            { long: 38, high: 9, uneven: 0.04, edge: 0.3, seed: index },
            plain("#fcf8ee", 0.5),
          );
        // Stands outside the if and else, so all twelve slices get a leaf. It lies at 82 * 1.02 =
        // 83.64 from the middle and turns with the ring.
        oneLeaf(k, {
          x: at.x * 1.02,
          y: at.y * 1.02,
          kind: "basil",
          long: 22,
          wide: 11,
          turn: way,
          wavy: 0.1,
        });
      }
      tomatoSlice(k, { x: 0, y: 0, radius: 34 });
      drizzle(k, { ...middle, long: 112, wide: 70, lines: 9, thick: 1.3 });
      grains(k, { ...middle, radius: 120 });
    },
  ],
  "wedge-salad": [
    "Wedge Salad",
    "steakhouse",
    (k) => {
      plated(k, "grill");
      // Two wedges, mirrored through the middle by the sign of side.
      for (const side of [-1, 1]) {
        const at = { x: side * 52, y: side * 14 };
        // Each step moves the leaf 9 along y and 1.5 along x, shortens it by 4 and lifts its
        // ground by 2.6. Layer 0 is 84 long at ground 12 and layer 8 is 52 long at ground 32.8,
        // which builds a slope. The -36 centres the nine leaves on at.y.
        for (let layer = 0; layer < 9; layer++)
          oneLeaf(k, {
            x: at.x + layer * 1.5,
            y: at.y - 36 + layer * 9,
            kind: "romaine",
            long: 84 - layer * 4,
            wide: 28,
            turn: -0.15 + layer * 0.05,
            wavy: 0.5,
            ground: 12 + layer * 2.6,
          });
      }
      slab(
        k.scene,
        { ...middle, turn: 0.2 },
        { long: 96, wide: 36, high: 6, uneven: 0.28, edge: 0.5, bumps: 1 },
        plain("#fbf4e2", 0.55),
      );
      // Same radius and count with two colours, so that pale and dark crumbs end up mixed.
      crumbled(k, { radius: 80, count: 36, color: "#cfd8d8" });
      crumbled(k, { radius: 80, count: 36, color: "#8e3322" });
      scatter(k, { ...middle, radius: 115, count: 9 }, (at) => halfTomato(k, at));
      parsley(k, { ...middle, radius: 90 });
    },
  ],
  "cobb-salad": [
    "Cobb Salad",
    "grill steakhouse",
    (k) => {
      plateOfLeaves(k, "grill", { kinds: ["romaine", "spring"] });
      // Lays the toppings in five parallel bands. Row sets the x, from -76 to 76 in steps of 38,
      // and picks the food; index runs along y from -72 in steps of 24, with a small shift from
      // k.chance.
      for (let row = 0; row < 5; row++)
        for (let index = 0; index < 7; index++) {
          const at = { x: -76 + row * 38, y: -72 + index * 24 + k.chance.around(0, 4) };
          if (row === 0)
            slab(
              k.scene,
              at,
              { long: 15, wide: 11, high: 12, uneven: 0.15, seed: index },
              mottled("#e0b27a", "#a8672f", 8),
            );
          // The index limit leaves the last two places of this band empty. Scaling y by 1.15
          // widens the step to 27.6 and also stretches the jitter; index 2 sits at -24 * 1.15 + 8
          // = -19.6 before jitter.
          if (row === 1 && index < 5) egg(k, { x: at.x, y: at.y * 1.15 + 8, radius: 16 });
          if (row === 2) halfTomato(k, at);
          if (row === 3)
            slab(
              k.scene,
              at,
              { long: 13, wide: 9, high: 9, uneven: 0.25, seed: index },
              mottled("#9a3a24", "#e0a17a", 5, { gloss: 0.4 }),
            );
          if (row === 4)
            slab(
              k.scene,
              at,
              { long: 14, wide: 11, high: 11, uneven: 0.1, seed: index },
              mottled("#cfd98a", "#84a54a", 13, { gloss: 0.4 }),
            );
        }
      crumbled(k, { count: 40, color: "#dfe6e8" });
    },
  ],
  "spinach-salad": [
    "Spinach Salad",
    "fine-dining grill",
    (k) => {
      plateOfLeaves(k, "cellar", { kinds: ["spinach"], long: 32 });
      scatter(k, { ...middle, radius: 95, count: 6 }, (at) => egg(k, { ...at, radius: 17 }));
      berries(k, { ...middle, radius: 95, count: 9, kinds: ["strawberry"] });
      crumbled(k, { count: 40 });
      scatter(k, { ...middle, radius: 95, count: 14 }, (at) =>
        slab(k.scene, at, { long: 8, wide: 5, high: 6, uneven: 0.2 }, plain("#a8703a", 0.2)),
      );
    },
  ],
  "beet-goat-cheese-salad": [
    "Roasted Beets & Goat Cheese",
    "fine-dining",
    (k) => {
      // Arugula is listed twice among the three kinds. Count and radius also replace the defaults
      // of 120 and 128, for a thinner and smaller bed.
      plateOfLeaves(k, "cellar", {
        kinds: ["arugula", "radicchio", "arugula"],
        count: 80,
        radius: 112,
      });
      // Chance is asked once per slice for the size and once for the colour, where red has two of
      // three places.
      scatter(k, { ...middle, radius: 100, count: 13 }, (at) =>
        slice(
          k.scene,
          at,
          k.chance.around(22, 4),
          8,
          mottled(k.chance.pick(["#6d1236", "#6d1236", "#d98a2a"]), "#4a0a24", 12, {
            gloss: 0.7,
            share: 0.2,
          }),
        ),
      );
      scatter(k, { ...middle, radius: 85, count: 7 }, (at) =>
        slab(
          k.scene,
          at,
          { long: 15, wide: 12, high: 13, uneven: 0.2, edge: 0.8, bumps: 2 },
          plain("#fdfaf3", 0.15),
        ),
      );
      drizzle(k, { ...middle, thick: 1.8 });
    },
  ],
  "grilled-chicken-salad": [
    "Grilled Chicken Salad",
    "grill italian",
    (k) => {
      plateOfLeaves(k, "grill");
      scatter(k, { ...middle, radius: 110, count: 9 }, (at) => halfTomato(k, at));
      avocado(k, { x: 50, y: 60, turn: -0.3 });
      // The middle key here is a colour for slices, not the imported placement, so x and y are
      // given separately.
      slices(k, {
        x: -14,
        y: -20,
        turn: 0.35,
        count: 8,
        long: 50,
        gap: 19,
        middle: "#e9c79a",
        rim: "#8a4a20",
      });
      drizzle(k, { ...middle, thick: 1.8, color: "#e9d9a8" });
    },
  ],
  "seafood-salad": [
    "Seafood Salad",
    "seafood",
    (k) => {
      plateOfLeaves(k, "coast");
      scatter(k, { ...middle, radius: 92, count: 11 }, (at) => shrimp(k, at));
      // Three places about a third of a turn apart at 115 from the middle, the first near 106, 45.
      for (const way of [0.4, 2.5, 4.6])
        citrus(k, { x: 115 * Math.cos(way), y: 115 * Math.sin(way) });
      avocado(k, { x: -30, y: 10, turn: 0.5 });
    },
  ],
  "island-salad": [
    "Island Salad",
    "island",
    (k) => {
      plateOfLeaves(k, "coast", { kinds: ["spring", "romaine", "radicchio"] });
      // The pick runs inside the callback, so colours vary within one scatter; moving it outside
      // would give all 22 pieces the same one.
      scatter(k, { ...middle, radius: 100, count: 22 }, (at) =>
        brick(
          k.scene,
          at,
          { long: 10, wide: 8, high: 10, edge: 4 },
          plain(k.chance.pick(["#f0b12e", "#f4d24a", "#f08a3c"]), 0.5),
        ),
      );
      scatter(k, { ...middle, radius: 90, count: 7 }, (at) => shrimp(k, at));
      crumbled(k, { count: 70, color: "#ffffff", size: 3 });
    },
  ],
  "steak-salad": [
    "Steak Salad",
    "steakhouse grill",
    (k) => {
      plateOfLeaves(k, "grill", { kinds: ["arugula", "spring", "romaine"] });
      scatter(k, { ...middle, radius: 110, count: 9 }, (at) => halfTomato(k, at));
      scatter(k, { ...middle, radius: 95, count: 6 }, (at) => onionRing(k, at));
      slices(k, { x: 0, y: 0, turn: -0.3, count: 8, long: 50, gap: 19 });
      crumbled(k, { count: 46, color: "#dde3e6" });
    },
  ],
};

export const saladHelpers = { crumbled, shavings };
