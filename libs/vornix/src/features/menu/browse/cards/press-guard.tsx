import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";

const ignore = () => {};

/** In the app, keeps presses on its content from opening the card's dish. */
export const PressGuard = (props: PressableProps) => (
  <Pressable accessible={false} onPress={ignore} {...props} />
);
