import { observer } from "mobx-react-lite";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CourseChangeSwitch } from "../course-change-switch";

interface CartItemQuantityProps {
  cartItem: CartItemRow;
  hasCourseSwitch: boolean;
}

/** How often the line's dish is ordered and, at the restaurant, with which course it is served. */
export const CartItemQuantity = observer(function CartItemQuantity({
  cartItem,
  hasCourseSwitch,
}: CartItemQuantityProps) {
  const menuList = useMenuList();
  const { alternateCourse, defaultCourse, itemCourse, quantity } = cartItem;
  const isEatenThere = menuList.orderSettingsModel.orderType === ORDER_TYPES.ORDER_AHEAD;
  const course =
    alternateCourse && (menuList.cartModel.courseOptionsType?.[alternateCourse] ?? alternateCourse);
  return (
    <>
      <HStack accessible space={2}>
        <Text color="cartQuantityTextColor">Quantity</Text>
        <Text color="cartQuantityTextColor" fontWeight={600}>
          {quantity}
        </Text>
      </HStack>
      {hasCourseSwitch && isEatenThere && course ? (
        <CourseChangeSwitch
          isChecked={defaultCourse !== itemCourse}
          label={`Serve with ${course}`}
          onToggle={() => inBackground(menuList.toggleItemCourse(cartItem))}
        />
      ) : null}
    </>
  );
});
