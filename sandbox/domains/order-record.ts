import moment from "moment-timezone";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { Call } from "../frame/call";
import { brands } from "../world/brands";
import { catalogueOf, type Dish } from "../world/menu/catalogue";
import { optionsOf, skusOf } from "../world/menu/configuration";
import type { Order, OrderLine } from "../world/orders";
import { findRestaurant, localTime } from "../world/restaurants";
import { productRecord } from "./menu-records";
import { recordOf } from "./restaurants";
import { isDelivery, wallClock } from "./session-details";

const inCents = (dollars: number) => Math.round(dollars * 100);
const inDollars = (cents: number) => cents / 100;

export const dishOf = (order: Order, productId: string) =>
  catalogueOf(brands[order.brand]).dishes.get(productId);

/** A line as it was configured: its size, its options, and the price of one. */
export function configured(dish: Dish, line: Pick<OrderLine, "skuId" | "selectedIds">) {
  const skus = skusOf(dish);
  const sku = skus.find(({ id }) => id === line.skuId) ?? skus[0];
  const known = optionsOf(sku);
  const options = line.selectedIds.flatMap((id) => known.get(id) ?? []);
  const prices = [sku.price, ...options.map(({ option }) => option.price)];
  const cents = prices.reduce((sum, price) => sum + inCents(price?.value ?? 0), 0);
  return { sku, options, cents };
}

const BAG_FEE = 10;
const TAX = 0.07;

/** Coupons that the services know; everything in cents. */
export const coupons: Record<
  string,
  { description: string; least: number; discount: (subtotal: number) => number }
> = {
  WELCOME10: { description: "10% off", least: 0, discount: (sum) => Math.round(sum * 0.1) },
  SAVE5: { description: "$5 off orders of $20", least: 2000, discount: () => 500 },
  FREEDELIVERY: { description: "Free delivery", least: 0, discount: () => 0 },
};

/** What an order costs, in cents. */
export function totalsOf(order: Order) {
  const subtotal = order.lines.reduce((sum, line) => {
    const dish = dishOf(order, line.productId);
    return sum + (dish ? configured(dish, line).cents * line.quantity : 0);
  }, 0);
  const coupon = order.coupon ? coupons[order.coupon] : undefined;
  const discount = coupon && subtotal >= coupon.least ? coupon.discount(subtotal) : 0;
  const tax = Math.round((subtotal - discount) * TAX);
  const isFree = order.coupon === "FREEDELIVERY";
  const shipping = isDelivery(order) && subtotal && !isFree ? deliveryFee(order, subtotal) : 0;
  const bagFee = order.hasBag ? BAG_FEE : 0;
  const total = subtotal - discount + tax + shipping + bagFee;
  return { subtotal, discount, tax, shipping, bagFee, total };
}

/** Our own drivers take a tenth of a catering order; the partner takes what it quoted. */
const deliveryFee = ({ type, quote }: Order, subtotal: number) =>
  type === 2 ? Math.round(subtotal * 0.1) : inCents(quote?.deliveryFee ?? 0);

/** An order as the services describe it: the cart, or what has become of it. */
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
    deliveryFee: inDollars(totals.shipping),
    costPerPerson: order.partySize ? inDollars(Math.round(totals.total / order.partySize)) : 0,
    priceInfo: {
      amount: inDollars(totals.subtotal - totals.discount),
      rawSubTotal: inDollars(totals.subtotal),
      discountAmount: inDollars(totals.discount),
      tax: inDollars(totals.tax),
      shipping: inDollars(totals.shipping),
      fixedFee: inDollars(totals.shipping),
      variableFee: 0,
      bagFee: inDollars(totals.bagFee),
      total: inDollars(totals.total),
    },
    couponCode: order.coupon ?? null,
    couponDescription: order.coupon ? coupons[order.coupon]?.description : null,
    couponDiscount: inDollars(totals.discount),
    ...(isDelivery(order)
      ? { deliveryDate: due?.date, deliveryTime: due?.time }
      : { pickupDate: due?.date, pickupTime: due?.time }),
    submittedDate: placed?.at,
    checkReferencePOS: placed?.token,
    payInRestaurant: placed?.payments.some(({ paymentMethod }) => paymentMethod === "inStore"),
    paymentGroup: placed?.payments,
    deliveryOccasion: request.deliveryOccasion,
    driverInstructions: request.driverInstructions,
    specialInstruction: placed && { instructionText: request.instructions || null },
    shippingGroup: {
      firstName: request.firstName,
      lastName: request.lastName,
      pickupBy: request.pickupName ?? request.receiverName,
      phoneNumber: request.phoneNumber,
      emailId: request.emailId,
      carType: request.carType,
      carColor: request.carColor,
      pickupMethod: request.carType ? "LOTSIDE" : "RESTAURANT",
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
        placed && order.type === 6 ? `${call.origin}/partner/delivery/${order.id}` : undefined,
    },
  };
}

function lineRecord(call: Call, order: Order, line: OrderLine): CommerceItem | undefined {
  const dish = dishOf(order, line.productId);
  if (!dish) return;
  const { sku, options, cents } = configured(dish, line);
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
    displayName: dish.name,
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
      displayName: option.displayName,
      unitPrice: option.price?.value,
    })),
  };
}

/** Breadsticks come with every main dish of the trattoria. */
const breadsFor = ({ brand }: Order, { category, kind }: Dish) =>
  brands[brand].name === "Pennafor" && !["Drinks", "Desserts", "Sides"].includes(category)
    ? kind === "tray"
      ? 12
      : 2
    : 0;
