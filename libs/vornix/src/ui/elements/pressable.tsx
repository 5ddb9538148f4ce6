import { createPressable } from "./create-pressable";

export type { PressableProps } from "./create-pressable";

/**
 * An area of any look that can be pressed. The innermost one under the finger gets the press.
 * Around other pressables, give it `accessible={false}`: a phone's screen reader would take all
 * that it holds for one button, and the guest couldn't reach those inside. Browsers then know it as
 * no button at all, unless it has an `accessibilityRole`.
 */
export const Pressable = createPressable("Pressable");
