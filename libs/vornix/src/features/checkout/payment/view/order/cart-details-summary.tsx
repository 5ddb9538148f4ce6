import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import type { CommerceItem } from "vornix/api/types/order-types";
import { useStore } from "vornix/core/use-store";
import { cartRow } from "vornix/features/cart/items/cart-rows";
import { BreadSticksBanner } from "vornix/features/cart/view/bread/bread-sticks-banner";
import { CartItem } from "vornix/features/cart/view/item-row/cart-item";
import { usePriceText } from "vornix/features/menu/listing/use-price-text";
import { roundTo } from "vornix/foundation/conversions";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { OrderInfoBanner } from "./order-info-banner";

interface CartDetailsSummaryProps {
  isOpen: boolean;
  onClose: () => void;
}

/** A sheet that lists the order's items during the checkout. */
export const CartDetailsSummary = ({ isOpen, onClose }: CartDetailsSummaryProps) => (
  <ActionSheetWrapper
    contentProps={{ p: 0 }}
    isOpen={isOpen}
    onClose={onClose}
    renderContent={
      <>
        <OrderInfoBanner />
        <CartDetailsContainerCheckout onClose={onClose} />
      </>
    }
    title={
      <ActionSheetViewHeader
        closeLabel={t("accessibility.button.cart_details_summary_close_button", "close")}
        onClose={onClose}
        textVariant="sheetTitle"
        titleText="Order Details"
      />
    }
  />
);

const CartDetailsContainerCheckout = observer(function CartDetailsContainerCheckout({
  onClose,
}: Pick<CartDetailsSummaryProps, "onClose">) {
  const { checkout } = useStore();
  const writePrice = usePriceText();
  const { commerceItems = [], subTotalWithoutItemDiscount } = checkout?.cartOrder ?? {};
  const subtotal = roundTo(Number(subTotalWithoutItemDiscount ?? 0), 2);
  return (
    <>
      <ScrollView flexShrink={1} px={5}>
        <VStack py={4} space={4}>
          {commerceItems.map((item, index) => (
            <Fragment key={item.id}>
              {index > 0 && <Divider bg="themeSectionSeparator" />}
              <CartSummaryCartItem cartItem={item} />
            </Fragment>
          ))}
        </VStack>
      </ScrollView>
      <BreadSticksBanner
        breadStickItems={checkout?.breadSticksModel.breadStickItems}
        onClose={onClose}
        pageName="checkout"
        showUpsellLink
        totalBreadCount={checkout?.breadSticksModel.totalBreadCount}
      />
      <HStack
        bg="role.panel"
        justifyContent="space-between"
        m={4}
        px={4}
        py={3}
        radiusValue={8}
        variant="borderRadiusValue"
      >
        <Text color="role.text" fontSize={16} fontWeight={500}>
          Subtotal
        </Text>
        <Text color="role.text" fontSize={16} fontWeight={500}>
          {writePrice(subtotal)}
        </Text>
      </HStack>
    </>
  );
});

/** Shows the item's price before discounts, to match the subtotal. */
const CartSummaryCartItem = observer(function CartSummaryCartItem({
  cartItem,
}: {
  cartItem: CommerceItem;
}) {
  const { rawtotalprice, amount = 0 } = cartItem.priceInfo ?? {};
  const row = cartRow(cartItem, useStore().common.appAttributes);
  return (
    <CartItem
      cartItem={{ ...row, price: roundTo(rawtotalprice ?? amount, 2).toFixed(2) }}
      hideBottomControls
      id={cartItem.id}
      inOrderDetails
      showQuantity
    />
  );
});
