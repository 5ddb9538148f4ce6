import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalFooter } from "vornix/ui/overlay/modal-parts";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface HowItWorksModalProps {
  isOpen: boolean;
  /** Called when the guest presses the button. */
  onClose: () => void;
  /** Labels the button "i'm ready" instead of "got it". */
  orderAheadEntry?: boolean;
}

interface Step {
  icon: IconName;
  title: string;
  text: string;
}

const steps = (): Step[] => [
  {
    icon: "waitlist-device-in-hand",
    title: t("label.waitlist.how_it_works_modal_step1_title", "Browse the Menu"),
    text: t(
      "label.waitlist.how_it_works_modal_step1",
      "Add your order to your cart. Your server will take care of your beverages at the table.",
    ),
  },
  {
    icon: "waitlist-logo-bag",
    title: t("label.waitlist.how_it_works_modal_step2_title", "Submit Your Order"),
    text: t(
      "label.waitlist.how_it_works_modal_step2",
      "Once you submit, you are one step closer to your meal.",
    ),
  },
  {
    icon: "waitlist-user-talk-bubble",
    title: t("label.waitlist.how_it_works_modal_step3_title", "Tell Your Server"),
    text: t(
      "label.waitlist.how_it_works_modal_step3",
      "When you are seated, let your server know that you ordered ahead. The kitchen takes it from there.",
    ),
  },
];

/** Explains in three steps how guests order ahead of their visit. */
export function HowItWorksModal(props: HowItWorksModalProps) {
  const { isOpen, onClose, orderAheadEntry = false } = props;
  const message = t(
    "label.waitlist.how_it_works_modal_banner_message",
    "Order ahead your meal before you dine-in by following the below steps:",
  );
  return (
    <Modal isOpen={isOpen}>
      <ModalContent
        accessibilityLabel={message}
        bg="role.card"
        maxW="350px"
        radiusValue={12}
        variant="borderRadiusValue"
      >
        <HStack alignItems="center" bg="howItWorksBannerBg" px={4} py={3} space={4}>
          <BrandImage
            alt="phone in hand"
            fileName="phone-in-hand-modal"
            height="100px"
            resizeMode="contain"
            width="82px"
          />
          <Text color="white" flex={1} variant="howItWorksBanner">
            {message}
          </Text>
        </HStack>
        <ModalBody px={5} py={5}>
          <Box role="list" space={5}>
            {steps().map(({ icon, title, text }, index) => (
              <HStack key={icon} role="listitem" space={3}>
                <Center width="45px">
                  <BrandIcon height={48} iconName={icon} width={45} />
                </Center>
                <Text variant="howItWorksStepsNumber" width="10px">
                  {String(index + 1)}
                </Text>
                <Box flex={1} space={1}>
                  <Text fontWeight={500} variant="howItWorksStepsNumber">
                    {title}
                  </Text>
                  <Text variant="howItWorksSteps">{text}</Text>
                </Box>
              </HStack>
            ))}
          </Box>
        </ModalBody>
        <ModalFooter px={5}>
          <Button
            bg="secondary.300"
            onPress={() => onClose()}
            radiusValue={8}
            variant="borderRadiusValue"
          >
            <Text color="white" textTransform="uppercase" variant="howItWorksActionButton">
              {orderAheadEntry
                ? t("button.order_ahead.how_it_works_modal_button", "i'm ready")
                : t("button.waitlist.how_it_works_modal_close_button", "got it")}
            </Text>
          </Button>
        </ModalFooter>
      </ModalContent>
    </Modal>
  );
}
