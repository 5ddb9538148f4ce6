import { bowl, cutlery, napkin, plate, table } from "../tableware.mjs";

/**
 * The tables that dishes stand on. A kitchen's `lay` decides whether a dish brings its own table
 * (a picture of its own) or only its plate (one of several on a laid table).
 */
const tables = {
  trattoria: { wood: "oak", cloth: ["#f3efe6", "#a2402a"] },
  grill: { wood: "walnut", cloth: ["#3a3532", "#8c7a66"] },
  coast: { wood: "ash", cloth: ["#eef1f0", "#4f7f94"] },
  cellar: { wood: "slate", cloth: ["#d9d2c6", "#8a7a62"] },
  bakery: { wood: "marble", cloth: ["#f0e4dc", "#c58f7c"] },
};

export function lay(kitchen, place, { cloth = true, fork = true, spoon = false } = {}) {
  if (kitchen.onLaidTable) return;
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
      ground: 14,
    });
}

/** A table and a plate on it, so close that the plate fills the picture. */
export function plated(kitchen, place, options = {}) {
  lay(kitchen, place, options);
  if (!kitchen.onLaidTable) kitchen.scene.frame.scale *= 1.14;
  plate(kitchen, { radius: 176, ...options });
}

export function bowled(kitchen, place, options = {}) {
  lay(kitchen, place, { spoon: true, ...options });
  plate(kitchen, { radius: 186 });
  bowl(kitchen, { radius: 148, ...options });
}
