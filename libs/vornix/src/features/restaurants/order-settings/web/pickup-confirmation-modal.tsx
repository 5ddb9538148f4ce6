import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { pickupTexts } from "./pickup-texts";

interface PickupConfirmationModalProps {
  isOpen: boolean;
  onClose: () => void;
  onContinueClick: () => void;
  loading?: boolean;
}

/** Asks whether to change a delivery order to a pickup. */
export function PickupConfirmationModal(props: PickupConfirmationModalProps) {
  const { isOpen, onClose, onContinueClick, loading = false } = props;
  const { heading, points } = pickupTexts();
  return (
    <Modal isOpen={isOpen} onClose={onClose}>
      <ModalContent accessibilityLabel={heading} maxWidth="314px">
        <HStack alignItems="center" bg="background.100" pl="44px">
          <Text color="themeTextColor" flex={1} fontWeight={500} textAlign="center">
            {heading}
          </Text>
          <TrackComp dataLinkInfo="pickup confirmation modal | close icon">
            <IconButton
              iconName="black-close-icon"
              iconSize={16}
              label="Close"
              onPress={() => onClose()}
            />
          </TrackComp>
        </HStack>
        <VStack p={4} space={3}>
          {points.map((point) => (
            <Text color="themeTextColor" key={point} textAlign="center">
              {point}
            </Text>
          ))}
          <Choice isBusy={loading} label="Return To My Delivery Order" onPress={onClose} />
          <Choice isBusy={loading} label="Continue with Pickup Order" onPress={onContinueClick} />
        </VStack>
      </ModalContent>
    </Modal>
  );
}

interface ChoiceProps {
  label: string;
  isBusy: boolean;
  onPress: () => void;
}

const Choice = ({ label, isBusy, onPress }: ChoiceProps) => (
  <TrackComp dataLinkInfo={`pickup confirmation modal | ${label.toLowerCase()}`}>
    <Button _text={{ color: "white" }} accessibilityLabel={label} onPress={() => onPress()}>
      {isBusy ? <Spinner color="white" size="sm" /> : label}
    </Button>
  </TrackComp>
);
