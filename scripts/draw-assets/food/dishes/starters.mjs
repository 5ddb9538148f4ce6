/*
 * Builds the starters as arrays of title, tags and draw function. Some go through pastaOf and
 * describe only their food; the others are written out in full and prepare their own setting
 * first, through shared for a board or through lay for a table. Several shapes are not borrowed
 * from a helper but given to the scene as a height function, which answers with a height for each
 * point and with -1 outside the shape. Rows and rings come from loops over an index, so spacing
 * and count have to be changed together.
 */
import { slab, slice } from "../../relief/shapes.mjs";
import { stick, toast } from "../bread.mjs";
import { mottled, plain } from "../dyes.mjs";
import { citrus } from "../fruit.mjs";
import { grains, oneLeaf, parsley, scatter } from "../leaves.mjs";
import { breaded, meatball } from "../meat.mjs";
import { dip, sauce } from "../sauces.mjs";
import { calamari } from "../sea.mjs";
import { olive } from "../slices.mjs";
import { ramekin } from "../sweets.mjs";
import { napkin, plate } from "../tableware.mjs";
import { mushroom } from "../vegetables.mjs";
import { basil, herbs, pastaOf } from "./pasta.mjs";
import { boarded, lay, middle, servedOn } from "./settings.mjs";

/** Italian starters. */

export const shared = (k, place = "trattoria") => {
  // boarded draws the board for a picture of its own; on a laid table it takes a plate instead,
  // and for a box neither. The wood is walnut on the "trattoria" table and oak on any other, as
  // for the cheese board's "cellar".
  boarded(k, place, { wood: place === "trattoria" ? "walnut" : "oak" });
};

/**
 * An entry written out as an array has to lay its table and ware before any food, because nothing
 * else does it for that dish.
 */
export const starters = {
  calamari: pastaOf("Calamari", "italian seafood", (k) => {
    dip(k, { x: 92, y: -74 });
    // The radius after the spread replaces whatever `at` holds, and is drawn anew per ring, around
    // 20 with a spread of 4.
    scatter(k, { x: -16, y: 14, radius: 100, count: 44 }, (at) =>
      calamari(k, { ...at, radius: k.chance.around(20, 4) }),
    );
    citrus(k, { x: -112, y: -74, radius: 27 });
    citrus(k, { x: -88, y: -96, radius: 27 });
    herbs(k, 40, 100);
  }),
  "mozzarella-sticks": pastaOf("Fried Mozzarella", "italian grill", (k) => {
    dip(k, { x: 84, y: -66, radius: 48 });
    // The sticks run in a slanting row from (-70, -30) to (50, 72). Odd ones drop by 6 more, so
    // index 1 lies at y -7 and not -13, which breaks the straight line.
    for (let index = 0; index < 7; index++)
      breaded(k, {
        x: -70 + index * 20,
        y: -30 + index * 17 + (index % 2) * 6,
        turn: -0.75,
        long: 52,
        wide: 18,
        high: 18,
      });
    herbs(k, 30, 100);
  }),
  "stuffed-mushrooms": pastaOf("Stuffed Mushrooms", "italian steakhouse", (k) => {
    for (let index = 0; index < 8; index++) {
      // 0.898 is about a seventh of a full turn, so indexes 0 to 6 fill a ring of radius 84 and
      // index 7 goes to the middle. With another count, both this step and the 7 below must
      // change.
      const way = index * 0.898;
      const at = index === 7 ? middle : { x: 84 * Math.cos(way), y: 84 * Math.sin(way) };
      mushroom(k, { ...at, size: 36, color: "#a87a50" });
      // The filling uses the same `at` as its mushroom, and the index as seed, so the eight
      // fillings get different seeds.
      slab(
        k.scene,
        at,
        { long: 25, high: 9, uneven: 0.15, edge: 0.7, bumps: 3, seed: index },
        mottled("#e9bd62", "#a3601f", 8, { gloss: 0.35 }),
      );
    }
    herbs(k, 50, 110);
  }),
  bruschetta: [
    "Bruschetta",
    "italian",
    (k) => {
      shared(k);
      for (let index = 0; index < 5; index++) {
        // The five toasts stand 69 apart, from x -138 to 138, and alternate between y -24 and 24.
        // Topping and parsley reuse this point, so they move with their bread.
        const at = { x: -138 + index * 69, y: index % 2 ? 24 : -24 };
        toast(k, { ...at, turn: 1.35, long: 66, wide: 32 });
        // The scatter is round but the toast is narrow and stands almost upright, so x is drawn in
        // toward its centre: a spot 30 to the side ends up 18.6 away. y stays as it was.
        scatter(k, { ...at, radius: 34, count: 26, flat: 1.4 }, (spot) =>
          slab(
            k.scene,
            { ...spot, x: at.x + (spot.x - at.x) * 0.62 },
            { long: 8, wide: 7, high: 8, uneven: 0.12, edge: 0.6 },
            plain(k.chance.pick(["#cf3322", "#cf3322", "#e2553a"]), 0.6),
          ),
        );
        parsley(k, { ...at, radius: 24, count: 14, size: 6 });
      }
    },
  ],
  "garlic-breadsticks": [
    "Garlic Breadsticks",
    "italian",
    (k) => {
      lay(k, "trattoria", { fork: false });
      // Three cases meet here: a laid table gets a plate, a box gets nothing because servedOn
      // skips "food", and a picture of its own gets the cloth and the dip.
      if (k.serving !== "table") servedOn(k, plate);
      else {
        napkin(k, {
          x: -20,
          y: 10,
          turn: 0.2,
          long: 220,
          wide: 136,
          color: "#f6f2ea",
          stripe: "#a2402a",
        });
        dip(k, { x: 168, y: -96, radius: 52 });
      }
      // From (-80, -14) to (75, 41), each stick turns 0.05 less than the one before, from 1.25
      // down to 1, which fans the row out slightly.
      for (let index = 0; index < 6; index++)
        stick(k, {
          x: -80 + index * 31,
          y: -14 + index * 11,
          turn: 1.25 - index * 0.05,
          long: 104,
          radius: 22,
          gloss: 0.6,
        });
      // Centred near the middle of the row of sticks at about (-2.5, 13.5), not on the table's
      // middle; the salt uses the same point.
      parsley(k, { x: -4, y: 16, radius: 110, count: 110, size: 3 });
      grains(k, { x: -4, y: 16, radius: 105, count: 90, colors: ["#ffffff"] });
    },
  ],
  meatballs: pastaOf("Meatballs al Forno", "italian children", (k) => {
    sauce(k, { ...middle, radius: 112, high: 6 });
    for (const [x, y] of [
      [-52, -40],
      [10, -56],
      [62, -22],
      [-60, 24],
      [0, 4],
      [54, 42],
      [-10, 62],
    ])
      meatball(k, { x, y, radius: 31 });
    scatter(k, { ...middle, radius: 74, count: 6 }, (at) =>
      sauce(k, { ...at, radius: 21, high: 4, color: "#f8e9c0", other: "#dba45a" }),
    );
    basil(k);
  }),
  "spinach-artichoke-dip": [
    "Spinach & Artichoke Dip",
    "grill italian",
    (k) => {
      lay(k, "grill", { fork: false });
      plate(k, {});
      // Fourteen steps of 0.449 make 6.286, one full turn, so the toasts close a ring at 138,
      // outside the dish of radius 92 that follows.
      for (let index = 0; index < 14; index++)
        toast(k, {
          x: 138 * Math.cos(index * 0.449),
          y: 138 * Math.sin(index * 0.449),
          turn: index * 0.449,
          long: 34,
          wide: 25,
        });
      ramekin(k, {
        radius: 92,
        color: "#2c2a28",
        fill: "#dfd39c",
        spots: "#6f8a3c",
        level: 30,
        gloss: 0.3,
      });
      // Leaves within 70 and cheese within 64 stay inside the ramekin's 92.
      scatter(k, { ...middle, radius: 70, count: 26 }, (at) =>
        oneLeaf(k, { ...at, kind: "spinach", long: 13, wide: 7, high: 2 }),
      );
      scatter(k, { ...middle, radius: 64, count: 12 }, (at) =>
        sauce(k, { ...at, radius: 15, high: 3, color: "#f6e8bd", other: "#d9a04a" }),
      );
    },
  ],
  "cheese-board": [
    "Cheese Board",
    "fine-dining italian",
    (k) => {
      shared(k, "cellar");
      // A wedge is a flat triangle 34 high, with its tip at u 62. Its half width is (62 - u) *
      // 0.36: about 44.6 at the back, 22.3 in the middle and 0 at the tip. The back corners lie
      // about 76.4 from the centre, so a longer wedge needs a `reach` above 80.
      const wedge = (x, y, turn, color, other) =>
        k.scene.put(
          { x, y, turn, reach: 80 },
          (u, v) => (u < -62 || u > 62 || Math.abs(v) > (62 - u) * 0.36 ? -1 : 34),
          mottled(color, other, 11, { gloss: 0.25, share: 0.2 }),
        );
      wedge(-150, -66, 0.2, "#f2c14e", "#d99a2a");
      wedge(-30, -72, 2.9, "#f6ecd0", "#9fb0b4");
      slice(k.scene, { x: 104, y: -64 }, 56, 30, mottled("#fbf6ea", "#efe2c4", 16, { gloss: 0.1 }));
      // The slices have a radius of 25 but stand only 22 apart, so they overlap in a row from x
      // -180 to -48, with every second one 9 lower.
      for (let index = 0; index < 7; index++)
        slice(
          k.scene,
          { x: -180 + index * 22, y: 60 + (index % 2) * 9 },
          25,
          4,
          mottled("#a63a2a", "#e7b59a", 5, { gloss: 0.45 }),
        );
      for (let index = 0; index < 5; index++)
        toast(k, { x: 20 + index * 27, y: 66, turn: 1.5, long: 40, wide: 21 });
      scatter(k, { x: 186, y: 54, radius: 40, count: 17 }, (at) =>
        slab(k.scene, at, { long: 11, high: 15, uneven: 0.03, edge: 0.98 }, plain("#5a2742", 0.5)),
      );
      scatter(k, { x: -30, y: 8, radius: 26, count: 12 }, (at) =>
        olive(k, { ...at, color: "#6f7a2e", radius: 9 }),
      );
    },
  ],
  "bread-basket": [
    "Bread Basket",
    "italian fine-dining",
    (k) => {
      lay(k, "trattoria", { fork: false });
      const weave = mottled("#b98a52", "#7a5228", 9, { gloss: 0.1 });
      k.scene.put(
        { x: 0, y: 0, reach: 190 },
        (u, v) => {
          // `far` is 1 on the basket's outline, an oval reaching about 181 along u and 144 along
          // v, which fits within the `reach` of 190.
          const far = Math.hypot(u / 1.08, v / 0.86) / 168;
          // The rim beyond 0.84 stands at 34 and the floor at 8. The weave adds at most 4 either
          // way, so the floor stays between 4 and 12 and is not mistaken for the -1 of the
          // outside. The 50 has to be a whole number, or the pattern would jump where atan2 wraps
          // from pi to -pi.
          return far > 1
            ? -1
            : (far > 0.84 ? 34 : 8) + 4 * Math.sin(Math.atan2(v, u) * 50) * Math.sin(far * 60);
        },
        weave,
      );
      napkin(k, { x: 0, y: 0, turn: 0.3, long: 128, wide: 104, color: "#f8f4ec" });
      for (let index = 0; index < 5; index++)
        stick(k, { x: -70 + index * 34, y: -30 + index * 9, turn: 1.2, long: 78, radius: 22 });
      // The toasts take the same x values as the sticks but climb by 8 a step, from y 64 to 32,
      // while the sticks sink from -30 to 6, so the two rows draw together toward the right.
      for (let index = 0; index < 5; index++)
        toast(k, { x: -70 + index * 34, y: 64 - index * 8, turn: 1.3, long: 40, wide: 27 });
    },
  ],
};
