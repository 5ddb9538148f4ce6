import type { IconName } from "vornix/assets/icon-names";
import type { Color } from "vornix/ui/style/style-types";
import { IconButton } from "vornix/widgets/small/icon-button";

interface ControlButtonProps {
  accessibilityLabel: string;
  iconName: IconName;
  iconColor?: Color;
  bgColor?: Color;
  /** True while a toggle button is on. */
  isOn?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** A round button on the screen of a call. */
export function ControlButton(props: ControlButtonProps) {
  const { accessibilityLabel, iconName, isOn, disabled = false, onPress } = props;
  const { iconColor = isOn ? "black" : "white", bgColor = isOn ? "white" : "buttonsBg" } = props;
  return (
    <IconButton
      _disabled={{ opacity: 0.4 }}
      _pressed={{ opacity: 0.7 }}
      aria-selected={isOn}
      bg={bgColor}
      boxSize={20}
      iconColor={iconColor}
      iconName={iconName}
      iconSize={36}
      isDisabled={disabled}
      label={accessibilityLabel}
      onPress={onPress}
      rounded="full"
    />
  );
}
