import { family } from "../font-weights";

export const fontConfig = {
  Lato: family(
    ["Lato-Light", [100, 200]],
    ["Lato-Regular", [300, 400]],
    ["Lato-Bold", [500, 600, 700, 800, 900]],
  ),
};

export const fonts = {
  heading: "Lato",
  body: "Lato",
  headingSecondary: "Lato",
  youMightLikeText: "Lato-Bold",
  headerFont: "Montserrat-Regular",
};
