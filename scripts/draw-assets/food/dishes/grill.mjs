/*
 * Builds the tables of grill dishes: steaks and mains, burgers and sandwiches, sharing plates,
 * children's plates and sides. Each entry is a triple of title, tags and a painter that takes the
 * drawing context k, and nothing is painted until that painter runs. Small builders supply the
 * setting (a plate, a wooden board, or a bowl on a laid table), paint it first and then call the
 * dish's own function. Dishes are composed from food helpers at offsets around a centre of (0, 0),
 * with loops and scatters for repeated pieces.
 */
import { brick, slab, slice } from "../../relief/shapes.mjs";
import { burger, chips, croutons, sandwichHalf, stick, taco, tortilla } from "../bread.mjs";
import { baked, mottled, plain } from "../dyes.mjs";
import {
  asparagus,
  beans,
  broccoli,
  carrots,
  citrus,
  corn,
  grains,
  halfTomato,
  mushroom,
  oneLeaf,
  onionRing,
  parsley,
  salad,
  scatter,
  strawberry,
  wedges,
} from "../garden.mjs";
import {
  bacon,
  breaded,
  chickenBreast,
  filet,
  onTheBone,
  ribs,
  sausage,
  skewer,
  steak,
} from "../meat.mjs";
import { bakedPotato, drizzle, fries, mash, rice, sauce, shortPasta } from "../pasta.mjs";
import { lobsterTail } from "../sea.mjs";
import { cream } from "../sweets.mjs";
import { bowl, pool } from "../tableware.mjs";
import { dip } from "./italian.mjs";
import { boarded, lay, plated } from "./settings.mjs";

/**
 * Shared by many dishes and also used as a default argument, so it must not be modified; callers
 * spread it into new objects.
 */
const middle = { x: 0, y: 0 };
/**
 * The explicit radius and count win over any in at, because the spread comes first. Dishes pass at
 * when the parsley should follow the meat and not the plate's centre.
 */
const herbs = (k, count = 40, radius = 90, at = middle) => parsley(k, { ...at, radius, count });
/**
 * The parsley's radius of 13 is kept below the 17 of the butter disc, so the flecks stay on it.
 */
const butter = (k, x, y) => {
  slice(k.scene, { x, y }, 17, 8, plain("#f6dc83", 0.5));
  parsley(k, { x, y, radius: 13, count: 9, size: 3 });
};
/**
 * Draw comes before place, so a dish that needs another setting, such as "cellar" or "coast",
 * passes it as the last argument.
 */
const platedOf = (title, tags, draw, place = "grill") => [
  title,
  tags,
  (k) => {
    plated(k, place);
    draw(k);
  },
];
/**
 * Unlike platedOf, the place is fixed to "grill"; only the wood can be changed.
 */
const onBoard = (title, tags, draw, wood = "oak") => [
  title,
  tags,
  (k) => {
    boarded(k, "grill", { wood });
    draw(k);
  },
];

/** An onion ring from the fryer. */
const friedRing = (k, at) => {
  // Seeding the mottling with the ring's x gives rings at different places different crusts, while
  // two rings with the same x share a seed.
  const crust = mottled("#d9953a", "#96541a", 6, { gloss: 0.12, share: 0.35, seed: at.x });
  // The size is drawn from k.chance for each ring, so a heap does not look stamped from one shape.
  slice(k.scene, at, k.chance.around(38, 8), 16, crust, { hole: 0.56 });
};

export const steaks = {
  ribeye: platedOf("Ribeye", "steakhouse grill", (k) => {
    steak(k, { x: 24, y: 18, long: 122, wide: 88 });
    butter(k, 20, 8);
    mash(k, { x: -98, y: -66, radius: 50 });
    asparagus(k, { x: -62, y: 104, count: 6, turn: 0.1 });
    // Centred on the steak at (24, 18), not on the plate, so the seasoning moves only if both
    // positions are changed.
    grains(k, { x: 24, y: 18, radius: 90, count: 70 });
  }),
  sirloin: platedOf("Sirloin", "steakhouse grill", (k) => {
    steak(k, { x: 30, y: 10, long: 104, wide: 70, turn: 0.25 });
    bakedPotato(k, { x: -88, y: -54, turn: -0.5 });
    broccoli(k, { x: -72, y: 66 });
    broccoli(k, { x: -34, y: 96 });
    herbs(k, 40, 70, { x: 30, y: 10 });
  }),
  "filet-mignon": platedOf(
    "Filet Mignon",
    "steakhouse fine-dining",
    (k) => {
      mash(k, { x: -72, y: -52, radius: 52, butter: false });
      // The sauce is painted before the filet and is wider: with radii of 84 and 62 and centres
      // about 8 units apart, at least 13 units of it show on every side.
      sauce(k, {
        x: 34,
        y: 14,
        radius: 84,
        high: 3,
        color: "#4a1c10",
        other: "#2c0f09",
        bumps: 0.4,
      });
      filet(k, { x: 32, y: 6, radius: 62 });
      butter(k, 32, 4);
      asparagus(k, { x: -34, y: 92, count: 6, turn: 0.12 });
    },
    "cellar",
  ),
  "new-york-strip": platedOf("New York Strip", "steakhouse fine-dining", (k) => {
    steak(k, { x: 20, y: -18, long: 126, wide: 56, turn: 0.18 });
    wedges(k, { x: -72, y: 74, radius: 46, count: 13 });
    // Scatter hands the callback a position, which is spread into the mushroom's options; size is
    // added after it and therefore wins.
    scatter(k, { x: 62, y: 82, radius: 34, count: 9 }, (at) => mushroom(k, { ...at, size: 14 }));
    herbs(k, 50, 90);
  }),
  "t-bone": platedOf("T-Bone", "steakhouse", (k) => {
    steak(k, { x: 14, y: -8, long: 132, wide: 96, bone: true });
    // Both bars of the bone are drawn inside one turned frame, so they rotate together about (8,
    // -14). Placing them separately would mean working out the turned position of each.
    k.scene.within({ x: 8, y: -14, turn: -0.35 }, () => {
      // The long bar runs from -74 to 74 in y. Its ground of 38 lifts it up to the steak's surface
      // instead of leaving it at plate level.
      slab(
        k.scene,
        { x: 0, y: 0, ground: 38 },
        { long: 9, wide: 74, high: 7, uneven: 0.1, edge: 0.5 },
        baked("#efdcc0", "#a87c50", 60),
      );
      // Centred at y -72, the end of the long bar, and lying across it, which completes the T. It
      // needs the same ground as the other bar.
      slab(
        k.scene,
        { x: 0, y: -72, ground: 38 },
        { long: 54, wide: 9, high: 7, uneven: 0.12, edge: 0.5 },
        baked("#efdcc0", "#a87c50", 50),
      );
    });
    friedRing(k, { x: -112, y: 78 });
    friedRing(k, { x: -84, y: 104 });
    grains(k, { x: 14, y: 0, radius: 90, count: 70 });
  }),
  "prime-rib": platedOf("Prime Rib", "steakhouse fine-dining", (k) => {
    // Built once outside the ink callback and reused for each point that falls in the rim.
    const crust = mottled("#5a3020", "#2a140c", 9, { gloss: 0.3 });
    // The last argument is a function that colours the slice point by point: pink meat first, then
    // fat, then crust. That order matters because each later step paints over the earlier one.
    slab(
      k.scene,
      { x: 24, y: 6, turn: -0.3 },
      { long: 122, wide: 86, high: 20, uneven: 0.11, edge: 0.12, bumps: 1 },
      (ink, u, v) => {
        // Distance from the centre scaled so that 1 lies on the ellipse of the slab. The divisors
        // repeat the slab's long and wide and must change with them.
        const far = Math.hypot(u / 122, v / 86);
        mottled("#c2605a", "#d98c80", 16, { gloss: 0.55, share: 0.3 })(ink, u, v);
        // Two ellipses mark the fat: one centred at (-50, 10) with half-axes 24 and 14, and a thin
        // streak centred at (20, -34) with half-axes 50 and 5. A value below 1 means the point is
        // inside.
        if (
          Math.hypot((u + 50) / 24, (v - 10) / 14) < 1 ||
          Math.hypot((u - 20) / 50, (v + 34) / 5) < 1
        )
          ink.fill([0.86, 0.68, 0.5], 0.5);
        // Covers the outer 16 percent. The point (110, 0) gives 0.90 and gets crust, while (61,
        // 43) gives 0.71 and stays meat. Running last lets the crust hide any fat that reaches the
        // rim.
        if (far > 0.84) crust(ink, u, v);
      },
    );
    dip(k, { x: -106, y: -68, radius: 42, color: "#4a1f10", other: "#2d1108" });
    mash(k, { x: -84, y: 62, radius: 48 });
    herbs(k, 24, 60, { x: 24, y: 6 });
  }),
  "steak-and-lobster": platedOf(
    "Filet & Lobster Tail",
    "steakhouse seafood fine-dining",
    (k) => {
      filet(k, { x: -60, y: -20, radius: 58 });
      butter(k, -60, -22);
      lobsterTail(k, { x: 66, y: -20, turn: 1.25, long: 84, wide: 36 });
      asparagus(k, { x: -20, y: 92, count: 7, turn: 0.06 });
      citrus(k, { x: 108, y: 72, radius: 25 });
      herbs(k, 40, 100);
    },
    "cellar",
  ),
  "surf-and-turf": platedOf("Sirloin & Grilled Shrimp", "steakhouse grill seafood", (k) => {
    steak(k, { x: -18, y: -34, long: 104, wide: 64, turn: 0.1 });
    // The pieces are listed one by one, so the number of shrimp is the length of this array.
    skewer(k, {
      x: 16,
      y: 58,
      long: 116,
      turn: -0.12,
      pieces: ["shrimp", "shrimp", "shrimp", "shrimp", "shrimp"],
    });
    citrus(k, { x: 112, y: -30, radius: 25 });
    broccoli(k, { x: -108, y: 64, size: 0.9 });
    herbs(k, 60, 100);
  }),
  "baby-back-ribs": onBoard("Baby Back Ribs", "grill steakhouse", (k) => {
    ribs(k, { x: -40, y: -10, turn: -0.12, count: 9, gap: 30, long: 74 });
    corn(k, { x: 158, y: 60, turn: -1.2, long: 72 });
    dip(k, { x: 168, y: -70, radius: 46, color: "#6b200f", other: "#3f1008" });
  }),
  "grilled-chicken": platedOf("Herb-Grilled Chicken", "grill italian", (k) => {
    chickenBreast(k, { x: 34, y: -26, long: 92, wide: 52 });
    chickenBreast(k, { x: 22, y: 48, long: 88, wide: 46, turn: 0.1 });
    broccoli(k, { x: -92, y: -52 });
    broccoli(k, { x: -104, y: -6 });
    carrots(k, { x: -82, y: 58 });
    citrus(k, { x: 108, y: -92, radius: 24 });
    herbs(k, 70, 90, { x: 28, y: 10 });
  }),
  "roast-chicken": platedOf("Roast Half Chicken", "fine-dining grill", (k) => {
    slab(
      k.scene,
      { x: 10, y: -18, turn: -0.2 },
      { long: 92, wide: 64, high: 46, uneven: 0.12, edge: 0.95, bumps: 1.4 },
      baked("#c9843a", "#7a3a14", 110, { gloss: 0.6, grain: 18 }),
    );
    // The two joints are turned 2 radians apart and set on either side of the body, the larger on
    // the positive side and the smaller on the negative.
    onTheBone(k, { x: 76, y: 46, turn: 0.5, long: 44, wide: 28 });
    onTheBone(k, { x: -70, y: 34, turn: 2.5, long: 32, wide: 19 });
    wedges(k, { x: -66, y: -82, radius: 38, count: 9 });
    beans(k, { x: -40, y: 92, turn: 0.1 });
    herbs(k, 50, 70, { x: 10, y: -18 });
  }),
  "pork-chop": platedOf("Maple Pork Chop", "grill steakhouse", (k) => {
    onTheBone(k, {
      x: 18,
      y: 0,
      turn: -0.35,
      long: 92,
      wide: 62,
      color: "#b0702f",
      dark: "#5e2f10",
      gloss: 0.7,
      bone: 0.2,
    });
    // Repeats the chop's position and turn, with a half-length of 70 and a half-width of 40
    // against 92 and 62, so the glaze stays on the meat.
    drizzle(k, { x: 18, y: 0, turn: -0.35, long: 70, wide: 40, lines: 5, color: "#7a3a10" });
    // The same mash helper with an orange colour in place of its default.
    mash(k, { x: -96, y: 62, radius: 46, color: "#e59a45" });
    beans(k, { x: -88, y: -54 });
  }),
  "lamb-chops": platedOf(
    "Lamb Chops",
    "fine-dining steakhouse",
    (k) => {
      mash(k, { x: 44, y: 18, radius: 62, butter: false });
      // Each chop moves 34 units in x and -5 in y and turns 0.12 further, from (-44, 32) to (58,
      // 17). The mash is already down, so the chops lean over it as an overlapping fan.
      for (let index = 0; index < 4; index++)
        onTheBone(k, {
          x: -44 + index * 34,
          y: 32 - index * 5,
          turn: -1.75 + index * 0.12,
          long: 36,
          wide: 27,
          color: "#8a4a28",
          dark: "#3e1c0e",
          bone: 1.6,
        });
      asparagus(k, { x: -8, y: 110, count: 5, turn: 0.05, long: 62 });
      herbs(k, 40, 70);
    },
    "cellar",
  ),
  "beef-kebab": onBoard("Beef Kebab", "grill island", (k) => {
    // Side gives three parallel skewers at y -62, 0 and 62.
    for (const side of [-1, 0, 1]) skewer(k, { x: -20, y: side * 62, turn: -0.08, long: 178 });
    dip(k, { x: 196, y: 60, radius: 34, color: "#f4f1e6", other: "#dfe6c9" });
    citrus(k, { x: 190, y: -70, radius: 26, kind: "lime" });
  }),
  "jerk-chicken": platedOf(
    "Jerk Chicken",
    "island",
    (k) => {
      rice(k, { x: -70, y: 40, radius: 62, mixed: ["#5a2a22"] });
      for (const [x, y, turn] of [
        [24, -52, -0.5],
        [78, 2, 0.3],
        [24, 52, 0.9],
      ])
        onTheBone(k, {
          x,
          y,
          turn,
          long: 50,
          wide: 31,
          color: "#8a3f16",
          dark: "#33140a",
          gloss: 0.7,
        });
      // The slices have a radius of 23 but are only 26 units apart, so each overlaps the next by
      // about 20.
      for (let index = 0; index < 3; index++)
        slice(
          k.scene,
          { x: -96 + index * 26, y: -70 },
          23,
          8,
          mottled("#f0b93c", "#a8651c", 8, { gloss: 0.4 }),
        );
      citrus(k, { x: 100, y: 82, radius: 23, kind: "lime" });
      herbs(k, 60, 100);
    },
    "coast",
  ),
  "short-ribs": platedOf(
    "Braised Short Ribs",
    "fine-dining",
    (k) => {
      mash(k, { x: -10, y: 0, radius: 96, butter: false });
      for (const [x, y, turn] of [
        [-42, -8, 0.2],
        [40, 6, -0.15],
      ]) {
        // Using x as the seed gives the two blocks, at -42 and 40, different bumps. Equal x values
        // would produce the same seed.
        slab(
          k.scene,
          { x, y, turn },
          { long: 46, wide: 34, high: 38, square: 4, uneven: 0.08, edge: 0.4, bumps: 3, seed: x },
          mottled("#5a2a18", "#2a110a", 9, { gloss: 0.75 }),
        );
        // Kept to 38 by 22 so that the glaze falls within the block's 46 by 34.
        drizzle(k, { x, y, long: 38, wide: 22, lines: 5, color: "#3d140a" });
      }
      carrots(k, { x: 4, y: 78, count: 8 });
      herbs(k, 60, 90);
    },
    "cellar",
  ),
  "grilled-vegetables": platedOf("Grilled Vegetables", "grill island fine-dining", (k) => {
    // Each vegetable gets its own scatter over nearly the same circle, so the kinds mix and may
    // overlap instead of forming separate groups.
    scatter(k, { ...middle, radius: 92, count: 11 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 34, wide: 20, high: 9, uneven: 0.05, edge: 0.3 },
        mottled("#cfd48a", "#6f8a32", 12, { gloss: 0.4 }),
      ),
    );
    // Red is listed twice among three choices, which weights the pick towards it; the pick runs
    // once for each piece.
    scatter(k, { ...middle, radius: 96, count: 11 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 30, wide: 13, high: 10, uneven: 0.14, edge: 0.7 },
        mottled(k.chance.pick(["#c5301d", "#e9b02a", "#c5301d"]), "#5a1a10", 14, {
          gloss: 0.6,
          share: 0.2,
        }),
      ),
    );
    scatter(k, { ...middle, radius: 90, count: 8 }, (at) => mushroom(k, { ...at, size: 17 }));
    asparagus(k, { x: 0, y: 0, count: 6, turn: -0.5 });
    scatter(k, { ...middle, radius: 96, count: 7 }, (at) => halfTomato(k, at));
    herbs(k, 50, 110);
  }),
};

/**
 * Options are spread after the position and radius, so a dish can change any burger setting. Draw
 * runs after the burger and fries, and its empty default suits a burger with no extras.
 */
const withFries = (title, tags, options, draw = () => {}) =>
  onBoard(title, tags, (k) => {
    burger(k, { x: -66, y: 6, radius: 98, ...options });
    fries(k, { x: 122, y: 10, radius: 66, count: 66, long: 42 });
    draw(k);
  });
/**
 * Each filling is a pair of colours for one sandwich layer. The arrays are shared between
 * sandwiches, so treat them as constants.
 */
const ham = ["#d98f80", "#b9645a"];
const chicken = ["#ecd0a4", "#b9793c"];
const lettuce = ["#7ba53d", "#c3d58a"];
const tomato = ["#d2402a", "#ef8f6a"];
/**
 * A layer may be a colour pair or a single colour string, as with cheese. Both halves receive the
 * same layers array, and options come last so that a sandwich can override the crumb or toast
 * colour.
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
      // Two strips cross at the same centre, 0.35 radians apart, near the burger's lower edge so
      // that they stick out.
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
      // The fillet goes on after the first burger, which has shift 26 and a 60-unit patty, and
      // before the second burger call, which closes the sandwich.
      breaded(k, { x: -30, y: 44, turn: 0.5, long: 88, wide: 60, high: 22 });
      // With no layers and a patty of 20 under a radius of 92, this second burger acts as a plain
      // bun lid. It sits 16 units in x and 18 in y away from the first, leaving the fillet exposed
      // on the other side. Drawing it earlier would put the fillet on top of the bun.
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
      // Longer and narrower than the chicken fillet, at 112 by 46 against 88 by 60, so it reaches
      // further out of the bun.
      breaded(k, { x: -34, y: 40, turn: 0.45, long: 112, wide: 46, high: 20, color: "#e0ab4a" });
      // The same lid technique as in the chicken sandwich, with a slightly smaller bun; it must
      // follow the fillet.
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
      // The tacos stand at x -74, -6 and 62 with one shared turn, so they line up as a parallel
      // row.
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
    // Four wedges a quarter turn apart (1.571). Each is pushed 10 units out along its middle,
    // since 0.78 is half a quarter turn; the first lands near (7, -9). Without the push all the
    // points would meet at (0, -16) and the cuts would close up.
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
    for (const side of [-1, 1]) {
      // Gives -52 and 40, the centre lines of the two hot dogs; bun, sausage and mustard are all
      // placed from it.
      const y = side * 46 - 6;
      // The bun is two rolls whose centres are 32 units apart. With a radius of 22 each they
      // overlap by 12, which forms the groove that the sausage lies in.
      stick(k, { x: -40, y: y - 15, long: 122, radius: 22, color: "#d9a458" });
      stick(k, { x: -40, y: y + 17, long: 122, radius: 22, color: "#d9a458" });
      // Drawn after both rolls and near the middle of the groove, with a radius of 17 that leaves
      // bun showing on each side.
      sausage(k, { x: -40, y, long: 122, radius: 17 });
      // Thirteen lines over a length of 108 and a width of only 8 make a tight zigzag, and it
      // stops short of the sausage's 122.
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

export const sharing = {
  "chicken-wings": platedOf("Chicken Wings", "grill", (k) => {
    scatter(k, { x: -14, y: 8, radius: 78, count: 13 }, (at) =>
      onTheBone(k, {
        ...at,
        long: 34,
        wide: 20,
        color: "#c4541a",
        dark: "#7a2409",
        gloss: 0.9,
        bone: 0.7,
      }),
    );
    dip(k, { x: 108, y: -72, radius: 42, color: "#f7f3e6", other: "#e2e6d0" });
    // Five sticks laid side by side, each 11 units further in x and 5 in y, from (-104, 96) to
    // (-60, 116).
    for (let index = 0; index < 5; index++)
      brick(
        k.scene,
        { x: -104 + index * 11, y: 96 + index * 5, turn: 0.9 },
        { long: 34, wide: 5, high: 9, edge: 4 },
        plain("#b9d07a", 0.4),
      );
  }),
  nachos: platedOf("Loaded Nachos", "grill island", (k) => {
    // The chips come first and spread to 120. The toppings keep to 95 or less, so a border of bare
    // chips remains.
    chips(k, { ...middle, radius: 120, count: 70 });
    scatter(k, { ...middle, radius: 95, count: 13 }, (at) =>
      sauce(k, { ...at, radius: 24, high: 5, color: "#f0ad32", other: "#d98a1c" }),
    );
    // Red fills two of the four slots, so it is the commonest colour among the bits.
    scatter(k, { ...middle, radius: 95, count: 44 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 7, wide: 6, high: 7, uneven: 0.15 },
        plain(k.chance.pick(["#cf3322", "#2b1713", "#5f8f2e", "#cf3322"]), 0.5),
      ),
    );
    cream(k, { ...middle, radius: 30, high: 16 });
    herbs(k, 50, 90);
  }),
  "loaded-potato-skins": platedOf("Loaded Potato Skins", "grill steakhouse", (k) => {
    // Six skins, 1.047 radians (a sixth of a turn) apart. Turning each by its own angle points its
    // length outward, so with a half-length of 56 it spans from 30 to 142 units from the centre.
    for (let index = 0; index < 6; index++)
      bakedPotato(k, {
        x: 86 * Math.cos(index * 1.047),
        y: 86 * Math.sin(index * 1.047),
        turn: index * 1.047,
        long: 56,
        wide: 33,
      });
    // The dip's radius of 32 just fills the space left by the skins, whose inner ends are 30 units
    // out. A larger dip would need a wider ring than 86.
    dip(k, { ...middle, radius: 32, color: "#fdfaf2", other: "#efe9da" });
  }),
  "onion-rings": platedOf("Onion Rings", "grill steakhouse", (k) => {
    scatter(k, { x: -10, y: 10, radius: 82, count: 21 }, (at) => friedRing(k, at));
    dip(k, { x: 108, y: -80, radius: 38, color: "#d9853c", other: "#b9652a" });
  }),
};

export const grillKids = {
  "kids-chicken-fingers": platedOf("Kids Chicken Fingers", "children", (k) => {
    // The strips step from (-70, -8) to (11, 22), parallel and evenly spaced.
    for (let index = 0; index < 4; index++)
      breaded(k, { x: -70 + index * 27, y: -8 + index * 10, turn: 1.2, long: 56, wide: 20 });
    fries(k, { x: 80, y: 34, radius: 44, count: 40 });
    dip(k, { x: 66, y: -72, radius: 34, color: "#c9321c", other: "#a32212" });
  }),
  "kids-burger": platedOf("Kids Burger", "children grill", (k) => {
    burger(k, { x: -50, y: -6, radius: 72, layers: ["cheese"], seeds: false });
    fries(k, { x: 84, y: -20, radius: 44, count: 40 });
    // Index doubles as the turn in radians, so the four berries point different ways.
    for (let index = 0; index < 4; index++)
      strawberry(k, { x: 24 + index * 26, y: 88 - index * 8, turn: index });
  }),
  "kids-mac-and-cheese": platedOf("Kids Mac & Cheese", "children", (k) => {
    shortPasta(k, {
      x: -20,
      y: 0,
      radius: 86,
      count: 130,
      kind: "macaroni",
      color: "#f3b73c",
      sauce: "#ee9a20",
    });
    broccoli(k, { x: 100, y: -34, size: 0.9 });
    broccoli(k, { x: 108, y: 10, size: 0.8 });
    carrots(k, { x: 92, y: 62, count: 8 });
  }),
  "kids-grilled-chicken": platedOf("Kids Grilled Chicken", "children", (k) => {
    chickenBreast(k, { x: -34, y: 4, long: 80, wide: 46 });
    mash(k, { x: 78, y: -46, radius: 42 });
    carrots(k, { x: 76, y: 50, count: 10 });
  }),
};

/**
 * Lays the table, then the bowl, then the food, since the food has to land in a bowl that already
 * exists. The bowl's radius is 168, and the widest food radius passed by the sides below is 146;
 * larger heaps would approach the rim. Place and colour fall back to defaults only when they are
 * null or undefined.
 */
const heaped = (title, tags, draw, options = {}) => [
  title,
  tags,
  (k) => {
    lay(k, options.place ?? "grill");
    bowl(k, { radius: 168, deep: 28, color: options.color ?? "#f5f1ea" });
    draw(k);
  },
];

export const sides = {
  "french-fries": heaped(
    "French Fries",
    "grill steakhouse children seafood",
    (k) => {
      // The sweet potato version uses the same numbers and differs only in colour, so adjust the
      // two together to keep them matching.
      fries(k, { ...middle, radius: 112, count: 190, long: 48, spread: 1.5, flat: 1 });
      grains(k, { ...middle, radius: 105, count: 110, colors: ["#ffffff"], size: 1.2 });
    },
    { color: "#2c2a28" },
  ),
  "baked-potato": platedOf("Loaded Baked Potato", "steakhouse grill", (k) =>
    bakedPotato(k, { ...middle, long: 122, wide: 80 }),
  ),
  "mashed-potatoes": heaped("Mashed Potatoes", "steakhouse grill", (k) => {
    mash(k, { ...middle, radius: 132, high: 32 });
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
    // Centres run from (-12, -60) to (12, 60), which slants the row a little to suit the shared
    // turn of -0.2.
    for (const side of [-1, 0, 1])
      corn(k, { x: side * 12, y: side * 60, turn: -0.2, long: 112, wide: 29 });
    // The same y values as the cobs put one pat of butter on each. The x step of 30 instead of 12
    // staggers the pats along the cobs.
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
    // The slaw is made of 620 separate shreds. The pale green that appears twice holds a third of
    // the colour slots, while orange and purple hold one each and act as accents.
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
    // The mixed colours add orange and green grains among the cream ones.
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
    // The creamy base is a pool at level 25, just under the bowl's depth of 28. Leaves and then
    // small spots of sauce go over it, so the spinach looks partly covered.
    pool(k, { radius: 146, level: 25, gloss: 0.25 }, mottled("#e9e6c4", "#8fa55a", 13));
    scatter(k, { ...middle, radius: 124, count: 150 }, (at) =>
      oneLeaf(k, { ...at, kind: "spinach", long: 19, wide: 10, high: 4, wavy: 0.5 }),
    );
    scatter(k, { ...middle, radius: 100, count: 9 }, (at) =>
      sauce(k, { ...at, radius: 22, high: 3, color: "#f4efd6", other: "#d9d9a8" }),
    );
  }),
  "green-beans": heaped("Green Beans", "steakhouse grill children", (k) => {
    // Seven bundles of 18 beans around an ellipse of 56 by 46. Seven steps of 0.9 make 6.3, almost
    // exactly one full turn, so the ring closes evenly. The bundles turn by only 0.5 each time, so
    // they cross instead of all pointing outward.
    for (let heap = 0; heap < 7; heap++)
      beans(k, {
        x: 56 * Math.cos(heap * 0.9),
        y: 46 * Math.sin(heap * 0.9),
        turn: heap * 0.5,
        count: 18,
        long: 46,
        radius: 5,
      });
    // The pale flakes come after the beans and are kept to a radius of 90, so they lie on the
    // heap.
    scatter(k, { ...middle, radius: 90, count: 34 }, (at) =>
      slab(k.scene, at, { long: 6, wide: 4, high: 3, uneven: 0.1 }, plain("#ecd7a4", 0.2)),
    );
  }),
  "side-salad": heaped("House Side Salad", "italian steakhouse grill", (k) => {
    // The leaves form the base and spread widest, at 112; tomato, onion and croutons follow within
    // 95 so that greens remain visible around them.
    salad(k, { ...middle, radius: 112, count: 90 });
    scatter(k, { ...middle, radius: 95, count: 8 }, (at) => halfTomato(k, at));
    scatter(k, { ...middle, radius: 90, count: 6 }, (at) => onionRing(k, at));
    croutons(k, { ...middle, radius: 90, count: 16 });
  }),
};
