import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { BreadSticksTotalSummaryText } from "vornix/features/checkout/payment/view/order/bread-sticks-total-summary-text";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import type { ThanksForYourOrderProps } from "./thanks-for-your-order";

interface OrderInShortProps extends ThanksForYourOrderProps {
  /** The button that opens the order's tracking. */
  children?: ReactNode;
}

/** The order's number, its total and its number of items. */
export const OrderInShort = observer(function OrderInShort(props: OrderInShortProps) {
  const { noOfItems, orderNumber = "", orderAmount, orderType } = props;
  const { menuList, orderConfirmation } = useStore();
  const breads = orderConfirmation?.breadSticksModel.totalBreadCount ?? 0;
  const isCatered = orderType === ORDER_TYPES.CATERING_DELIVERY;
  const count = noOfItems > 1 ? t("orderconf-items-lbl", "items") : t("orderconf-item-lbl", "item");
  return (
    <VStack
      bg={isCatered ? "#F3F4EA" : "podBackground"}
      borderColor="orderConfirmationDivider"
      borderTopWidth={1}
      p={4}
      roundedBottom={isCatered ? 0 : 12}
      space={3}
    >
      <HStack justifyContent="space-between" space={3}>
        <Text flexShrink={1} fontWeight={300} variant="confirmationThankYouDetailTitle">
          {t("orderconf-order-lbl") + orderNumber}
        </Text>
        <Text fontWeight={400} variant="confirmationThankYouDetailTitle">
          {orderAmount}
        </Text>
      </HStack>
      <HStack justifyContent="space-between" space={3}>
        <Text variant="confirmationThankYouDetailTitle">{`${noOfItems} ${count}`}</Text>
        <Pressable
          accessibilityRole="button"
          onPress={() => props.modalOpen()}
          {...extraTouchArea(13)}
        >
          <Text variant="confirmationThankYouSeeDetails">
            {t("orderconf-seedetails-lbl", "See Details")}
          </Text>
        </Pressable>
      </HStack>
      {menuList?.breadSticksModel.isBreadCountEnabled && breads > 0 && (
        <BreadSticksTotalSummaryText totalBreadCount={breads} />
      )}
      {props.children}
    </VStack>
  );
});
