import type { CommerceItem } from "vornix/api/types/order-types";

/** What the records of the cart and of a placed order say alike of their items. */

/** The parts of a product's place on the menu; nothing for a product that is not there. */
export type CategoriesOf = (productId: string) => string[] | undefined;

export function itemCategory(primaryCategory: string, categories: string[] | undefined) {
  const [subCategory1 = "", subCategory2 = ""] = categories ?? [];
  return { primaryCategory, subCategory1, subCategory2 };
}

/** The breadsticks that come with all items and with their options. */
export function totalBreadCount(items: readonly CommerceItem[]): number {
  const breads = items.flatMap(({ quantity, breadCount, subItem }) =>
    [breadCount, ...(subItem ?? []).map((option) => option.breadCount)].map(
      (count) => quantity * (count ?? 0),
    ),
  );
  return breads.reduce((sum, count) => sum + count, 0);
}
