import { useState } from "react";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { BottomControls } from "./bottom-controls";
import { RemoveConfirmation } from "./remove-confirmation";

export interface LineControlsProps {
  id: string;
  cartItem: CartItemRow;
  menuList: MenuList;
}

/** The buttons to change a line of the cart, or the confirmation before the line is removed. */
export function LineControls(props: LineControlsProps) {
  const [isRemoving, setIsRemoving] = useState<boolean>();
  return isRemoving ? (
    <RemoveConfirmation {...props} onCancel={() => setIsRemoving(false)} />
  ) : (
    <BottomControls
      {...props}
      isKept={isRemoving === false}
      setShowRemoveConfirmation={setIsRemoving}
    />
  );
}
