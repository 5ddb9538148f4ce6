/*
 * Builds a car, a sign and a map pin as reliefs, and a street map as SVG. The reliefs are put
 * straight into the scene of the `kitchen` they are given, while `streetMap` only returns text
 * that the caller must turn into a picture. Heights are functions of u and v around a shape's own
 * centre, with v growing downwards and -1 where there is nothing.
 */
import { plain } from "../food/dyes.mjs";
import { light } from "../relief/scene.mjs";
import { slab, strand } from "../relief/shapes.mjs";
import { block, print, rasterise } from "./print.mjs";
import { sheet } from "./things.mjs";

/** What stands in a car park, and maps; seen from above as well. */

/** A car from above, its nose up. */
export function car(kitchen, { x = 0, y = 0, turn = 0, size = 1, color = "#a2402a", ground = 2 }) {
  const { scene } = kitchen;
  const [paint, glass, dark] = [color, "#1d2a33", "#161616"].map(light);
  scene.within({ x, y, turn, scale: size }, () => {
    for (const side of [-1, 1])
      for (const v of [-58, 62])
        slab(
          scene,
          { x: side * 43, y: v, ground },
          { long: 7, wide: 17, high: 12, square: 4, uneven: 0 },
          plain("#1a1a1a", 0.2),
        );
    // Half the car's width at v: 44 in the middle, about 37 at the nose (v = -104) and 39.6 at the
    // tail.
    const half = (v) =>
      44 * (1 - 0.16 * Math.max(0, -v / 104) ** 4 - 0.1 * Math.max(0, v / 104) ** 6);
    for (const side of [-1, 1])
      slab(
        scene,
        { x: side * 49, y: -24, turn: side * 0.3, ground: ground + 18 },
        { long: 8, wide: 5, high: 8, uneven: 0 },
        plain(color, 0.9),
      );
    scene.put(
      { x: 0, y: 0, reach: 46, side: 104, ground },
      (u, v) => {
        const side = Math.abs(u) / half(v);
        const end = Math.abs(v) / 104;
        // `out` grows from 0 in the middle to 1 on the outline; the high powers make a box with
        // rounded corners.
        const out = (side ** 5 + end ** 9) ** 0.15;
        if (out > 1) return -1;
        // The body is level at 26 until `out` passes 5/6, then curves down to 0 at the edge.
        const body = 26 * Math.sqrt(Math.min(1, (1 - out) * 6));
        // The cabin adds up to 15 on top, around v = 12. The bonnet gets two creases, 22 points
        // from the middle.
        const cabin = Math.max(0, 1 - ((Math.abs(u) / 35) ** 5 + (Math.abs(v - 12) / 58) ** 5));
        return (
          body + 15 * Math.sqrt(cabin) + (Math.abs(Math.abs(u) - 22) < 1.1 && v < -46 ? 0.9 : 0)
        );
      },
      (ink, u, v) => {
        ink.fill(paint, 0.85);
        const inCabin = (Math.abs(u) / 36) ** 5 + (Math.abs(v - 12) / 59) ** 5 < 1;
        const onRoof = (Math.abs(u) / 29) ** 6 + (Math.abs(v - 18) / 33) ** 6 < 1;
        // Window posts. The front ones spread towards the nose: 25 from the middle at v = -14, but
        // 30.4 at v = -44.
        const post =
          Math.abs(Math.abs(u) - 25 - Math.max(0, -(v + 14)) * 0.18) < 1.6 && Math.abs(v - 14) > 30;
        // Glass is what remains of the cabin without roof, posts and the bar at v = 16, so a
        // change to any of these reshapes the windows.
        if (inCabin && !onRoof && !post && Math.abs(v - 16) > 1.8) ink.fill(glass, 1);
        if (v < -92 && Math.abs(Math.abs(u) - 27) < 9) ink.fill(light("#fdf6dc"), 1);
        if (v > 97 && Math.abs(Math.abs(u) - 28) < 9) ink.fill(light("#b3161c"), 0.9);
        // Seams of bonnet and boot. The front one crosses the cabin's outline, so it shows only at
        // the sides, from about 27 to 36.
        if (!inCabin && (Math.abs(v + 44) < 0.9 || Math.abs(v - 76) < 0.9) && Math.abs(u) < 36)
          ink.mix(dark, 0.55);
      },
    );
  });
}

/** A sign on its post. The board is `long` by `wide`; `art` is drawn on it. */
export function sign(
  kitchen,
  { x = 0, y = 0, long, wide, post = 70, radius = 10, color, frame = "#f6f3ec" },
  shapes,
) {
  const { scene } = kitchen;
  // `y` is the middle of board and post together: with y = 0, `wide` 60 and `post` 70, the board's
  // centre is at -35 and the whole runs from -65 to 65.
  const top = y - post / 2;
  const steel = plain("#9c9a97", 0.7);
  strand(
    scene,
    [
      { x, y: top, z: 3 },
      { x, y: top + wide / 2 + post, z: 3 },
    ],
    long * 0.045,
    steel,
  );
  slab(
    scene,
    { x, y: top + wide / 2 + post, ground: 1 },
    { long: long * 0.3, wide: long * 0.075, high: 6, square: 3, uneven: 0 },
    steel,
  );
  sheet(kitchen, { x, y: top, long, wide, radius, high: 6, color: frame, gloss: 0.3, ground: 24 });
  const border = long * 0.035;
  // The face is smaller by the border on each side and 0.8 higher than the sheet below, which
  // stays visible as a frame.
  sheet(kitchen, {
    x,
    y: top,
    long: long - 2 * border,
    wide: wide - 2 * border,
    radius: radius * 0.72,
    high: 6.8,
    color,
    gloss: 0.3,
    ground: 24,
  });
  // `shapes` are laid out on the whole board, frame included, not on the smaller face.
  if (shapes)
    print(
      kitchen,
      { x, y: top, long, wide },
      rasterise(shapes, long, wide, { scale: 2 * scene.frame.scale }),
    );
}

/** Streets, blocks and a park as SVG, in a brand's colours. */
export function streetMap({
  width,
  height,
  chance,
  accent,
  pale = "#f4efe6",
  park = "#cfe0b4",
  water = "#b9d8e6",
}) {
  const lines = [];
  // Lines start and end far outside the map, since they slant and would otherwise leave corners
  // without streets. Each step draws from `chance`, so the order of the two loops settles the map
  // for a given seed.
  for (let x = -width; x < width * 2; x += 46 + chance.next() * 30)
    lines.push(`M${x} ${-height}L${x + height * 0.5} ${height * 2}`);
  for (let y = -height; y < height * 2; y += 38 + chance.next() * 30)
    lines.push(`M${-width} ${y + width * 0.3}L${width * 2} ${y - width * 0.3}`);
  const road = lines.join("");
  const main = `M${-width * 0.1} ${height * 0.95}C${width * 0.3} ${height * 0.8} ${width * 0.5} ${height * 0.45} ${width * 1.1} ${height * 0.3}M${width * 0.62} ${-height * 0.1}C${width * 0.55} ${height * 0.4} ${width * 0.42} ${height * 0.6} ${width * 0.36} ${height * 1.1}`;
  // Each road is drawn twice, the narrower line over the wider: 9 and 6.5 leave an edge of 1.25 on
  // either side. Park and water cover the small streets, and the main roads run over both.
  return (
    block(0, 0, width, height, pale) +
    `<path d="${road}" stroke="#e2dacb" stroke-width="9" fill="none"/><path d="${road}" stroke="#fffdf8" stroke-width="6.5" fill="none"/>` +
    `<path d="M${width * 0.68} ${height * 0.5}h${width * 0.24}l${width * 0.03} ${height * 0.3}h${-width * 0.28}z" fill="${park}"/>` +
    `<path d="M${-width * 0.1} ${height * 0.32}C${width * 0.1} ${height * 0.2} ${width * 0.12} ${height * 0.06} ${width * 0.2} ${-height * 0.1}H${-width * 0.1}z" fill="${water}"/>` +
    `<path d="${main}" stroke="#e6bd7c" stroke-width="15" fill="none"/><path d="${main}" stroke="#ffe6ae" stroke-width="11" fill="none"/>` +
    (accent ? "" : "")
  );
}

/** A pin stuck into a map: a drop seen from above, with its shadow. */
export function pin(kitchen, { x = 0, y = 0, size = 1, color, mark }) {
  const { scene } = kitchen;
  scene.within({ x, y, scale: size }, () => {
    const dye = plain(color, 0.85);
    scene.put(
      { x: 0, y: 0, reach: 46, ground: 16 },
      (u, v) => {
        // A circle of radius 26 around v = -12 joins a tail that narrows to a point at v = 36;
        // both are 26 wide at the seam.
        const half =
          v < -12
            ? Math.sqrt(Math.max(0, 26 * 26 - (v + 12) ** 2))
            : 26 * Math.max(0, 1 - ((v + 12) / 48) ** 1.35) ** 0.8;
        // Points where `half` is 0 leave here, before the division by it. The last factor flattens
        // the tail: about 0.99 at a half width of 26, but 0.65 at 8.
        return Math.abs(u) >= half || v < -38 || v > 36
          ? -1
          : 6 + 9 * Math.sqrt(1 - (u / half) ** 2) * ((1.3 * half) / (half + 8));
      },
      dye,
    );
    slab(
      scene,
      { x: 0, y: -12, ground: 26 },
      { long: 11, high: 6, uneven: 0, edge: 0.3 },
      plain("#ffffff", 0.3),
    );
    // `mark` is only a switch for a dot in the pin's colour on the white disc; its value isn't
    // drawn.
    if (mark)
      slab(scene, { x: 0, y: -12, ground: 31 }, { long: 5, high: 3, uneven: 0 }, plain(color, 0.3));
  });
}
