/*
 * Lists the large trays for catering by key. `tray` makes the entry: when drawn, it lays the
 * table, sets the pan on it and then lets the dish fill the pan. The fillings start with heaps or
 * rows at fixed spots that cover the floor, and `overTray` strews the loose pieces over some of
 * them.
 */
import { slab } from "../../relief/shapes.mjs";
import { croutons } from "../bread.mjs";
import { plain } from "../dyes.mjs";
import { strawberry } from "../fruit.mjs";
import { parsley, salad } from "../leaves.mjs";
import { meatball } from "../meat.mjs";
import { shortPasta } from "../pasta.mjs";
import { sandwichHalf } from "../sandwiches.mjs";
import { sauce } from "../sauces.mjs";
import { cucumber, halfTomato, olive, onionRing } from "../slices.mjs";
import { brownie, cannoli, cookie, tart } from "../sweets.mjs";
import { pan } from "../tableware.mjs";
import { lay, middle } from "./settings.mjs";

/**
 * The entry is an array of title, tag and drawing function. The gloss depends on the exact text of
 * the default colour: that one shines at 0.8, while another, or the same one in capitals, gets
 * 0.2.
 */
const tray = (title, draw, place = "trattoria", color = "#c9c9c7") => [
  title,
  "catering",
  (k) => {
    lay(k, place, { fork: false });
    pan(k, {
      long: 232,
      wide: 162,
      square: 8,
      color,
      handles: false,
      rim: 26,
      gloss: color === "#c9c9c7" ? 0.8 : 0.2,
    });
    draw(k);
  },
];
/** Spreads small things over the whole tray. */
const overTray = (k, count, draw) => {
  // 186 and 118 stay well inside the pan's 232 and 162, which leaves room for the rim of 26 and
  // the pieces' own size.
  for (let index = 0; index < count; index++)
    draw({ x: k.chance.around(0, 186), y: k.chance.around(0, 118), turn: k.chance.turn() });
};

export const trays = {
  "pasta-tray": tray("Family-Style Pasta Tray", (k) => {
    // A flat bed of sauce that shows between the pasta. Its length of 206 is the pan's 232 less
    // the rim of 26.
    slab(
      k.scene,
      { ...middle, ground: 8 },
      { long: 206, wide: 138, high: 8, square: 8, uneven: 0 },
      plain("#b93a1c", 0.4),
    );
    // Eight heaps, at most 84 apart along the tray with a radius of 66, so they run into one
    // another.
    for (const x of [-124, -42, 42, 124])
      for (const y of [-62, 62]) shortPasta(k, { x, y, radius: 66, count: 56, sauce: "#c2431f" });
    overTray(k, 12, (at) =>
      sauce(k, { ...at, radius: 25, high: 4, color: "#f8e9c0", other: "#dba45a" }),
    );
    overTray(k, 12, (at) => meatball(k, { ...at, radius: 21 }));
    parsley(k, { ...middle, radius: 180, count: 150, flat: 0.65 });
  }),
  "salad-tray": tray(
    "Family-Style Salad",
    (k) => {
      for (const x of [-116, 0, 116])
        for (const y of [-52, 52]) salad(k, { x, y, radius: 72, count: 40 });
      overTray(k, 16, (at) => halfTomato(k, at));
      overTray(k, 12, (at) => cucumber(k, at));
      overTray(k, 11, (at) => onionRing(k, at));
      overTray(k, 14, (at) => olive(k, at));
      // Croutons fall in a circle, so the radius has to fit the pan's narrow side of 162.
      croutons(k, { ...middle, radius: 120, count: 34 });
    },
    "trattoria",
    "#2c2a28",
  ),
  "sandwich-platter": tray(
    "Sandwich Platter",
    (k) => {
      const lettuce = ["#7ba53d", "#c3d58a"];
      const tomato = ["#d2402a", "#ef8f6a"];
      const fillings = [
        [lettuce, tomato, ["#d98f80", "#b9645a"], "#f0b93c"],
        [lettuce, ["#ecd0a4", "#b9793c"], tomato, "#f7e9c0"],
      ];
      // Column plus row, odd or even, picks the filling, so neighbours differ as on a chessboard:
      // column 1 takes the second filling in row 0 and the first in row 1.
      for (let column = 0; column < 4; column++)
        for (let row = 0; row < 3; row++)
          sandwichHalf(k, {
            x: -152 + column * 101,
            y: -86 + row * 86,
            turn: k.chance.around(0, 0.1),
            long: 44,
            thick: 12,
            layers: fillings[(column + row) % 2],
          });
      parsley(k, { ...middle, radius: 180, count: 70, flat: 0.65, size: 5 });
    },
    "grill",
    "#2c2a28",
  ),
  "dessert-tray": tray(
    "Dessert Tray",
    (k) => {
      for (const index of [0, 1, 2]) {
        brownie(k, { x: -160, y: -86 + index * 84, size: 33 });
        cannoli(k, { x: -64, y: -86 + index * 84, turn: 0.1, long: 36, radius: 16 });
        tart(k, { x: 44, y: -86 + index * 84, radius: 38 });
        // Shares the tart's spot, so it has to come after it.
        strawberry(k, { x: 44, y: -86 + index * 84, turn: index, size: 15 });
        cookie(k, { x: 150, y: -86 + index * 84, radius: 37 });
      }
    },
    "bakery",
    "#2c2a28",
  ),
};
