import { createBox } from "./create-box";

/** Puts its children in a row or a column (`direction`) with equal gaps between them (`space`). */
export const Stack = createBox("Stack");

/** A stack from left to right. */
export const HStack = createBox("HStack", { baseStyle: { direction: "row" } });

/** A stack from top to bottom. */
export const VStack = createBox("VStack");
