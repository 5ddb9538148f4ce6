import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface CartIconProps {
  isWhite?: boolean;
}

/** The cart icon with the number of items. */
export const CartIcon = observer(function CartIcon({ isWhite = false }: CartIconProps) {
  const items = useStore().menuList?.cartModel?.noOfCartItems ?? 0;
  const isApp = useIsPhoneApp();
  const darkIcon = items > 0 ? "my-account-cart" : "checkout-cart-icon";
  return (
    // `collapsable={false}` keeps React Native from removing the view together with its label.
    <Box accessibilityLabel={items > 0 ? `cart, ${items}` : "cart"} collapsable={false}>
      <BrandIcon
        fill={isApp ? undefined : "pageHeaderText"}
        height={24}
        iconName={isWhite ? "cart-white" : darkIcon}
        variant="mobileHeader_cart_icon"
        width={24}
      />
      {items > 0 && <RenderCartIcon noOfCartItems={items} />}
    </Box>
  );
});

/** The badge with the number of items. */
export function RenderCartIcon({ noOfCartItems }: { noOfCartItems: number }) {
  const isApp = useIsPhoneApp();
  return (
    <Center
      bg={isApp ? "secondary.300" : "cartNoOfItemsText"}
      borderColor="myAccountCartAmountTextBorderColor"
      borderWidth={isApp ? 1 : 0}
      height="20px"
      minWidth="20px"
      position="absolute"
      px={1}
      right="-8px"
      rounded="full"
      top="-6px"
    >
      <Text
        color={isApp ? "myAccountCartAmountTextColor" : "cartNumberText"}
        fontSize={12}
        lineHeight={4}
        variant={isApp ? undefined : "numberOfCartItems"}
      >
        {noOfCartItems}
      </Text>
    </Center>
  );
}
