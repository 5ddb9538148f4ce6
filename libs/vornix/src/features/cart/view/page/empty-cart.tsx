import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { CartMessage, type CartMessageProps } from "../footer/cart-message";

/** Shown if the cart is empty, with a link to the menu. */
export function EmptyCartComponent(message: Omit<CartMessageProps, "isMobileApp">) {
  const isApp = useIsPhoneApp();
  const link = useSiteLink("/menu", { dataLinkInfo: "cart | explore menu" });
  return (
    <Center flex={1} px={6} py={8} space={6}>
      {isApp ? (
        <BrandImage
          alt=""
          fileName="empty-cart"
          height="160px"
          resizeMode="contain"
          width="150px"
        />
      ) : (
        <BrandIcon height={120} iconName="empty-shopping-bag" width={120} />
      )}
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
        {...link}
        _text={{ color: "white", textTransform: "uppercase" }}
        alignSelf="stretch"
        minHeight="48px"
        variant="cart_explore_menu_btn"
      >
        Explore Menu
      </Button>
      <CartMessage isCentered isMobileApp {...message} />
    </Center>
  );
}
