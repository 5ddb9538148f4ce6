import { family } from "../font-weights";

export const fontConfig = {
  Montserrat: family(
    ["Montserrat-Light", [100, 200]],
    ["Montserrat-Regular", [300]],
    ["Montserrat-Medium", [400]],
    ["Montserrat-Bold", [500]],
    ["Montserrat-ExtraBold", [600, 800, 900]],
  ),
  LeagueGothic: family(["LeagueGothic-Regular", [100, 200, 300, 400, 500, 600]]),
};

export const fonts = {
  heading: "Montserrat",
  body: "Montserrat",
  headingSecondary: "LeagueGothic",
  youMightLikeText: "Montserrat-Bold",
};
