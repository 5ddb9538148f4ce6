import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";

const ignore = () => {};

/** Ignores presses beside the controls inside, which would otherwise open the card's dish. */
export const PressGuard = (props: PressableProps) => (
  <Pressable accessible={false} onPress={ignore} {...props} />
);
