import { createPressable } from "./create-pressable";

export type { PressableProps } from "./create-pressable";

/**
 * A pressable area without styles. The innermost one gets the press. If it contains other
 * pressables, set `accessible={false}`: otherwise a phone's screen reader treats it as one button,
 * and those inside can't be reached. In browsers, it is then a button only if it has an
 * `accessibilityRole`.
 */
export const Pressable = createPressable("Pressable");
