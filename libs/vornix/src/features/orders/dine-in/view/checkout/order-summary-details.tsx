import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { EstimatedTotal } from "../estimated-total";
import { SectionBand } from "../section-band";
import { useDineInOrder } from "../use-dine-in-order";

/** The number of items in the cart, and the estimated price. */
export const OrderSummaryDetails = observer(function OrderSummaryDetails() {
  const { cartItemsCount: count, cartOrder, dineInOrderModel: model } = useDineInOrder();
  const { tax, total } = cartOrder?.priceInfo ?? {};
  return (
    <VStack>
      <SectionBand title="Order Summary" />
      <VStack p={4} space={3}>
        <HStack justifyContent="space-between" space={3}>
          <Text color="role.heading" fontWeight={500}>
            {`${count} ${count > 1 ? "items" : "item"} in cart`}
          </Text>
          <TrackComp dataLinkInfo="open cart items detail slider dipo checkout">
            <Pressable onPress={() => model.setIsCartDetailsOpen(true)} {...extraTouchArea(13)}>
              <Text color="secondary.300" fontWeight={500}>
                Details
              </Text>
            </Pressable>
          </TrackComp>
        </HStack>
        <Price
          amount={model.getFormattedPrice(cartOrder?.subTotalWithoutItemDiscount)}
          name="Subtotal"
        />
        <Price amount={`$${Number(tax ?? 0).toFixed(2)}`} name="Estimated Tax" />
        <EstimatedTotal amount={model.getFormattedPrice(total)} note={t("dipo_gratuity_text")} />
      </VStack>
    </VStack>
  );
});

const Price = ({ name, amount }: { name: string; amount?: string }) => (
  <HStack justifyContent="space-between">
    <Text color="role.text">{name}</Text>
    <Text color="role.text">{amount}</Text>
  </HStack>
);
