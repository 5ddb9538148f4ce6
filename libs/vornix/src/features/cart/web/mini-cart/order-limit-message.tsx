import { Text } from "vornix/ui/elements/text";
import { CartMessageModal } from "./cart-message-modal";

interface OrderLimitMessageProps {
  phoneNumber?: string;
  isOpen: boolean;
  onClose: () => void;
}

const line = { color: "modalTextColor", textAlign: "center" } as const;

/** Says that the order exceeds the limit for online orders. */
export const OrderLimitMessage = ({ phoneNumber, ...modal }: OrderLimitMessageProps) => (
  <CartMessageModal {...modal} title="Order limit reached">
    <Text {...line}>
      Looks like you have quite a crowd to feed! Your order has exceeded our max online order total
      or quantity limit.
    </Text>
    <Text {...line}>
      {"Place your order as is or call "}
      <Text color="primary.100" fontWeight={500}>
        {phoneNumber}
      </Text>
      {" and we'll be happy to assist you."}
    </Text>
  </CartMessageModal>
);
