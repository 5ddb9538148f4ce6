import { createBox } from "./create-box";

/** A container like `Box`, with its own theme key. */
export const View = createBox("View");
