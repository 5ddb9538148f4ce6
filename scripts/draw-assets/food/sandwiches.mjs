/*
 * Builds a burger, a sandwich half and a taco out of reliefs placed on a shared scene, with
 * colours from dyes. The burger heaps separate pieces at fixed ground heights, while the sandwich
 * half is one relief cut into rows and the taco is a ring of filling with a shell laid over its
 * inner part. In the height functions handed to `scene.put`, -1 marks points outside the piece,
 * and the ink function colours the rest in the same local u and v.
 */
import { noise, rough } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { slab, slice } from "../relief/shapes.mjs";
import { bun } from "./bread.mjs";
import { mottled, plain } from "./dyes.mjs";
import { oneLeaf } from "./leaves.mjs";
import { tomatoSlice } from "./slices.mjs";

/** Bread with something inside: burgers, sandwiches, tacos. */

/** A burger from above: the bun a little aside, so that what it holds looks out. */
export function burger(
  kitchen,
  {
    x,
    y,
    radius = 82,
    layers = ["lettuce", "tomato", "cheese"],
    shift = 13,
    cheese = "#f0a62a",
    seeds = true,
    pattyRadius = radius * 1.04,
  },
) {
  const { scene, chance } = kitchen;
  slab(
    scene,
    { x, y, ground: 10 },
    { long: radius, high: 16, uneven: 0.02, edge: 0.5 },
    plain("#c9924f", 0.2),
  );
  // Thirteen steps of 0.483 make 6.28, one full circle, so changing the count means changing the
  // step too.
  if (layers.includes("lettuce"))
    for (let index = 0; index < 13; index++)
      oneLeaf(kitchen, {
        x: x + radius * 0.8 * Math.cos(index * 0.483),
        y: y + radius * 0.8 * Math.sin(index * 0.483),
        turn: index * 0.483,
        kind: "romaine",
        long: radius * 0.42,
        wide: radius * 0.3,
        wavy: 0.7,
        ground: 20,
      });
  // Each `ground` is set by hand a little below the top of the piece under it: the lower bun ends
  // near 10 + 16 = 26, and the patty starts at 24.
  slab(
    scene,
    { x: x + 3, y: y + 4, ground: 24 },
    { long: pattyRadius, high: 14, uneven: 0.05, edge: 0.15, bumps: 3, seed: 4 },
    mottled("#5b3119", "#2a150b", 8, { gloss: 0.3 }),
  );
  if (layers.includes("cheese"))
    scene.put(
      { x: x + 5, y: y + 6, turn: 0.5, reach: radius * 1.6, ground: 36 },
      (u, v) => {
        // A square sheet whose corners hang. With radius 82 the half side is 77.1, and droop
        // starts 77.9 from the middle, which only the corners pass; 14 units further the 7 of
        // thickness is gone.
        const inside = radius * 0.94 - Math.max(Math.abs(u), Math.abs(v));
        const droop = Math.max(0, Math.hypot(u, v) - radius * 0.95);
        return inside < 0 ? -1 : Math.max(0, 7 - droop * 0.5) + Math.min(1, inside);
      },
      plain(cheese, 0.5),
    );
  if (layers.includes("tomato"))
    for (const way of [0.5, 2, 3.6])
      tomatoSlice(kitchen, {
        x: x + radius * 0.62 * Math.cos(way),
        y: y + radius * 0.62 * Math.sin(way),
        radius: radius * 0.42,
        ground: 42,
      });
  if (layers.includes("onion"))
    for (const way of [0.9, 1.7])
      slice(
        scene,
        { x: x + radius * 0.66 * Math.cos(way), y: y + radius * 0.66 * Math.sin(way), ground: 44 },
        radius * 0.36,
        5,
        plain("#ead9e0", 0.4),
        { hole: 0.7 },
      );
  if (layers.includes("egg"))
    slab(
      scene,
      { x: x + 8, y: y + 10, ground: 44 },
      { long: radius * 0.95, high: 5, uneven: 0.18, edge: 0.2 },
      plain("#faf6ec", 0.4),
    );
  bun(kitchen, { x: x - shift, y: y - shift, radius: radius * 0.9, ground: 48, seeds });
  chance.next();
}

/**
 * Half a sandwich lying on its side, its cut face up: `layers` are its fillings from one slice of
 * bread to the other, each a colour, or [colour, darker colour].
 */
export function sandwichHalf(
  { scene, chance },
  { x, y, turn = 0, long = 62, layers, thick = 9, toast = "#cf9650", crumb = "#f0dcb4" },
) {
  // Bread closes both ends, so four fillings give six rows, and with `thick` 9 the half width
  // `wide` is 27.
  const rows = [[crumb, toast], ...layers, [crumb, toast]];
  const wide = (rows.length * thick) / 2;
  const dyes = rows.map((row, index) => {
    const [color, other = color] = Array.isArray(row) ? row : [row];
    return mottled(color, other, index % 2 ? 6 : 9, {
      gloss: index === 0 || index === rows.length - 1 ? 0.05 : 0.35,
      seed: index * 3 + chance.next() * 9,
      share: 0.25,
    });
  });
  scene.put(
    { x, y, turn, reach: Math.hypot(long, wide) + 6, ground: scene.restAt(x, y, 20) },
    (u, v) => {
      const row = Math.floor((v + wide) / thick);
      const filling = row > 0 && row < rows.length - 1;
      // Fillings stick out past the bread, by an amount that differs for each row and each end.
      const reach = filling
        ? long + 3 * noise(row * 7, u > 0 ? 3 : 9) + 1.5 * noise(v / 3, row)
        : long - 2;
      if (row < 0 || row >= rows.length || Math.abs(u) > reach) return -1;
      const inRow = ((v + wide) / thick) % 1;
      return (
        34 +
        (filling ? 3 * Math.sin(inRow * Math.PI) + 1.6 * rough(u / 9 + row * 5, v / 5) : 0) -
        Math.max(0, Math.abs(u) - reach + 2)
      );
    },
    (ink, u, v) => {
      // The clamp keeps `dyes[row]` defined at the border, where v equal to `wide` gives
      // `rows.length`.
      const row = Math.max(0, Math.min(rows.length - 1, Math.floor((v + wide) / thick)));
      dyes[row](ink, u, v);
      // Distance past the outer face of the bread, negative inside it; the toast colour covers the
      // last 2.6 units. Fillings get `-thick`, and the row test below keeps the crust off their
      // ends.
      const outside = row === 0 ? -v - wide : row === rows.length - 1 ? v - wide : -thick;
      if (outside > -2.6 || Math.abs(u) > long - 4.5)
        if (row === 0 || row === rows.length - 1) ink.mix(light("#8f5520"), 0.8);
    },
  );
}

/** A folded shell on its side, the filling showing along its open edge. */
export function taco(
  kitchen,
  { x, y, turn = 0, radius = 62, filling = ["#d9993f", "#e9e2c8", "#c5301d"], soft = true },
) {
  const { scene, chance } = kitchen;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  // Read before any filling is put, so that the filling and the shell share one base height.
  const ground = scene.restAt(x, y, 30);
  for (let index = 0; index < 34; index++) {
    // Runs from -0.15 to -2.99, just short of half a circle, on the negative v side where the
    // shell is open.
    const way = -0.15 - (index / 33) * 2.84;
    const far = radius * chance.around(0.97, 0.07);
    const at = {
      x: x + far * (Math.cos(way) * cos - Math.sin(way) * sin),
      y: y + far * (Math.cos(way) * sin + Math.sin(way) * cos),
      turn: chance.turn(),
    };
    if (index % 2)
      oneLeaf(kitchen, {
        ...at,
        kind: "romaine",
        long: 15,
        wide: 9,
        wavy: 0.6,
        ground: ground + 8,
      });
    else
      slab(
        scene,
        { ...at, ground: ground + 12 },
        { long: 12, wide: 8, high: 9, uneven: 0.2, edge: 0.7, seed: index },
        mottled(chance.pick(filling), "#7a3d1a", 9, { gloss: 0.3, share: 0.1, seed: index }),
      );
  }
  const shell = mottled(soft ? "#ecd5a3" : "#e0a63f", soft ? "#b98545" : "#b97424", 12, {
    gloss: 0.08,
    share: 0.2,
    seed: chance.next() * 40,
  });
  scene.put(
    { x, y, turn, reach: radius, ground },
    (u, v) => {
      const out = Math.hypot(u, v) / radius;
      if (out > 0.96 || v > 4) return -1;
      // The fold is at v = 4 with height 0; the root reaches 12 at v = 1 and the full 24 from v =
      // -8 on.
      return 24 * Math.sqrt(Math.min(1, (4 - v) / 12)) + 1.2 * noise(u / 9, v / 9) + out * 4;
    },
    shell,
  );
}
