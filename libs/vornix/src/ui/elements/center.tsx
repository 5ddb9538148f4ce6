import { createBox } from "./create-box";

/** A container that centres its content. */
export const Center = createBox("Center", {
  baseStyle: { alignItems: "center", justifyContent: "center" },
});
