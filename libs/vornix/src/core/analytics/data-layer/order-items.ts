import type { CommerceItem } from "vornix/api/types/order-types";

/** Returns the menu categories of a product, if they are known. */
export type CategoriesOf = (productId: string) => string[] | undefined;

export function itemCategory(primaryCategory: string, categories: string[] | undefined) {
  const [subCategory1 = "", subCategory2 = ""] = categories ?? [];
  return { primaryCategory, subCategory1, subCategory2 };
}

/** Returns the number of breadsticks that come with all items and their options. */
export function totalBreadCount(items: readonly CommerceItem[]): number {
  const breads = items.flatMap(({ quantity, breadCount, subItem }) =>
    [breadCount, ...(subItem ?? []).map((option) => option.breadCount)].map(
      (count) => quantity * (count ?? 0),
    ),
  );
  return breads.reduce((sum, count) => sum + count, 0);
}
