import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface TypeTabProps {
  iconName: IconName;
  label: string;
  isSelected: boolean;
  onPress: () => void;
  /** The label for screen readers, for tabs that differ only in their icons. */
  accessibilityLabel?: string;
  /** Puts the icon above the label. */
  isStacked?: boolean;
}

/** The tab of an order type, such as "Pickup". */
export const TypeTab = (props: TypeTabProps) => {
  const { iconName, label, isSelected, isStacked } = props;
  return (
    <Pressable
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole="tab"
      alignItems="center"
      aria-selected={isSelected}
      borderBottomWidth={2}
      borderColor={isSelected ? "primary.100" : "themeSectionSeparator"}
      direction={isStacked ? "column" : "row"}
      flex={1}
      justifyContent="center"
      minHeight="56px"
      onPress={props.onPress}
      space={isStacked ? 0.5 : 2}
    >
      <BrandIcon height={20} iconName={iconName} width={20} />
      <Text
        color={isSelected ? "primary.100" : "themeTextColor"}
        fontWeight={isSelected ? 500 : 400}
      >
        {label}
      </Text>
    </Pressable>
  );
};
