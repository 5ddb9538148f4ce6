import { repeat } from "../pictures/marks.mjs";
import { logo } from "../pictures/print.mjs";

/** The brand's marks over the colour of a page's header, which may be dark or light. */
export const headerGround = (brand) => {
  const mark = (x, y) => logo(brand, "mark", { x, y, width: 18, color: "#808080" });
  return repeat(`<g opacity="0.14">${mark(15, 15)}${mark(63, 63)}</g>`, 96, 4);
};
