import { Keyboard } from "react-native";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";

/** Hides the keyboard when it is pressed beside the controls that it holds. It is none itself. */
export const KeyboardHidingArea = (props: PressableProps) => (
  <Pressable accessible={false} onPress={() => Keyboard.dismiss()} {...props} />
);
