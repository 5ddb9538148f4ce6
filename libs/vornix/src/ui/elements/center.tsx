import { createBox } from "./create-box";

export const Center = createBox("Center", {
  baseStyle: { alignItems: "center", justifyContent: "center" },
});
