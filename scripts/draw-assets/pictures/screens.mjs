/*
 * Composes the pages on the phones as SVG strings, which phones.mjs hands to phone. Most go
 * through `page`, which paints the white ground, the header and the title and then calls the given
 * function with the brand's accent and tint. The scanning and map pages build their own ground
 * because they need another look or another order. Places are fixed points on the 180 by 380 page,
 * and what is joined later covers what came before.
 */
import { block, icon, logo, text } from "./print.mjs";

/** What phones in the pictures show: pages of 180 by 380 points in a brand's colours. */

const page = (brand, title, content) => {
  // An empty title is left out, so the content may use the room below the header at 62. The
  // content comes after the header and could cover it; the thin bar at the foot comes last and
  // stays on top.
  const { accent, tint } = brand.colors;
  return (
    block(0, 0, 180, 380, "#ffffff") +
    block(0, 0, 180, 62, accent) +
    logo(brand, "wordmark", { x: 45, y: 28, width: 90, height: 24, color: "#ffffff" }) +
    (title ? text(title, { x: 90, y: 86, size: 14, weight: 600, color: brand.colors.ink }) : "") +
    content(accent, tint) +
    block(60, 371, 60, 3, "#00000055", 1.5)
  );
};
/**
 * Centred on the page: 14 + 152 leaves 14 on the right too. At the usual y of 332 it ends at 362,
 * clear of the bar at 371.
 */
const button = (label, y, color) =>
  block(14, y, 152, 30, color, 15) +
  text(label, { x: 90, y: y + 19.5, size: 11.5, weight: 600, color: "#fff", spacing: 0.4 });
/**
 * Bars that stand for words, one below the other, one for each width: y 268 with a gap of 14 and
 * three widths gives bars at 268, 282 and 296.
 */
const lines = (x, y, widths, color = "#d9d4cc", gap = 9) =>
  widths.map((width, index) => block(x, y + index * gap, width, 4.5, color, 2)).join("");

/** Three dishes in a list; the plates themselves are laid on the screen. */
export const menuScreen = (brand) =>
  page(
    brand,
    "Menu",
    (accent, tint) =>
      [0, 1, 2]
        .map((row) => {
          // Rows start at 98, 174 and 250, and the last ends at 318, above the button. menuPhone
          // in phones.mjs lays its plates by these numbers, left of the bars that begin at 84, so
          // move both together.
          const y = 98 + row * 76;
          return (
            block(10, y, 160, 68, tint, 10) +
            lines(84, y + 16, [72, 52]) +
            lines(84, y + 42, [30], accent) +
            block(142, y + 38, 18, 18, accent, 9) +
            text("+", { x: 151, y: y + 51.5, size: 15, weight: 500, color: "#fff" })
          );
        })
        .join("") + button("VIEW CART", 332, accent),
  );

/**
 * The strong arc starts at the top of the ring, 90, 108, and runs clockwise to 138, 193, about a
 * third of the way round. Its end has to lie on the circle of 56 around 90, 164. The middle row of
 * the list, in the accent colour, stands out from the other two.
 */
export const waitlistScreen = (brand) =>
  page(
    brand,
    "You are on the list",
    (accent, tint) =>
      `<circle cx="90" cy="164" r="56" fill="${tint}"/><circle cx="90" cy="164" r="56" fill="none" stroke="${accent}" stroke-opacity="0.2" stroke-width="9"/>
     <path d="M90 108a56 56 0 0 1 48 85" fill="none" stroke="${accent}" stroke-width="9" stroke-linecap="round"/>` +
      text("10", { x: 90, y: 176, size: 44, weight: 600, color: accent }) +
      text("min", { x: 90, y: 194, size: 13, color: "#777" }) +
      [0, 1, 2]
        .map(
          (row) =>
            block(14, 240 + row * 28, 152, 23, row === 1 ? accent : tint, 7) +
            icon("users", {
              x: 22,
              y: 245 + row * 28,
              width: 13,
              color: row === 1 ? "#fff" : "#8a857d",
            }) +
            lines(44, 249.5 + row * 28, [row === 1 ? 70 : 54], row === 1 ? "#ffffff" : "#cfc9bf"),
        )
        .join("") +
      button("I AM HERE", 332, accent),
  );

/**
 * The title is empty because the round portrait takes its place, from 82 to 142. The list of icons
 * and the list of widths go together by row, so both need the same length.
 */
export const accountScreen = (brand) =>
  page(
    brand,
    "",
    (accent, tint) =>
      `<circle cx="90" cy="112" r="30" fill="${tint}"/>` +
      icon("user-round", { x: 72, y: 94, width: 36, color: accent }) +
      lines(56, 152, [68], "#b9b3a9") +
      ["map-pin", "credit-card", "history", "solid star"]
        .map(
          (name, row) =>
            block(12, 172 + row * 37, 156, 31, tint, 8) +
            icon(name, { x: 21, y: 179 + row * 37, width: 17, color: accent }) +
            lines(48, 185 + row * 37, [[70, 88, 60, 78][row]], "#c9c3b8"),
        )
        .join("") +
      button("SAVE", 332, accent),
  );

export const reserveScreen = (brand) =>
  page(brand, "Reserve a table", (accent, tint) => {
    let days = "";
    for (let day = 0; day < 28; day++) {
      const [x, y] = [26 + (day % 7) * 21.5, 116 + Math.floor(day / 7) * 24];
      // The disc is added before its number, which would otherwise be hidden. Day 17 counts from
      // 0, so it shows 18, in column 3 and row 2, at 90.5, 164. The disc sits 3.5 higher, because
      // y is where the number's baseline lies.
      if (day === 17) days += `<circle cx="${x}" cy="${y - 3.5}" r="10" fill="${accent}"/>`;
      days += text(day + 1, { x, y, size: 9.5, color: day === 17 ? "#fff" : "#555" });
    }
    // Three to a row: index 2, "7:00", ends the first row at x = 14 + 2 × 52 = 118 and is the
    // chosen one, and index 3 starts the second. The words are centred at 37.5, half of 47 further
    // than the box's edge.
    const times = ["6:00", "6:30", "7:00", "7:30", "8:00", "8:30"]
      .map(
        (time, index) =>
          block(
            14 + (index % 3) * 52,
            218 + Math.floor(index / 3) * 34,
            47,
            27,
            index === 2 ? accent : tint,
            7,
          ) +
          text(time, {
            x: 37.5 + (index % 3) * 52,
            y: 235 + Math.floor(index / 3) * 34,
            size: 10.5,
            weight: 500,
            color: index === 2 ? "#fff" : "#555",
          }),
      )
      .join("");
    return days + times + button("RESERVE", 332, accent);
  });

/**
 * Both columns of bars start at 268 with a gap of 14, so that each short bar on the right lines up
 * with one on the left.
 */
export const paidScreen = (brand) =>
  page(
    brand,
    "",
    (accent, tint) =>
      `<circle cx="90" cy="142" r="42" fill="${accent}"/>` +
      icon("check", { x: 62, y: 114, width: 56, color: "#fff" }) +
      text("Thank you!", { x: 90, y: 216, size: 20, weight: 600, color: brand.colors.ink }) +
      text("Your check is paid", { x: 90, y: 236, size: 11, color: "#777" }) +
      block(14, 256, 152, 62, tint, 9) +
      lines(26, 268, [60, 50, 70], "#c9c3b8", 14) +
      lines(128, 268, [26, 26, 26], "#a9a298", 14) +
      button("E-MAIL RECEIPT", 332, accent),
  );

/**
 * The code comes ready drawn in page coordinates and has to lie within the white square from 40,
 * 114 to 140, 214.
 */
export const scanScreen = (brand, code) => {
  // One corner is drawn at its own origin and then turned about it, so the four calls give the
  // frame's corners: 26 to 154 across and 100 to 228 down, around the same middle, 90, 164, as the
  // white square.
  const corner = (x, y, turn) =>
    `<path d="M0 26V8a8 8 0 0 1 8-8h18" transform="translate(${x} ${y}) rotate(${turn})" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`;
  return (
    block(0, 0, 180, 380, "#2a2725") +
    text("Scan the code", { x: 90, y: 62, size: 14, weight: 600, color: "#fff" }) +
    block(40, 114, 100, 100, "#ffffff", 4) +
    code +
    corner(26, 100, 0) +
    corner(154, 100, 90) +
    corner(154, 228, 180) +
    corner(26, 228, 270) +
    `<rect x="30" y="162" width="120" height="2.5" fill="${brand.colors.accent}"/>` +
    button("ENTER PAY CODE", 312, brand.colors.accent)
  );
};

/**
 * Four rows of 50, 57 apart, fill the page from 98 to 319 and just clear the button. The colours
 * are picked by row, so a fifth row would need a fifth colour.
 */
export const wineScreen = (brand) =>
  page(
    brand,
    "Wine list",
    (accent, tint) =>
      [0, 1, 2, 3]
        .map(
          (row) =>
            block(10, 98 + row * 57, 160, 50, tint, 8) +
            icon("wine", {
              x: 18,
              y: 109 + row * 57,
              width: 28,
              color: ["#5c0c1c", "#c9a83a", "#d9756a", "#5c0c1c"][row],
            }) +
            lines(56, 112 + row * 57, [84, 62]) +
            lines(56, 134 + row * 57, [28], accent),
        )
        .join("") + button("SEE ALL", 332, accent),
  );

/**
 * The map is painted before the header, so the header hides whatever reaches above 62. A map 230
 * high ends at 292, and the white panel from 268 covers its lowest 24.
 */
export const mapScreen = (brand, map) =>
  block(0, 0, 180, 380, "#fff") +
  `<g transform="translate(0 62)">${map}</g>` +
  block(0, 0, 180, 62, brand.colors.accent) +
  logo(brand, "wordmark", { x: 45, y: 28, width: 90, height: 24, color: "#ffffff" }) +
  block(10, 268, 160, 100, "#ffffff", 12) +
  lines(24, 284, [90], "#b9b3a9") +
  lines(24, 298, [70, 56]) +
  button("DIRECTIONS", 326, brand.colors.accent);
