import { Keyboard } from "react-native";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";

/** An area that hides the keyboard when the guest presses beside the controls in the area. */
export const KeyboardHidingArea = (props: PressableProps) => (
  <Pressable accessible={false} onPress={() => Keyboard.dismiss()} {...props} />
);
