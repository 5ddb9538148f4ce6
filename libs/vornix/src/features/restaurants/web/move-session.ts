import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { ORDER_TYPES } from "vornix/foundation/order-types";

type RestaurantNumber = string | number;

/** Numbers of restaurants come as texts or as numbers, whichever service sends them. */
export const isSameRestaurant = (
  first: RestaurantNumber | null | undefined,
  second: RestaurantNumber | null | undefined,
) => String(first ?? "") === String(second ?? "");

/**
 * Moves the guest's order to the restaurant that they have chosen on a page, unless it is there, and
 * reads the session anew. Answers whether it was elsewhere; rejects when the order can't be moved.
 */
export async function moveSession(
  root: Root,
  restaurantNumber: RestaurantNumber,
): Promise<boolean> {
  const { menuList, user } = root;
  const move = async () => {
    if (!user.sessionDetails) throw new Error("There is no session to move");
    const { restaurantDetails, orderContext } = user.sessionDetails;
    if (isSameRestaurant(restaurantDetails?.restaurantNumber, restaurantNumber)) return false;
    const token = await user.getTokenSilentIfLoggedIn();
    const change = {
      validateCartItems: true,
      asapSelected: Boolean(menuList?.timeModel.isAsapSelected),
      restaurantNum: String(restaurantNumber),
      orderId: root.common.orderID,
      orderType: orderContext?.orderTypeValue ?? ORDER_TYPES.TOGO_PICKUP,
    };
    const send = () => ApiServices.Restaurant.updateLocation(change, token);
    await (menuList ? menuList.orderChanges.next(send) : send());
    await user.refreshSessionDetails();
    return true;
  };
  // The last choice is where the order ends up.
  return menuList ? menuList.restaurantChanges.next(move) : move();
}
