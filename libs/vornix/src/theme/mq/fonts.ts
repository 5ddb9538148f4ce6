import { family } from "../font-weights";

export const fontConfig = {
  Karla: family(
    ["Karla-Light", [100, 200]],
    ["Karla-Regular", [300]],
    ["Karla-Medium", [400]],
    ["Karla-Bold", [500]],
    ["Karla-ExtraBold", [600]],
  ),
  Bebas: family(["Bebas-New", [100, 200, 300, 400, 500, 600]]),
};

export const fonts = {
  heading: "Karla",
  body: "Karla",
  headingSecondary: "Bebas",
  youMightLikeText: "Karla-Bold",
  headerFont: "Karla",
};
