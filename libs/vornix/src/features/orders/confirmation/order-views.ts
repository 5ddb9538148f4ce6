import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { readPoint, zipDeterminer } from "vornix/foundation/location";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { formatPhoneNumber } from "vornix/foundation/phone";
import { instructionLines } from "./instruction-lines";

/* Functions that select an order's data for the confirmation page. */

type Order = CommerceOrder | null | undefined;

export const restaurantPhone = (order: Order) =>
  formatPhoneNumber(phoneOfType(order?.restaurantAddres?.phoneDetail, "Primary")?.phoneNumber);

export function pickupDetails(order: Order) {
  const { carType, carColor, pickupMethod, ...person } = order?.shippingGroup ?? {};
  const name = person.pickupBy?.trim() || person.firstName?.trim();
  return {
    carType,
    carColor,
    pickupMethod,
    pickupByName: name,
    firstName: name,
    lastName: person.lastName?.trim(),
    pickupByPhone: formatPhoneNumber(person.phoneNumber),
  };
}

export function orderInfo(order: Order) {
  const { firstName, emailId } = order?.shippingGroup ?? {};
  return {
    name: firstName?.trim(),
    email: emailId,
    orderId: order?.orderId,
    orderNumber: order?.orderNumber,
    orderType: order?.orderType,
    payInRestaurant: order?.payInRestaurant,
    noOfItems: order?.commerceItems?.length,
    orderAmount: order?.priceInfo?.amount,
    items: instructionLines(order),
  };
}

export function priceInfo(order: Order) {
  const { tax, rawSubTotal, total, discountAmount, fixedFee, variableFee, bagFee } =
    order?.priceInfo ?? {};
  const isToGoDelivery = order?.orderType === ORDER_TYPES.TOGO_DELIVERY;
  return {
    tax,
    gratuity: order?.totalTipAmount,
    subtotal: rawSubTotal,
    orderTotal: order ? sumOfAmounts(total, order.totalTipAmount) : Number.NaN,
    couponDiscount: discountAmount,
    deliveryFee: isToGoDelivery ? fixedFee : order?.deliveryFee,
    serviceFee: variableFee,
    taxesAndFees: order && sumOfAmounts(tax, variableFee),
    bagFee,
    couponCode: order?.couponDescription || order?.couponCode,
  };
}

/** Joins the parts and skips missing ones, for example "Orlando, FL 32801, USA". */
const line = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(", ");

export function togoDeliveryDetails(order: Order) {
  return {
    shippingAddress: order?.shippingGroup,
    restaurantAddress: {
      ...order?.restaurantAddres,
      restaurantName: order?.restaurantName,
      phoneNumber: restaurantPhone(order),
    },
  };
}

/** The delivery address and the restaurant of a catering order. */
export function cateringAddress(order: Order) {
  const { address1, address2, city, stateName, postalCode, country, phoneNumber } =
    order?.shippingGroup ?? {};
  const state = [stateName, postalCode].filter(Boolean).join(" ");
  return {
    deliveryRestaurantName: order?.restaurantName,
    shippingAddress: address2 || "",
    shippingAddressName: address1,
    shippingAddressLineTwo: line(city, state, country),
    noOfGuests: order?.specialInstruction?.noOfGuests,
    phoneNumber: formatPhoneNumber(phoneNumber),
    deliveryRestaurantId: order?.restaurantId,
    ...readPoint(order?.restaurantAddres?.address?.coordinates),
  };
}

export function restaurantAddress(order: Order) {
  const { street1, street2, city, stateCode, zipCode, country, coordinates } =
    order?.restaurantAddres?.address ?? {};
  const state = [stateCode, zipDeterminer({ zipCode, country })].filter(Boolean).join(" ");
  return {
    restName: order?.restaurantName,
    restAddress: line(street1, street2),
    addressLineTwo: line(city, state),
    restPhone: restaurantPhone(order),
    noOfGuests: order?.specialInstruction?.noOfGuests,
    ...readPoint(coordinates),
    restId: order?.restaurantId,
  };
}
