import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { OptionProps } from "../choice-props";

export interface OptionPressProps extends Omit<PressableProps, "onPress"> {
  option: OptionProps;
  /** Disables the option. */
  isBlocked: boolean;
  /** Called after the option's `onSelect`. */
  onToggle?: (isSelected: boolean) => void;
  /** If true, presses aren't reported to analytics. */
  isUnreported?: boolean;
}

/** The pressable area that selects or deselects an option. */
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
