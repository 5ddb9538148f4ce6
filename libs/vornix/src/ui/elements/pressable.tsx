import { createPressable } from "./create-pressable";

export type { PressableProps } from "./create-pressable";

/** An area of any look that can be pressed. The innermost one under the finger gets the press. */
export const Pressable = createPressable("Pressable");
