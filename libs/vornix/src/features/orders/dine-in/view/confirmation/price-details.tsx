import { observer } from "mobx-react-lite";
import type { DineInConfirmationModel } from "vornix/features/orders/dine-in/dine-in-confirmation-model";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { EstimatedTotal } from "../estimated-total";
import { useDineInOrder } from "../use-dine-in-order";

type Prices = DineInConfirmationModel["priceInfo"];

/** The parts of the price, and the estimated total. */
export const PriceDetails = observer(function PriceDetails({ priceInfo }: { priceInfo: Prices }) {
  const { dineInConfirmationModel: model } = useDineInOrder();
  const { subtotal, gratuity, tax, couponDiscount, orderTotal } = priceInfo;
  const rows: [name: string, amount?: number | null][] = [
    ["Subtotal", subtotal],
    ["Gratuity", gratuity],
    ["Estimated Tax", tax],
    ["Coupon Code Applied", couponDiscount && Math.abs(couponDiscount)],
  ];
  return (
    <VStack space={2}>
      {rows.map(([name, amount]) =>
        amount ? (
          <HStack key={name} justifyContent="space-between" space={3}>
            <HStack alignItems="center" flexShrink={1} space={1.5}>
              <BrandIcon fill="primary.100" height={20} iconName="logoLeft" width={20} />
              <Text color="mobileOrderSummaryOrderTotalDetailsItem">{name}</Text>
            </HStack>
            <HStack alignItems="center" space={1.5}>
              <BrandIcon fill="primary.100" height={20} iconName="logoRight" width={20} />
              <Text color="mobileOrderSummaryOrderTotalDetailsItem">
                {model.showFormattedPrice(amount)}
              </Text>
            </HStack>
          </HStack>
        ) : null,
      )}
      {orderTotal ? (
        <EstimatedTotal
          amount={model.showFormattedPrice(orderTotal)}
          note="(Gratuity is not included in the estimated total)"
        />
      ) : null}
    </VStack>
  );
});
