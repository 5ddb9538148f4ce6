import type { IconName } from "vornix/assets/icon-names";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface MoreMenuItemProps {
  title: string;
  iconName: IconName;
  bottomDivider?: boolean;
  onClick: () => void;
}

export const MoreMenuItem = ({ title, iconName, bottomDivider, onClick }: MoreMenuItemProps) => (
  <>
    <Pressable
      _pressed={{ bg: "role.section" }}
      accessibilityLabel={title}
      accessibilityRole="button"
      alignItems="center"
      flexDirection="row"
      minHeight="48px"
      onPress={onClick}
      px={6}
    >
      <BrandIcon fill="role.heading" height={22} iconName={iconName} width={25} />
      <Text color="grey300" flex={1} fontSize={16} fontWeight={300} ml={4}>
        {title}
      </Text>
    </Pressable>
    {bottomDivider && <MenuDivider />}
  </>
);

export const MenuDivider = () => <Divider bg="dividerBackgroundColor" my={2} />;
