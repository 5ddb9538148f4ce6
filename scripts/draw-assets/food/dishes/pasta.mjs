/*
 * Holds the pasta dishes as a table from slug to title, tags and draw function, and exports the
 * small helpers that build them. Calling an entry's draw function with the context k lays a
 * setting and then adds layers in order: pasta or a bed of sauce, toppings, then garnish. Entries
 * made with pastaOf receive their plated setting from it, while the one written as a plain array
 * lays its own. The only state passed between steps is k, whose scene collects the shapes.
 */
import { slab } from "../../relief/shapes.mjs";
import { mottled, plain } from "../dyes.mjs";
import { citrus } from "../fruit.mjs";
import { grains, oneLeaf, parsley, scatter } from "../leaves.mjs";
import { breaded, meatball, slices } from "../meat.mjs";
import { bakedSquare, noodles, ravioli, shortPasta } from "../pasta.mjs";
import { sauce } from "../sauces.mjs";
import { calamari, shellfish, shrimp } from "../sea.mjs";
import { halfTomato } from "../slices.mjs";
import { ramekin } from "../sweets.mjs";
import { saladHelpers } from "./salads.mjs";
import { lay, middle, plated } from "./settings.mjs";

/** Pasta dishes. */

const { crumbled, shavings } = saladHelpers;

/**
 * Garnishes around the shared centre only; a dish that needs parsley elsewhere has to call parsley
 * itself. The radius comes after the spread, so it would override one held in middle.
 */
export const herbs = (k, count = 40, radius = 80) => parsley(k, { ...middle, radius, count });

/**
 * The x and y arguments are the centre of the sprig, not of a leaf, since each leaf stands 11 away
 * from it. The default y of -4 lifts the sprig slightly off the dish's centre.
 */
export const basil = (k, x = 0, y = -4) => {
  for (const way of [0.3, 2.5, 4.5])
    oneLeaf(k, {
      x: x + 11 * Math.cos(way),
      y: y + 11 * Math.sin(way),
      turn: way,
      kind: "basil",
      long: 21,
      wide: 11,
      wavy: 0.1,
    });
};

/**
 * Puts the setting and the food into one function so a dish only describes its food. The returned
 * order of title, tags and function matters, because the elements have no names.
 */
export const pastaOf = (title, tags, draw, options = {}) => [
  title,
  tags,
  (k) => {
    // Runs at drawing time and before the food. Dishes without options fall back to "trattoria".
    plated(k, options.place ?? "trattoria");
    draw(k);
  },
];

export const pasta = {
  "spaghetti-bolognese": pastaOf("Spaghetti Bolognese", "italian", (k) => {
    noodles(k, { ...middle, radius: 118 });
    // Height 12 and bumps of 5 make this a coarse mound, against 9 and 2.5 for the sauce under the
    // meatballs below. The crumbs after it keep to a radius of 52, inside the sauce's 70.
    sauce(k, { ...middle, radius: 70, high: 12, bumps: 5, color: "#a8351a", other: "#5d2212" });
    crumbled(k, { count: 50, radius: 52, color: "#f8ecc9", size: 3 });
    basil(k);
  }),
  "spaghetti-meatballs": pastaOf("Spaghetti & Meatballs", "italian", (k) => {
    noodles(k, { ...middle, radius: 118 });
    sauce(k, { ...middle, radius: 72, high: 9, bumps: 2.5 });
    for (const [x, y] of [
      [-34, -22],
      [30, -30],
      [38, 26],
      [-12, 36],
      [-2, 0],
    ])
      meatball(k, { x, y, radius: 25 });
    // Comes after the loop so that it coats the meatballs; placed earlier, it would be one more
    // layer beneath them.
    sauce(k, { x: 4, y: 4, radius: 28, high: 4 });
    crumbled(k, { count: 50, radius: 66, color: "#f8ecc9", size: 3 });
    herbs(k);
  }),
  "fettuccine-alfredo": pastaOf("Fettuccine Alfredo", "italian", (k) => {
    noodles(k, {
      ...middle,
      radius: 120,
      thick: 7,
      color: "#f3dfae",
      flat: 0.55,
      count: 74,
      gloss: 0.5,
    });
    herbs(k, 60, 90);
    grains(k, { ...middle, radius: 95, count: 70, colors: ["#20140d"] });
  }),
  "chicken-alfredo": pastaOf("Chicken Alfredo", "italian", (k) => {
    noodles(k, {
      ...middle,
      radius: 120,
      thick: 7,
      color: "#f3dfae",
      flat: 0.55,
      count: 74,
      gloss: 0.5,
    });
    // Goes between the noodles and the herbs, so the parsley is strewn over the chicken as well as
    // the pasta.
    slices(k, {
      ...middle,
      turn: 0.2,
      count: 7,
      long: 46,
      gap: 19,
      middle: "#ebcb9d",
      rim: "#93501f",
    });
    herbs(k, 60, 90);
  }),
  "shrimp-scampi": pastaOf("Shrimp Scampi", "italian seafood", (k) => {
    noodles(k, { ...middle, radius: 116, thick: 3.4, count: 120 });
    scatter(k, { ...middle, radius: 78, count: 11 }, (at) => shrimp(k, { ...at, size: 24 }));
    scatter(k, { ...middle, radius: 90, count: 8 }, (at) => halfTomato(k, { ...at, radius: 11 }));
    citrus(k, { x: 96, y: -74, radius: 26 });
    herbs(k, 90, 95);
  }),
  lasagna: pastaOf("Lasagna Classico", "italian", (k) => {
    sauce(k, { ...middle, radius: 128, wide: 104, high: 4, bumps: 1 });
    bakedSquare(k, { ...middle, long: 98, wide: 76, turn: -0.2 });
    basil(k);
    herbs(k, 40, 120);
  }),
  ravioli: pastaOf("Four Cheese Ravioli", "italian", (k) => {
    ravioli(k, { ...middle, radius: 86, count: 11 });
    // The width of 40 against a radius of 62, with a turn of 0.4, makes a slanted oval that leaves
    // ravioli showing around it.
    sauce(k, { ...middle, radius: 62, wide: 40, high: 5, turn: 0.4 });
    shavings(k, { count: 8, radius: 50 });
    basil(k);
    herbs(k, 40, 100);
  }),
  "baked-ziti": pastaOf("Baked Ziti", "italian", (k) => {
    shortPasta(k, { ...middle, radius: 112, count: 130, sauce: "#c2431f" });
    scatter(k, { ...middle, radius: 80, count: 9 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 28, wide: 22, high: 6, uneven: 0.28, edge: 0.6, bumps: 2, seed: at.x },
        mottled("#f8e7b8", "#d28a34", 12, { gloss: 0.45, share: 0.2 }),
      ),
    );
    basil(k);
  }),
  carbonara: pastaOf("Spaghetti Carbonara", "italian", (k) => {
    noodles(k, { ...middle, radius: 116, color: "#f2d997", gloss: 0.5 });
    // The seed follows each piece's x, which keeps the 34 pieces from sharing one seed and so one
    // outline.
    scatter(k, { ...middle, radius: 82, count: 34 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 9, wide: 6, high: 6, uneven: 0.25, seed: at.x },
        mottled("#a63c26", "#e9b08a", 5, { gloss: 0.5 }),
      ),
    );
    crumbled(k, { count: 60, radius: 80, color: "#fbf2d6", size: 3 });
    grains(k, { ...middle, radius: 90, count: 90, colors: ["#20140d"] });
  }),
  "linguine-clams": pastaOf(
    "Linguine with Clams",
    "italian seafood",
    (k) => {
      noodles(k, { ...middle, radius: 116, thick: 3.8, count: 105 });
      // Names the clam kind explicitly; the seafood linguine leaves the kind to shellfish.
      scatter(k, { ...middle, radius: 92, count: 12 }, (at) =>
        shellfish(k, { ...at, kind: "clam", size: 26 }),
      );
      herbs(k, 100, 100);
    },
    { place: "coast" },
  ),
  "pesto-pasta": pastaOf("Pesto Pasta", "italian", (k) => {
    shortPasta(k, { ...middle, radius: 112, count: 130, color: "#d9cf86", sauce: "#5f8f2e" });
    shavings(k, { count: 12, radius: 85 });
    scatter(k, { ...middle, radius: 85, count: 20 }, (at) =>
      slab(k.scene, at, { long: 5, wide: 3.5, high: 4, uneven: 0.1 }, plain("#ecd7a4", 0.2)),
    );
    basil(k);
  }),
  "seafood-linguine": pastaOf(
    "Seafood Linguine",
    "italian seafood fine-dining",
    (k) => {
      noodles(k, { ...middle, radius: 116, thick: 3.8, color: "#edbd72" });
      sauce(k, { ...middle, radius: 70, high: 5, color: "#c9502a" });
      // The three kinds of seafood are scattered by separate calls over almost the same area, so
      // their spots are not coordinated and pieces of different kinds may overlap.
      scatter(k, { ...middle, radius: 85, count: 8 }, (at) => shellfish(k, { ...at, size: 28 }));
      scatter(k, { ...middle, radius: 80, count: 8 }, (at) => shrimp(k, at));
      scatter(k, { ...middle, radius: 80, count: 5 }, (at) => calamari(k, { ...at, radius: 17 }));
      herbs(k, 80, 100);
    },
    { place: "coast" },
  ),
  gnocchi: pastaOf("Gnocchi al Pomodoro", "italian", (k) => {
    // Spreads a bed of sauce wider than the gnocchi, 112 against 100, so that a red edge shows.
    // The gnocchi also receive a sauce colour of their own.
    sauce(k, { ...middle, radius: 112, high: 5, bumps: 1 });
    shortPasta(k, {
      ...middle,
      radius: 100,
      count: 74,
      kind: "gnocchi",
      color: "#f2dba6",
      sauce: "#c2431f",
    });
    shavings(k, { count: 9, radius: 60 });
    basil(k);
  }),
  "mac-and-cheese": [
    "Mac & Cheese",
    "children grill",
    (k) => {
      // Nothing has been laid yet at this point, since this entry does not go through pastaOf.
      lay(k, "grill");
      ramekin(k, {
        radius: 168,
        color: "#2c2a28",
        fill: "#f0ad32",
        spots: "#c97a1c",
        level: 24,
        gloss: 0.3,
      });
      // Must follow the ramekin that holds it. The radii step down from 168 for the dish to 132
      // for the pasta, 118 for the crumbs and 70 for the herbs, which keeps each layer inside the
      // one before.
      k.scene.within({ x: 0, y: 0 }, () =>
        shortPasta(k, {
          ...middle,
          radius: 132,
          count: 230,
          kind: "macaroni",
          color: "#f3b73c",
          sauce: "#ee9a20",
        }),
      );
      scatter(k, { ...middle, radius: 118, count: 90 }, (at) =>
        slab(k.scene, at, { long: 4, wide: 3, high: 4, uneven: 0.3 }, plain("#c98a3a", 0.1)),
      );
      herbs(k, 24, 70);
    },
  ],
  "eggplant-parmigiana": pastaOf("Eggplant Parmigiana", "italian", (k) => {
    for (const [x, y] of [
      [-62, -22],
      [4, 26],
      [58, -30],
    ]) {
      // The three layers share x and y, so adding a slice takes only one more pair in the list
      // above.
      breaded(k, { x, y, long: 56, wide: 48, high: 16, color: "#b9742e" });
      sauce(k, { x, y, radius: 44, wide: 36, high: 6 });
      sauce(k, {
        x,
        y,
        radius: 33,
        wide: 27,
        high: 5,
        color: "#f8e9c0",
        other: "#d79a4a",
        bumps: 1,
      });
    }
    noodles(k, { x: -46, y: 92, radius: 42, count: 34, thick: 3.4 });
    // Moves the sprig from the centre to (8, 24), next to the slice at (4, 26).
    basil(k, 8, 24);
  }),
  "chicken-parmigiana": pastaOf("Chicken Parmigiana", "italian", (k) => {
    noodles(k, { x: 84, y: 36, radius: 64, count: 60, thick: 3.6 });
    sauce(k, { x: 88, y: 38, radius: 30 });
    breaded(k, { x: -40, y: -16, turn: -0.5, long: 104, wide: 64, high: 20 });
    sauce(k, { x: -40, y: -16, turn: -0.5, radius: 78, wide: 42, high: 6 });
    // Keeps the cutlet's turn but sits 2 higher than the red sauce and is 16 smaller in radius and
    // 8 in width, so red shows around the cheese.
    sauce(k, {
      x: -40,
      y: -18,
      turn: -0.5,
      radius: 62,
      wide: 34,
      high: 6,
      color: "#f8e9c0",
      other: "#d08a36",
      bumps: 1.5,
    });
    basil(k, -40, -18);
    herbs(k, 30, 110);
  }),
};
