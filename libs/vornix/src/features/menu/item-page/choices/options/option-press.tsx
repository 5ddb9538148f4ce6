import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { OptionProps } from "../choice-props";

export interface OptionPressProps extends Omit<PressableProps, "onPress"> {
  option: OptionProps;
  /** The option can't be chosen now. */
  isBlocked: boolean;
  /** Follows the selection, with what the guest has asked for. */
  onToggle?: (isSelected: boolean) => void;
}

/** The area that selects an option, or deselects it, and reports the press. */
export function OptionPress({ option, isBlocked, onToggle, ...area }: OptionPressProps) {
  const { name, imageUrl, selectedId, isSelected, onSelect } = option;
  function toggle() {
    onSelect(selectedId, !isSelected);
    onToggle?.(!isSelected);
  }
  return (
    <TrackComp dataLinkInfo={`${name} | ${imageUrl ? "image" : "no image"}`}>
      <Pressable
        aria-checked={isSelected}
        disabled={isBlocked}
        onPress={isBlocked ? undefined : toggle}
        role="checkbox"
        {...area}
      />
    </TrackComp>
  );
}
