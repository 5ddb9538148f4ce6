import type { Page } from "playwright-core";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionRecord } from "vornix/api/types/user-types";

/** Returns the guest's order as the services have stored it. */
export async function sandboxOrder(page: Page, brand = "PQ") {
  const result = await page.request.get(`/${brand}/api/config/initDetails`);
  const { response } = (await result.json()) as { response: SessionRecord };
  const { orderContext, restaurantDetails, deliveryGroup } = response;
  return {
    type: orderContext?.orderTypeValue,
    dishes: orderContext?.itemCount,
    /** "12/22/2026 09:15 PM", in the restaurant's time. Empty for a delivery. */
    pickup: [orderContext?.actualPickupDate, orderContext?.actualPickupTime].join(" ").trim(),
    restaurant: Number(restaurantDetails?.restaurantNumber),
    address: deliveryGroup?.address1,
    suite: deliveryGroup?.address2,
  };
}

/** Returns the lines of the guest's cart, such as "2 Caesar Salad", and the subtotal. */
export async function sandboxCart(page: Page, brand = "PQ") {
  const result = await page.request.get(`/${brand}/api/order/details`);
  const { response } = (await result.json()) as { response: { order: CommerceOrder } };
  const { commerceItems = [], subTotalWithoutItemDiscount: total } = response.order;
  const lines = commerceItems?.map((line) => `${line.quantity} ${line.productRef?.displayName}`);
  return { lines, total };
}
