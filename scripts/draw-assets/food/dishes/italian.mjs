/*
 * Builds lookup tables of drawable dishes, keyed by slug, where each entry is an array of title,
 * space-separated tags and a draw function. Nothing is drawn while the tables are built; work
 * starts when a caller runs an entry's third element with the drawing context k. Each draw
 * function first lays its setting, either through pastaOf or by its own calls, and then adds food
 * from the bottom layer to the garnish. The context carries the shared state: k.scene receives
 * shapes, k.chance supplies variation and k.serving can change the setting. Coordinates are
 * centred on the dish, so most layers start from the same zero point.
 */
import { slab, slice } from "../../relief/shapes.mjs";
import { pizza, stick, toast } from "../bread.mjs";
import { mottled, plain } from "../dyes.mjs";
import {
  broccoli,
  citrus,
  grains,
  halfTomato,
  mushroom,
  olive,
  oneLeaf,
  parsley,
  scatter,
} from "../garden.mjs";
import { breaded, meatball, slices } from "../meat.mjs";
import { bakedSquare, noodles, ravioli, sauce, shortPasta } from "../pasta.mjs";
import { calamari, shellfish, shrimp } from "../sea.mjs";
import { ramekin } from "../sweets.mjs";
import { bowl, napkin, plate, pool } from "../tableware.mjs";
import { saladHelpers } from "./salads-and-soups.mjs";
import { boarded, lay, plated, servedOn } from "./settings.mjs";

/**
 * Both helpers take a count and a radius but no position in the calls below, unlike scatter and
 * grains, which are given a centre.
 */
const { crumbled, shavings } = saladHelpers;
const middle = { x: 0, y: 0 };
/**
 * Takes count before radius, so herbs(k, 60, 90) means 60 pieces within 90. Both are plain
 * numbers, and swapping them raises no error.
 */
const herbs = (k, count = 40, radius = 80) => parsley(k, { ...middle, radius, count });
/**
 * Sets three leaves on a ring of 11 around the given point. The angles are about a third of a turn
 * apart, with gaps of 2.2, 2.0 and 2.08 radians, uneven enough not to look stamped. With the
 * default centre the first leaf lands near (10.5, -0.7). Each leaf's turn is its ring angle, so
 * its heading changes with its place.
 */
const basil = (k, x = 0, y = -4) => {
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

/** Dipping sauce in a small dish. */
export const dip = (k, { x, y, radius = 42, color = "#c0401f", other = "#8f2913" }) => {
  // The depth here and the pool's level below are both 22 and have to change together. The pool
  // takes 0.88 of the radius, 36.96 for the default 42, which leaves a margin of dish around the
  // sauce.
  bowl(k, { x, y, radius, deep: 22 });
  pool(
    k,
    { x, y, radius: radius * 0.88, level: 22, gloss: 0.25 },
    mottled(color, other, 12, { share: 0.3 }),
  );
};

/**
 * Wraps a food-only draw function into a full table entry. The options are read when the entry is
 * drawn, and only place is used.
 */
const pastaOf = (title, tags, draw, options = {}) => [
  title,
  tags,
  (k) => {
    // The setting has to go down before the food that lies on it. The fallback applies only when
    // place is null or undefined, so an empty string would be passed on as it is.
    plated(k, options.place ?? "trattoria");
    draw(k);
  },
];

export const pasta = {
  "spaghetti-bolognese": pastaOf("Spaghetti Bolognese", "italian", (k) => {
    noodles(k, { ...middle, radius: 118 });
    // At radius 70 against 118 for the noodles, the sauce leaves a band of about 48 of bare pasta
    // around it.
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
    // A second, smaller spoonful goes on after the meatballs, close to the one at (-2, 0), so that
    // they look sauced and not merely set on top.
    sauce(k, { x: 4, y: 4, radius: 28, high: 4 });
    crumbled(k, { count: 50, radius: 66, color: "#f8ecc9", size: 3 });
    herbs(k);
  }),
  "fettuccine-alfredo": pastaOf("Fettuccine Alfredo", "italian", (k) => {
    // These noodle options match those of the chicken version below value for value, so a change
    // to the look of one dish needs the same change in the other.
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
    // The middle key in this call is a colour for the slices. It does not clash with the middle
    // constant spread above it, which contributes only x and y.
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
    // Scatter hands each spot to the callback. The size is written after the spread, so it would
    // win over a size carried by the spot.
    scatter(k, { ...middle, radius: 78, count: 11 }, (at) => shrimp(k, { ...at, size: 24 }));
    scatter(k, { ...middle, radius: 90, count: 8 }, (at) => halfTomato(k, { ...at, radius: 11 }));
    citrus(k, { x: 96, y: -74, radius: 26 });
    herbs(k, 90, 95);
  }),
  lasagna: pastaOf("Lasagna Classico", "italian", (k) => {
    // The sauce goes first as a bed, and the baked square is then set on it.
    sauce(k, { ...middle, radius: 128, wide: 104, high: 4, bumps: 1 });
    bakedSquare(k, { ...middle, long: 98, wide: 76, turn: -0.2 });
    basil(k);
    herbs(k, 40, 120);
  }),
  ravioli: pastaOf("Four Cheese Ravioli", "italian", (k) => {
    ravioli(k, { ...middle, radius: 86, count: 11 });
    sauce(k, { ...middle, radius: 62, wide: 40, high: 5, turn: 0.4 });
    shavings(k, { count: 8, radius: 50 });
    basil(k);
    herbs(k, 40, 100);
  }),
  "baked-ziti": pastaOf("Baked Ziti", "italian", (k) => {
    shortPasta(k, { ...middle, radius: 112, count: 130, sauce: "#c2431f" });
    // Each patch passes its own x as the seed, so patches get different seeds unless they share an
    // x, and a patch's seed changes when its spot moves.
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
      // This dish overrides the default place with "coast" through the options object after the
      // draw function, as does the seafood linguine.
      noodles(k, { ...middle, radius: 116, thick: 3.8, count: 105 });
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
      scatter(k, { ...middle, radius: 85, count: 8 }, (at) => shellfish(k, { ...at, size: 28 }));
      // The spot is passed on unchanged, leaving the size to shrimp, whereas the scampi sets it to
      // 24.
      scatter(k, { ...middle, radius: 80, count: 8 }, (at) => shrimp(k, at));
      scatter(k, { ...middle, radius: 80, count: 5 }, (at) => calamari(k, { ...at, radius: 17 }));
      herbs(k, 80, 100);
    },
    { place: "coast" },
  ),
  gnocchi: pastaOf("Gnocchi al Pomodoro", "italian", (k) => {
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
      // Skips pastaOf because the ramekin takes the place of the plate, so the setting has to be
      // laid here.
      lay(k, "grill");
      ramekin(k, {
        radius: 168,
        color: "#2c2a28",
        fill: "#f0ad32",
        spots: "#c97a1c",
        level: 24,
        gloss: 0.3,
      });
      // The pasta radius of 132 stays 36 short of the ramekin's 168, which leaves its rim showing.
      // The crumbs that follow use 118 to keep inside the pasta in turn.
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
    // Each slice is finished with its sauce and cheese before the next begins, so where neighbours
    // meet, a later slice comes after the earlier one's toppings. The cheese is 11 smaller in
    // radius and 9 in width than the red sauce, which leaves a red border.
    for (const [x, y] of [
      [-62, -22],
      [4, 26],
      [58, -30],
    ]) {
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
    basil(k, 8, 24);
  }),
  "chicken-parmigiana": pastaOf("Chicken Parmigiana", "italian", (k) => {
    // The noodles sit to the right as a side, and the cutlet is drawn after them because the two
    // areas overlap.
    noodles(k, { x: 84, y: 36, radius: 64, count: 60, thick: 3.6 });
    sauce(k, { x: 88, y: 38, radius: 30 });
    breaded(k, { x: -40, y: -16, turn: -0.5, long: 104, wide: 64, high: 20 });
    // Repeats the cutlet's centre and turn of -0.5 so the topping lines up with it. The cheese and
    // basil below use nearly the same point, so moving the cutlet means editing all four calls.
    sauce(k, { x: -40, y: -16, turn: -0.5, radius: 78, wide: 42, high: 6 });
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

/**
 * Lays a board instead of a plate. Only the exact string "trattoria" gets walnut; every other
 * place, such as "cellar", gets oak.
 */
const shared = (k, place = "trattoria") => {
  boarded(k, place, { wood: place === "trattoria" ? "walnut" : "oak" });
};

/**
 * Mixes two kinds of entry: those built with pastaOf get their plated setting from it, while the
 * plain arrays must lay their own before drawing food.
 */
export const starters = {
  calamari: pastaOf("Calamari", "italian seafood", (k) => {
    dip(k, { x: 92, y: -74 });
    // The centre is shifted to (-16, 14), away from the dip in the opposite corner. The radius is
    // asked of k.chance once per spot, so rings differ in size, and changing the count also
    // changes how many values are drawn.
    scatter(k, { x: -16, y: 14, radius: 100, count: 44 }, (at) =>
      calamari(k, { ...at, radius: k.chance.around(20, 4) }),
    );
    citrus(k, { x: -112, y: -74, radius: 27 });
    citrus(k, { x: -88, y: -96, radius: 27 });
    herbs(k, 40, 100);
  }),
  "mozzarella-sticks": pastaOf("Fried Mozzarella", "italian grill", (k) => {
    dip(k, { x: 84, y: -66, radius: 48 });
    // Runs the sticks diagonally from (-70, -30) to (50, 72). Odd ones drop a further 6, so the
    // vertical steps alternate between 23 and 11 and the row looks less regular.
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
      // The step of 0.898 is about a seventh of a full turn in radians, so indexes 0 to 6 fill a
      // ring of radius 84 evenly. Index 7 ignores the angle and takes the centre. Changing the
      // number on the ring means changing the step, the loop limit and the index test together.
      const way = index * 0.898;
      const at = index === 7 ? middle : { x: 84 * Math.cos(way), y: 84 * Math.sin(way) };
      mushroom(k, { ...at, size: 36, color: "#a87a50" });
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
        // Spreads five toasts evenly from x -138 to 138, with even indexes at y -24 and odd ones
        // at 24.
        const at = { x: -138 + index * 69, y: index % 2 ? 24 : -24 };
        toast(k, { ...at, turn: 1.35, long: 66, wide: 32 });
        // The callback pulls each spot towards the toast's centre line, keeping 0.62 of its
        // sideways offset: a spot 30 to the right ends up 18.6 to the right. This fits the cubes
        // to a toast that is narrow in x. The darker red fills two of the three places in the pick
        // list to make it more common.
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
      // Only the exact value "table" gets the napkin and the dip; anything else, undefined
      // included, is served on a plate. The plate function itself is passed, not called. The
      // breadsticks below are the same in both cases.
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
      // From first to last, the sticks move from (-80, -14) to (75, 41) while the turn eases from
      // 1.25 to 1.0, giving a slight fan.
      for (let index = 0; index < 6; index++)
        stick(k, {
          x: -80 + index * 31,
          y: -14 + index * 11,
          turn: 1.25 - index * 0.05,
          long: 104,
          radius: 22,
          gloss: 0.6,
        });
      // Calls parsley directly because herbs is tied to the origin. The centre (-4, 16) is close
      // to the midpoint of the row of sticks.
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
    // Pale colours turn the sauce shape into melted cheese. The spots come from scatter and not
    // from the list above, so a patch is not tied to a meatball.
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
      // Fourteen steps of 0.449 come to 6.286, just over a full turn of 6.283, so the ring closes
      // without a visible gap. Using the same angle for the turn makes the toasts radiate around
      // the ramekin.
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
      // Defines a wedge as a height function: -1 marks points outside, and the rest stands 34
      // high. The half-width shrinks from 44.64 at u = -62 to zero at u = 62, which makes the
      // point. The far corners lie about 76.4 from the centre, within the reach of 80, so a larger
      // wedge needs a larger reach.
      const wedge = (x, y, turn, color, other) =>
        k.scene.put(
          { x, y, turn, reach: 80 },
          (u, v) => (u < -62 || u > 62 || Math.abs(v) > (62 - u) * 0.36 ? -1 : 34),
          mottled(color, other, 11, { gloss: 0.25, share: 0.2 }),
        );
      wedge(-150, -66, 0.2, "#f2c14e", "#d99a2a");
      wedge(-30, -72, 2.9, "#f6ecd0", "#9fb0b4");
      slice(k.scene, { x: 104, y: -64 }, 56, 30, mottled("#fbf6ea", "#efe2c4", 16, { gloss: 0.1 }));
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
          // Scales distance so that 1 is the basket's edge, an ellipse extending 181.44 along u
          // and 144.48 along v. The reach of 190 has to stay above the larger of these.
          const far = Math.hypot(u / 1.08, v / 0.86) / 168;
          // The outer 16 percent is a rim at 34 and the inside a floor at 8. The woven ripple adds
          // at most 4 either way, so the floor stays between 4 and 12 and never nears the -1 used
          // for outside. The factor 50 must stay whole, or the ripple would break where the angle
          // jumps from pi to minus pi.
          return far > 1
            ? -1
            : (far > 0.84 ? 34 : 8) + 4 * Math.sin(Math.atan2(v, u) * 50) * Math.sin(far * 60);
        },
        weave,
      );
      napkin(k, { x: 0, y: 0, turn: 0.3, long: 128, wide: 104, color: "#f8f4ec" });
      // The sticks step downwards from y -30 to 6 while the toasts after them step upwards from 64
      // to 32, so the two rows close in on each other to the right.
      for (let index = 0; index < 5; index++)
        stick(k, { x: -70 + index * 34, y: -30 + index * 9, turn: 1.2, long: 78, radius: 22 });
      for (let index = 0; index < 5; index++)
        toast(k, { x: -70 + index * 34, y: 64 - index * 8, turn: 1.3, long: 40, wide: 27 });
    },
  ],
};

export const flatbreads = {
  "margherita-pizza": [
    "Margherita Pizza",
    "italian",
    (k) => {
      shared(k);
      // No top is passed, so the toppings are left to pizza, while the kids' version passes an
      // empty top.
      pizza(k, { ...middle, radius: 160 });
    },
  ],
  "pepperoni-pizza": [
    "Pepperoni Pizza",
    "italian children",
    (k) => {
      shared(k);
      pizza(k, { ...middle, radius: 160, top: { pepperoni: 21 } });
    },
  ],
  "vegetable-flatbread": [
    "Garden Flatbread",
    "grill italian fine-dining",
    (k) => {
      shared(k, "cellar");
      // Stretches the shape with long and square and sets cuts to 0. The keys of top name the
      // toppings, each with its own amount.
      pizza(k, {
        ...middle,
        radius: 205,
        long: 1.75,
        square: 3.4,
        cuts: 0,
        top: { mozzarella: 8, tomato: 12, pepper: 14, mushroom: 9, olive: 12, onion: 7, basil: 8 },
      });
    },
  ],
};

export const kids = {
  "kids-spaghetti": pastaOf("Kids Spaghetti", "children italian", (k) => {
    noodles(k, { ...middle, radius: 96, count: 80, thick: 4.6 });
    sauce(k, { ...middle, radius: 52, high: 8 });
    for (const [x, y] of [
      [-16, 0],
      [20, -6],
    ])
      meatball(k, { x, y, radius: 20 });
    // The broccoli's centre is about 125 from the middle, roughly 29 past the noodles' radius of
    // 96, so enlarging the portion would run into it.
    broccoli(k, { x: 104, y: 70, size: 0.9 });
  }),
  "kids-pizza": [
    "Kids Pizza",
    "children italian",
    (k) => {
      // Lays the setting and the plate itself instead of using pastaOf, and the pizza follows at a
      // radius of 122.
      lay(k, "trattoria");
      plate(k, {});
      pizza(k, { ...middle, radius: 122, top: {}, cuts: 3 });
    },
  ],
};
