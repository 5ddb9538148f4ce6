/*
 * Turns the current cart into its analytics record, with texts and zeros in place of missing
 * values so that the record has the same shape without a cart. The order-level fields are filled
 * here, while the lines go through a helper that works out breadsticks, categories and the price
 * of the dish alone.
 */
import moment from "moment";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import { type CategoriesOf, itemCategory, totalBreadCount } from "./order-items";
import { orderTypeText } from "./order-type-text";

interface CartContext {
  /** The last known order number of the cart. */
  orderNumber?: string;
  /** Replaces a missing pickup time. */
  startedAt: Date;
  categoriesOf: CategoriesOf;
}

export function cartRecord(cart: CommerceOrder | undefined, context: CartContext) {
  const items = cart?.commerceItems ?? [];
  // Gives an empty text without a cart, so a start time is never reported as the pickup time of a
  // cart that doesn't exist.
  const startedAt = (pattern: string) => (cart ? moment(context.startedAt).format(pattern) : "");
  return {
    attributes: {
      orderSubType: cart ? "new" : "",
      orderType: orderTypeText(cart?.orderType),
      pickupDate: cart?.pickupDate || startedAt("MM/DD/YYYY"),
      pickupTime: cart?.pickupTime || startedAt("hh:mm A"),
    },
    cartID: cart?.orderNumber || context.orderNumber || "",
    kvId: cart?.orderId || "",
    item: items.map((item) => cartItem(item, context.categoriesOf)),
    price: {
      basePrice: cart?.priceInfo?.total || 0,
      currency: cart?.priceInfo?.currencyCode || "USD",
      voucherCode: cart?.couponCode || "",
      voucherDiscount: cart?.couponDiscount || "",
      voucherName: cart?.couponDescription || "",
      voucherType: cart?.discountType || "",
    },
    totalBreadCount: totalBreadCount(items),
  };
}

/**
 * The item's count leaves out its options, which carry theirs in the modifiers. With a quantity of
 * 2, a dish with 1 breadstick reports 2, and its option with 2 reports 4.
 */
function cartItem(item: CommerceItem, categoriesOf: CategoriesOf) {
  const { quantity, productId, subItem } = item;
  return {
    breadCount: quantity * (item.breadCount ?? 0),
    category: itemCategory("menu", categoriesOf(productId)),
    price: { basePrice: priceWithoutOptions(item), currency: "USD" },
    productInfo: {
      productID: productId,
      productName: item.displayName,
      recommended: null,
      sku: item.catalogRefId,
      modifiers: subItem?.map((option) => [
        {
          breadCount: quantity * (option.breadCount ?? 0),
          nameproductName: option.displayName,
          productDescription: option.description,
          productId: option.productId,
          price: option.unitPrice,
        },
      ]),
      specialInstructions: item.itemInstructions || false,
    },
    quantity,
  };
}

export function priceWithoutOptions({ priceInfo, subItem }: CommerceItem): number {
  // Rounding to whole cents before subtracting keeps binary fractions out of the result: 1299 -
  // (150 + 75) = 1074, which gives 10.74. A missing amount counts as 0.
  const cents = (amount = 0) => Math.round(amount * 100);
  const options = (subItem ?? []).reduce((sum, option) => sum + cents(option.unitPrice), 0);
  return (cents(priceInfo?.listPrice) - options) / 100;
}
