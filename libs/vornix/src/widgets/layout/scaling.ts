import { Dimensions } from "react-native";

/** The screen size for which the app's layouts are designed, in points. */
const design = { width: 375, height: 812 };

const hs = (size: number) => (size * Dimensions.get("window").width) / design.width;
const vs = (size: number) => (size * Dimensions.get("window").height) / design.height;

/**
 * Scales a size of the design to the current window: `hs` by its width, `vs` by its height, `ms`
 * only partly by its width.
 */
export const scaling = {
  hs,
  vs,
  ms: (size: number, factor = 0.5) => size + (hs(size) - size) * factor,
};
