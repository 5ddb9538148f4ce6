import { observer } from "mobx-react-lite";
import type { DineInConfirmationModel } from "vornix/features/orders/dine-in/dine-in-confirmation-model";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useDineInOrder } from "../use-dine-in-order";

type Prices = DineInConfirmationModel["priceInfo"];

/** What the order costs before the guest gives a tip. */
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
        <>
          <Divider bg="themeSectionSeparator" />
          <HStack justifyContent="space-between" space={3}>
            <VStack flexShrink={1}>
              <Text color="role.heading" fontSize={18} fontWeight={500}>
                Estimated Total
              </Text>
              <Text color="role.muted" fontSize={12}>
                (Gratuity is not included in the estimated total)
              </Text>
            </VStack>
            <Text color="role.heading" fontSize={18} fontWeight={500}>
              {model.showFormattedPrice(orderTotal)}
            </Text>
          </HStack>
        </>
      ) : null}
    </VStack>
  );
});
