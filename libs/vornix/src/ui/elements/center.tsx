import { createBox } from "./create-box";

/** A container that holds its content in the middle. */
export const Center = createBox("Center", {
  baseStyle: { alignItems: "center", justifyContent: "center" },
});
