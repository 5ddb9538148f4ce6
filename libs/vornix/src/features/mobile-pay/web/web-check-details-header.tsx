import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { headerHeightByBreakpoint } from "vornix/widgets/hooks/use-header-height";
import { IconButton } from "vornix/widgets/small/icon-button";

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
    <IconButton
      bg="mobilePayCheckCloseBackgroundColor"
      boxSize="37px"
      hitSlop={4}
      iconName="close"
      iconSize={16}
      label="close"
      onPress={() => onClose?.()}
      position="absolute"
      right={4}
      rounded="full"
    />
  </Center>
);
