import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface FieldButtonProps {
  icon: IconName;
  /** For screen readers. */
  label: string;
  onPress?: () => void;
}

/** A button at the right end of a field: shows a password, or empties the field. */
export const FieldButton = ({ icon, label, onPress }: FieldButtonProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    alignItems="flex-end"
    // A finger needs more than the field is high.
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
  /** What the field is called. */
  field: string;
  onPress: () => void;
}

export const ClearFieldButton = ({ field, onPress }: ClearButtonProps) => (
  <FieldButton icon="ma-close" label={`Clear ${field}`} onPress={onPress} />
);
