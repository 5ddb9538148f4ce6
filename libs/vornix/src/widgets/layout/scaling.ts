import { Dimensions } from "react-native";

/** The screen for which the sizes of the app's layouts are drawn. */
const design = { width: 375, height: 812 };

const hs = (size: number) => (size * Dimensions.get("window").width) / design.width;
const vs = (size: number) => (size * Dimensions.get("window").height) / design.height;

/** Sizes of the design for the screen at hand: by its width, by its height, or part of the way. */
export const scaling = {
  hs,
  vs,
  ms: (size: number, factor = 0.5) => size + (hs(size) - size) * factor,
};
