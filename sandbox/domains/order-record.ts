import moment from "moment-timezone";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { Call } from "../frame/call";
import { givesBreadsticks } from "../world/brands";
import type { Dish } from "../world/menu/catalogue";
import { isDelivery, type Order, type OrderLine } from "../world/orders";
import { configured, coupons, dishOf, totalsOf } from "../world/pricing";
import { findRestaurant, localTime } from "../world/restaurants";
import { productRecord } from "./menu-records";
import { recordOf } from "./restaurant-record";
import { wallClock } from "./session-details";

const inDollars = (cents: number) => cents / 100;

/** Returns a cart or a placed order in the services' format. */
export function orderRecord(call: Call, order: Order): CommerceOrder {
  const restaurant = findRestaurant(order.brand, order.restaurant);
  const totals = totalsOf(order);
  const due = wallClock(restaurant, order.due);
  const { placed, delivery } = order;
  const request = (placed?.request ?? {}) as Record<string, string>;
  const place = restaurant && recordOf(call, restaurant);
  return {
    orderId: order.id,
    orderType: order.type,
    orderNumber: placed && order.id.replace(/\D/g, "").padStart(8, "1"),
    restaurantNum: restaurant?.number,
    restaurantId: restaurant?.id,
    restaurantName: place?.restaurantName,
    restaurantAddres: place?.contactDetail,
    commerceItems: order.lines.flatMap((line) => lineRecord(call, order, line) ?? []),
    subTotalWithoutItemDiscount: inDollars(totals.subtotal),
    tippableAmount: inDollars(totals.subtotal - totals.discount),
    totalTipAmount: placed?.tip ?? 0,
    // The fee before a coupon's discount.
    deliveryFee: inDollars(totals.fee),
    costPerPerson: order.partySize ? inDollars(Math.round(totals.total / order.partySize)) : 0,
    priceInfo: {
      amount: inDollars(totals.subtotal - totals.discount),
      rawSubTotal: inDollars(totals.subtotal),
      discountAmount: inDollars(totals.discount),
      tax: inDollars(totals.tax),
      shipping: inDollars(totals.shipping),
      fixedFee: inDollars(totals.fee),
      variableFee: 0,
      bagFee: inDollars(totals.bagFee),
      total: inDollars(totals.total),
    },
    couponCode: order.coupon ?? null,
    couponDescription: (order.coupon && coupons[order.coupon]?.description) || null,
    couponDiscount: inDollars(totals.discount + totals.fee - totals.shipping),
    ...(isDelivery(order)
      ? { deliveryDate: due?.date, deliveryTime: due?.time }
      : { pickupDate: due?.date, pickupTime: due?.time }),
    submittedDate: placed?.at,
    checkReferencePOS: placed?.token,
    payInRestaurant: placed?.payments.some(
      ({ paymentMethod }) => paymentMethod === "inStorePayment",
    ),
    paymentGroup: placed?.payments,
    deliveryOccasion: request.deliveryOccasion,
    driverInstructions: request.driverInstructions ?? request.deliveryInstruction,
    specialInstruction: placed && {
      instructionText: request.instructions || null,
      noOfGuests: order.partySize?.toString(),
    },
    shippingGroup: {
      firstName: request.firstName,
      lastName: request.lastName,
      pickupBy: request.pickupName ?? request.receiverName,
      phoneNumber: request.phoneNumber,
      emailId: request.emailId,
      carType: request.carType,
      carColor: request.carColor,
      pickupMethod: isDelivery(order) ? undefined : request.carType ? "LOTSIDE" : "RESTAURANT",
      ...(delivery && {
        address1: delivery.address1,
        address2: request.address2 ?? delivery.address2,
        city: delivery.city,
        stateName: delivery.state,
        postalCode: delivery.postalCode,
        country: delivery.country,
      }),
      quote: order.quote,
      manifestTotal: inDollars(totals.subtotal),
      scheduledSelected: order.scheduled,
      deliveryDropOffOption: request.deliveryDropOffOption,
      deliveryDropOffDateTime: order.quote?.dropOffEta,
      extDeliveryTrackingUrl:
        placed && order.type === 6 ? `${call.site}/partner/delivery/${order.id}` : undefined,
    },
  };
}

function lineRecord(call: Call, order: Order, line: OrderLine): CommerceItem | undefined {
  const dish = dishOf(order, line.productId);
  if (!dish) return;
  const { sku, name, options, cents } = configured(dish, line);
  const restaurant = findRestaurant(order.brand, order.restaurant);
  const now = call.world.clock.now();
  const product = productRecord(dish, {
    now: restaurant ? localTime(restaurant, now) : moment(now),
    origin: call.origin,
    warnsOfSodium: false,
  });
  return {
    id: line.id,
    productId: dish.id,
    catalogRefId: sku.id,
    displayName: name,
    quantity: line.quantity,
    priceInfo: { amount: inDollars(cents * line.quantity), listPrice: inDollars(cents) },
    productRef: {
      largeImageUrl: product.media?.largeImage?.url,
      largeImage: product.media?.largeImage?.url,
      displayName: dish.name,
      description: dish.description,
    },
    breadCount: breadsFor(order, dish),
    guestName: line.guestName,
    itemInstructions: line.instructions,
    itemCourse: line.course,
    defaultCourse: "DEFAULT_COURSE",
    alternateCourse: "SECOND_COURSE",
    isAlcohol: product.configs?.isAlcohol,
    calValue: `${dish.calories} cal`,
    fdamessage: "",
    dayPartInfo: product.dayPartInfo,
    advanceOrdering: product.advanceOrdering,
    subItem: options.map(({ option, group }) => ({
      productId: dish.id,
      catalogRefId: option.configOptionId,
      selectedId: option.newSelectedId,
      configurablePropertyId: group.propertyId,
      optionType: option.optionType,
      configOptionName: option.displayName,
      description: option.description,
      skuDisplayName: option.displayName,
      displayName: group.heading,
      unitPrice: option.price?.value,
    })),
  };
}

/** Returns the number of breadsticks that come with a dish. */
function breadsFor({ brand, placed }: Order, { category, kind }: Dish) {
  const utensils = placed?.request.utensilsBean as { breadIncluded?: string } | undefined;
  if (!givesBreadsticks(brand) || utensils?.breadIncluded === "false") return 0;
  if (["Drinks", "Desserts", "Sides"].includes(category)) return 0;
  return kind === "tray" ? 12 : 2;
}
