import { Fragment } from "react";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { CartItem } from "vornix/features/cart/view/item-row/cart-item";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";

/** A read-only list of the order's dishes. */
export const OrderRows = ({ rows }: { rows: CartItemRow[] }) => (
  <VStack space={4}>
    {rows.map((row, index) => (
      <Fragment key={row.id}>
        {index > 0 && <Divider bg="themeSectionSeparator" />}
        <CartItem
          cartItem={row}
          hideBottomControls
          id={row.id}
          inOrderDetails
          isDipo
          showCoursingText
        />
      </Fragment>
    ))}
  </VStack>
);
