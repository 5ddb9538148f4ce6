import { baked, mottled, plain } from "../food/dyes.mjs";
import { noise } from "../relief/noise.mjs";
import { light } from "../relief/scene.mjs";
import { slab, strand } from "../relief/shapes.mjs";
import { block, logo, print, rasterise } from "./print.mjs";

/** What lies on a table beside food, and what stands in a car park; all seen from above. */

/** A flat thing with round corners, which may carry a print. */
export function sheet(
  kitchen,
  {
    x = 0,
    y = 0,
    turn = 0,
    long,
    wide,
    high = 1.2,
    radius = 0,
    color = "#fbf8f1",
    gloss = 0.05,
    curl = 0,
    ground,
  },
  art,
) {
  const { scene } = kitchen;
  const base = light(color);
  const [halfLong, halfWide] = [long / 2, wide / 2];
  scene.put(
    { x, y, turn, reach: halfLong, side: halfWide, ...(ground === undefined ? {} : { ground }) },
    (u, v) => {
      const [a, b] = [
        Math.max(0, Math.abs(u) - halfLong + radius),
        Math.max(0, Math.abs(v) - halfWide + radius),
      ];
      if (Math.abs(u) > halfLong || Math.abs(v) > halfWide || Math.hypot(a, b) > radius + 0.01)
        return -1;
      return (
        high + curl * (v / halfWide) ** 4 + (curl ? 0.5 * curl * (1 + noise(u / long, v / 40)) : 0)
      );
    },
    (ink) => ink.fill(base, gloss),
  );
  if (art) print(kitchen, { x, y, turn, long, wide, gloss }, art);
}

/** A phone that shows `screen`, an SVG drawing of 180 by 380 points. */
export function phone(kitchen, { x = 0, y = 0, turn = 0, size = 1, ground = 4 }, screen) {
  const [long, wide] = [200 * size, 400 * size];
  const body = { x, y, turn, long, wide, radius: 30 * size, ground };
  sheet(kitchen, { ...body, high: 9 * size, color: "#8d8a86", gloss: 0.9 });
  sheet(kitchen, {
    ...body,
    long: long - 5 * size,
    wide: wide - 5 * size,
    radius: 28 * size,
    high: 10 * size,
    color: "#111111",
    gloss: 0.7,
  });
  const clip = `<defs><clipPath id="edge"><rect width="180" height="380" rx="20"/></clipPath></defs><g clip-path="url(#edge)">${screen}${block(65, 8, 50, 13, "#111", 6.5)}</g>`;
  print(
    kitchen,
    { x, y, turn, long: 182 * size, wide: 382 * size, glow: 1.12, gloss: 0.25 },
    rasterise(clip, 180, 380, { scale: Math.max(1, 2.4 * size) }),
  );
}

/** A printed strip such as a table's check; `art` is an SVG drawing `long` by `wide`. */
export const paper = (kitchen, at, shapes) =>
  sheet(
    kitchen,
    { curl: 4, ...at },
    rasterise(shapes, at.long, at.wide, { scale: 3 * kitchen.scene.frame.scale }),
  );

/** A paper bag lying on its back, its top folded over, with the brand's logo. */
export function bag(
  kitchen,
  { x = 0, y = 0, turn = 0, size = 1, color = "#c9a274", ink = "#5a2c1c", ground = 4 },
  brand,
) {
  const { scene } = kitchen;
  const base = mottled(color, "#b88d5c", 70, { gloss: 0.03, share: 0.2 });
  scene.within({ x, y, turn, scale: size }, () => {
    for (const side of [-1, 1])
      strand(
        scene,
        [
          { x: side * 28, y: -92, z: ground + 16 },
          { x: side * 24, y: -122, z: ground + 20 },
          { x: 0, y: -132, z: ground + 20 },
        ],
        3.4,
        plain("#a87f50"),
        { flat: 0.8 },
      );
    scene.put(
      { x: 0, y: 0, reach: 74, side: 100, ground },
      (u, v) => {
        const edge = Math.min(74 - Math.abs(u), 100 - Math.abs(v));
        if (edge < 0) return -1;
        const crease =
          1.6 * Math.abs(noise(u / 22, v / 26)) +
          (Math.abs(Math.abs(u) - 56 + v * 0.03) < 1.2 ? -1.6 : 0);
        return 10 + 12 * Math.sqrt(Math.min(1, edge / 26)) + crease;
      },
      base,
    );
    scene.put(
      { x: 0, y: -82, reach: 75, side: 19, ground: ground + 20 },
      (u, v) => (Math.abs(u) > 74 || Math.abs(v) > 18 ? -1 : 4 + 0.7 * noise(u / 16, v / 8)),
      base,
    );
    const art = logo(brand, "full", { x: 18, y: 10, width: 104, height: 74, color: ink });
    print(
      kitchen,
      { x: 0, y: 14, long: 140, wide: 94 },
      rasterise(art, 140, 94, { scale: 2.4 * scene.frame.scale }),
    );
  });
}

/** A box to take food home in; `fill` puts the food in it, in a frame of its own. */
export function takeaway(
  kitchen,
  { x = 0, y = 0, turn = 0, size = 1, color = "#2f2c2a", ground = 4 },
  fill,
) {
  const { scene } = kitchen;
  const dye = plain(color, 0.35);
  scene.within({ x, y, turn, scale: size }, () => {
    scene.put(
      { x: 0, y: 0, reach: 104, side: 82, ground },
      (u, v) => {
        const out = ((Math.abs(u) / 104) ** 8 + (Math.abs(v) / 82) ** 8) ** 0.125;
        if (out > 1) return -1;
        return out < 0.9 ? 6 : 6 + 26 * Math.min(1, (out - 0.9) / 0.06);
      },
      dye,
    );
    scene.within({ x: 0, y: 0, scale: 0.55 }, fill);
  });
}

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
        const out = (side ** 5 + end ** 9) ** 0.15;
        if (out > 1) return -1;
        const body = 26 * Math.sqrt(Math.min(1, (1 - out) * 6));
        const cabin = Math.max(0, 1 - ((Math.abs(u) / 35) ** 5 + (Math.abs(v - 12) / 58) ** 5));
        return (
          body + 15 * Math.sqrt(cabin) + (Math.abs(Math.abs(u) - 22) < 1.1 && v < -46 ? 0.9 : 0)
        );
      },
      (ink, u, v) => {
        ink.fill(paint, 0.85);
        const inCabin = (Math.abs(u) / 36) ** 5 + (Math.abs(v - 12) / 59) ** 5 < 1;
        const onRoof = (Math.abs(u) / 29) ** 6 + (Math.abs(v - 18) / 33) ** 6 < 1;
        const post =
          Math.abs(Math.abs(u) - 25 - Math.max(0, -(v + 14)) * 0.18) < 1.6 && Math.abs(v - 14) > 30;
        if (inCabin && !onRoof && !post && Math.abs(v - 16) > 1.8) ink.fill(glass, 1);
        if (v < -92 && Math.abs(Math.abs(u) - 27) < 9) ink.fill(light("#fdf6dc"), 1);
        if (v > 97 && Math.abs(Math.abs(u) - 28) < 9) ink.fill(light("#b3161c"), 0.9);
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
  if (shapes)
    print(
      kitchen,
      { x, y: top, long, wide },
      rasterise(shapes, long, wide, { scale: 2 * scene.frame.scale }),
    );
}

/** A hand that holds something flat: what it holds is drawn by `hold` between palm and thumb. */
export function hand(kitchen, { x = 0, y = 0, turn = 0, size = 1, sleeve = "#3a4a5a" }, hold) {
  const { scene } = kitchen;
  const skin = baked("#e2a682", "#b8734f", 150, { gloss: 0.2, grain: 60 });
  const nail = light("#f3cdb8");
  const finger = (points, thick) =>
    strand(
      scene,
      points,
      (way) => thick * (1 - 0.2 * way),
      (ink, way, side) => {
        skin(ink, way * 60, side * 12);
        if (way > 0.84 && way < 0.96 && Math.abs(side) < 0.62) ink.mix(nail, 0.75);
      },
      { flat: 0.85 },
    );
  scene.within({ x, y, turn, scale: size }, () => {
    slab(
      scene,
      { x: 10, y: 190, turn: 0.12, ground: 0 },
      { long: 66, wide: 100, high: 20, square: 3, uneven: 0.02, edge: 0.7 },
      mottled(sleeve, "#23303c", 30, { gloss: 0 }),
    );
    slab(
      scene,
      { x: 14, y: 92, turn: 0.2, ground: 0 },
      { long: 88, wide: 104, high: 24, square: 2.4, uneven: 0.04, edge: 0.8 },
      skin,
    );
    hold();
    for (let index = 0; index < 4; index++)
      finger(
        [
          { x: 116, y: 10 + index * 37, z: 4 },
          { x: 110, y: 2 + index * 37, z: 22 },
          { x: 80, y: -2 + index * 36, z: 24 },
        ],
        18 - index * 1.4,
      );
    finger(
      [
        { x: -92, y: 130, z: 8 },
        { x: -108, y: 70, z: 18 },
        { x: -92, y: 16, z: 26 },
        { x: -66, y: -20, z: 26 },
      ],
      22,
    );
  });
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
  for (let x = -width; x < width * 2; x += 46 + chance.next() * 30)
    lines.push(`M${x} ${-height}L${x + height * 0.5} ${height * 2}`);
  for (let y = -height; y < height * 2; y += 38 + chance.next() * 30)
    lines.push(`M${-width} ${y + width * 0.3}L${width * 2} ${y - width * 0.3}`);
  const road = lines.join("");
  const main = `M${-width * 0.1} ${height * 0.95}C${width * 0.3} ${height * 0.8} ${width * 0.5} ${height * 0.45} ${width * 1.1} ${height * 0.3}M${width * 0.62} ${-height * 0.1}C${width * 0.55} ${height * 0.4} ${width * 0.42} ${height * 0.6} ${width * 0.36} ${height * 1.1}`;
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
        const half =
          v < -12
            ? Math.sqrt(Math.max(0, 26 * 26 - (v + 12) ** 2))
            : 26 * Math.max(0, 1 - ((v + 12) / 48) ** 1.35) ** 0.8;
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
    if (mark)
      slab(scene, { x: 0, y: -12, ground: 31 }, { long: 5, high: 3, uneven: 0 }, plain(color, 0.3));
  });
}
