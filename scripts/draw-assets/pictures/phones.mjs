/*
 * Places checks, cards, phones and dishes on k.scene to make the pictures of the first steps and
 * of paying at the table. A picture function takes k and a brand and draws its things one after
 * another, with places, sizes and ground heights given as constants. Flat artwork is put together
 * as SVG strings, turned into dots by rasterise and laid on a sheet, while pages from screens.mjs
 * go to phone. The codes on checks, tents and scanning phones draw on k.chance, so the order in
 * which they are made decides their patterns.
 */
import { bottle } from "../food/drinks.mjs";
import { cutlery, plate } from "../food/tableware.mjs";
import { pin, streetMap } from "./outdoors.mjs";
import { block, code, logo, rasterise, text } from "./print.mjs";
import {
  accountScreen,
  mapScreen,
  menuScreen,
  paidScreen,
  reserveScreen,
  scanScreen,
  waitlistScreen,
  wineScreen,
} from "./screens.mjs";
import { pour, serve } from "./tables.mjs";
import { bag, hand, paper, phone, sheet } from "./things.mjs";

/** Pictures in which a phone plays a part: the first steps, and paying at the table. */

/** A phone with the menu; small plates lie on its screen. */
function menuPhone(k, brand, at) {
  phone(k, at, menuScreen(brand));
  const { x = 0, y = 0, turn = 0, size = 1, ground = 4 } = at;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  for (const row of [0, 1, 2]) {
    // Offsets count from the middle of the 180 by 380 page. menuScreen starts its first row at 98
    // and makes it 68 high, so the row's centre is 98 + 34 - 190 = -58, and the others follow 76
    // apart. The two layouts have to change together.
    const [u, v] = [-47 * size, (-58 + row * 76) * size];
    // The offset is turned by the phone's own angle, so a plate stays on its row when the phone
    // lies askew. The rows show dishes 0, 3 and 2.
    serve(k, brand.table.dishes[[0, 3, 2][row]], {
      x: x + u * cos - v * sin,
      y: y + u * sin + v * cos,
      turn,
      scale: 0.155 * size,
      lift: ground + 9 * size,
    });
  }
}

/** Cards for paying, fanned out. */
export function cards(k, brand, { x = 0, y = 0, size = 1, turn = 0 } = {}) {
  const { accent, dark, second } = brand.colors;
  // The order runs from the lowest card to the highest: index 2, in the accent colour, lies on top
  // and is the only one with a logo.
  for (const [index, color] of [second, dark, accent].entries()) {
    const art =
      block(0, 0, 150, 95, color, 9) +
      `<path d="M0 70C40 40 90 100 150 50V95H0z" fill="#ffffff" fill-opacity="0.12"/>` +
      block(14, 30, 20, 15, "#e9cf8a", 3) +
      text("••••  ••••  ••••  4821", {
        x: 14,
        y: 68,
        size: 10,
        color: "#ffffff",
        anchor: "start",
      }) +
      (index === 2
        ? logo(brand, "wordmark", { x: 14, y: 8, width: 66, height: 17, color: "#fff" })
        : "");
    // Each card turns about the shared point x, y and not about its own middle, which spreads them
    // into a fan: with turn 0 they stand at -0.5, -0.24 and 0.02. Their grounds of 4, 9 and 14
    // leave room for the 2 that a card is high.
    k.scene.within({ x, y, turn: turn - 0.5 + index * 0.26, scale: size }, () =>
      sheet(
        k,
        {
          x: 18,
          y: -52 + index * 6,
          long: 150,
          wide: 95,
          radius: 9,
          high: 2,
          color,
          gloss: 0.5,
          ground: 4 + index * 5,
        },
        rasterise(art, 150, 95, { scale: 3 * k.scene.frame.scale }),
      ),
    );
  }
}

/**
 * Names start at 14 and prices end at 126, so both margins are equal on paper 140 wide. The
 * amounts are fixed text: 38.00 + 9.50 + 13.00 + 4.24 makes the total of 64.74, so a change to one
 * needs a change to the total.
 */
const row = (y, name, price, weight = 400) =>
  text(name, { x: 14, y, size: 8.5, weight, anchor: "start", color: "#444" }) +
  text(price, { x: 126, y, size: 8.5, weight, anchor: "end", color: "#444" });
const dashes = (y) => `<path d="M12 ${y}H128" stroke="#aaa" stroke-dasharray="3 2.5"/>`;

/** A table's check of 140 by 250 points, its code at the foot. */
const checkArt = (brand, chance) =>
  logo(brand, "wordmark", { x: 30, y: 12, width: 80, height: 20, color: "#333" }) +
  text("Table 12  ·  Your server: Maya", { x: 70, y: 45, size: 7, color: "#777" }) +
  dashes(53) +
  row(67, "2  Dinner", "38.00") +
  row(80, "1  Salad", "9.50") +
  row(93, "2  Drinks", "13.00") +
  dashes(102) +
  row(116, "Tax", "4.24") +
  row(130, "Total", "64.74", 600) +
  dashes(139) +
  code({ x: 42, y: 149, size: 56, chance }) +
  text("Scan to pay, or enter", { x: 70, y: 219, size: 7.5, color: "#777" }) +
  text("7342 5518", { x: 70, y: 236, size: 14, weight: 600, spacing: 1 });

const check = (k, brand, at) =>
  k.scene.within(at, () => paper(k, { long: 140, wide: 250 }, checkArt(brand, k.chance)));

/** A card that stands on the table and asks guests to scan it. */
const tent = (k, brand, at) =>
  k.scene.within(at, () => {
    const art =
      block(0, 0, 130, 170, brand.colors.accent) +
      logo(brand, "wordmark", { x: 20, y: 12, width: 90, height: 24, color: "#fff" }) +
      block(25, 46, 80, 80, "#fff", 6) +
      code({ x: 32, y: 53, size: 66, chance: k.chance }) +
      text("Scan to pay", { x: 65, y: 150, size: 15, weight: 600, color: "#fff" });
    sheet(k, { x: 4, y: 10, long: 130, wide: 170, high: 4, color: "#b9b2a6", ground: 2 });
    sheet(
      k,
      { long: 130, wide: 170, radius: 3, high: 14, color: brand.colors.accent, ground: 8 },
      rasterise(art, 130, 170, { scale: 2.4 * k.scene.frame.scale }),
    );
  });

/**
 * The code has to fit the white square that scanScreen paints at 40, 114 with sides of 100: 84
 * from 48, 122 leaves 8 free all round.
 */
const scanner = (k, brand, at) =>
  phone(k, at, scanScreen(brand, code({ x: 48, y: 122, size: 84, chance: k.chance })));

export const scanTent = (k, brand) => {
  tent(k, brand, { x: -34, y: 6, scale: 0.84, turn: -0.08 });
  scanner(k, brand, { x: 46, y: 4, size: 0.34, turn: 0.14, ground: 34 });
};
export const scanCheck = (k, brand) => {
  check(k, brand, { x: -34, y: 0, scale: 0.72, turn: -0.06 });
  scanner(k, brand, { x: 44, y: 16, size: 0.37, turn: 0.16, ground: 14 });
};
/** The foot of a check, where the pay code stands. */
export const checkFoot = (k, brand) => check(k, brand, { x: 0, y: -96, scale: 1.2 });
export const oneCheck = (k, brand) => check(k, brand, { x: 0, y: 0, scale: 0.62, turn: -0.05 });
export const checkWithClock = (k, brand) => {
  check(k, brand, { x: -24, y: 0, scale: 0.64, turn: -0.07 });
  // The face is drawn on 100 by 100 and shrunk onto a sheet of 62, whose radius of 31 makes it a
  // round disc.
  const face = `<circle cx="50" cy="50" r="49" fill="${brand.colors.accent}"/><circle cx="50" cy="50" r="40" fill="#fff"/><path d="M50 24V50L66 60" stroke="${brand.colors.ink}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;
  sheet(
    k,
    {
      x: 46,
      y: 40,
      long: 62,
      wide: 62,
      radius: 31,
      high: 6,
      ground: 16,
      color: brand.colors.accent,
      gloss: 0.3,
    },
    rasterise(face, 100, 100, { scale: 2 }),
  );
};
export const paidAndGone = (k, brand) => {
  // The scale of 0.42 holds for the plate and cutlery only; the phone is placed outside this frame
  // and brings its own size.
  k.scene.within({ x: -34, y: 0, scale: 0.42 }, () => {
    plate(k, { radius: 150, ring: brand.table.plate });
    cutlery(k, "fork", { x: -24, y: 6, turn: 0.5, ground: 16 });
    cutlery(k, "knife", { x: 24, y: 6, turn: 0.42, ground: 16 });
  });
  phone(k, { x: 58, y: 6, size: 0.36, turn: 0.14 }, paidScreen(brand));
};
export const fannedCards = (k, brand) => cards(k, brand, { x: -6, y: 34, size: 0.8 });

/** Where the code stands on a check: a large check, and a ring around its foot. */
export const whereTheCodeIs = (k, brand) => {
  check(k, brand, { x: -48, y: 0, scale: 0.98, turn: -0.04 });
  scanner(k, brand, { x: 78, y: 24, size: 0.5, turn: 0.1, ground: 10 });
};

/**
 * The phone is drawn in a function given to hand. Its ground of 26 also reaches menuPhone's
 * plates, which are lifted to 26 + 9 = 35.
 */
export const inHand = (k, brand) =>
  k.scene.within({ x: -2, y: -6, scale: 0.2 }, () =>
    hand(k, { sleeve: brand.colors.dark }, () => menuPhone(k, brand, { y: -24, ground: 26 })),
  );

/**
 * Wraps a drawing in a frame moved up by 122, so that a step can give its places as if around the
 * middle: y 4 comes to -122 + 4 × 0.92, about -118.
 */
const step = (draw) => (k, brand) =>
  k.scene.within({ x: 0, y: -122, scale: 0.92 }, () => draw(k, brand));

/** The first steps in the app, by what they tell. The lower third stays free for words. */
export const steps = {
  order: step((k, brand) => {
    serve(k, brand.table.dishes[0], { x: -122, y: -86, scale: 0.42 });
    bag(k, { x: 128, y: 72, turn: 0.14, size: 0.86 }, brand);
    menuPhone(k, brand, { x: -6, y: 4, size: 0.86, turn: -0.05, ground: 30 });
  }),
  waitlist: step((k, brand) => {
    k.scene.within({ x: 118, y: -96, scale: 0.44 }, () => {
      plate(k, { radius: 170, ring: brand.table.plate });
      cutlery(k, "fork", { x: -206, y: -20, ground: 8 });
    });
    k.scene.within({ x: -128, y: 96, scale: 0.8 }, () =>
      pour(k, brand.table.drink, { x: 0, y: 0, radius: 56 }),
    );
    phone(k, { x: 0, y: 4, size: 0.86, turn: 0.05, ground: 24 }, waitlistScreen(brand));
  }),
  find: step((k, brand) => {
    const map = streetMap({ width: 330, height: 300, chance: k.chance });
    sheet(
      k,
      { x: 0, y: 10, turn: 0.08, long: 330, wide: 300, radius: 8, high: 2, curl: 5, ground: 2 },
      rasterise(map, 330, 300, { scale: 2 * k.scene.frame.scale }),
    );
    pin(k, { x: -112, y: -70, size: 0.9, color: brand.colors.second });
    pin(k, { x: 122, y: 86, size: 0.9, color: brand.colors.second });
    phone(
      k,
      { x: 0, y: 4, size: 0.82, turn: -0.04, ground: 18 },
      mapScreen(brand, streetMap({ width: 180, height: 230, chance: k.chance })),
    );
    // This pin marks the phone's map, not the paper one. It is 6 across and 42 up from the phone's
    // middle, about 7 and 51 on the page at size 0.82. Leaving out the slight turn, that is near
    // 97, 139, inside the map that begins at 62.
    pin(k, { x: 6, y: -38, size: 1, color: brand.colors.accent });
  }),
  account: step((k, brand) => {
    cards(k, brand, { x: 92, y: 86, size: 0.92, turn: 0.35 });
    serve(k, brand.table.dishes[3], { x: -124, y: -82, scale: 0.4 });
    phone(k, { x: -4, y: 4, size: 0.86, turn: -0.05, ground: 28 }, accountScreen(brand));
  }),
  pay: step((k, brand) => {
    check(k, brand, { x: -112, y: 6, scale: 0.86, turn: -0.2 });
    cards(k, brand, { x: 108, y: 112, size: 0.76, turn: 0.4 });
    phone(k, { x: 10, y: 4, size: 0.84, turn: 0.06, ground: 26 }, paidScreen(brand));
  }),
  reserve: step((k, brand) => {
    k.scene.within({ x: -116, y: -60, scale: 0.46 }, () =>
      plate(k, { radius: 180, ring: brand.table.plate }),
    );
    k.scene.within({ x: 132, y: -88, scale: 0.9 }, () =>
      pour(k, brand.table.drink, { x: 0, y: 0, radius: 50 }),
    );
    cutlery(k, "fork", { x: 128, y: 60, turn: 0.3, size: 0.9, ground: 6 });
    phone(k, { x: 0, y: 4, size: 0.86, turn: -0.05, ground: 26 }, reserveScreen(brand));
  }),
  welcome: step((k, brand) => {
    // A brand's table needs at least four dishes, since this step reads places 0 to 3.
    const { dishes } = brand.table;
    serve(k, dishes[1], { x: -104, y: -96, scale: 0.4 });
    serve(k, dishes[2], { x: 108, y: -84, scale: 0.4 });
    serve(k, dishes[3], { x: 96, y: 98, scale: 0.38 });
    k.scene.within({ x: -112, y: 92, scale: 0.8 }, () =>
      pour(k, brand.table.drink, { x: 0, y: 0, radius: 60 }),
    );
    serve(k, dishes[0], { x: 0, y: 2, scale: 0.54, lift: 16 });
  }),
  wine: step((k, brand) => {
    k.scene.within({ x: -112, y: 14, scale: 0.86, turn: -1.05 }, () =>
      bottle(k, { x: 0, y: 0, turn: 0, foil: brand.colors.accent, mark: brand.colors.accent }),
    );
    pour(k, "red", { x: 126, y: 92, radius: 52 });
    phone(k, { x: 16, y: 4, size: 0.86, turn: 0.05, ground: 30 }, wineScreen(brand));
  }),
};
