import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import type { CartMessages } from "./cart-body";

const CartPanel = lazyDialog(async () => (await import("./cart-panel")).CartPanel);
const CartMessageModals = lazyDialog(
  async () => (await import("./cart-message-modals")).CartMessageModals,
);

interface MiniCartProps extends CartMessages {
  /** Opens the cart together with the page, unless the delivery time has passed. */
  openCartSlider?: boolean;
}

const { ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;

/** The cart in a page's header: its icon, and the panel that the icon opens. */
export const MiniCart = observer(function MiniCart(props: MiniCartProps) {
  const { openCartSlider = false, ...messages } = props;
  const { initInProgress, platformUtil, user } = useStore();
  const menuList = useMenuList();
  const { cartModel, menuListModel, timeModel } = menuList;
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);

  // Each new page sets whether the cart is open.
  const page = useRouter();
  // biome-ignore lint/correctness/useExhaustiveDependencies: must also run on a new page
  useEffect(() => {
    const mayOpen = timeModel.isValidDeliveryDate;
    setIsOpen(mayOpen && openCartSlider);
    if (mayOpen) menuList.isCartShown = openCartSlider;
  }, [menuList, openCartSlider, page]);

  function show(isShown: boolean) {
    setIsOpen(isShown);
    user.analyticsModel.dispatchShowCartEvent(isShown);
    menuList.isCartShown = isShown;
  }
  function pressIcon() {
    const { orderType } = menuListModel;
    if (cartModel.isOrderTypeGiftCard) {
      platformUtil.navigateToRoute("/purchase/gift-cards/gift-card-review");
    } else if (
      cartModel.noOfCartItems ||
      orderType === ORDER_AHEAD ||
      orderType === TOGO_DELIVERY
    ) {
      show(true);
    } else {
      cartModel.setCartEmptyMessageVisibility(true);
      menuList.isCartShown = true;
    }
  }
  const hasMessage =
    cartModel.isCartEmptyMessageVisible ||
    cartModel.isOrderLimitReachedMessageVisible ||
    cartModel.isNotQualifiedDeliveryMessageVisible;
  if (initInProgress || menuList.loading.menuList) return <Box boxSize="44px" />;
  return (
    <>
      <ItemAddedToCartPopup onPress={pressIcon} />
      {wasOpened && (
        <CartPanel
          {...messages}
          isOpen={isOpen}
          onAddMore={() => setIsOpen(false)}
          onClose={() => show(false)}
        />
      )}
      {hasMessage && <CartMessageModals onPickup={() => show(false)} />}
    </>
  );
});
