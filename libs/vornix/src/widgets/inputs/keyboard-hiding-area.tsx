import { Keyboard } from "react-native";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";

/**
 * Hides the keyboard when the guest presses beside the controls in it. Screen readers skip the area
 * itself.
 */
export const KeyboardHidingArea = (props: PressableProps) => (
  <Pressable accessible={false} onPress={() => Keyboard.dismiss()} {...props} />
);
