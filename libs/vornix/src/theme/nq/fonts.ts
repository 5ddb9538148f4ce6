import { family } from "../font-weights";

export const fontConfig = {
  Now: family(["Now-Regular", [100, 200]], ["Now-Medium", [300, 400]], ["Now-Bold", [500, 600]]),
  WickedGrit: family(["WickedGrit", [100, 200, 300, 400, 500, 600]]),
};

export const fonts = {
  heading: "WickedGrit",
  body: "Now",
  headingSecondary: "Now-Bold",
  youMightLikeText: "Now-Bold",
};
