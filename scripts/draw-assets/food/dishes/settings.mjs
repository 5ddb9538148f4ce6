import { parsley } from "../leaves.mjs";
import { board, bowl, cutlery, napkin, plate, table } from "../tableware.mjs";

/** The middle of a plate, a bowl or a table. */
export const middle = { x: 0, y: 0 };

/**
 * The tables that dishes stand on. A kitchen's `serving` says how much of this a dish brings along:
 * "table" for a picture of its own, "plate" for one of several on a laid table, and "food" alone
 * for what is packed in a box.
 */
const tables = {
  trattoria: { wood: "oak", cloth: ["#f3efe6", "#a2402a"] },
  grill: { wood: "walnut", cloth: ["#3a3532", "#8c7a66"] },
  coast: { wood: "ash", cloth: ["#eef1f0", "#4f7f94"] },
  cellar: { wood: "slate", cloth: ["#d9d2c6", "#8a7a62"] },
  bakery: { wood: "marble", cloth: ["#f0e4dc", "#c58f7c"] },
};

export function lay(kitchen, place, { cloth = true, fork = true, spoon = false } = {}) {
  if (kitchen.serving !== "table") return;
  const { wood, cloth: colors } = tables[place];
  table(kitchen, wood, { seed: Math.floor(kitchen.chance.next() * 50) });
  const side = kitchen.chance.pick([-1, 1]);
  if (cloth)
    napkin(kitchen, {
      x: side * 232,
      y: kitchen.chance.pick([-1, 1]) * 70,
      turn: kitchen.chance.around(1.5, 0.2),
      long: 150,
      wide: 64,
      color: colors[0],
      stripe: colors[1],
    });
  if (fork)
    cutlery(kitchen, spoon ? "spoon" : "fork", {
      x: side * 226,
      y: -20,
      turn: side * 0.06,
      ground: 18,
    });
}

/** The plate, bowl or board under a dish, unless its food is packed in a box. */
export function servedOn(kitchen, ware, options = {}) {
  if (kitchen.serving !== "food") ware(kitchen, options);
}

/** A table and a plate on it, so close that the plate fills the picture. */
export function plated(kitchen, place, options = {}) {
  lay(kitchen, place, options);
  if (kitchen.serving === "table") kitchen.scene.frame.scale *= 1.14;
  servedOn(kitchen, plate, { radius: 176, ...options });
}

export function bowled(kitchen, place, options = {}) {
  lay(kitchen, place, { spoon: true, ...options });
  servedOn(kitchen, plate, { radius: 186 });
  servedOn(kitchen, bowl, { radius: 148, ...options });
}

/** On a board when it is a picture of its own, on a plate when it stands on a laid table. */
export function boarded(kitchen, place, { wood = "oak", wide = 158 } = {}) {
  lay(kitchen, place, { fork: false });
  if (kitchen.serving === "table") board(kitchen, { long: 236, wide, wood });
  // What fills a board has to move together on a plate or in a box.
  else kitchen.scene.frame.scale *= 0.78;
  if (kitchen.serving === "plate") plate(kitchen, { radius: 226 });
}

export const herbs = (k, count = 40, radius = 90, at = middle) =>
  parsley(k, { ...at, radius, count });

export const platedOf = (title, tags, draw, place = "grill") => [
  title,
  tags,
  (k) => {
    plated(k, place);
    draw(k);
  },
];

export const onBoard = (title, tags, draw, wood = "oak") => [
  title,
  tags,
  (k) => {
    boarded(k, "grill", { wood });
    draw(k);
  },
];
