import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { ORDER_TYPES } from "vornix/foundation/order-types";

type RestaurantNumber = string | number;

/** Compares two restaurant numbers, which may be numbers or texts. */
export const isSameRestaurant = (
  first: RestaurantNumber | null | undefined,
  second: RestaurantNumber | null | undefined,
) => String(first ?? "") === String(second ?? "");

/**
 * Moves the order to a restaurant and reloads the session. Returns false if the order is already
 * there.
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
    const change = {
      validateCartItems: true,
      asapSelected: Boolean(menuList?.timeModel.wanted.isSoonest),
      restaurantNum: String(restaurantNumber),
      orderId: root.common.orderID,
      orderType: orderContext?.orderTypeValue ?? ORDER_TYPES.TOGO_PICKUP,
    };
    await root.common.orderChanges.next((token) =>
      ApiServices.Restaurant.updateLocation(change, token),
    );
    await user.refreshSessionDetails();
    return true;
  };
  // The menu store runs changes one after the other, so the last choice wins.
  return menuList ? menuList.restaurantChanges.next(move) : move();
}
