import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { OptionProps } from "../choice-props";

export interface OptionPressProps extends Omit<PressableProps, "onPress"> {
  option: OptionProps;
  /** The option can't be chosen now. */
  isBlocked: boolean;
  /** Follows the selection, with what the guest has asked for. */
  onToggle?: (isSelected: boolean) => void;
  /** Analytics don't hear of the press. */
  isUnreported?: boolean;
}

/** The area that selects an option, or deselects it. */
export function OptionPress(props: OptionPressProps) {
  const { option, isBlocked, onToggle, isUnreported, ...area } = props;
  const { name, imageUrl, selectedId, isSelected, onSelect } = option;
  function toggle() {
    onSelect(selectedId, !isSelected);
    onToggle?.(!isSelected);
  }
  const press = (
    <Pressable
      aria-checked={isSelected}
      disabled={isBlocked}
      onPress={isBlocked ? undefined : toggle}
      role="checkbox"
      {...area}
    />
  );
  if (isUnreported) return press;
  return (
    <TrackComp dataLinkInfo={`${name} | ${imageUrl ? "image" : "no image"}`}>{press}</TrackComp>
  );
}
