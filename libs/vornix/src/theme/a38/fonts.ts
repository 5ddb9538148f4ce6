import { family } from "../font-weights";

export const fontConfig = {
  Barlow: family(
    ["Barlow-Light", [100, 200]],
    ["Barlow-Regular", [300]],
    ["Barlow-Medium", [400]],
    ["Barlow-Bold", [500]],
    ["Barlow-SemiBold", [600]],
    ["Barlow-ExtraBold", [700]],
  ),
  A38: family(["A38-Regular", [100, 200, 300, 400, 500, 600, 700]], ["A38-Bold", [800]]),
};

export const fonts = {
  heading: "Barlow",
  body: "Barlow",
  headingSecondary: "Barlow",
  youMightLikeText: "Barlow-Bold",
  a38: "A38",
};
