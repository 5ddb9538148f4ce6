import type { Ref } from "react";
import type { View } from "react-native";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { useFocusWhenShown } from "vornix/widgets/hooks/use-focus-when-shown";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { LineControlsProps } from "./line-controls";

interface BottomControlsProps extends LineControlsProps {
  /** Set if the guest has cancelled the removal. The remove button then gets the focus back. */
  isKept: boolean;
  setShowRemoveConfirmation: (isShown: boolean) => void;
}

/** The buttons to remove, edit and duplicate a line of the cart. */
export function BottomControls(props: BottomControlsProps) {
  const { id, cartItem, menuList } = props;
  const removeButton = useFocusWhenShown<View>(props.isKept);
  /** Ignores a second press while the first copy is being added. */
  const duplicate = () => {
    if (menuList.cartModel.showCartContainerLoader) return;
    inBackground(menuList.duplicateCartItem(cartItem));
  };
  return (
    <HStack mx={-2} variant="cartItemButtonsContainer">
      <TrackComp dataLinkInfo={`cart | remove item ${id}`}>
        <CartItemActionButton
          btnText="Remove"
          id={id}
          ref={removeButton}
          onPress={() => props.setShowRemoveConfirmation(true)}
        />
      </TrackComp>
      <TrackComp dataLinkInfo={`cart | edit item ${id}`}>
        <CartItemActionButton
          btnText="Edit"
          id={id}
          onPress={() => inBackground(menuList.editCartItem(cartItem))}
        />
      </TrackComp>
      <TrackComp dataLinkInfo={`cart | duplicate item ${id}`}>
        <CartItemActionButton btnText="Duplicate" id={id} onPress={duplicate} />
      </TrackComp>
    </HStack>
  );
}

interface CartItemActionButtonProps {
  id: string;
  btnText: string;
  ref?: Ref<View>;
  onPress: (id: string) => void;
}

export const CartItemActionButton = ({ id, btnText, onPress, ref }: CartItemActionButtonProps) => (
  <TrackComp dataLinkInfo={`cart item action button | ${btnText}`}>
    <Button onPress={() => onPress(id)} px={2} ref={ref} variant="cartItemActionButton">
      {btnText}
    </Button>
  </TrackComp>
);
