import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { OrderConfirmationModel } from "./order-confirmation-model";

export function shareText(model: OrderConfirmationModel, brand = ""): string {
  const details = model.getShareTextDetails();
  const { restName, restAddress, addressLineTwo, pickupTime } = details.restaurantDetails;
  const place = [restName, restAddress, addressLineTwo].filter(Boolean).join(", ");
  const title = `Your ${brand} ${details.orderType ?? "Delivery"} Order #${details.orderNumber}`;
  // An order that is paid at the restaurant hasn't been paid yet.
  const total = model.orderInfo.payInRestaurant ? "Total" : "Total Paid";
  const end = [
    `${total}: ${details.orderTotal} `,
    "",
    `For car-side pickup, please call the restaurant at ${details.restaurantPhone} upon arrival.`,
  ];
  if (model.orderInfo.orderType === ORDER_TYPES.CATERING_DELIVERY) {
    const receiver = `Receiving the Order: ${details.name}`;
    return [`${title} `, "", "-from-", place, "", receiver, ...end].join("\n");
  }
  const time = pickupTime ?? model.deliveryAddress.deliveryTime ?? "";
  const receiver = `Picking up Order: ${details.pickupDetails.pickupByName}`;
  return [`${title} will be ready:`, "", time, "-at-", place, "", receiver, ...end].join("\n");
}
