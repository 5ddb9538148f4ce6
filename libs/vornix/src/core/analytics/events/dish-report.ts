import type { Id, Text } from "./event";

/** A dish, and the page and category in which it was shown. */
export interface DishReport {
  menuType?: Text;
  pageType?: Text;
  primaryCategory?: Text;
  subCategory1?: Text;
  subCategory2?: Text;
  subCategory3?: Text;
  productId?: Id;
  productName?: Text;
  basePrice?: Id;
  recommended?: boolean | null;
  reorder?: boolean;
  /** Additional fields of the event. */
  extra?: object;
}

export const categoryOf = (dish: DishReport) => ({
  menuType: dish.menuType,
  pageType: dish.pageType,
  primaryCategory: dish.primaryCategory,
  subCategory1: dish.subCategory1,
  subCategory2: dish.subCategory2,
  subCategory3: dish.subCategory3,
});
