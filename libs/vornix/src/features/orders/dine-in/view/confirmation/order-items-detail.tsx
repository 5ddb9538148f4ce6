import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Button } from "vornix/ui/elements/button";
import { Collapse } from "vornix/ui/elements/collapse";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { OrderRows } from "../order-rows";
import { useDineInOrder } from "../use-dine-in-order";
import { PriceDetails } from "./price-details";
import { SectionTitle } from "./section-title";

const shownAtFirst = 2;

/**
 * The ordered dishes and their price. Shows only the first two dishes until the guest presses "View
 * More".
 */
export const OrderItemsDetail = observer(function OrderItemsDetail() {
  const { dineInConfirmationModel: model } = useDineInOrder();
  const { cartItems, userSpecialInstructions } = model;
  const [isOpen, setIsOpen] = useState(false);
  const count = cartItems.reduce((sum, { quantity }) => sum + quantity, 0);
  const rest = cartItems.slice(shownAtFirst);
  const instructions = userSpecialInstructions?.instructionText;
  return (
    <VStack space={4}>
      <VStack space={1}>
        <SectionTitle title="Order Details" />
        <Text color="role.muted">{`${count} item (s)`}</Text>
      </VStack>
      <OrderRows rows={cartItems.slice(0, shownAtFirst)} />
      {rest.length > 0 && (
        <>
          <Collapse isOpen={isOpen}>
            <VStack space={4}>
              <Divider bg="themeSectionSeparator" />
              <OrderRows rows={rest} />
            </VStack>
          </Collapse>
          <TrackComp
            dataLinkInfo={
              isOpen
                ? "view first two ordered items dipo confirmation"
                : "view all ordered items dipo confirmation"
            }
          >
            <Button
              _text={{ color: "primary.100" }}
              bg="white"
              borderColor="primary.100"
              borderWidth={1}
              onPress={() => setIsOpen(!isOpen)}
            >
              {isOpen ? "View Less" : "View More"}
            </Button>
          </TrackComp>
        </>
      )}
      {instructions ? (
        <VStack space={1}>
          <Text color="role.heading" fontWeight={500}>
            Special Instructions
          </Text>
          <Text color="role.text">{String(instructions)}</Text>
        </VStack>
      ) : null}
      <Divider bg="themeSectionSeparator" />
      <PriceDetails priceInfo={model.priceInfo} />
    </VStack>
  );
});
