import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { CartMessage } from "vornix/features/cart/view/footer/cart-message";
import { CartItem } from "vornix/features/cart/view/item-row/cart-item";
import { EmptyCartComponent } from "vornix/features/cart/view/page/empty-cart";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { CartMessages } from "./cart-body";
import { CartLine } from "./cart-line";
import { CateringDeliveryMinimumMessage } from "./catering-delivery-minimum-message";
import { PartySizeModifier } from "./party-size-modifier";

interface CartContainerProps extends CartMessages {
  cartItems: readonly CartItemRow[];
  deliveryCartMessage?: string;
}

/** The cart's lines, with messages about the order. */
export const CartContainer = observer(function CartContainer(props: CartContainerProps) {
  const { cartItems, deliveryCartMessage, restPhoneNumber, togoThresholdAmount } = props;
  const { sessionDetails } = useStore().user;
  const isApp = useIsPhoneApp();
  const message = { restPhoneNumber, togoThresholdAmount };
  const isCatering = sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.CATERING_DELIVERY;
  return (
    <>
      {isCatering && <CateringDeliveryMinimumMessage />}
      {cartItems.length > 0 ? (
        <ScrollView flex={1}>
          <Box>
            {cartItems.map((item, index) => (
              <CartLine key={item.id}>
                {index > 0 && <Divider bg="themeSectionSeparator" />}
                <Box pb={1} pt={4} px={4}>
                  <CartItem cartItem={item} id={item.id} />
                </Box>
              </CartLine>
            ))}
          </Box>
          {isCatering && <PartySizeModifier />}
          {props.showCartMessage && (
            <Box p={4}>
              <CartMessage isMobileApp={isApp} {...message} />
            </Box>
          )}
        </ScrollView>
      ) : (
        <EmptyCartComponent {...message} />
      )}
      {deliveryCartMessage ? (
        <Text color="role.body" fontSize="xs" p={4} textAlign="center">
          {deliveryCartMessage}
        </Text>
      ) : null}
    </>
  );
});
