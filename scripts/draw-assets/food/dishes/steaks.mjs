/*
 * Builds the grilled and roasted main dishes as arrays of title, tags and draw function, on a
 * plate through platedOf or on a board through onBoard. Both prepare the setting first and then
 * run the drawing, which mostly puts down the meat or a bed of mash or sauce, then side dishes,
 * and herbs or grains toward the end. The parts of a dish share no layout: each has its own fixed
 * coordinates, so moving the meat means moving its butter, drizzle or bone too. friedRing is
 * exported so that other dishes can use the same onion ring.
 */
import { slab, slice } from "../../relief/shapes.mjs";
import { baked, mottled, plain } from "../dyes.mjs";
import { citrus } from "../fruit.mjs";
import { grains, parsley, scatter } from "../leaves.mjs";
import { chickenBreast, filet, onTheBone, ribs, skewer, steak } from "../meat.mjs";
import { bakedPotato, mash, rice } from "../potatoes.mjs";
import { dip, drizzle, sauce } from "../sauces.mjs";
import { lobsterTail } from "../sea.mjs";
import { halfTomato } from "../slices.mjs";
import { asparagus, beans, broccoli, carrots, corn, mushroom, wedges } from "../vegetables.mjs";
import { herbs, middle, onBoard, platedOf } from "./settings.mjs";

/** Meat from the grill. */

const butter = (k, x, y) => {
  // The caller gives the spot and has to draw the meat first. The parsley keeps within 13, inside
  // the pat's radius of 17.
  slice(k.scene, { x, y }, 17, 8, plain("#f6dc83", 0.5));
  parsley(k, { x, y, radius: 13, count: 9, size: 3 });
};

/** An onion ring from the fryer. */
export const friedRing = (k, at) => {
  // The crust is seeded with the ring's x, so rings at different x get different seeds, while two
  // with the same x share one. The size is drawn separately from `chance`, around 38, so `at`
  // needs a numeric x but no radius.
  const crust = mottled("#d9953a", "#96541a", 6, { gloss: 0.12, share: 0.35, seed: at.x });
  slice(k.scene, at, k.chance.around(38, 8), 16, crust, { hole: 0.56 });
};

/**
 * The optional last argument differs: platedOf takes the place, "grill" when left out, while
 * onBoard takes the wood and always lays the "grill" table.
 */
export const steaks = {
  ribeye: platedOf("Ribeye", "steakhouse grill", (k) => {
    steak(k, { x: 24, y: 18, long: 122, wide: 88 });
    // Close to the steak's centre at (24, 18), but not exactly on it. The grains below do use that
    // centre, so they season the meat and not the whole plate.
    butter(k, 20, 8);
    mash(k, { x: -98, y: -66, radius: 50 });
    asparagus(k, { x: -62, y: 104, count: 6, turn: 0.1 });
    grains(k, { x: 24, y: 18, radius: 90, count: 70 });
  }),
  sirloin: platedOf("Sirloin", "steakhouse grill", (k) => {
    steak(k, { x: 30, y: 10, long: 104, wide: 70, turn: 0.25 });
    bakedPotato(k, { x: -88, y: -54, turn: -0.5 });
    broccoli(k, { x: -72, y: 66 });
    broccoli(k, { x: -34, y: 96 });
    // The fourth argument moves the herbs from the plate's middle to the steak's centre at (30,
    // 10).
    herbs(k, 40, 70, { x: 30, y: 10 });
  }),
  "filet-mignon": platedOf(
    "Filet Mignon",
    "steakhouse fine-dining",
    (k) => {
      mash(k, { x: -72, y: -52, radius: 52, butter: false });
      // The sauce goes down before the meat. Its radius of 84 against the filet's 62, at nearly
      // the same centre, leaves a dark border of about 20 around the filet.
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
    // The spread of `at` supplies the position, and the size of 14 keeps these mushrooms small
    // beside the steak.
    scatter(k, { x: 62, y: 82, radius: 34, count: 9 }, (at) => mushroom(k, { ...at, size: 14 }));
    herbs(k, 50, 90);
  }),
  "t-bone": platedOf("T-Bone", "steakhouse", (k) => {
    steak(k, { x: 14, y: -8, long: 132, wide: 96, bone: true });
    // Both bars of the bone are placed in one shared frame, so they shift and turn together as a
    // T: the long bar at the origin and the crossbar at y -72, near its end. The ground of 38
    // raises them to the top of the steak. The frame does not follow the steak, so both have to be
    // moved by hand.
    k.scene.within({ x: 8, y: -14, turn: -0.35 }, () => {
      slab(
        k.scene,
        { x: 0, y: 0, ground: 38 },
        { long: 9, wide: 74, high: 7, uneven: 0.1, edge: 0.5 },
        baked("#efdcc0", "#a87c50", 60),
      );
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
    // Made once, outside the dye function below, and used there only for the outer band.
    const crust = mottled("#5a3020", "#2a140c", 9, { gloss: 0.3 });
    slab(
      k.scene,
      { x: 24, y: 6, turn: -0.3 },
      { long: 122, wide: 86, high: 20, uneven: 0.11, edge: 0.12, bumps: 1 },
      (ink, u, v) => {
        // `far` is 0 in the middle and 1 on the plain oval of 122 by 86, so these two numbers have
        // to match the slab's `long` and `wide`.
        const far = Math.hypot(u / 122, v / 86);
        // The order of painting matters: first the pink meat over everything, then the fat, then
        // the crust, each covering what came before.
        mottled("#c2605a", "#d98c80", 16, { gloss: 0.55, share: 0.3 })(ink, u, v);
        // Two ovals of fat: one around (-50, 10), 24 by 14, and a thin streak around (20, -34), 50
        // by 5. The point (-50, 10) gives 0 and is filled; (0, 0) gives about 2.2 and 6.8 and
        // stays meat.
        if (
          Math.hypot((u + 50) / 24, (v - 10) / 14) < 1 ||
          Math.hypot((u - 20) / 50, (v + 34) / 5) < 1
        )
          ink.fill([0.86, 0.68, 0.5], 0.5);
        // The crust begins at 0.84 of the way out, so along the long axis it covers u from about
        // 102 to the edge.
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
      // Has to follow the filet at (-60, -20), since it takes its place from there by hand.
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
    // The list sets what goes on the stick, in order: here five shrimp. The kebab below passes
    // none and leaves the choice to skewer.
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
    // Corn and dip lie as far out as x 168, which suits the long board. Off the table, boarded
    // scales the frame by 0.78, so 168 comes to about 131 and the whole group shrinks together.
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
    // Centred between the two breasts at (34, -26) and (22, 48), so the herbs fall on both.
    herbs(k, 70, 90, { x: 28, y: 10 });
  }),
  "roast-chicken": platedOf("Roast Half Chicken", "fine-dining grill", (k) => {
    slab(
      k.scene,
      { x: 10, y: -18, turn: -0.2 },
      { long: 92, wide: 64, high: 46, uneven: 0.12, edge: 0.95, bumps: 1.4 },
      baked("#c9843a", "#7a3a14", 110, { gloss: 0.6, grain: 18 }),
    );
    // Leg and wing use the same helper in two sizes, turned 0.5 and 2.5, so that they point away
    // to opposite sides of the body.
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
    // Repeats the chop's x, y and turn so the glaze lies along the meat, and stays inside its 92
    // by 62 with 70 by 40. Change them together.
    drizzle(k, { x: 18, y: 0, turn: -0.35, long: 70, wide: 40, lines: 5, color: "#7a3a10" });
    mash(k, { x: -96, y: 62, radius: 46, color: "#e59a45" });
    beans(k, { x: -88, y: -54 });
  }),
  "lamb-chops": platedOf(
    "Lamb Chops",
    "fine-dining steakhouse",
    (k) => {
      mash(k, { x: 44, y: 18, radius: 62, butter: false });
      // The four chops step 34 to the right and 5 up, from (-44, 32) to (58, 17), while the turn
      // goes from -1.75 to -1.39, so the bones fan out over the mash drawn before them.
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
    // Three parallel skewers at y -62, 0 and 62, with the same x and turn.
    for (const side of [-1, 0, 1]) skewer(k, { x: -20, y: side * 62, turn: -0.08, long: 178 });
    dip(k, { x: 196, y: 60, radius: 34, color: "#f4f1e6", other: "#dfe6c9" });
    citrus(k, { x: 190, y: -70, radius: 26, kind: "lime" });
  }),
  "jerk-chicken": platedOf(
    "Jerk Chicken",
    "island",
    (k) => {
      rice(k, { x: -70, y: 40, radius: 62, mixed: ["#5a2a22"] });
      // Each row is x, y and turn; the angles differ so that three pieces of equal size do not
      // look like copies.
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
      // The slices are 26 apart with a radius of 23, so neighbours overlap, from x -96 to -44.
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
      // A wide bed of radius 96, drawn first, so that both blocks of meat at x -42 and 40 rest on
      // it.
      mash(k, { x: -10, y: 0, radius: 96, butter: false });
      for (const [x, y, turn] of [
        [-42, -8, 0.2],
        [40, 6, -0.15],
      ]) {
        // x also serves as the seed, so the two blocks, -42 and 40, get different ones. Moving a
        // block therefore changes its seed as well.
        slab(
          k.scene,
          { x, y, turn },
          { long: 46, wide: 34, high: 38, square: 4, uneven: 0.08, edge: 0.4, bumps: 3, seed: x },
          mottled("#5a2a18", "#2a110a", 9, { gloss: 0.75 }),
        );
        // Inside the loop, so each block gets its own glaze, 38 by 22 on a block of 46 by 34.
        drizzle(k, { x, y, long: 38, wide: 22, lines: 5, color: "#3d140a" });
      }
      carrots(k, { x: 4, y: 78, count: 8 });
      herbs(k, 60, 90);
    },
    "cellar",
  ),
  "grilled-vegetables": platedOf("Grilled Vegetables", "grill island fine-dining", (k) => {
    scatter(k, { ...middle, radius: 92, count: 11 }, (at) =>
      slab(
        k.scene,
        at,
        { long: 34, wide: 20, high: 9, uneven: 0.05, edge: 0.3 },
        mottled("#cfd48a", "#6f8a32", 12, { gloss: 0.4 }),
      ),
    );
    // The main colour is picked per strip, with red in two of the three entries; the dark char
    // colour mottled into it is the same for all.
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
