import { observer } from "mobx-react-lite";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { CourseChangeSwitch } from "../course-change-switch";

interface CourseSwitchProps {
  cartItem: CartItemRow;
  menuList: MenuList;
}

/** A switch to serve the line's dish with another course. */
export const CourseSwitch = observer(function CourseSwitch({
  cartItem,
  menuList,
}: CourseSwitchProps) {
  const { alternateCourse, defaultCourse, itemCourse } = cartItem;
  const isDineIn = menuList.orderSettingsModel.orderType === ORDER_TYPES.ORDER_AHEAD;
  if (!isDineIn || !alternateCourse) return null;
  const course = menuList.cartModel.courseOptionsType?.[alternateCourse] ?? alternateCourse;
  return (
    <CourseChangeSwitch
      isChecked={defaultCourse !== itemCourse}
      label={`Serve with ${course}`}
      onToggle={() => inBackground(menuList.toggleItemCourse(cartItem))}
    />
  );
});
