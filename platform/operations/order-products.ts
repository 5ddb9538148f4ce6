import { roundTo } from "vornix/foundation/conversions";

export interface TransactionItem {
  quantity?: number | string;
  category?: { subCategory2?: string };
  productInfo?: { productID?: string };
  price?: { basePrice?: number | string };
  breadCount?: number | string;
}

interface Product {
  category: string;
  quantity: number;
  price: number;
  breadCount: number;
}

/**
 * Replaces all but letters, digits and underscores, since other characters could be taken for
 * separators.
 */
const cleanStr = (text: string) => text.replace(/\W+/g, " ");
const cleanNum = (text: string) => text.replace(/[^\d.]/g, "");

/**
 * Formats an order's products for the analytics service, with one entry for each product:
 * "category;product;quantity;price;;eVar167=breadsticks", separated by commas.
 */
export function describeProducts(items: TransactionItem[]): string {
  const products = new Map<string, Product>();
  for (const item of items) {
    const id = cleanStr((item.productInfo?.productID || "not available").toLowerCase());
    const category = cleanStr((item.category?.subCategory2 || "not available").toLowerCase());
    const quantity = Number(item.quantity) || 1;
    const price = quantity * Number(cleanNum(String(item.price?.basePrice || 0)));
    const known = products.get(id) ?? { category, quantity: 0, price: 0, breadCount: 0 };
    products.set(id, {
      category: known.category,
      quantity: known.quantity + quantity,
      price: roundTo(known.price + price, 2),
      breadCount: known.breadCount + (Number(item.breadCount) || 0),
    });
  }
  return [...products]
    .map(([id, { category, quantity, price, breadCount }]) =>
      [category, id, quantity, price, "", `eVar167=${breadCount}`].join(";"),
    )
    .join(",");
}
