import type { CommerceOrder } from "vornix/api/types/order-types";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

/** The guest's instructions for a placed order. */
export function PastOrderInstructions({ order }: { order?: CommerceOrder | null }) {
  const { specialInstruction, shippingGroup, driverInstructions } = order ?? {};
  const isToGoDelivery = order?.orderType === ORDER_TYPES.TOGO_DELIVERY;
  const silverware = String(specialInstruction?.silverwareOption ?? "");
  return (
    <VStack space={3}>
      <Instruction label="Included Fork, Knife, Spoon & Napkin">
        {silverware.toLowerCase().replace(/\b\w/g, (letter) => letter.toUpperCase())}
      </Instruction>
      {specialInstruction?.instructionText ? (
        <Instruction label="Special Instructions">{specialInstruction.instructionText}</Instruction>
      ) : null}
      {isToGoDelivery && driverInstructions ? (
        <Instruction label="Driver Instructions">{driverInstructions}</Instruction>
      ) : null}
      {isToGoDelivery && shippingGroup?.deliveryDropOffOption ? (
        <Instruction label="Delivery Option">
          {inSentenceCase(shippingGroup.deliveryDropOffOption)}
        </Instruction>
      ) : null}
      <Divider bg="orderConfirmationDivider" />
    </VStack>
  );
}

const Instruction = ({ label, children }: { label: string; children: string }) => (
  <Box accessible>
    <Text color="mobileOrderSummaryOtherInstructions" fontSize="xs">
      {label}
    </Text>
    <Text color="role.body">{children}</Text>
  </Box>
);

/** Converts "LEAVE_AT_DOOR" to "Leave at door". */
function inSentenceCase(option: string): string {
  const text = option
    .toLowerCase()
    .split(/[\s_]+/)
    .filter(Boolean)
    .join(" ");
  return text.charAt(0).toUpperCase() + text.slice(1);
}
