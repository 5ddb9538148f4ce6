import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { FlatList } from "vornix/ui/elements/flat-list";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { CartLinesSkeleton } from "vornix/widgets/skeletons/cart-skeleton";
import { TryAgain } from "vornix/widgets/small/try-again";
import { BreadSticksBanner } from "../bread/bread-sticks-banner";
import { CartMessage } from "../footer/cart-message";
import { CartItem } from "../item-row/cart-item";
import { CartFooter } from "./cart-footer";
import { EmptyCartComponent } from "./empty-cart";
import { useCartLoad } from "./use-cart-load";

/** The content of the cart's screen, below its header. */
export const CartPage = observer(function CartPage() {
  const { breadSticksModel, cartModel, orderSettingsModel } = useMenuList();
  const { isLoading, load } = useCartLoad();
  const isFocused = useIsFocusedHook();
  useEffect(() => {
    if (isFocused) cartModel.setItemAddedToCartMessageVisibility(false);
  }, [cartModel, isFocused]);

  const { cartItems, noOfCartItems, orderId } = cartModel;
  const { resturantPhoneNumberWithCountryCode: phone, togoThresholdAmount } = orderSettingsModel;
  const message = { restPhoneNumber: phone, togoThresholdAmount };
  if (!cartItems.length) {
    if (isLoading) return <CartLinesSkeleton />;
    // The order has items, but they couldn't be loaded.
    if (!orderId && noOfCartItems) {
      return (
        <TryAgain
          onTryAgain={() => inBackground(load())}
          text="Your items are still in it. Please try again."
          title="We can't show your cart"
        />
      );
    }
    return <EmptyCartComponent {...message} />;
  }
  return (
    <>
      <FlatList
        data={cartItems}
        flex={1}
        keyExtractor={keyOf}
        ListFooterComponent={
          orderSettingsModel.showCartMessage ? (
            <Box p={4}>
              <CartMessage isMobileApp {...message} />
            </Box>
          ) : null
        }
        renderItem={drawLine}
        showsVerticalScrollIndicator={false}
      />
      <BreadSticksBanner
        breadStickItems={breadSticksModel.breadStickItems}
        pageName="minicart"
        showUpsellLink
        totalBreadCount={breadSticksModel.totalBreadCount}
      />
      <CartFooter />
    </>
  );
});

const keyOf = ({ id }: CartItemRow) => id;

const drawLine = ({ item }: { item: CartItemRow }) => (
  <>
    <Box pb={1} pt={4} px={4}>
      <CartItem cartItem={item} id={item.id} />
    </Box>
    <Divider bg="themeSectionSeparator" />
  </>
);
