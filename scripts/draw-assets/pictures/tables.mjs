/*
 * Lays out whole food pictures by calling recipes in a fixed order on one shared kitchen, whose
 * scene keeps a single height and colour per point. Each picture function puts down the table
 * first, then the cloth, then dishes, cutlery and drinks, so later things rest on earlier ones.
 * Position, size and turn come from nested scene frames, which lets the same dish recipe fill a
 * plate, a box or a tiny table. The brand supplies the wood, cloth, colours, drink and the list of
 * dish names.
 */
import { bar } from "../food/bar.mjs";
import { stick } from "../food/bread.mjs";
import { cork, glass, straw } from "../food/drinks.mjs";
import { plain } from "../food/dyes.mjs";
import { citrus } from "../food/fruit.mjs";
import { grains, oneLeaf, scatter } from "../food/leaves.mjs";
import { dishes } from "../food/menu.mjs";
import { standingGlass } from "../food/standing.mjs";
import { board, cutlery, napkin, plate, table } from "../food/tableware.mjs";
import { slab } from "../relief/shapes.mjs";
import { logo, print, rasterise } from "./print.mjs";
import { bag, takeaway } from "./things.mjs";

/** Pictures of a brand's food: laid tables, and bags and boxes to take home. */

/** What lies on a napkin stands this much higher than what lies on the bare table. */
const overCloth = 9;

/**
 * Sets `kitchen.serving` before the recipe runs, as the recipe is handed only the kitchen. The
 * value stays set afterwards, and the next call replaces it, with "plate" unless told otherwise. A
 * name that `dishes` lacks throws here.
 */
export function serve(kitchen, name, at, serving = "plate") {
  kitchen.serving = serving;
  kitchen.scene.within(at, () => dishes[name][2](kitchen));
}

/**
 * Looks by drink name, spread unchanged into the options of `glass`. A new drink needs an entry
 * here; whether it also gets a straw or fruit is decided in `pour`.
 */
const pours = {
  red: { color: "#5c0c1c", edge: "#33060f", foot: 58 },
  white: { color: "#e9d78e", edge: "#d0b65a", foot: 58 },
  beer: { color: "#e0a02a", edge: "#b06e12", foam: "#fbf2da" },
  tea: { color: "#b35a18", edge: "#7d340a", ice: 3 },
  cola: { color: "#2c120a", edge: "#160704", ice: 3, glow: "#8a4a1c" },
  punch: { color: "#ef6a4a", edge: "#d0402e", ice: 3 },
};

/**
 * Straw and lime follow the glass's radius: at 62 the lime has radius 26 and sits 34 right of and
 * 31 above the middle. The height of 62 and the straw's offset of 8 are fixed, so a smaller drink
 * is best made with a scaled frame.
 */
export function pour(kitchen, drink, { x, y, radius = 62 }) {
  glass(kitchen, { x, y, radius, ...pours[drink] });
  if (drink === "tea" || drink === "cola")
    straw(kitchen, { x: x + 8, y: y - 8, turn: -0.9, long: radius * 1.5, z: 62 });
  if (drink === "punch")
    citrus(kitchen, {
      x: x + radius * 0.55,
      y: y - radius * 0.5,
      kind: "lime",
      radius: radius * 0.42,
      ground: 62,
    });
}

const cover = (k, { table: { wood } }) => table(k, wood, { seed: 11 });
/**
 * The stripe takes the plate's colour, and turns white where cloth and plate share one, since it
 * would not show otherwise. `at` is spread last, so a caller can override either colour.
 */
const cloth = (k, brand, at) =>
  napkin(k, {
    color: brand.table.cloth,
    stripe: brand.table.plate === brand.table.cloth ? "#ffffff" : brand.table.plate,
    ...at,
  });
/**
 * Leaves and grains get the same `at`, so both fall around one spot.
 */
const sprinkle = (k, at) => {
  scatter(k, { ...at, count: 5 }, (spot) =>
    oneLeaf(k, { ...spot, kind: "basil", long: 13, wide: 7, wavy: 0.1 }),
  );
  grains(k, { ...at, count: 26, size: 1.3 });
};

/** A table for two, seen while one sits down to it: the brand's first dish in the middle. */
export function laidTable(k, brand) {
  const [first, second, third, fourth] = brand.table.dishes;
  // Mirrors the layout by the length of the brand's name, so a brand keeps its side from run to
  // run. Five letters give 1 and put the napkin at x 152; four give -1 and put it at -152.
  const side = brand.name.length % 2 ? 1 : -1;
  cover(k, brand);
  cloth(k, brand, { x: side * 152, y: 30, turn: 1.45, long: 120, wide: 50 });
  // In `Scene.put` the lift cancels out for a thing that finds its own ground: on level 20 with
  // lift 9 and scale 0.5, the ground is 22 and the height 9 + 22 * 0.5 = 20. It raises only parts
  // put with a fixed `ground`.
  serve(k, fourth, { x: side * -130, y: -208, scale: 0.52, turn: 0.5, lift: overCloth });
  serve(k, second, { x: side * 118, y: -140, scale: 0.5, turn: -0.3, lift: overCloth });
  serve(k, third, { x: side * -128, y: 196, scale: 0.52, turn: 0.2, lift: overCloth });
  serve(k, first, { x: side * -18, y: 22, scale: 0.68, lift: overCloth });
  cutlery(k, "fork", { x: side * 143, y: 16, turn: 0.08 * side, size: 0.74, ground: 18 });
  cutlery(k, "knife", { x: side * 166, y: 18, turn: 0.05 * side, size: 0.74, ground: 18 });
  // The frame shrinks the whole drink, fixed heights included: radius 68 becomes about 49 on the
  // table.
  k.scene.within({ x: side * 84, y: 196, scale: 0.72 }, () =>
    pour(k, brand.table.drink, { x: 0, y: 0, radius: 68 }),
  );
  if (brand.table.drink === "red" || brand.table.drink === "white")
    k.scene.within({ x: side * 20, y: 168, scale: 0.5 }, () => cork(k, { x: 0, y: 0 }));
  sprinkle(k, { x: side * -140, y: -70, radius: 26 });
  sprinkle(k, { x: side * 30, y: 240, radius: 20 });
}

/** A wide table with several dishes; `dishes` are numbers in the brand's own list. */
export const spread =
  (order, { scale = 0.62, gap = 236 } = {}) =>
  (k, brand) => {
    cover(k, brand);
    // Centres the row on x 0: three dishes stand at -236, 0 and 236, two at -118 and 118.
    const middle = (order.length - 1) / 2;
    cloth(k, brand, { x: gap * 0.5, y: 60, turn: 0.3, long: 120, wide: 60 });
    // `index` is the place in the row and `dish` the number in the brand's list, so a dish may
    // repeat. Neighbours alternate between y -14 and 18, and each is turned 0.4 further than the
    // last.
    for (const [index, dish] of order.entries())
      serve(k, brand.table.dishes[dish], {
        lift: overCloth,
        x: (index - middle) * gap,
        y: index % 2 ? 18 : -14,
        scale,
        turn: index * 0.4,
      });
    // Halfway between the first and second dish: -118 for three dishes with the usual gap.
    sprinkle(k, { x: gap * (0.5 - middle), y: -70, radius: 24 });
  };

/** An empty place: what a dish looks like that has no picture of its own. */
export function emptyPlace(k, brand) {
  cover(k, brand);
  cloth(k, brand, { x: -136, y: 10, turn: 1.5, long: 110, wide: 46 });
  plate(k, { radius: 112, ring: brand.table.plate });
  // The 60 wide mark has 20 clear on either side of it in a drawing of 100, which is printed 80
  // wide, so it comes out 48 wide on the plate.
  const mark = logo(brand, "mark", { x: 20, y: 20, width: 60, color: brand.colors.accent });
  print(
    k,
    { x: 0, y: 0, long: 80, wide: 80 },
    rasterise(`<g opacity="0.5">${mark}</g>`, 100, 100, { scale: 3 }),
  );
  cutlery(k, "fork", { x: -140, y: -18, size: 0.85, ground: 18 });
  cutlery(k, "knife", { x: 140, y: -10, size: 0.85 });
}

/** Dinner ready to be carried out: boxes and a bag. */
export function packed(k, brand) {
  const [first, , , fourth] = brand.table.dishes;
  cover(k, brand);
  bag(k, { x: 84, y: -4, turn: 0.1, size: 0.84 }, brand);
  // `takeaway` runs this inside its own frame, so the dish shrinks to 0.76 * 0.55, about 0.42.
  // Serving "food" replaces the usual "plate".
  takeaway(k, { x: -70, y: -68, turn: -0.06, size: 0.76 }, () =>
    serve(k, fourth, { x: 0, y: 0, lift: 6 }, "food"),
  );
  takeaway(k, { x: -78, y: 66, turn: 0.05, size: 0.76 }, () =>
    serve(k, first, { x: 0, y: 0, lift: 6 }, "food"),
  );
}

export function packedWide(k, brand) {
  const { dishes: menu } = brand.table;
  cover(k, brand);
  takeaway(k, { x: -128, y: -6, turn: -0.06, size: 0.7 }, () =>
    serve(k, menu[0], { x: 0, y: 0, lift: 6 }, "food"),
  );
  takeaway(k, { x: 34, y: 8, turn: 0.07, size: 0.7 }, () =>
    serve(k, menu[3], { x: 0, y: 0, lift: 6 }, "food"),
  );
  // The bag's left edge, near x 99, reaches into the second box, which ends near 107. Both have a
  // fixed ground, so they do not stack: at each point the higher one shows.
  bag(k, { x: 152, y: 18, turn: 0.14, size: 0.72 }, brand);
}

export function wineOnly(k, brand) {
  // Any drink but white counts as red here, so a brand that pours beer gets red wine.
  pour(k, brand.table.drink === "white" ? "white" : "red", { x: 0, y: 0, radius: 60 });
}

/** A table for two with its chairs: free and laid, or with guests' dinner on it. */
export function freeTable(k, brand, { isTaken = false } = {}) {
  const { scene } = k;
  for (const side of [-1, 1]) {
    const seat = { long: 38, wide: 40, high: 18, square: 5, uneven: 0, edge: 0.5 };
    slab(scene, { x: side * 112, y: 0, ground: 1 }, seat, plain(brand.colors.accent, 0.15));
    const back = { long: 42, wide: 6, high: 34, square: 4, uneven: 0, edge: 0.6 };
    slab(
      scene,
      { x: side * 149, y: 0, turn: Math.PI / 2, ground: 1 },
      back,
      plain("#6a4429", 0.25),
    );
  }
  scene.within({ x: 0, y: 0, lift: 24 }, () =>
    board(k, { long: 88, wide: 82, round: 7, wood: "oak" }),
  );
  for (const side of [-1, 1]) {
    // The quarter turn makes each place face its own chair. It carries the fork's x of -214 to y
    // -43 at the right-hand place and to y 43 at the left-hand one.
    const place = { x: side * 48, y: 0, turn: side * Math.PI * 0.5, scale: 0.2, lift: 42 };
    if (isTaken) serve(k, brand.table.dishes[side > 0 ? 0 : 3], place);
    else
      scene.within(place, () => {
        plate(k, { radius: 180, ring: brand.table.plate });
        cutlery(k, "fork", { x: -214, y: -30, size: 1.4 });
        cutlery(k, "knife", { x: 214, y: -30, size: 1.4 });
      });
  }
  // The wine tells the two states apart and ignores the brand's drink: red when taken, white when
  // free.
  scene.within({ x: 0, y: 0, scale: 0.2, lift: 42 }, () =>
    pour(k, isTaken ? "red" : "white", { x: 0, y: 0, radius: 52 }),
  );
}

export const toGoBag = (k, brand) => bag(k, { x: 0, y: 10, size: 1 }, brand);
export const emptyBag = (k, brand) => {
  bag(k, { x: 0, y: 12, turn: -0.08, size: 1 }, brand);
  k.scene.within({ x: 74, y: 74, scale: 0.5 }, () =>
    napkin(k, { x: 0, y: 0, turn: 0.4, long: 52, wide: 44, color: "#f7f4ec" }),
  );
};
export const bread = (k) => stick(k, { x: 0, y: 0, turn: -0.6, long: 88, radius: 21, gloss: 0.6 });

/** The near edge of a laid table, on a clear ground. */
export function tableEdge(k, brand) {
  const { dishes: menu } = brand.table;
  serve(k, menu[3], { x: -138, y: 34, scale: 0.4, lift: 2 });
  serve(k, menu[2], { x: 134, y: 38, scale: 0.4, lift: 2 });
  // Comes last and lifted 6 more than its neighbours, so its parts with a fixed ground win where
  // dishes overlap.
  serve(k, menu[0], { x: 0, y: 44, scale: 0.5, lift: 8 });
}

/** A long table with three dishes side by side. */
export const band = (wood, dishes, scale) => (k) => {
  table(k, wood, { seed: 11 });
  // `index - 1` centres exactly three dishes, at -262, 0 and 262; any other count would sit off
  // the middle.
  for (const [index, dish] of dishes.entries())
    serve(k, dish, { x: (index - 1) * 262, y: 4, scale });
};

/** Glasses in a row on a bar. */
export const barBand = (room, glasses) => (k) => {
  bar(k, room);
  // Dividing by the frame's scale gives the scene's width in the units drawn in. With width 1200,
  // scale 1 and six glasses the gap is 168, and they stand from -420 to 420.
  const gap = ((k.scene.width / k.scene.frame.scale) * 0.84) / glasses.length;
  for (const [index, glassLook] of glasses.entries())
    standingGlass(k, { x: (index - (glasses.length - 1) / 2) * gap, ...glassLook });
};
