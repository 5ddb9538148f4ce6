import { Pressable } from "vornix/ui/elements/pressable";
import type { Color } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface ControlButtonProps {
  accessibilityLabel: string;
  iconName: string;
  iconColor?: Color;
  bgColor?: Color;
  /** For a button that stays pressed. */
  isOn?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** A round button of a call. */
export function ControlButton(props: ControlButtonProps) {
  const { accessibilityLabel, iconName, isOn, disabled = false, onPress } = props;
  const { iconColor = isOn ? "black" : "white", bgColor = isOn ? "white" : "buttonsBg" } = props;
  return (
    <Pressable
      _disabled={{ opacity: 0.4 }}
      _pressed={{ opacity: 0.7 }}
      accessibilityLabel={accessibilityLabel}
      alignItems="center"
      aria-pressed={isOn}
      bg={bgColor}
      boxSize={20}
      isDisabled={disabled}
      justifyContent="center"
      onPress={onPress}
      role="button"
      rounded="full"
    >
      <BrandIcon alt="" fill={iconColor} height={36} iconName={iconName} width={36} />
    </Pressable>
  );
}
