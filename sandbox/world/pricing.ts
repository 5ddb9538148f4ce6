import { brands } from "./brands";
import { catalogueOf, type Dish } from "./menu/catalogue";
import { optionsOf, skusOf } from "./menu/configuration";
import { isDelivery, type Order, type OrderLine } from "./orders";

export const inCents = (dollars: number) => Math.round(dollars * 100);

export const dishOf = (order: Order, productId: string) =>
  catalogueOf(brands[order.brand]).dishes.get(productId);

/** Returns a line's size, name and options, and the price of a single item in cents. */
export function configured(dish: Dish, line: Pick<OrderLine, "skuId" | "selectedIds">) {
  const skus = skusOf(dish);
  const sku = skus.find(({ id }) => id === line.skuId) ?? skus[0];
  const known = optionsOf(sku);
  const options = line.selectedIds.flatMap((id) => known.get(id) ?? []);
  const prices = [sku.price, ...options.map(({ option }) => option.price)];
  const cents = prices.reduce((sum, price) => sum + inCents(price?.value ?? 0), 0);
  const name = skus.length > 1 ? `${dish.name}, ${sku.displayName}` : dish.name;
  return { sku, name, options, cents };
}

const BAG_FEE = 10;
const TAX = 0.07;

/** The valid coupons by code, with amounts in cents. */
export const coupons: Record<
  string,
  { description?: string; least: number; discount: (subtotal: number) => number }
> = {
  WELCOME10: { description: "10% off", least: 0, discount: (sum) => Math.round(sum * 0.1) },
  SAVE5: { description: "$5 off orders of $20", least: 2000, discount: () => 500 },
  FREEDELIVERY: { least: 0, discount: () => 0 },
};

/** Returns an order's totals in cents. */
export function totalsOf(order: Order) {
  const subtotal = order.lines.reduce((sum, line) => {
    const dish = dishOf(order, line.productId);
    return sum + (dish ? configured(dish, line).cents * line.quantity : 0);
  }, 0);
  const coupon = order.coupon ? coupons[order.coupon] : undefined;
  const discount = coupon && subtotal >= coupon.least ? coupon.discount(subtotal) : 0;
  const tax = Math.round((subtotal - discount) * TAX);
  const fee = isDelivery(order) && subtotal ? deliveryFee(order, subtotal) : 0;
  const shipping = order.coupon === "FREEDELIVERY" ? 0 : fee;
  const bagFee = order.hasBag ? BAG_FEE : 0;
  const total = subtotal - discount + tax + shipping + bagFee;
  return { subtotal, discount, tax, fee, shipping, bagFee, total };
}

/** For catering (type 2), the fee is 10% of the subtotal. */
const deliveryFee = ({ type, quote }: Order, subtotal: number) =>
  type === 2 ? Math.round(subtotal * 0.1) : inCents(quote?.deliveryFee ?? 0);
