import { createBox } from "./create-box";

/** A container like `Box`, for which themes keep styles of its own. */
export const View = createBox("View");
