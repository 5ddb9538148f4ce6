import { family } from "../font-weights";

export const fontConfig = {
  TradeGothicLTStd: family(
    ["TradeGothicLTStd-Light", [100, 200]],
    ["TradeGothicLTStd-Medium", [300, 400]],
    ["TradeGothicLTStd-Bold", [500, 600]],
    ["TradeGothicLTStd-ExtraBold", [700]],
  ),
};

export const fonts = {
  heading: "TradeGothicLTStd",
  body: "TradeGothicLTStd",
  headingSecondary: "TradeGothicLTStd",
  youMightLikeText: "TradeGothicLTStd-Bold",
};
