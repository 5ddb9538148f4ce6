import { family } from "../font-weights";

export const fontConfig = {
  Montserrat: family(
    ["Montserrat-Light", [100, 200]],
    ["Montserrat-Regular", [300]],
    ["Montserrat-Medium", [400]],
    ["Montserrat-Bold", [500]],
    ["Montserrat-ExtraBold", [600, 700]],
  ),
  Lato: family(["Lato-Light", [100]], ["Lato-Regular", [200]], ["Lato-Bold", [300]]),
};

export const fonts = {
  heading: "Montserrat",
  body: "Montserrat",
  headingSecondary: "Montserrat",
  youMightLikeText: "Montserrat-Bold",
};
