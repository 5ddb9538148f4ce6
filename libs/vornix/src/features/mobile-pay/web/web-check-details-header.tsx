import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { headerHeightByBreakpoint } from "vornix/widgets/hooks/use-header-height";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Above a table's check, which has no other way out on the site. */
export const WebCheckDetailsHeader = ({ onClose }: { onClose?: () => void }) => (
  <Center
    borderBottomWidth={1}
    borderColor="themeSectionSeparator"
    height={headerHeightByBreakpoint}
    px={16}
  >
    <Text role="heading" textAlign="center" variant="mpCheckHeaderText">
      Review Check
    </Text>
    <Pressable
      accessibilityLabel="close"
      alignItems="center"
      bg="mobilePayCheckCloseBackgroundColor"
      boxSize="37px"
      hitSlop={4}
      justifyContent="center"
      onPress={() => onClose?.()}
      position="absolute"
      right={4}
      role="button"
      rounded="full"
    >
      <BrandIcon height={16} iconName="close" width={16} />
    </Pressable>
  </Center>
);
