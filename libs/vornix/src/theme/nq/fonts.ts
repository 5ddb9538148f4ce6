import { family } from "../font-weights";

export const fontConfig = {
  Now: family(["Now-Regular", [100, 200]], ["Now-Medium", [300, 400]], ["Now-Bold", [500, 600]]),
  WickedGrit: family(["WickedGrit", [100, 200, 300, 400, 500, 600]]),
  Teko: family(
    ["Teko-Light", [100, 200]],
    ["Teko-Regular", [300]],
    ["Teko-Medium", [400]],
    ["Teko-Semi-Bold", [500]],
    ["Teko-Bold", [600]],
  ),
  NanumGothic: family(
    ["Nanum-Gothic-Regular", [100, 200, 300]],
    ["NanumGothic-Bold", [400, 500]],
    ["Nanum-Gothic-ExtraBold", [600]],
  ),
  Karla: family(["Karla-Regular", [100]], ["Karla-Bold", [200]]),
};

export const fonts = {
  heading: "WickedGrit",
  body: "Now",
  headingSecondary: "Now-Bold",
  youMightLikeText: "Now-Bold",
  NanumGothic: "NanumGothic",
  Teko: "Teko",
  Karla: "Karla",
};
