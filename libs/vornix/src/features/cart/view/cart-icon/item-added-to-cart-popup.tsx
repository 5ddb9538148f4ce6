import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { Popover } from "vornix/ui/overlay/popover";
import { useToken } from "vornix/ui/style/use-token";
import { useDelayedFlag } from "vornix/widgets/hooks/use-delayed-flag";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { AddedItems } from "./added-items";
import { CartIcon } from "./cart-icon";

interface ItemAddedToCartPopupProps {
  onPress: () => void;
  whiteCartIcon?: boolean;
  /** The button's accessible name. */
  name?: string;
  /** Shows the popover at once, instead of waiting until the screen is idle. */
  removeInteractions?: boolean;
}

/** The cart button of a header. On the focused screen, its popover shows the dishes just added. */
export const ItemAddedToCartPopup = observer(function ItemAddedToCartPopup(
  props: ItemAddedToCartPopupProps,
) {
  const { name, onPress, whiteCartIcon, removeInteractions = false } = props;
  const cartModel = useStore().menuList?.cartModel;
  const isFocused = useIsFocusedHook();
  const isApp = useIsPhoneApp();
  const headColor = useToken("colors", "itemAddToCartPopupBackground");
  const isAtOnce = !isApp || removeInteractions;
  const isAdded = isFocused && Boolean(cartModel?.isItemAddedToCartMessageVisible);
  const isSettled = useDelayedFlag(isAdded);
  const label =
    name || t("accessibility.button.item_added_to_cart_popup_trigger_cart_button", "cart");
  const count = cartModel?.noOfCartItems;
  const close = () => cartModel?.setItemAddedToCartMessageVisibility(false);
  return (
    <Popover
      arrowColor={isApp ? undefined : headColor}
      hasArrow
      isBlocking={false}
      isOpen={isAtOnce ? isAdded : isAdded && isSettled}
      offset={isAtOnce ? 8 : -2}
      onClose={close}
      placement="bottom right"
      trigger={({ ref, "aria-expanded": isExpanded }) => (
        <TrackComp dataLinkInfo="menuListing|cart">
          <Pressable
            _pressed={{ bg: "themeSectionSeparator" }}
            accessibilityLabel={count ? `${label}, ${count}` : label}
            alignItems="center"
            aria-expanded={isExpanded}
            boxSize="44px"
            justifyContent="center"
            onPress={onPress}
            ref={ref}
            rounded="full"
          >
            <CartIcon isWhite={whiteCartIcon} />
          </Pressable>
        </TrackComp>
      )}
    >
      <AddedItems
        onClose={close}
        onViewCart={() => {
          close();
          onPress();
        }}
      />
    </Popover>
  );
});
