/*
 * Builds the side dishes as arrays of title, tags and draw function, in two ways. Loose food goes
 * through heaped, which lays a table, puts down a bowl and then runs the drawing; single pieces go
 * through platedOf, which puts them on a plate. In both, the tableware comes first and the food
 * drawing then works on the same kitchen, placing things around the middle. Within a drawing the
 * main food usually comes first and seasoning or garnish after it.
 */
import { brick, slab } from "../../relief/shapes.mjs";
import { croutons } from "../bread.mjs";
import { mottled, plain } from "../dyes.mjs";
import { citrus } from "../fruit.mjs";
import { grains, oneLeaf, salad, scatter } from "../leaves.mjs";
import { bakedPotato, fries, mash, rice } from "../potatoes.mjs";
import { sauce } from "../sauces.mjs";
import { halfTomato, onionRing } from "../slices.mjs";
import { bowl, pool } from "../tableware.mjs";
import { asparagus, beans, broccoli, corn } from "../vegetables.mjs";
import { herbs, lay, middle, platedOf } from "./settings.mjs";

/** Side dishes. */

const heaped = (title, tags, draw, options = {}) => [
  title,
  tags,
  (k) => {
    // lay returns at once unless `serving` is "table", while the bowl below is drawn for every
    // serving, so a heaped side keeps its bowl on a laid table and in a box too.
    lay(k, options.place ?? "grill");
    // Food should stay well inside this radius of 168; the heaps below spread to between 90 and
    // 146. A dish without its own colour gets the pale bowl.
    bowl(k, { radius: 168, deep: 28, color: options.color ?? "#f5f1ea" });
    draw(k);
  },
];

/**
 * The keys name the dishes. heaped takes an options object last, with `place` and `color`, whereas
 * the last argument of platedOf is the place itself, as a string.
 */
export const sides = {
  "french-fries": heaped(
    "French Fries",
    "grill steakhouse children seafood",
    (k) => {
      fries(k, { ...middle, radius: 112, count: 190, long: 48, spread: 1.5, flat: 1 });
      // The salt spreads to 105, a little less than the fries' 112, which keeps it on the heap and
      // off the bare bowl.
      grains(k, { ...middle, radius: 105, count: 110, colors: ["#ffffff"], size: 1.2 });
    },
    { color: "#2c2a28" },
  ),
  "baked-potato": platedOf("Loaded Baked Potato", "steakhouse grill", (k) =>
    bakedPotato(k, { ...middle, long: 122, wide: 80 }),
  ),
  "mashed-potatoes": heaped("Mashed Potatoes", "steakhouse grill", (k) => {
    mash(k, { ...middle, radius: 132, high: 32 });
    // herbs takes the count before the radius: 70 bits within 110. With no fourth argument they
    // centre on the middle.
    herbs(k, 70, 110);
    grains(k, { ...middle, radius: 110, count: 60, colors: ["#20140d"] });
  }),
  "steamed-broccoli": heaped("Steamed Broccoli", "italian steakhouse children", (k) =>
    scatter(k, { ...middle, radius: 92, count: 15 }, (at) => broccoli(k, { ...at, size: 1.2 })),
  ),
  asparagus: platedOf("Grilled Asparagus", "steakhouse fine-dining", (k) => {
    asparagus(k, { ...middle, count: 13, long: 118, turn: -0.3 });
    citrus(k, { x: 92, y: 82, radius: 26 });
    grains(k, { ...middle, radius: 90, count: 80 });
  }),
  "corn-on-the-cob": platedOf("Corn on the Cob", "grill island seafood", (k) => {
    // `side` places the three cobs in a slanted row: (-12, -60), (0, 0) and (12, 60).
    for (const side of [-1, 0, 1])
      corn(k, { x: side * 12, y: side * 60, turn: -0.2, long: 112, wide: 29 });
    // A second loop, so that the butter is drawn after all three cobs. It repeats their y values,
    // and x runs from -30 to 30, which puts one piece on each cob but not at the same spot along
    // it.
    for (const side of [-1, 0, 1])
      brick(
        k.scene,
        { x: side * 30, y: side * 60, turn: 0.4 },
        { long: 12, wide: 10, high: 9, edge: 4 },
        plain("#f8df85", 0.7),
      );
    herbs(k, 80, 110);
  }),
  coleslaw: heaped("Coleslaw", "grill seafood", (k) => {
    // The slaw is 620 thin shreds, each with a colour of its own; the first pale green stands
    // twice in the list of six, and the orange and purple once each.
    scatter(k, { ...middle, radius: 118, count: 620 }, (at) =>
      brick(
        k.scene,
        at,
        { long: 17, wide: 1.9, high: 4, edge: 1.8 },
        plain(
          k.chance.pick(["#eef0cf", "#dfe6b4", "#eef0cf", "#f7f4e2", "#e8873a", "#8a4a86"]),
          0.4,
        ),
      ),
    );
    grains(k, { ...middle, radius: 110, count: 60, colors: ["#20140d"] });
  }),
  "rice-pilaf": heaped("Rice Pilaf", "seafood grill island", (k) => {
    rice(k, {
      ...middle,
      radius: 130,
      count: 1700,
      color: "#f3e6c4",
      mixed: ["#e8873a", "#8fae45"],
      high: 34,
    });
    herbs(k, 60, 110);
  }),
  "sweet-potato-fries": heaped(
    "Sweet Potato Fries",
    "grill island",
    (k) => {
      // Apart from the colour these are the numbers of the french fries above, salt and dark bowl
      // included, so a change to one heap has to be made in both to keep the pair alike.
      fries(k, {
        ...middle,
        radius: 112,
        count: 190,
        long: 48,
        spread: 1.5,
        flat: 1,
        color: "#e07b24",
      });
      grains(k, { ...middle, radius: 105, count: 110, colors: ["#ffffff"], size: 1.2 });
    },
    { color: "#2c2a28" },
  ),
  "creamed-spinach": heaped("Creamed Spinach", "steakhouse fine-dining", (k) => {
    // The cream comes first as a flat pool of radius 146 in the bowl of 168; the leaves, within
    // 124, and the lighter blobs, within 100, are then laid inside its edge.
    pool(k, { radius: 146, level: 25, gloss: 0.25 }, mottled("#e9e6c4", "#8fa55a", 13));
    scatter(k, { ...middle, radius: 124, count: 150 }, (at) =>
      oneLeaf(k, { ...at, kind: "spinach", long: 19, wide: 10, high: 4, wavy: 0.5 }),
    );
    scatter(k, { ...middle, radius: 100, count: 9 }, (at) =>
      sauce(k, { ...at, radius: 22, high: 3, color: "#f4efd6", other: "#d9d9a8" }),
    );
  }),
  "green-beans": heaped("Green Beans", "steakhouse grill children", (k) => {
    // Seven bundles of 18 make 126 beans. Steps of 0.9 radians add up to 6.3, about one full turn,
    // so the bundles spread evenly round an oval of 56 by 46. `turn` grows by only 0.5 a step, so
    // neighbouring bundles lie across each other.
    for (let heap = 0; heap < 7; heap++)
      beans(k, {
        x: 56 * Math.cos(heap * 0.9),
        y: 46 * Math.sin(heap * 0.9),
        turn: heap * 0.5,
        count: 18,
        long: 46,
        radius: 5,
      });
    scatter(k, { ...middle, radius: 90, count: 34 }, (at) =>
      slab(k.scene, at, { long: 6, wide: 4, high: 3, uneven: 0.1 }, plain("#ecd7a4", 0.2)),
    );
  }),
  "side-salad": heaped("House Side Salad", "italian steakhouse grill", (k) => {
    // The leaves make the bed and reach furthest, to 112; tomato, onion and croutons follow within
    // 95 or less, so they end up among the leaves and not on the rim.
    salad(k, { ...middle, radius: 112, count: 90 });
    scatter(k, { ...middle, radius: 95, count: 8 }, (at) => halfTomato(k, at));
    scatter(k, { ...middle, radius: 90, count: 6 }, (at) => onionRing(k, at));
    croutons(k, { ...middle, radius: 90, count: 16 });
  }),
};
