import { createPressable } from "./create-pressable";

export type { PressableProps } from "./create-pressable";

/**
 * A pressable area without default styles. The innermost one gets the press. If it contains other
 * pressables, set `accessible={false}`. Otherwise, an iPhone's screen reader treats the area as one
 * button, and those inside can't be reached. An area with `accessible={false}` has no role by
 * default.
 */
export const Pressable = createPressable("Pressable");
