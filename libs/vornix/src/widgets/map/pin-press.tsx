/*
 * Makes a pin's picture pressable if it has `onPress`, and otherwise draws the bare picture.
 */
import { Pressable } from "vornix/ui/elements/pressable";
import type { MapPin } from "./map-props";

export const PinPress = ({ pin: { label, onPress, picture } }: { pin: MapPin }) =>
  onPress ? (
    <Pressable accessibilityLabel={label} onPress={() => onPress()}>
      {picture}
    </Pressable>
  ) : (
    picture
  );
