/*
 * Builds two tables of dishes, salads and soups, whose entries share one shape: a title, a
 * space-separated string of tags and a function that draws the dish on the k it is given. Building
 * the tables draws nothing; that happens when a caller runs an entry's third item. Salads start
 * from a plate, some directly and others through plateOfLeaves, and then add toppings with scatter
 * or at computed spots. Soups go through soup, which supplies bowl and liquid and leaves the entry
 * to add what floats. Positions are offsets from a middle at 0, 0.
 */
import { brick, slab, slice } from "../../relief/shapes.mjs";
import { croutons } from "../bread.mjs";
import { mottled, plain } from "../dyes.mjs";
import {
  avocado,
  berries,
  citrus,
  cucumber,
  egg,
  grains,
  halfTomato,
  olive,
  oneLeaf,
  onionRing,
  parsley,
  salad,
  scatter,
  tomatoSlice,
} from "../garden.mjs";
import { slices } from "../meat.mjs";
import { drizzle, shortPasta, swirl } from "../pasta.mjs";
import { shellfish, shrimp } from "../sea.mjs";
import { cream } from "../sweets.mjs";
import { pool } from "../tableware.mjs";
import { bowled, plated } from "./settings.mjs";

/**
 * Spread first into option objects, so keys written after it win. It carries only x and y and
 * leaves radius, count and turn to each call.
 */
const middle = { x: 0, y: 0 };

/** Thin curls of hard cheese, or crumbs of a soft one. */
const shavings = (k, { count = 16, radius = 90, color = "#f6e7bd" } = {}) =>
  scatter(k, { ...middle, radius, count }, (at) =>
    slab(k.scene, at, { long: 15, wide: 8, high: 3, uneven: 0.25, seed: at.x }, plain(color, 0.25)),
  );
/**
 * Height follows size and width is four fifths of it: the default 4 gives 4 by 3.2 by 4, and the 5
 * used on the potato soup gives 5 by 4 by 5. The seed is the piece's x, so its uneven shape
 * follows from where it landed instead of being one shape repeated.
 */
const crumbled = (k, { count = 60, radius = 95, color = "#fbf8f0", size = 4 } = {}) =>
  scatter(k, { ...middle, radius, count }, (at) =>
    slab(
      k.scene,
      at,
      { long: size, wide: size * 0.8, high: size, uneven: 0.25, edge: 0.8, seed: at.x },
      plain(color, 0.15),
    ),
  );

/**
 * The options are spread last, so a recipe replaces only what it names: the beet salad's radius of
 * 112 and count of 80 displace 128 and 120, while long stays 38. Leaving options out works too,
 * since spreading undefined adds nothing. Recipes call this before their toppings, so plate and
 * leaves are drawn first.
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
      // The radius stands after the spread spot, so 17 holds even if the spot carries a radius of
      // its own. The colours below follow the same order.
      scatter(k, { ...middle, radius: 100, count: 12 }, (at) =>
        halfTomato(k, { ...at, radius: 17 }),
      );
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
      // Twelve places on a ring of radius 82, about 30 degrees apart, since 6.283 is close to a
      // full turn. Odd indexes take a tomato slice and even ones a pale slab, six of each; index 3
      // gives an angle of 1.571 and a tomato near 0, 82. An odd total would put two slabs side by
      // side where the ring closes.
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
        // Added for tomato and slab alike. The factor 1.02 moves the leaf from 82 to 83.64,
        // slightly outward from the centre of its slice, and reusing the ring angle as turn makes
        // the leaves rotate around the plate.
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
      // The ring's tomato slices reach in to 82 - 39 = 43 from the middle, so a radius of 34
      // covers the hole they leave and still clears them.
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
      // The sign places the two wedges opposite each other through the middle, at -52, -14 and at
      // 52, 14.
      for (const side of [-1, 1]) {
        const at = { x: side * 52, y: side * 14 };
        // Nine leaves go from 36 before at.y to 36 after it, shrinking from 84 to 52 while their
        // ground rises from 12 to 32.8, so the later ones are shorter and higher. The offset of 36
        // centres exactly nine leaves at a step of 9; another number of layers needs another
        // offset.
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
      // One call takes a single colour, so two calls over the same radius mix the pale and the
      // dark crumbs.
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
      // Each row value is one band of topping at a fixed x, 38 apart from -76 to 76, with pieces
      // 24 apart in y from -72 to 72 before jitter. The tests on row exclude one another, so a
      // cell gets at most one piece.
      for (let row = 0; row < 5; row++)
        for (let index = 0; index < 7; index++) {
          // The jitter is taken before row is tested, so the two cells of row 1 that stay empty
          // use up a value from k.chance as well.
          const at = { x: -76 + row * 38, y: -72 + index * 24 + k.chance.around(0, 4) };
          if (row === 0)
            slab(
              k.scene,
              at,
              { long: 15, wide: 11, high: 12, uneven: 0.15, seed: index },
              mottled("#e0b27a", "#a8672f", 8),
            );
          // Five eggs instead of seven pieces, with the step stretched from 24 to 27.6. Without
          // jitter, index 0 lands at -72 * 1.15 + 8 = -74.8 and index 4 at 24 * 1.15 + 8 = 35.6.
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
      plateOfLeaves(k, "cellar", {
        kinds: ["arugula", "radicchio", "arugula"],
        count: 80,
        radius: 112,
      });
      // Size and colour are chosen inside the callback, so they can differ from slice to slice.
      // The dark red stands twice in the list and so holds two of the three places pick can choose
      // from.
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
      // In this call middle is an option of slices that takes a colour. It is unrelated to the
      // middle constant, so the position is written out as x and y.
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
      // The angles are 2.1 apart, close to a third of a turn; the first one puts its citrus near
      // 106, 45.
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
      // No middle or rim colour is passed, unlike for the chicken, so slices falls back on its
      // own.
      slices(k, { x: 0, y: 0, turn: -0.3, count: 8, long: 50, gap: 19 });
      crumbled(k, { count: 46, color: "#dde3e6" });
    },
  ],
};

/**
 * Returns an entry of the same shape as the salads, with a function that fixes the order: bowl,
 * liquid, then the soup's own pieces. The colour pair goes to mottled, and options go to bowled
 * alone. The seed is 7, the length of a #rrggbb string, plus the length of the title, so
 * Minestrone gets 17. Renaming a soup can therefore change its seed, and titles of equal length
 * share one: Tomato Basil Soup and French Onion Soup both get 24.
 */
const soup = (title, tags, place, [color, other], draw, options = {}) => [
  title,
  tags,
  (k) => {
    bowled(k, place, options);
    pool(
      k,
      { radius: 134, level: 31, gloss: 0.22 },
      mottled(color, other, 26, { share: 0.35, seed: color.length + title.length }),
    );
    draw(k);
  },
];
/**
 * The radius comes last so that it can be left out. The default 104 stays well inside the pool's
 * 134; the bisque narrows it to 50 and the potato soup to 70.
 */
const floating = (k, count, draw, radius = 104) => scatter(k, { ...middle, radius, count }, draw);
/**
 * A ground of 25 plus a height of 11 comes to 36 against the pool's level of 31, so about 5 of
 * each cube shows above the liquid. Size changes only length and width, never the height. The
 * colour is picked per cube, so repeating one in the list raises its share, as the chicken noodle
 * soup does.
 */
const cubes = (k, count, colors, size = 9) =>
  floating(k, count, (at) =>
    brick(
      k.scene,
      { ...at, ground: 25 },
      { long: size, wide: size * 0.9, high: 11, edge: 3 },
      plain(k.chance.pick(colors), 0.5),
    ),
  );

export const soups = {
  minestrone: soup("Minestrone", "italian", "trattoria", ["#b9572a", "#d9853c"], (k) => {
    cubes(k, 26, ["#e07b24", "#d9c98a", "#cf3a22"]);
    // Ground 26 plus height 9 gives 35, which leaves these pieces 4 above the liquid, slightly
    // lower than the cubes.
    floating(k, 18, (at) =>
      slab(
        k.scene,
        { ...at, ground: 26 },
        { long: 10, wide: 6, high: 9, uneven: 0.1, edge: 0.95 },
        plain(k.chance.pick(["#f0e4c6", "#7a2f22"]), 0.5),
      ),
    );
    parsley(k, { ...middle, radius: 95, count: 60, kind: "spinach", size: 9 });
  }),
  "tomato-soup": soup(
    "Tomato Basil Soup",
    "italian fine-dining",
    "trattoria",
    ["#c8451f", "#a83214"],
    (k) => {
      // The empty object leaves everything to swirl's defaults, where the bisque sets radius and
      // turns.
      swirl(k, {});
      // Three leaves about a third of a turn apart and only 14 from the middle, each turned by its
      // own angle, so they form a small cluster.
      for (const way of [0, 2.1, 4.2])
        oneLeaf(k, {
          x: 14 * Math.cos(way),
          y: 14 * Math.sin(way),
          turn: way,
          kind: "basil",
          long: 22,
          wide: 11,
          wavy: 0.1,
        });
      grains(k, { ...middle, radius: 100, count: 50 });
    },
  ),
  "chicken-gnocchi-soup": soup(
    "Chicken & Gnocchi Soup",
    "italian",
    "trattoria",
    ["#f1e0b8", "#e3c98e"],
    (k) => {
      shortPasta(k, { ...middle, radius: 92, count: 24, kind: "gnocchi", color: "#f6e3b4" });
      cubes(k, 16, ["#e9b98a", "#e07b24"]);
      parsley(k, { ...middle, radius: 100, count: 34, kind: "spinach", size: 11 });
      grains(k, { ...middle, radius: 100, count: 50, colors: ["#20140d"] });
    },
  ),
  "sausage-kale-soup": soup(
    "Sausage & Kale Soup",
    "italian",
    "trattoria",
    ["#ecd6a4", "#d9b26c"],
    (k) => {
      floating(k, 13, (at) =>
        slice(
          k.scene,
          { ...at, ground: 27 },
          19,
          8,
          mottled("#f2e2b0", "#e2c684", 9, { gloss: 0.4 }),
        ),
      );
      floating(k, 20, (at) =>
        slab(
          k.scene,
          { ...at, ground: 27 },
          { long: 13, wide: 10, high: 9, uneven: 0.2, edge: 0.8, bumps: 2 },
          mottled("#8a4a28", "#5a2a16", 5, { gloss: 0.4 }),
        ),
      );
      parsley(k, { ...middle, radius: 100, count: 40, kind: "kale", size: 13 });
    },
  ),
  "clam-chowder": soup("Clam Chowder", "seafood", "coast", ["#f5ead2", "#e9d5ac"], (k) => {
    cubes(k, 24, ["#f2dfa9", "#f6ecd0"], 11);
    // The angles are 1.9 apart, which leaves a wider gap of about 2.48 between the last clam and
    // the first. The first sits near 54, 30.
    for (const way of [0.5, 2.4, 4.3])
      shellfish(k, { x: 62 * Math.cos(way), y: 62 * Math.sin(way), kind: "clam", size: 30 });
    parsley(k, { ...middle, radius: 100, count: 60 });
    grains(k, { ...middle, radius: 100, count: 60, colors: ["#20140d"] });
  }),
  "lobster-bisque": soup(
    "Lobster Bisque",
    "seafood fine-dining",
    "cellar",
    ["#d9763c", "#b9531f"],
    (k) => {
      swirl(k, { radius: 100, turns: 2 });
      // The 50 after the callback is floating's radius; it gathers the pieces in the middle, over
      // the same area as the mint.
      floating(
        k,
        9,
        (at) =>
          slab(
            k.scene,
            { ...at, ground: 28 },
            { long: 20, wide: 14, high: 11, uneven: 0.18, edge: 0.8 },
            mottled("#fbeadb", "#d9502c", 10, { gloss: 0.5, share: 0.3 }),
          ),
        50,
      );
      parsley(k, { ...middle, radius: 50, count: 30, kind: "mint" });
    },
  ),
  "french-onion-soup": soup(
    "French Onion Soup",
    "steakhouse fine-dining",
    "grill",
    ["#6f3a17", "#4a230d"],
    (k) => {
      // Slab takes its colouring as a function of ink, u and v, which is what mottled returns.
      // This wrapper builds that function on each call and hands the three values through.
      slab(
        k.scene,
        { x: 0, y: 0, ground: 28 },
        { long: 112, high: 11, uneven: 0.08, edge: 0.3, bumps: 4 },
        (ink, u, v) => mottled("#efc768", "#a35a1a", 17, { gloss: 0.45, share: 0.45 })(ink, u, v),
      );
      parsley(k, { ...middle, radius: 60, count: 24 });
    },
    { color: "#6b4630", inner: "#5a3826" },
  ),
  "potato-soup": soup(
    "Loaded Potato Soup",
    "grill steakhouse",
    "grill",
    ["#f3e3b6", "#e6ca8a"],
    (k) => {
      // Crumbled adds no ground to its spots, unlike cubes. The radii of 60 and 62 nearly
      // coincide, so the two colours mix in one heap around the cream.
      crumbled(k, { count: 70, radius: 60, color: "#f0a52e", size: 5 });
      crumbled(k, { count: 46, radius: 62, color: "#8e3322", size: 5 });
      floating(
        k,
        60,
        (at) =>
          brick(k.scene, at, { long: 3.5, wide: 1.8, high: 3, edge: 1 }, plain("#4f8a32", 0.3)),
        70,
      );
      cream(k, { ...middle, radius: 24, high: 14 });
    },
  ),
  "chicken-noodle-soup": soup(
    "Chicken Noodle Soup",
    "children grill",
    "grill",
    ["#e5b650", "#d09a33"],
    (k) => {
      shortPasta(k, { ...middle, radius: 98, count: 46, kind: "macaroni", color: "#f4dc9a" });
      cubes(k, 24, ["#e07b24", "#f0d9b4", "#f0d9b4"]);
      parsley(k, { ...middle, radius: 100, count: 70 });
    },
  ),
  "black-bean-soup": soup("Black Bean Soup", "island", "coast", ["#3a211b", "#241410"], (k) => {
    // Ground 27 plus height 7 reaches 34, so 3 of each bean stays above the liquid.
    floating(k, 60, (at) =>
      slab(
        k.scene,
        { ...at, ground: 27 },
        { long: 7, wide: 5, high: 7, uneven: 0.05, edge: 0.95 },
        plain("#1d110f", 0.6),
      ),
    );
    cubes(k, 16, ["#cf3a22", "#e9b63a", "#5f8f2e"], 6);
    cream(k, { ...middle, radius: 30, high: 14 });
    parsley(k, { ...middle, radius: 40, count: 20, size: 6 });
  }),
};

/**
 * Gives other modules the two crumb helpers; floating and cubes stay private to the soups.
 */
export const saladHelpers = { crumbled, shavings };
