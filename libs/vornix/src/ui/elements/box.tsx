import { createBox } from "./create-box";

export type { BoxProps } from "./create-box";

/** The plain container of the kit. */
export const Box = createBox("Box");
