import { brands } from "../brands.mjs";
import { block, icon, logo, text } from "./print.mjs";

/** Flat pictures: emblems, seals, marks of payment, patterns. Each gives SVG in points. */

const ring = (x, y, radius, color, width = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
const disc = (x, y, radius, color) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** A brand's emblem on a round plate. */
export const emblem = (brand) => {
  const { accent, tint } = brand.colors;
  return (
    disc(80, 80, 78, accent) +
    disc(80, 80, 71, tint) +
    ring(80, 80, 66, accent, 1.2) +
    logo(brand, "full", { x: 30, y: 42, width: 100, height: 74, color: accent })
  );
};

/** The sign of a brand's guest club, shown as small as this beside those of other brands. */
export const club = (code) => () => {
  const brand = brands[code];
  const { accent, dark } = brand.colors;
  return (
    block(0.5, 0.5, 99, 47, "#ffffff", 7, `stroke="${accent}"`) +
    logo(brand, "full", { x: 5, y: 4, width: 90, height: 40, color: dark })
  );
};

export const tick = () =>
  disc(15, 15, 15, "#58A55C") + icon("check", { x: 6, y: 6, width: 18, color: "#ffffff" });

export const sliderThumb = (brand) =>
  disc(15, 15.6, 14, "#00000026") +
  disc(15, 15, 13.6, "#ffffff") +
  ring(15, 15, 13, brand.colors.accent, 1.4) +
  disc(15, 15, 6.5, brand.colors.accent);

/** Tells that a dish has more salt than the daily limit. */
export const sodium = () =>
  `<path d="M12 1.400a2.2 2.2 0 0 1 1.9 1.100l8.6 15a2.2 2.2 0 0 1-1.9 3.300H3.400a2.2 2.2 0 0 1-1.9-3.300l8.6-15A2.2 2.2 0 0 1 12 1.400z" fill="#1c1a18"/>` +
  `<path d="M9.3 10.600h5.400l.8 6.900a1 1 0 0 1-1 1.100H9.500a1 1 0 0 1-1-1.100zM9.6 9.700a2.4 2.4 0 0 1 4.8 0z" fill="#fff"/>` +
  disc(11, 8.7, 0.4, "#1c1a18") +
  disc(13, 8.7, 0.4, "#1c1a18") +
  disc(12, 8.3, 0.4, "#1c1a18");

export const secured = () =>
  block(0.5, 0.5, 59, 29, "#ffffff", 5, 'stroke="#c9d6cf"') +
  `<path d="M14 5l8 3v6.500c0 5-3.4 8.3-8 10.5-4.6-2.2-8-5.5-8-10.500V8z" fill="#3f8a5c"/>` +
  icon("check", { x: 8.5, y: 9, width: 11, color: "#fff" }) +
  text("SECURED", { x: 40, y: 13.5, size: 7, weight: 700, color: "#2c5a40" }) +
  text("256-bit SSL", { x: 40, y: 21.5, size: 5.6, color: "#5c7a69" });

const lettering =
  (words, { width, height, size, color = "#ffffff", spacing = 1 }) =>
  () =>
    text(words, { x: width / 2, y: height / 2 + size * 0.35, size, weight: 700, color, spacing });

/** Other companies' cards, told apart by plain lettering of our own. */
export const cardNames = {
  visa: lettering("VISA", { width: 42, height: 12, size: 14, spacing: 1.5 }),
  mastercard: () =>
    block(0, 0, 36, 24, "#ffffff2e", 5) +
    text("MC", { x: 18, y: 17, size: 14, weight: 700, color: "#ffffff", spacing: 0.6 }),
  discover: lettering("DISCOVER", { width: 66, height: 12, size: 12, color: "#4a3a2c" }),
  americanExpress: () =>
    text("AMERICAN", { x: 30, y: 7.5, size: 8.4, weight: 700, color: "#fff", spacing: 0.8 }) +
    text("EXPRESS", { x: 30, y: 15.5, size: 8.4, weight: 700, color: "#fff", spacing: 1.5 }),
  jcb: lettering("JCB", { width: 30, height: 14, size: 14.5, spacing: 1 }),
};

/** Confirms that a person fills the form. */
export const humanCheck = (brand) =>
  block(1, 1, 148, 46, "#fbfaf8", 6, 'stroke="#d6d0c6"') +
  block(12, 14, 20, 20, "#fff", 4, `stroke="${brand.colors.accent}" stroke-width="1.6"`) +
  icon("check", { x: 13, y: 15, width: 18, color: brand.colors.accent }) +
  text("I’m a guest", { x: 42, y: 28, size: 12, anchor: "start" }) +
  icon("shield-check", { x: 118, y: 14, width: 20, color: "#9a948a" });

/** Grounds that repeat: the brand's mark in two rows, hardly darker than the paper. */
export const marksPattern =
  ({ opacity = 0.07, size = 26, ground } = {}) =>
  (brand) => {
    const mark = (x, y) => logo(brand, "mark", { x, y, width: size, color: brand.colors.ink });
    return (
      (ground === null ? "" : block(0, 0, 96, 96, ground ?? brand.colors.tint)) +
      `<g opacity="${opacity}">${mark(24 - size / 2, 24 - size / 2)}${mark(72 - size / 2, 72 - size / 2)}</g>`
    );
  };

/** The same artwork `times` across and down. */
export const repeat = (art, size, times) =>
  Array.from({ length: times * times }, (_, index) => {
    const [x, y] = [(index % times) * size, Math.floor(index / times) * size];
    return `<g transform="translate(${x} ${y})">${art}</g>`;
  }).join("");

/** A weave of fine threads. */
export const weave =
  ({ opacity = 0.05, ground } = {}) =>
  (brand) => {
    let threads = "";
    for (let at = 0; at < 96; at += 4) threads += `M0 ${at + 1}H96M${at + 1} 0V96`;
    return (
      block(0, 0, 96, 96, ground ?? brand.colors.tint) +
      `<path d="${threads}" stroke="${brand.colors.ink}" stroke-width="1" opacity="${opacity}"/>`
    );
  };

/** A tinted area that grows lighter to its foot. */
export const wash =
  ({ width, height, strength = 1 }) =>
  (brand) =>
    `<defs><linearGradient id="wash" x2="0" y2="1"><stop stop-color="${brand.colors.tint}"/><stop offset="1" stop-color="${brand.colors.tint}" stop-opacity="${1 - strength}"/></linearGradient></defs>` +
    block(0, 0, width, height, "#ffffff") +
    block(0, 0, width, height, "url(#wash)");

/** A page's ground with the brand's mark large in a corner. */
export const cornerMark =
  ({ width, height }) =>
  (brand) =>
    block(0, 0, width, height, brand.colors.tint) +
    `<g opacity="0.06">${logo(brand, "mark", { x: width - 190, y: height - 170, width: 230, color: brand.colors.ink })}${logo(brand, "mark", { x: -50, y: -40, width: 150, color: brand.colors.ink })}</g>`;

export const appIcon = (brand) => {
  const { accent, dark } = brand.colors;
  return (
    `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${accent}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>` +
    block(0, 0, 100, 100, "url(#sky)") +
    ring(50, 50, 36, "#ffffff40", 1.2) +
    logo(brand, "mark", { x: 26, y: 26, width: 48, color: "#ffffff" })
  );
};
export const appMark = (brand) =>
  logo(brand, "mark", { x: 31, y: 31, width: 38, color: "#ffffff" });
/** White on nothing: Android colours what stands in its status bar. */
export const notificationMark = (brand) =>
  logo(brand, "mark", { x: 10, y: 10, width: 80, color: "#ffffff" });
export const splash = (brand) =>
  logo(brand, "full", { x: 22, y: 26, width: 56, height: 46, color: "#ffffff" });
export const favicon = (brand) =>
  block(0, 0, 100, 100, brand.colors.accent, 22) +
  logo(brand, "mark", { x: 16, y: 16, width: 68, color: "#ffffff" });
