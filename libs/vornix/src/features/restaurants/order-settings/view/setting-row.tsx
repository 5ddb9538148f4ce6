import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface SettingRowProps extends Omit<PressableProps, "children"> {
  iconName: IconName;
  text?: string;
  /** Shows what a press does, such as "edit" or "down-arrow". */
  actionIcon: IconName;
}

export const SettingRow = ({ iconName, text, actionIcon, ...row }: SettingRowProps) => (
  <Pressable
    alignItems="center"
    bg="orderSettingsCardsBackgroundColor"
    borderColor="mobileOrderSettingsOptionStackBorderColor"
    borderWidth={1}
    direction="row"
    minHeight="48px"
    px={3}
    py={2}
    radiusValue={6}
    space={3}
    variant="borderRadiusValue"
    {...row}
  >
    <BrandIcon height={20} iconName={iconName} width={20} />
    <Box flex={1}>
      <Text color="role.text" noOfLines={2}>
        {text}
      </Text>
    </Box>
    <BrandIcon height={16} iconName={actionIcon} width={16} />
  </Pressable>
);
