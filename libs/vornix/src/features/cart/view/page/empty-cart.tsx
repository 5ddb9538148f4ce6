import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { CartMessage, type CartMessageProps } from "../footer/cart-message";

/** A cart without anything in it, and the way to the menu. */
export function EmptyCartComponent(message: Omit<CartMessageProps, "isMobileApp">) {
  const { platformUtil } = useStore();
  return (
    <Center flex={1} px={6} py={8} space={6}>
      <BrandImage alt="" fileName="empty-cart" height="160px" resizeMode="contain" width="150px" />
      <VStack alignItems="center" space={1}>
        <Text
          color="themeTextColor"
          fontSize="lg"
          fontWeight={500}
          lineHeight={6}
          role="heading"
          variant="emptyCartText"
        >
          Your cart is empty.
        </Text>
        <Text color="themeTextColor" variant="emptyCartText">
          Add items to create a new order.
        </Text>
      </VStack>
      <Button
        _text={{ color: "white", textTransform: "uppercase" }}
        alignSelf="stretch"
        minHeight="48px"
        onPress={() => platformUtil.navigateToRoute("/menu")}
        variant="cart_explore_menu_btn"
      >
        Explore Menu
      </Button>
      <CartMessage isCentered isMobileApp {...message} />
    </Center>
  );
}
