import { family, withItalic } from "../font-weights";

export const fontConfig = {
  Lato: withItalic(
    family(
      ["Lato-Light", [100, 200, 300]],
      ["Lato-Regular", [400, 500]],
      ["Lato-Bold", [600, 700, 800, 900]],
    ),
    "Lato-Italic",
  ),
  SortsMillGoudy: family(["SortsMillGoudy-Regular", [100, 200, 300, 400, 500, 600]]),
};

export const fonts = {
  heading: "Lato",
  body: "Lato",
  headingSecondary: "Lato",
  youMightLikeText: "Lato-Bold",
  sortsMillGoudy: "SortsMillGoudy",
};
