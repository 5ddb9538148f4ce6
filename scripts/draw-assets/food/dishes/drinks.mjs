import { ball, brick } from "../../relief/shapes.mjs";
import {
  blossom,
  bottle,
  cherry,
  cork,
  cup,
  garnish,
  glass,
  grapes,
  mint,
  straw,
} from "../drinks.mjs";
import { plain } from "../dyes.mjs";
import { citrus, scatter, strawberry } from "../garden.mjs";
import { cookie } from "../sweets.mjs";
import { board } from "../tableware.mjs";
import { lay } from "./settings.mjs";

const drink = (title, tags, place, draw) => [
  title,
  tags,
  (k) => {
    lay(k, place, { fork: false });
    draw(k);
  },
];

const wineColors = {
  red: ["#5c0c1c", "#33060f"],
  white: ["#e9d78e", "#d0b65a"],
  rose: ["#ef9c8c", "#d9756a"],
  sparkling: ["#efd98f", "#dcbc62"],
};
const wineGlass = (k, kind, at = {}) => {
  const [color, edge] = wineColors[kind];
  glass(k, { x: 0, y: 0, radius: 104, foot: 92, color, edge, ...at });
  if (kind !== "sparkling") return;
  const { x = 0, y = 0, radius = 104 } = at;
  scatter(k, { x, y, radius: radius * 0.78, count: 90 }, (spot) =>
    ball(k.scene, { ...spot, ground: 46 }, k.chance.around(2.2, 1), plain("#fffaf0", 1), {
      flat: 0.4,
    }),
  );
};
const wine = (title, kind, extra = () => {}) =>
  drink(title, "wine fine-dining italian", "cellar", (k) => {
    grapes(k, {
      x: -196,
      y: 96,
      radius: 56,
      color: kind === "red" ? "#5a2742" : "#a9b95a",
      other: kind === "red" ? "#8a4a6a" : "#d3dc8e",
    });
    cork(k, { x: 160, y: 110 });
    wineGlass(k, kind, { x: 20, y: -6 });
    extra(k);
  });
const bottleOf = (title, kind, options) =>
  drink(title, "wine fine-dining steakhouse", "cellar", (k) => {
    bottle(k, { x: -44, y: -10, turn: -0.42, long: 216, radius: 50, ...options });
    wineGlass(k, kind, { x: 160, y: 92, radius: 66, foot: 62 });
    cork(k, { x: -170, y: -120 });
  });
const cocktail = (title, tags, place, options, extra) =>
  drink(title, tags, place, (k) => {
    glass(k, { x: 0, y: 4, radius: 122, level: 58, ...options });
    extra(k);
  });

export const drinks = {
  "red-wine": wine("Cabernet Sauvignon", "red"),
  "white-wine": wine("Chardonnay", "white"),
  "rose-wine": wine("Rosé", "rose"),
  "sparkling-wine": wine("Prosecco", "sparkling"),
  "red-wine-bottle": bottleOf("Chianti, Bottle", "red", {}),
  "white-wine-bottle": bottleOf("Pinot Grigio, Bottle", "white", {
    color: "#6f7d3a",
    foil: "#c9a24a",
    mark: "#6f7d3a",
  }),
  "wine-flight": drink("Wine Flight", "wine fine-dining", "cellar", (k) => {
    board(k, { long: 232, wide: 92, wood: "oak" });
    for (const [index, kind] of ["white", "rose", "red"].entries())
      wineGlass(k, kind, { x: -146 + index * 146, y: 0, radius: 62, foot: 0, level: 58 });
  }),
  sangria: cocktail(
    "Sangria",
    "cocktail italian island wine",
    "trattoria",
    { color: "#8a1830", edge: "#5a0c1e", ice: 3 },
    (k) => {
      for (const [x, y, kind] of [
        [-44, -40, "orange"],
        [50, 20, "orange"],
        [-20, 56, "lime"],
        [38, -56, "lemon"],
      ])
        citrus(k, { x, y, kind, radius: 38, ground: 57 });
      strawberry(k, { x: -66, y: 18, turn: 1, size: 17 });
    },
  ),
  margarita: cocktail(
    "Classic Margarita",
    "cocktail island grill",
    "coast",
    { color: "#dbe59a", edge: "#bccd66", salt: true, ice: 3, foot: 90 },
    (k) => garnish(k, { x: 84, y: -82, radius: 44 }),
  ),
  martini: cocktail(
    "Martini",
    "cocktail steakhouse fine-dining",
    "cellar",
    { color: "#eef0e2", edge: "#d3dac6", foot: 80 },
    (k) => {
      brick(
        k.scene,
        { x: 6, y: 0, turn: -0.6, ground: 64 },
        { long: 96, wide: 2, high: 4, edge: 2 },
        plain("#d9b98a", 0.3),
      );
      for (const step of [-1, 0, 1])
        ball(k.scene, { x: 6 + step * 29, y: -step * 20, ground: 54 }, 17, plain("#7d8a35", 0.9), {
          long: 1.2,
        });
    },
  ),
  mojito: cocktail(
    "Mojito",
    "cocktail island",
    "coast",
    { color: "#e3ecc6", edge: "#c3d79a", ice: 4 },
    (k) => {
      garnish(k, { x: -46, y: 30, radius: 38 });
      mint(k, { x: 26, y: -34, z: 70, count: 9 });
      mint(k, { x: 48, y: -12, z: 70 });
      straw(k, { x: -10, y: -24, turn: -2.2, long: 170, color: "#5f9a4a", z: 72 });
    },
  ),
  "old-fashioned": cocktail(
    "Old Fashioned",
    "cocktail steakhouse grill",
    "grill",
    { color: "#b8641a", edge: "#7a3a0c", radius: 116 },
    (k) => {
      brick(
        k.scene,
        { x: 8, y: 8, turn: 0.4, ground: 54 },
        { long: 54, wide: 52, high: 16, edge: 8 },
        (ink) => {
          ink.mix([1, 0.9, 0.78], 0.34);
          ink.gloss = 1;
        },
      );
      citrus(k, { x: -50, y: -46, kind: "orange", radius: 37, ground: 62 });
      cherry(k, { x: -16, y: -22, z: 72 });
    },
  ),
  "mai-tai": cocktail(
    "Mai Tai",
    "cocktail island",
    "coast",
    { color: "#e8862a", edge: "#b94a14", ice: 4 },
    (k) => {
      citrus(k, { x: -46, y: 36, kind: "lime", radius: 38, ground: 68 });
      cherry(k, { x: -8, y: -14, z: 72 });
      blossom(k, { x: 52, y: -44, size: 44, color: "#c04aa0", z: 74 });
    },
  ),
  "pina-colada": cocktail(
    "Piña Colada",
    "cocktail island",
    "coast",
    { color: "#fbf1d0", edge: "#f0dfa8", foam: "#fdf7e2", foot: 84 },
    (k) => {
      k.scene.put(
        { x: 70, y: -70, turn: 0.8, reach: 60, ground: 74 },
        (u, v) => (Math.hypot(u, v) > 56 || v < 0 ? -1 : 9),
        (ink, u, v) => {
          ink.fill([0.95, 0.62, 0.08], 0.5);
          ink.times(0.9 + 0.12 * Math.sin(Math.atan2(v, u) * 22));
          if (Math.hypot(u, v) > 48) ink.fill([0.35, 0.2, 0.06], 0.2);
        },
      );
      cherry(k, { x: 10, y: -6, z: 74 });
      straw(k, { x: -34, y: -22, turn: -2.4, long: 150, z: 76 });
    },
  ),
  "aperitif-spritz": cocktail(
    "Aperitif Spritz",
    "cocktail italian",
    "trattoria",
    { color: "#f0662a", edge: "#cf3f14", ice: 4, foot: 92 },
    (k) => {
      citrus(k, { x: 52, y: 24, kind: "orange", radius: 48, ground: 68 });
      straw(k, { x: -24, y: -30, turn: -2.1, long: 160, color: "#2c2a28", z: 72 });
    },
  ),
  beer: cocktail(
    "Draft Beer",
    "beer grill steakhouse",
    "grill",
    { color: "#e0a02a", edge: "#b06e12", foam: "#fbf2da" },
    () => {},
  ),
  "iced-tea": cocktail(
    "Iced Tea",
    "soft grill italian seafood",
    "trattoria",
    { color: "#b35a18", edge: "#7d340a", ice: 4 },
    (k) => {
      garnish(k, { x: 60, y: -56, kind: "lemon", radius: 44, z: 72 });
      straw(k, { x: -30, y: -10, turn: -2.5, long: 160, z: 72 });
    },
  ),
  lemonade: cocktail(
    "Strawberry Lemonade",
    "soft children island",
    "coast",
    { color: "#f2a0a4", edge: "#e0727c", ice: 4 },
    (k) => {
      citrus(k, { x: 46, y: 34, kind: "lemon", radius: 42, ground: 68 });
      strawberry(k, { x: -52, y: 24, turn: 0.6, size: 25 });
      straw(k, { x: -6, y: -40, turn: -1.9, long: 160, z: 72 });
    },
  ),
  cola: cocktail(
    "Cola",
    "soft children grill",
    "grill",
    { color: "#2c120a", edge: "#160704", ice: 4, glow: "#8a4a1c" },
    (k) => straw(k, { x: 22, y: -24, turn: -0.8, long: 170, z: 72 }),
  ),
  "sparkling-water": cocktail(
    "Sparkling Water",
    "soft fine-dining italian",
    "cellar",
    { color: "#dde9ec", edge: "#b9cdd3", ice: 3 },
    (k) => {
      scatter(k, { x: 0, y: 0, radius: 90, count: 110 }, (at) =>
        ball(k.scene, { ...at, ground: 57 }, k.chance.around(2.6, 1.2), plain("#ffffff", 1), {
          flat: 0.4,
        }),
      );
      citrus(k, { x: 48, y: -40, kind: "lime", radius: 40, ground: 68 });
    },
  ),
  coffee: drink("Fresh Coffee", "coffee italian brunch", "trattoria", (k) => {
    cup(k, { x: 0, y: 0, radius: 96, saucer: 176 });
    cookie(k, { x: -118, y: 76, radius: 34 });
  }),
  cappuccino: drink("Cappuccino", "coffee italian brunch", "trattoria", (k) =>
    k.scene.within({ x: 0, y: 0, scale: 1.5 }, () => cup(k, { art: true, saucer: 118 })),
  ),
  "hot-tea": drink("Hot Tea", "coffee fine-dining", "bakery", (k) => {
    cup(k, { x: 0, y: 0, radius: 96, saucer: 176, drink: "#b5561a", crema: "#c9742a" });
    citrus(k, { x: -24, y: 8, radius: 38, ground: 36 });
  }),
  milk: cocktail(
    "Milk",
    "soft children",
    "bakery",
    { color: "#fdfbf5", edge: "#f0ebe0", radius: 100, glow: "#ffffff" },
    (k) => {
      straw(k, { x: 20, y: -20, turn: -0.9, long: 160, z: 72 });
      cookie(k, { x: -172, y: 70, radius: 58 });
    },
  ),
  "orange-juice": cocktail(
    "Orange Juice",
    "soft brunch children",
    "trattoria",
    { color: "#f5a623", edge: "#e58a0e", radius: 104 },
    (k) => {
      garnish(k, { x: 78, y: -70, kind: "orange", radius: 46, z: 72 });
      citrus(k, { x: -190, y: 88, kind: "orange", radius: 58, ground: 6, high: 34 });
    },
  ),
  "strawberry-smoothie": cocktail(
    "Strawberry Smoothie",
    "soft island children",
    "coast",
    { color: "#f08a98", edge: "#dd6478", foam: "#f7b3bc" },
    (k) => {
      strawberry(k, { x: 14, y: 10, turn: 0.6, size: 30 });
      mint(k, { x: -22, y: -16, z: 74 });
      straw(k, { x: 44, y: -40, turn: -0.8, long: 150, z: 76 });
    },
  ),
};
