import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { InfoTip } from "./info-tip";

const feeTerms = "10% delivery fee upto $500.00, then\n5% for every dollar thereafter.";

/** The cart's subtotal and, for a catering delivery, the delivery fee. */
export const DeliveryOrderCartheaderMessage = observer(function DeliveryOrderCartheaderMessage() {
  const { sessionDetails } = useStore().user;
  const { totalCartAmount, catertingDeliveryOrderDeliveryFee: fee } = useMenuList().cartModel;
  const isCatering = sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.CATERING_DELIVERY;
  return (
    <VStack space={2}>
      <Amount amount={totalCartAmount} name="Sub Total" />
      {isCatering && (
        <Amount amount={fee} name="Delivery Fee">
          <InfoTip label={feeTerms} />
        </Amount>
      )}
    </VStack>
  );
});

interface AmountProps {
  name: string;
  amount: number;
  children?: ReactNode;
}

function Amount({ name, amount, children }: AmountProps) {
  return (
    <HStack alignItems="center" justifyContent="space-between">
      <HStack alignItems="center" space={2}>
        <Text color="role.text" fontSize="md" fontWeight={500}>
          {name}
        </Text>
        {children}
      </HStack>
      <Text color="role.text" fontSize="md" fontWeight={500}>
        {`$${amount.toFixed(2)}`}
      </Text>
    </HStack>
  );
}
