import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { DecisionModal } from "./decision-modal";

interface OrderLimitModalProps {
  isOpen: boolean;
  onClose: () => void;
  phoneNumber: string;
}

/** Says that the order exceeds the limit for online orders. */
export const OrderLimitModal = ({ isOpen, onClose, phoneNumber }: OrderLimitModalProps) => (
  <DecisionModal
    backdropColor="orderLimitReacherModalBackdrop"
    closeIcon="overlay-header-close"
    isOpen={isOpen}
    onClose={onClose}
    title="Order limit reached"
  >
    <Text color="role.text" fontWeight={600} textAlign="center">
      Looks like you have quite a crowd to feed!
    </Text>
    <Text color="role.body" textAlign="center">
      Your order has exceeded our maximum online order total or quantity limit.
    </Text>
    <Text color="role.body" textAlign="center">
      {"You may place your order with your current cart, or call the restaurant at "}
      <Text color="secondary.300">{phoneNumber}</Text>
      {" and we'll be happy to help you out."}
    </Text>
    <Button _text={{ color: "white" }} bg="secondary.300" onPress={() => onClose()}>
      GOT IT
    </Button>
  </DecisionModal>
);
