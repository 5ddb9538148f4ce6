/*
 * Builds two tables, fish mains and shellfish starters, whose entries hold a title, a
 * space-separated string of tags and a drawing function. Many entries come from platedOf, which
 * lays the plate before running the dish's own callback; dishes in a pan, on ice or on a special
 * plate write out the entry and call lay and the vessel themselves. The callbacks then place the
 * parts at fixed offsets from the middle, in rings computed from an index, or through scatter. The
 * small helpers herbs and lemons finish many of the dishes.
 */
import { ball, slab } from "../../relief/shapes.mjs";
import { mottled, plain } from "../dyes.mjs";
import { citrus } from "../fruit.mjs";
import { grains, oneLeaf, parsley, scatter } from "../leaves.mjs";
import { breaded, slices } from "../meat.mjs";
import { fries, rice } from "../potatoes.mjs";
import { dip, drizzle, sauce } from "../sauces.mjs";
import {
  cake,
  crabLegs,
  fillet,
  lobster,
  lobsterTail,
  scallop,
  shellfish,
  shrimp,
} from "../sea.mjs";
import { avocado } from "../slices.mjs";
import { cream, dots } from "../sweets.mjs";
import { bowl, pan, plate, pool } from "../tableware.mjs";
import { asparagus, beans, broccoli, corn } from "../vegetables.mjs";
import { lay, middle, plated } from "./settings.mjs";

/**
 * The arguments are positional, so moving the herbs off the middle means giving count and radius
 * too, as the grilled salmon does to centre them on its fillet.
 */
const herbs = (k, count = 50, radius = 100, at = middle) => parsley(k, { ...at, radius, count });
/**
 * Takes any number of x, y pairs and draws one citrus of radius 26 for each; with no pairs it
 * draws nothing.
 */
const lemons = (k, ...places) => {
  for (const [x, y] of places) citrus(k, { x, y, radius: 26 });
};
/**
 * Returns the entry without drawing; plate and food are drawn when its third item runs. The place
 * comes last because it has a default: the entries that pass cellar override coast.
 */
const platedOf = (title, tags, draw, place = "coast") => [
  title,
  tags,
  (k) => {
    plated(k, place);
    draw(k);
  },
];
/** Crushed ice, on which shellfish is served. */
const ice = (k, radius, inner) =>
  scatter(
    k,
    { ...middle, radius, count: 260 },
    (at) =>
      Math.hypot(at.x, at.y) > inner &&
      slab(
        k.scene,
        at,
        { long: 11, wide: 8, high: 9, uneven: 0.25, edge: 0.3, seed: at.x },
        plain("#e9f1f4", 1),
      ),
  );

export const fish = {
  "grilled-salmon": platedOf("Grilled Salmon", "seafood grill steakhouse", (k) => {
    rice(k, { x: -76, y: 50, radius: 58, mixed: ["#e8873a"] });
    fillet(k, { x: 24, y: -20, long: 108, wide: 50, marks: true });
    asparagus(k, { x: 44, y: 80, count: 6, turn: -0.2 });
    lemons(k, [-84, -64]);
    herbs(k, 50, 80, { x: 24, y: -20 });
  }),
  "blackened-fish": platedOf("Blackened Catfish", "seafood island grill", (k) => {
    // Gives its own colour, pale and crust and no marks, where the salmon relies on fillet's
    // colours and asks for marks.
    fillet(k, {
      x: 14,
      y: -24,
      long: 112,
      wide: 46,
      color: "#7a3d1e",
      pale: "#9a5a30",
      crust: "#22110a",
    });
    rice(k, { x: -66, y: 66, radius: 52, mixed: ["#5a2a22"] });
    beans(k, { x: 62, y: 74, turn: -0.2 });
    lemons(k, [-98, -56]);
    herbs(k);
  }),
  "lobster-tail": platedOf(
    "Maine Lobster Tails",
    "seafood fine-dining steakhouse",
    (k) => {
      lobsterTail(k, { x: 0, y: -38, turn: 0.1, long: 106, wide: 42 });
      lobsterTail(k, { x: 4, y: 50, turn: 0.1, long: 106, wide: 42 });
      dip(k, { x: -118, y: -86, radius: 32, color: "#f3c83f", other: "#e9b52c" });
      lemons(k, [116, -92]);
      herbs(k, 60);
    },
    "cellar",
  ),
  "steamed-lobster": platedOf("Steamed Lobster", "seafood fine-dining", (k) => {
    lobster(k, { x: 26, y: -10, turn: 0.12, size: 1.02 });
    lemons(k, [-46, 116], [-16, 126]);
    dip(k, { x: 76, y: 106, radius: 33, color: "#f3c83f", other: "#e9b52c" });
    herbs(k, 30, 130);
  }),
  "crab-legs": platedOf("Snow Crab Legs", "seafood", (k) => {
    crabLegs(k, { x: 0, y: -14, turn: -0.1, count: 6, long: 132 });
    corn(k, { x: -76, y: 92, turn: 0.25, long: 62 });
    dip(k, { x: 62, y: 104, radius: 36, color: "#f3c83f", other: "#e9b52c" });
    herbs(k, 50, 120);
  }),
  "grilled-shrimp": platedOf("Grilled Shrimp", "seafood grill island", (k) => {
    rice(k, { x: -6, y: 6, radius: 84, count: 800 });
    // Uses the same radius of 84 as the rice, though their centres differ by 6 in x and y, so the
    // shrimp stay about over the bed.
    scatter(k, { x: 0, y: 0, radius: 84, count: 14 }, (at) =>
      shrimp(k, { ...at, size: 29, color: "#e87d42" }),
    );
    lemons(k, [110, -70], [104, -38]);
    herbs(k, 80);
  }),
  "fried-shrimp": platedOf("Crispy Shrimp", "seafood children grill", (k) => {
    scatter(k, { x: -44, y: 4, radius: 74, count: 15 }, (at) =>
      shrimp(k, { ...at, size: 27, color: "#c98a30", pale: "#e7b658" }),
    );
    fries(k, { x: 82, y: 40, radius: 48, count: 44 });
    dip(k, { x: 76, y: -72, radius: 38, color: "#c9321c", other: "#a32212" });
    lemons(k, [4, -116]);
  }),
  "fish-and-chips": platedOf("Fish & Chips", "seafood grill", (k) => {
    // The fries are drawn first, over a wide radius of 92, and the two breaded pieces follow
    // across them.
    fries(k, { x: 20, y: 44, radius: 92, count: 100, long: 46, spread: 0.9 });
    breaded(k, { x: -26, y: -46, turn: -0.2, long: 114, wide: 36, high: 24, color: "#dca043" });
    breaded(k, { x: -6, y: 6, turn: -0.1, long: 112, wide: 35, high: 24, color: "#dca043" });
    dip(k, { x: 110, y: -70, radius: 34, color: "#f5f2e2", other: "#dfe3c4" });
    lemons(k, [-112, 74]);
  }),
  "seared-scallops": platedOf(
    "Seared Scallops",
    "seafood fine-dining",
    (k) => {
      sauce(k, {
        ...middle,
        radius: 104,
        wide: 66,
        high: 4,
        color: "#f0d9a0",
        other: "#e5c27c",
        bumps: 0.4,
        turn: -0.2,
      });
      // Six scallops in a zigzag: x goes from -78 to 77 in steps of 31, while y is -20 for even
      // indexes and 22 for odd ones. The sauce drawn before them lies under the whole row.
      for (let index = 0; index < 6; index++)
        scallop(k, { x: -78 + index * 31, y: index % 2 ? 22 : -20, radius: 30 });
      scatter(k, { ...middle, radius: 92, count: 10 }, (at) =>
        oneLeaf(k, { ...at, kind: "arugula", long: 17, wide: 6 }),
      );
      dots(k, { radius: 132, from: 2.4, color: "#7d9a3a" });
    },
    "cellar",
  ),
  "seared-tuna": platedOf(
    "Seared Ahi Tuna",
    "seafood island fine-dining",
    (k) => {
      slices(k, {
        x: -6,
        y: -14,
        turn: 0.15,
        count: 9,
        long: 56,
        gap: 21,
        middle: "#b83a48",
        rim: "#4a2a1c",
      });
      avocado(k, { x: -74, y: 78, turn: 0.2, long: 32 });
      dip(k, { x: 84, y: 84, radius: 34, color: "#3a1d10", other: "#24110a" });
      // Centred on the same -6, -14 as the slices, so the two-coloured grains fall on the fish and
      // not on the middle of the plate. If the slices move, this has to move with them.
      grains(k, { x: -6, y: -14, radius: 92, count: 110, colors: ["#f2e4c4", "#1d130e"] });
      dots(k, { radius: 132, from: 3.6, color: "#e8873a" });
    },
    "cellar",
  ),
  "steamed-mussels": [
    "Steamed Mussels",
    "seafood fine-dining italian",
    (k) => {
      // Written out instead of using platedOf, because the dish is served in a pan with a spoon.
      // The order is setting, pan, broth, then shells.
      lay(k, "coast", { spoon: true });
      pan(k, { long: 172, wide: 158, color: "#2b2a2c" });
      pool(k, { radius: 140, level: 17, gloss: 0.3 }, mottled("#e6c07a", "#d79a44", 20));
      scatter(k, { ...middle, radius: 112, count: 36 }, (at) => shellfish(k, { ...at, size: 34 }));
      lemons(k, [-62, -70], [80, 40]);
      herbs(k, 100, 120);
    },
  ],
  "seafood-paella": [
    "Seafood Paella",
    "seafood island",
    (k) => {
      lay(k, "coast");
      pan(k, { long: 186, wide: 178, color: "#3a3532" });
      // The radius of 154 keeps the rice inside the pan's 186 by 178, and the later scatters stop
      // at 118 to 120, so a border of plain rice remains for the citrus.
      rice(k, {
        ...middle,
        radius: 154,
        count: 2100,
        color: "#efb53c",
        mixed: ["#d9541f", "#6f9a35"],
        high: 16,
      });
      scatter(k, { ...middle, radius: 118, count: 11 }, (at) => shrimp(k, { ...at, size: 27 }));
      scatter(k, { ...middle, radius: 118, count: 11 }, (at) => shellfish(k, { ...at, size: 30 }));
      scatter(k, { ...middle, radius: 120, count: 28 }, (at) =>
        ball(k.scene, at, 5, plain("#6f9a35", 0.5)),
      );
      // Six halves on a slight ellipse, 128 by 122, one every 1.047, about 60 degrees. The extra
      // 1.57 in turn is a quarter turn from the ring angle. Index 1 lands near 64, 106 with a turn
      // of 2.617.
      for (let index = 0; index < 6; index++)
        citrus(k, {
          x: 128 * Math.cos(index * 1.047),
          y: 122 * Math.sin(index * 1.047),
          radius: 24,
          half: true,
          turn: index * 1.047 + 1.57,
        });
      herbs(k, 60, 120);
    },
  ],
  "mahi-mahi": platedOf("Macadamia Mahi-Mahi", "island seafood", (k) => {
    rice(k, { x: -70, y: 54, radius: 58 });
    fillet(k, {
      x: 18,
      y: -18,
      long: 104,
      wide: 50,
      color: "#f0dcba",
      pale: "#fbf3e0",
      crust: "#b9742e",
    });
    // Centred close to the fillet's 18, -18, so the pieces fall on it. Yellow stands twice among
    // the four colours and so holds half of the places pick can choose.
    scatter(k, { x: 24, y: -22, radius: 52, count: 50 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 9, wide: 8, high: 8, uneven: 0.12 },
        plain(k.chance.pick(["#f2b32e", "#f2b32e", "#cf3a2a", "#7a9a35"]), 0.6),
      ),
    );
    citrus(k, { x: 96, y: 76, kind: "lime", radius: 25 });
    broccoli(k, { x: 30, y: 92 });
  }),
};

export const shellfishStarters = {
  "shrimp-cocktail": [
    "Shrimp Cocktail",
    "seafood steakhouse fine-dining",
    (k) => {
      lay(k, "cellar");
      bowl(k, { radius: 172, deep: 22, color: "#dfe7ea" });
      // Ice skips spots at or within its inner distance, so 54 leaves a hole for the dip of radius
      // 48, and its count of 260 is spots tried, not pieces drawn. With 54, a spot at 30, 40 is 50
      // away and gets no ice. The distance is measured from 0, 0, so the hole does not follow if
      // the scatter is moved.
      ice(k, 140, 54);
      dip(k, { x: 0, y: 0, radius: 48, color: "#b8241a", other: "#8a1610" });
      // Nine steps of 0.698 make 6.282, nearly a full turn, so the ring closes evenly. At 94 the
      // shrimp lie on the ice, between 54 and 140. The constant 2.6 holds each one at the same
      // angle to its direction from the middle; another count needs another step.
      for (let index = 0; index < 9; index++)
        shrimp(k, {
          x: 94 * Math.cos(index * 0.698),
          y: 94 * Math.sin(index * 0.698),
          turn: index * 0.698 + 2.6,
          size: 32,
        });
      lemons(k, [104, -104]);
    },
  ],
  oysters: [
    "Oysters on the Half Shell",
    "seafood fine-dining",
    (k) => {
      lay(k, "cellar");
      plate(k, { radius: 190, color: "#c9cfd2" });
      ice(k, 158, 52);
      // Eight steps of 0.785, about 45 degrees each, on a ring at 108, which falls in the ice
      // between 52 and 158.
      for (let index = 0; index < 8; index++)
        shellfish(k, {
          x: 108 * Math.cos(index * 0.785),
          y: 108 * Math.sin(index * 0.785),
          turn: index * 0.785,
          kind: "oyster",
          size: 46,
        });
      // At x -24 with a radius of 27 the dip reaches -51, just within the hole of 52 left in the
      // ice. The lemon shares that hole on the other side.
      dip(k, { x: -24, y: 0, radius: 27, color: "#b8241a", other: "#8a1610" });
      lemons(k, [26, 8]);
    },
  ],
  "crab-cakes": platedOf("Crab Cakes", "seafood steakhouse", (k) => {
    for (const [x, y] of [
      [-48, -28],
      [44, -20],
      [0, 48],
    ]) {
      // Cake and cream share x and y in one pass, so the cream stays centred on its cake when a
      // position changes.
      cake(k, { x, y, radius: 46 });
      cream(k, { x, y, radius: 15, high: 9, color: "#f4dfa4" });
    }
    scatter(k, { x: 0, y: 4, radius: 24, count: 9 }, (at) =>
      oneLeaf(k, { ...at, kind: "arugula", long: 20, wide: 7 }),
    );
    lemons(k, [108, 62]);
    dots(k, { radius: 128, from: 3, color: "#e8873a" });
  }),
  "coconut-shrimp": platedOf("Coconut Shrimp", "island seafood", (k) => {
    // The inner scatter is centred on the outer spot, so flakes land around each shrimp: 13 shrimp
    // with 12 flakes apiece ask for 156. Its radius and count follow the spread so that they
    // replace any the spot carries.
    scatter(k, { x: -16, y: 6, radius: 78, count: 13 }, (at) => {
      shrimp(k, { ...at, size: 31, color: "#cf8f38", pale: "#efc878" });
      scatter(k, { ...at, radius: 22, count: 12 }, (spot) =>
        slab(k.scene, spot, { long: 5, wide: 1.8, high: 2, uneven: 0.1 }, plain("#fbf4e2", 0.1)),
      );
    });
    dip(k, { x: 104, y: -72, radius: 38, color: "#e8862a", other: "#cf6a1a" });
    citrus(k, { x: -116, y: -74, kind: "lime", radius: 24 });
  }),
  "tuna-tartare": platedOf(
    "Tuna Tartare",
    "island fine-dining seafood",
    (k) => {
      scatter(k, { ...middle, radius: 58, count: 130 }, (at) =>
        slab(
          k.scene,
          at,
          { long: 9, wide: 8, high: 10, uneven: 0.12, edge: 0.5 },
          mottled("#b8323f", "#d9626a", 8, { gloss: 0.7 }),
        ),
      );
      avocado(k, { x: -22, y: 0, turn: 0.1, long: 30, count: 5 });
      grains(k, { ...middle, radius: 60, count: 80, colors: ["#f2e4c4", "#1d130e"] });
      // Five pieces in an arc at 106 from the middle. Taking 1 off the angle centres it on the x
      // axis: the angles run from -1 to 1 in steps of 0.5, index 0 sits near 57, -89 and index 2
      // at 106, 0. The drizzle below takes the opposite side, at x -96.
      for (let index = 0; index < 5; index++)
        slab(
          k.scene,
          {
            x: 106 * Math.cos(index * 0.5 - 1),
            y: 106 * Math.sin(index * 0.5 - 1),
            turn: index * 0.5,
          },
          { long: 30, wide: 22, high: 6, uneven: 0.15, edge: 0.3, bumps: 2, seed: index },
          mottled("#e3b04e", "#b87a26", 8),
        );
      drizzle(k, { x: -96, y: 0, turn: 1.57, long: 62, wide: 14, lines: 7, thick: 2 });
    },
    "cellar",
  ),
};
