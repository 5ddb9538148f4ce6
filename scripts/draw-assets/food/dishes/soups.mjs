/*
 * Builds the soups as arrays of title, tags and draw function. The function that soup returns lays
 * the table with a spoon, sets out plate and bowl through bowled, pours the broth as a pool and
 * then calls the dish's own drawing for what swims in it. Two helpers serve those drawings:
 * floating scatters any piece around the middle, and cubes uses it for diced pieces in mixed
 * colours. The broth has to come before the pieces, since they are placed to match its level.
 */
import { brick, slab, slice } from "../../relief/shapes.mjs";
import { mottled, plain } from "../dyes.mjs";
import { grains, oneLeaf, parsley, scatter } from "../leaves.mjs";
import { shortPasta } from "../pasta.mjs";
import { swirl } from "../sauces.mjs";
import { shellfish } from "../sea.mjs";
import { cream } from "../sweets.mjs";
import { pool } from "../tableware.mjs";
import { crumbled } from "./salads.mjs";
import { bowled, middle } from "./settings.mjs";

/** Soups. */

const soup = (title, tags, place, [color, other], draw, options = {}) => [
  title,
  tags,
  (k) => {
    // The same options reach both lay and the bowl. lay picks out `cloth`, `fork` and `spoon` and
    // ignores the rest, so a dish can pass bowl settings such as `color` here. A `radius` would
    // replace the bowl's 148 and no longer fit the pool of 134.
    bowled(k, place, options);
    // The seed comes from text lengths, so a soup keeps its pattern from run to run. "Minestrone"
    // gives 7 + 10 = 17; "Tomato Basil Soup" and "French Onion Soup" both give 7 + 17 = 24.
    // Changing a title's length also changes the seed.
    pool(
      k,
      { radius: 134, level: 31, gloss: 0.22 },
      mottled(color, other, 26, { share: 0.35, seed: color.length + title.length }),
    );
    draw(k);
  },
];

/**
 * `draw` is called with each scattered spot. The default radius of 104 leaves 30 between the
 * outermost spots and the edge of the broth at 134; the optional radius comes last, after the
 * callback.
 */
const floating = (k, count, draw, radius = 104) => scatter(k, { ...middle, radius, count }, draw);

/**
 * The ground of 25 is set a little lower than the broth's level of 31, so that the dice sit in the
 * soup. It comes after the spread of `at` and therefore wins over any ground in it. A size of 9
 * gives a piece of 9 by 8.1, with the colour picked per cube.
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

/**
 * The fourth argument of soup is the pair of broth colours: the main one, then the one mottled
 * into it.
 */
export const soups = {
  minestrone: soup("Minestrone", "italian", "trattoria", ["#b9572a", "#d9853c"], (k) => {
    cubes(k, 26, ["#e07b24", "#d9c98a", "#cf3a22"]);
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
      swirl(k, {});
      // The three angles are about a third of a turn apart. Each leaf sits 14 from the middle and
      // takes the same angle as its `turn`, so the leaves form a small rosette.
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
      // The slices and the sausage below use a ground of 27, again a little under the broth's
      // level of 31.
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
    // The last argument replaces the default size of 9, which makes these dice 11 by 9.9.
    cubes(k, 24, ["#f2dfa9", "#f6ecd0"], 11);
    // Angles of 0.5, 2.4 and 4.3 leave gaps of 1.9, 1.9 and about 2.5 radians, so the clams stand
    // round the middle without being quite even.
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
      // The closing 50 replaces the default radius of 104 and gathers the nine pieces in the
      // middle, leaving the outer turns of the swirl, which runs to 100, in view.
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
      // The toasted lid reaches about 112 from the middle in a pool of 134, so a ring of broth
      // roughly 22 wide stays visible around it.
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
      crumbled(k, { count: 70, radius: 60, color: "#f0a52e", size: 5 });
      crumbled(k, { count: 46, radius: 62, color: "#8e3322", size: 5 });
      // These bits take the scattered spot as it is, with no ground of their own, and keep within
      // 70, close to the two rounds of crumbs at 60 and 62.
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
      // The pale colour is listed twice, so it holds two of the three entries and orange holds
      // one.
      cubes(k, 24, ["#e07b24", "#f0d9b4", "#f0d9b4"]);
      parsley(k, { ...middle, radius: 100, count: 70 });
    },
  ),
  "black-bean-soup": soup("Black Bean Soup", "island", "coast", ["#3a211b", "#241410"], (k) => {
    floating(k, 60, (at) =>
      slab(
        k.scene,
        { ...at, ground: 27 },
        { long: 7, wide: 5, high: 7, uneven: 0.05, edge: 0.95 },
        plain("#1d110f", 0.6),
      ),
    );
    cubes(k, 16, ["#cf3a22", "#e9b63a", "#5f8f2e"], 6);
    // The cream reaches 30 and the leaves after it 40, so the green falls both on the cream and
    // just around it.
    cream(k, { ...middle, radius: 30, high: 14 });
    parsley(k, { ...middle, radius: 40, count: 20, size: 6 });
  }),
};
