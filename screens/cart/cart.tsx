import { CartPage } from "vornix/features/cart/view/page/cart-page";
import { Box } from "vornix/ui/elements/box";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BackIcon } from "../frame/headers/back-icon";
import type { HeaderProps } from "../frame/headers/header-props";
import { HeaderTitle } from "../frame/headers/header-title";

const title = "Cart";

/** The guest's cart, below the header with its restaurant and time. */
export const CartScreen = ({ navigation }: HeaderProps) => (
  <Box bg="cartScreenBackgroundColor" flex={1}>
    <CustomMobileHeader
      leftIcon={<BackIcon />}
      onLeftIconPress={() => navigation.goBack()}
      title={<HeaderTitle>{title}</HeaderTitle>}
    />
    <CartPage />
  </Box>
);
