import { family } from "../font-weights";

export const fontConfig = {
  Roboto: family(
    ["Roboto-Light", [100, 200]],
    ["Roboto-Regular", [300]],
    ["Roboto-Medium", [400]],
    ["Roboto-Bold", [500, 600, 700]],
  ),
  Oswald: family(
    ["Oswald", [100, 200, 300, 400]],
    ["Oswald-Medium", [500]],
    ["Oswald-SemiBold", [600]],
    ["Oswald-Bold", [700]],
  ),
};

export const fonts = {
  heading: "Roboto",
  body: "Roboto",
  headingSecondary: "Oswald",
  youMightLikeText: "Roboto-Bold",
};
