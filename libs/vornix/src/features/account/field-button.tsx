import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface FieldButtonProps {
  icon: IconName;
  /** The button's name for screen readers. */
  label: string;
  onPress?: () => void;
}

/** A button at the right end of a field, for example to show a password or to clear the text. */
export const FieldButton = ({ icon, label, onPress }: FieldButtonProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    alignItems="flex-end"
    // Enlarges the touch area, because the field is too low for a finger.
    hitSlop={{ bottom: 8, top: 8 }}
    justifyContent="center"
    minH="32px"
    onPress={onPress}
    width="40px"
  >
    <BrandIcon alt="" height={20} iconName={icon} width={20} />
  </Pressable>
);

interface ClearButtonProps {
  field: string;
  onPress: () => void;
}

export const ClearFieldButton = ({ field, onPress }: ClearButtonProps) => (
  <FieldButton icon="ma-close" label={`Clear ${field}`} onPress={onPress} />
);
