import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { usePriceText } from "vornix/features/menu/listing/use-price-text";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { BreadSticksTotalSummaryText } from "./bread-sticks-total-summary-text";
import { countedItems, dishesInBag, itemsInBag } from "./items-in-bag";

interface OrderInfoBannerProps {
  /** Uses the style for the top of the checkout's first page, not the one for the order's sheet. */
  isBagStyle?: boolean;
}

/** The number of items in the order, and their subtotal. */
export const OrderInfoBanner = observer(function OrderInfoBanner({
  isBagStyle = false,
}: OrderInfoBannerProps) {
  const root = useStore();
  const { checkout } = root;
  const writePrice = usePriceText();
  const itemCount = dishesInBag(root);
  const subtotal = writePrice(Number(checkout?.cartOrder?.subTotalWithoutItemDiscount ?? 0));
  if (!isBagStyle) {
    return (
      <HStack alignItems="center" justifyContent="space-between" px={5} py={3}>
        <Text color="role.text" fontSize={16} fontWeight={500}>
          Your Order
        </Text>
        <Text color="role.body" fontSize={15}>
          {`${countedItems(itemCount)}  ${subtotal}`}
        </Text>
      </HStack>
    );
  }
  const { isBreadCountEnabled, totalBreadCount = 0 } = checkout?.breadSticksModel ?? {};
  return (
    <VStack bg="mobileOrderDetailsBanner" minH="52px" px={4} py={3} space={1}>
      <HStack alignItems="center" space={2}>
        <BrandIcon
          fill="secondary.300"
          height={22}
          iconName="checkout-cart-icon"
          variant="OrderInfoBannerCartIconBox"
          width={22}
        />
        <Text
          color="role.text"
          flex={1}
          fontSize={16}
          fontWeight={500}
          variant="OrderInfoBannerCartIconText"
        >
          {itemsInBag(itemCount)}
        </Text>
        <Text color="role.text" fontSize={16} fontWeight={500}>
          {subtotal}
        </Text>
      </HStack>
      {isBreadCountEnabled && totalBreadCount > 0 && (
        <BreadSticksTotalSummaryText totalBreadCount={totalBreadCount} />
      )}
    </VStack>
  );
});
