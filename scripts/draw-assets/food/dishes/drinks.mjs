/*
 * Builds a table of drinks as triples of title, tags and a painter that takes the drawing context
 * k. Standing glasses and bottles are painted in front of a bar, while hot drinks in cups are
 * painted from above on a laid table. For a garnished drink the glass is painted first, because
 * painting it returns the place of its rim, surface, mouth and foot, and the garnish callback
 * positions everything from those values. This lets the same garnish helpers fit glasses of
 * different shapes and sizes.
 */
import { ball, slab } from "../../relief/shapes.mjs";
import { bar } from "../bar.mjs";
import { blossom, cherry, cup } from "../drinks.mjs";
import { plain } from "../dyes.mjs";
import { citrus, strawberry } from "../fruit.mjs";
import { oneLeaf } from "../leaves.mjs";
import { standingBottle, standingGlass, standingStraw, stick } from "../standing.mjs";
import { cookie } from "../sweets.mjs";
import { lay } from "./settings.mjs";

/**
 * The bar goes in before the drink. Whatever draw returns is dropped, so the one-line arrow
 * painters below may return a value without effect.
 */
const onBar = (title, tags, place, draw) => [
  title,
  tags,
  (k) => {
    bar(k, place);
    draw(k);
  },
];

/**
 * Glass presets shared by the single glasses, the bottle scenes and the flight, so a change here
 * shows in all of them. They hold no x or size: callers spread them last, and such a key would
 * override the caller's own.
 */
export const wines = {
  red: { shape: "wine", color: "#6a0f22", deep: "#2c050d", fill: 0.24 },
  white: { shape: "wine", color: "#ecdc92", deep: "#c9ab4c", fill: 0.24 },
  rose: { shape: "wine", color: "#f2a596", deep: "#cf6a62", fill: 0.24 },
  sparkling: { shape: "flute", color: "#f0dc98", deep: "#cfae58", fill: 0.12, bubbles: 70 },
};
const wine = (title, kind) =>
  onBar(title, "wine fine-dining italian", "cellar", (k) => {
    // Passes the shared preset itself, not a copy. The kind must be a key of wines, or the glass
    // gets undefined.
    standingGlass(k, wines[kind]);
  });
const bottleOf = (title, kind, look) =>
  onBar(title, "wine fine-dining steakhouse", "cellar", (k) => {
    // Look is spread after x, so it can recolour the bottle and could also move it; an empty
    // object keeps standingBottle's own defaults.
    standingBottle(k, { x: -66, ...look });
    // A kind that wines lacks would raise no error here, since spreading undefined adds nothing.
    standingGlass(k, { x: 78, size: 0.82, ...wines[kind] });
  });
/** A drink in its glass; `extra` gets the glass's place, to put something on its rim. */
const drink = (title, tags, place, glass, extra = () => {}) =>
  onBar(title, tags, place, (k) => extra(k, standingGlass(k, glass)));

/**
 * Side is 1 or -1 and picks the edge of the glass. With a mouth of 50 the fruit sits 43 units from
 * the centre, slightly inside the rim's end.
 */
const onRim = (k, { x, rim, mouth }, kind, side = 1) =>
  citrus(k, { x: x + side * mouth * 0.86, y: rim + 2, kind, radius: 30, ground: 6, turn: 0.3 });
/**
 * Fans the leaves out from x - 12 in steps of 7, so the default six end at x + 23. Heights cycle
 * through 16, 25 and 34 above the surface, and ground rises by one per leaf so that neighbours do
 * not share a level. The step is fixed, so a larger count widens the sprig instead of packing it.
 */
const herb = (k, { x, surface }, count = 6) => {
  for (let index = 0; index < count; index++)
    oneLeaf(k, {
      x: x - 12 + index * 7,
      y: surface - 16 - (index % 3) * 9,
      turn: -1.9 + index * 0.3,
      kind: "mint",
      long: 21,
      wide: 11,
      ground: 5 + index,
      wavy: 0.1,
    });
};
const above = (title, tags, place, draw) => [
  title,
  tags,
  (k) => {
    // Cups need no fork, so it is switched off here for each drink seen from above.
    lay(k, place, { fork: false });
    draw(k);
  },
];

export const drinks = {
  "red-wine": wine("Cabernet Sauvignon", "red"),
  "white-wine": wine("Chardonnay", "white"),
  "rose-wine": wine("Rosé", "rose"),
  "sparkling-wine": wine("Prosecco", "sparkling"),
  "red-wine-bottle": bottleOf("Chianti, Bottle", "red", {}),
  "white-wine-bottle": bottleOf("Pinot Grigio, Bottle", "white", {
    color: "#7f8a45",
    foil: "#c9a24a",
    mark: "#6f7d3a",
  }),
  "wine-flight": onBar("Wine Flight", "wine fine-dining", "cellar", (k) => {
    // The list fixes the order from pale to dark, and the index places the glasses at -140, 0 and
    // 140.
    for (const [index, kind] of ["white", "rose", "red"].entries())
      standingGlass(k, { x: -140 + index * 140, size: 0.8, ...wines[kind] });
  }),
  sangria: drink(
    "Sangria",
    "cocktail italian island wine",
    "trattoria",
    { shape: "wine", color: "#9a1c34", deep: "#4a0a1a", fill: 0.14, ice: 3 },
    (k, at) => {
      onRim(k, at, "orange");
      // A second, smaller slice placed 34 units below the surface, inside the wine, with a lower
      // ground than the one on the rim.
      citrus(k, { x: at.x - 16, y: at.surface + 34, kind: "orange", radius: 20, ground: 3 });
    },
  ),
  margarita: drink(
    "Classic Margarita",
    "cocktail island grill",
    "coast",
    { shape: "coupe", color: "#dbe88f", deep: "#a9c155", fill: 0.06, salt: true },
    (k, at) => onRim(k, at, "lime"),
  ),
  martini: drink(
    "Martini",
    "cocktail steakhouse fine-dining",
    "cellar",
    { shape: "martini", color: "#e6ebdc", deep: "#b4c0aa", fill: 0.06 },
    (k, at) => {
      // The pick starts 44 units below the surface and ends 34 above the rim, well to the right,
      // so it crosses the glass's edge.
      stick(
        k,
        [
          [at.x - 26, at.surface + 44],
          [at.x + 74, at.rim - 34],
        ],
        1.6,
        "#d9b98a",
      );
      // The olives sit at (-12, +27) and (+11, +9) from the glass's x and surface. Moving 23
      // across and 18 up follows the pick's slope, which is 78 over 100 before the gap between rim
      // and surface is added.
      for (const step of [0, 1])
        ball(
          k.scene,
          { x: at.x - 12 + step * 23, y: at.surface + 27 - step * 18, ground: 4 },
          12,
          plain("#7d8a35", 0.7),
          { long: 1.15 },
        );
    },
  ),
  mojito: drink(
    "Mojito",
    "cocktail island",
    "coast",
    { shape: "highball", color: "#e2efc4", deep: "#a9cb84", fill: 0.1, ice: 5, bubbles: 40 },
    (k, at) => {
      // The straw starts inside the drink and leans to the negative side, which leaves the
      // positive side of the rim free for the lime.
      standingStraw(k, { x: at.x - 8, y: at.surface + 40, lean: -0.3, color: "#5f9a4a" });
      herb(k, at);
      onRim(k, at, "lime");
    },
  ),
  "old-fashioned": drink(
    "Old Fashioned",
    "cocktail steakhouse grill",
    "grill",
    { shape: "tumbler", color: "#c56f1e", deep: "#7a380a", fill: 0.34, ice: 2, size: 1.15 },
    (k, at) => {
      // Side -1 puts the orange opposite the cherry, which lies 22 units to the positive side.
      onRim(k, at, "orange", -1);
      cherry(k, { x: at.x + 22, y: at.surface + 4, z: 5 });
    },
  ),
  "mai-tai": drink(
    "Mai Tai",
    "cocktail island",
    "coast",
    { shape: "hurricane", color: "#f09a34", deep: "#c2481a", fill: 0.08, ice: 4 },
    (k, at) => {
      onRim(k, at, "lime");
      // Placed on the negative side because onRim puts the lime on the positive one.
      blossom(k, { x: at.x - 44, y: at.rim + 6, size: 34, color: "#d455a8", z: 8 });
    },
  ),
  "pina-colada": drink(
    "Piña Colada",
    "cocktail island",
    "coast",
    { shape: "hurricane", color: "#fbf3d6", deep: "#e9d6a0", fill: 0.1, foam: "#fffaf0" },
    (k, at) => {
      standingStraw(k, { x: at.x - 14, y: at.surface + 20, lean: -0.28 });
      onRim(k, at, "orange");
      cherry(k, { x: at.x + 10, y: at.surface - 6, z: 8 });
    },
  ),
  "aperitif-spritz": drink(
    "Aperitif Spritz",
    "cocktail italian",
    "trattoria",
    { shape: "wine", color: "#f4702c", deep: "#cf3d12", fill: 0.1, ice: 4, bubbles: 50 },
    (k, at) => {
      onRim(k, at, "orange");
      standingStraw(k, { x: at.x - 16, y: at.surface + 44, lean: -0.3, color: "#2c2a28" });
    },
  ),
  beer: drink("Draft Beer", "beer grill steakhouse", "grill", {
    shape: "pint",
    color: "#e8a52c",
    deep: "#a9660f",
    fill: 0.02,
    foam: "#fdf4dd",
    bubbles: 60,
  }),
  "iced-tea": drink(
    "Iced Tea",
    "soft grill italian seafood",
    "trattoria",
    { shape: "highball", color: "#bd6420", deep: "#7d340a", fill: 0.1, ice: 5 },
    (k, at) => {
      standingStraw(k, { x: at.x - 12, y: at.surface + 36, lean: -0.26 });
      onRim(k, at, "lemon");
    },
  ),
  lemonade: drink(
    "Strawberry Lemonade",
    "soft children island",
    "coast",
    { shape: "highball", color: "#f6a9a6", deep: "#de6a76", fill: 0.1, ice: 4 },
    (k, at) => {
      standingStraw(k, { x: at.x - 12, y: at.surface + 36, lean: -0.26 });
      // Placed by hand because onRim draws only citrus; it still scales with the mouth, so it
      // follows the glass's width.
      strawberry(k, { x: at.x + at.mouth * 0.9, y: at.rim + 4, turn: 1.2, size: 24 });
    },
  ),
  cola: drink(
    "Cola",
    "soft children grill",
    "grill",
    { shape: "highball", color: "#3a1a10", deep: "#120503", fill: 0.1, ice: 5, bubbles: 30 },
    (k, at) => standingStraw(k, { x: at.x + 10, y: at.surface + 36, lean: 0.26 }),
  ),
  "sparkling-water": drink(
    "Sparkling Water",
    "soft fine-dining italian",
    "cellar",
    { shape: "highball", color: "#dcebee", deep: "#a9c4cc", fill: 0.1, ice: 3, bubbles: 110 },
    (k, at) => onRim(k, at, "lime"),
  ),
  coffee: above("Fresh Coffee", "coffee italian brunch", "trattoria", (k) => {
    cup(k, { x: 0, y: 0, radius: 96, saucer: 176 });
    // The cookie's centre is about 140 units out. Taking 96 and 176 as radii of cup and saucer,
    // its 34-unit radius spans 106 to 174 and so fits between them. Resizing the cup, saucer or
    // cookie needs this checked again.
    cookie(k, { x: -118, y: 76, radius: 34 });
  }),
  cappuccino: above("Cappuccino", "coffee italian brunch", "trattoria", (k) =>
    k.scene.within({ x: 0, y: 0, scale: 1.5 }, () => cup(k, { art: true, saucer: 118 })),
  ),
  "hot-tea": above("Hot Tea", "coffee fine-dining", "bakery", (k) => {
    cup(k, { x: 0, y: 0, radius: 96, saucer: 176, drink: "#b5561a", crema: "#c9742a" });
    // A ground of 36 raises the lemon slice from table level to the tea.
    citrus(k, { x: -24, y: 8, radius: 38, ground: 36 });
  }),
  milk: drink(
    "Milk",
    "soft children",
    "bakery",
    { shape: "highball", color: "#fdfbf5", deep: "#e6e0d4", fill: 0.14 },
    (k, at) => {
      standingStraw(k, { x: at.x + 8, y: at.surface + 20, lean: 0.28 });
      // Measured from the foot, not the rim, because the biscuit lies on the bar beside the glass.
      // Its centre is 120 units to the side and its half-length is 46, so it ends 74 units short
      // of the glass's centre line.
      slab(
        k.scene,
        { x: at.x - 120, y: at.foot - 16, ground: 3 },
        { long: 46, wide: 13, high: 5, uneven: 0.04, edge: 0.5, seed: 3 },
        plain("#c98d45", 0.05),
      );
    },
  ),
  "orange-juice": drink(
    "Orange Juice",
    "soft brunch children",
    "trattoria",
    { shape: "highball", color: "#f8ad2a", deep: "#e5850c", fill: 0.1, size: 0.94 },
    (k, at) => onRim(k, at, "orange"),
  ),
  "strawberry-smoothie": drink(
    "Strawberry Smoothie",
    "soft island children",
    "coast",
    { shape: "hurricane", color: "#f3909e", deep: "#d95c74", fill: 0.08, foam: "#f9bcc4" },
    (k, at) => {
      standingStraw(k, { x: at.x - 14, y: at.surface + 20, lean: -0.28 });
      strawberry(k, { x: at.x + at.mouth * 0.86, y: at.rim + 4, turn: 1.2, size: 26 });
    },
  ),
};
