import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";

const ignore = () => {};

/** Keeps presses that miss the controls inside from reaching the card, which would open its dish. */
export const PressGuard = (props: PressableProps) => (
  <Pressable accessible={false} onPress={ignore} {...props} />
);
