import { block, icon } from "../pictures/print.mjs";

/** What the pages about live music and happy hour have behind their texts. */

const notes = ["music", "music-2", "music-3", "music-4"];

/** Five lines that swing across the picture, with notes on them. */
function stave({ width, top, swing, gap = 14 }, color) {
  const line = (y) =>
    `M0 ${y}C${width * 0.3} ${y - swing} ${width * 0.65} ${y + swing} ${width} ${y - swing / 3}`;
  const lines = Array.from({ length: 5 }, (_, index) => line(top + index * gap)).join("");
  const signs = notes.map((name, index) =>
    icon(name, {
      x: width * (0.08 + index * 0.25),
      y: top - 8 + (index % 2) * gap * 2 + (index - 1.5) * swing * 0.2,
      width: gap * 3,
      color,
    }),
  );
  return `<path d="${lines}" fill="none" stroke="${color}" stroke-width="1.2"/>${signs.join("")}`;
}

const faded = (art, opacity) => `<g opacity="${opacity}">${art}</g>`;

/** Staves at the given heights, hardly darker than the page. */
export const staves =
  ({ width, tops }) =>
  ({ colors }) =>
    faded(tops.map((top) => stave({ width, top, swing: width / 16 }, colors.ink)).join(""), 0.07);

/** A lit board for the name of who plays. */
export const nameBoard = ({ colors }) =>
  block(0, 0, 651, 159, colors.dark, 10) +
  block(9, 9, 633, 141, "none", 6, `stroke="${colors.tint}" stroke-opacity="0.5"`);

/** A microphone and a guitar, left and right of an invitation. */
export const instruments =
  ({ width, height, size }) =>
  ({ colors: { ink } }) => {
    const y = (height - size) / 2;
    const left = icon("mic-vocal", { x: size * 0.15, y, width: size, color: ink });
    const right = icon("guitar", { x: width - size * 1.15, y, width: size, color: ink });
    return faded(left + right, 0.12);
  };

/** One stroke of a wet brush. */
export const brushStroke = ({ colors }) => {
  const hairs = Array.from({ length: 9 }, (_, index) => {
    const y = 14 + index * 6.5;
    const [from, to] = [(index * 37) % 26, 600 - ((index * 53) % 34)];
    return `M${from} ${y}C150 ${y - 9} 420 ${y + 8} ${to} ${y - 3}`;
  });
  return faded(
    `<path d="${hairs.join("")}" fill="none" stroke="${colors.accent}" stroke-width="9" stroke-linecap="round"/>`,
    0.16,
  );
};
