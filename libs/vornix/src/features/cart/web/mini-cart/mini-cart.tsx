import { observer } from "mobx-react-lite";
import { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";

interface MiniCartProps {
  openCartSlider?: boolean;
  restPhoneNumber?: string;
  showCartMessage: boolean;
  togoThresholdAmount?: number;
}

/** The cart in the page's header. */
export const MiniCart = observer(function MiniCart(props: MiniCartProps) {
  return <ItemAddedToCartPopup onPress={() => {}} />;
});
