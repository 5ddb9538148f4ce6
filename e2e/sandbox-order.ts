import type { Page } from "playwright-core";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionRecord } from "vornix/api/types/user-types";

/** The guest's order as the services know it, whatever the screen says. */
export async function sandboxOrder(page: Page, brand = "PQ") {
  const result = await page.request.get(`/${brand}/api/config/initDetails`);
  const { response } = (await result.json()) as { response: SessionRecord };
  const { orderContext, restaurantDetails, deliveryGroup } = response;
  return {
    type: orderContext?.orderTypeValue,
    dishes: orderContext?.itemCount,
    /** "12/22/2026 09:15 PM", on the restaurant's clock; none for a delivery. */
    pickup: [orderContext?.actualPickupDate, orderContext?.actualPickupTime].join(" ").trim(),
    restaurant: Number(restaurantDetails?.restaurantNumber),
    address: deliveryGroup?.address1,
    suite: deliveryGroup?.address2,
  };
}

/** What is in the guest's cart: "2 Caesar Salad". */
export async function sandboxCart(page: Page, brand = "PQ") {
  const result = await page.request.get(`/${brand}/api/order/details`);
  const { response } = (await result.json()) as { response: { order: CommerceOrder } };
  const { commerceItems = [], subTotalWithoutItemDiscount: total } = response.order;
  const lines = commerceItems?.map((line) => `${line.quantity} ${line.productRef?.displayName}`);
  return { lines, total };
}
