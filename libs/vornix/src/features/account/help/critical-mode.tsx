import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useCriticalMode } from "./use-critical-mode";

interface CriticalModeTextProps {
  headingFontSize: number;
  textFontSize: number;
  spaceBetween: number;
}

export const CriticalModeText = (props: CriticalModeTextProps) => (
  <Center space={props.spaceBetween}>
    <Text
      accessibilityRole="header"
      color="mobileCriticalModeHeding"
      fontSize={props.headingFontSize}
      lineHeight={7}
      textAlign="center"
      variant="title"
    >
      Something ain’t right...
    </Text>
    <Text
      color="mobileCriticalModeText"
      fontSize={props.textFontSize}
      fontWeight={300}
      lineHeight={6}
      textAlign="center"
    >
      Our mobile app seems to be down. While we fix the issue, please use our website to place your
      order, or try again in some time.
    </Text>
  </Center>
);

export const CriticalModeCTA = observer(function CriticalModeCTA() {
  const { orderFromWebsite } = useCriticalMode();
  return (
    <Button
      _text={{ fontSize: 16, textTransform: "uppercase" }}
      alignSelf="stretch"
      height={12}
      onPress={() => void orderFromWebsite()}
      py={0}
      variant="criticalModeOrderCTA"
    >
      Order from website
    </Button>
  );
});

/** A screen with the message that the app is unavailable. */
export const CriticalMode = () => {
  const { top, bottom } = useInsets();
  return (
    <Center bg="mobileCriticalModeBg" flex={1} pb={`${bottom + 24}px`} pt={`${top + 16}px`} px={6}>
      <BrandIcon alt="" height={44} iconName="critical-mode-brand-logo" width={158} />
      <Center flex={1} space={10}>
        <Center bg="white" boxSize="256px" rounded="full">
          <BrandIcon alt="" height={100} iconName="mobile-critical-mode" width={140} />
        </Center>
        <CriticalModeText headingFontSize={24} spaceBetween={4} textFontSize={18} />
      </Center>
      <CriticalModeCTA />
    </Center>
  );
};

/** A dialog with the message that the app is unavailable. */
export const CriticalModeModal = ({ isOpen }: { isOpen: boolean }) => (
  <Modal isOpen={isOpen}>
    <ModalContent
      accessibilityLabel="Something ain’t right..."
      radiusValue={16}
      variant="borderRadiusValue"
    >
      <ModalBody alignItems="center" py={8} space={8}>
        <BrandIcon alt="" height={100} iconName="mobile-critical-mode" width={140} />
        <CriticalModeText headingFontSize={20} spaceBetween={1} textFontSize={14} />
        <Box alignSelf="stretch">
          <CriticalModeCTA />
        </Box>
      </ModalBody>
    </ModalContent>
  </Modal>
);
