import { family } from "../font-weights";

export const fontConfig = {
  LondrinaSolid: family(
    ["LondrinaSolid-Regular", [100, 200, 300, 400]],
    ["LondrinaSolid-Black", [500, 600, 700, 800, 900]],
  ),
  Terfens: family(
    ["Terfens-Regular", [100, 200, 300, 400]],
    ["Terfens-Medium", [500, 600]],
    ["Terfens-Bold", [700, 800, 900]],
  ),
  TerfensBold: family(
    ["Terfens-Medium", [100, 200, 300, 400]],
    ["Terfens-Bold", [500, 600, 700, 800, 900]],
  ),
};

export const fonts = {
  heading: "LondrinaSolid",
  body: "Terfens",
  headingSecondary: "LondrinaSolid",
  youMightLikeText: "Terfens-Bold",
  bodyBold: "TerfensBold",
};
