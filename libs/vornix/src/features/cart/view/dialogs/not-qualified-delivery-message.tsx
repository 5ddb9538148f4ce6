import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { DecisionModal } from "./decision-modal";

interface NotQualifiedDeliveryMessageProps {
  isOpen: boolean;
  onClose: () => void;
  minimumAmount?: number;
  onPickupSwtich: () => void;
}

const name = "not qualified delivery message";

/** Says that a catering order is too small for delivery, and offers to change it to a pickup. */
export function NotQualifiedDeliveryMessage(props: NotQualifiedDeliveryMessageProps) {
  const { isOpen, onClose, minimumAmount, onPickupSwtich } = props;
  return (
    <DecisionModal
      closeIcon="close-icon-black"
      dialog={name}
      isOpen={isOpen}
      onClose={onClose}
      onDismiss={() => onClose()}
      title="Not Qualified for Delivery"
    >
      <Text color="role.text" textAlign="center">
        {`A minimum of $${minimumAmount} of items required for your order to qualify for delivery.`}
      </Text>
      <Text color="role.body" textAlign="center">
        You may change to a pickup order or add additional items to continue placing your order.
      </Text>
      <VStack space={3}>
        <TrackComp dataLinkInfo={`${name} | continue`}>
          <Button
            _text={{ color: "primary.100" }}
            borderColor="primary.100"
            onPress={() => onClose()}
            variant="outline"
          >
            Continue
          </Button>
        </TrackComp>
        <TrackComp dataLinkInfo={`${name} | change to pickup`}>
          <Button onPress={() => onPickupSwtich()}>Change to Pickup</Button>
        </TrackComp>
      </VStack>
    </DecisionModal>
  );
}
