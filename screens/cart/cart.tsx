import { observer } from "mobx-react-lite";
import { CartPage } from "vornix/features/cart/view/page/cart-page";
import { CartHeader } from "vornix/features/menu/browse/header/cart-header";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";

export const CartScreen = observer(function CartScreen() {
  const { hidePickupTime } = useMenuList();
  return (
    <Box bg="cartScreenBackgroundColor" flex={1}>
      <CartHeader hidePickupTime={hidePickupTime} />
      <CartPage />
    </Box>
  );
});
