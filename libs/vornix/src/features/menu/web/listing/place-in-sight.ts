import type { DecodedMenuCategory } from "../../listing/decoded-menu";

/** A place in the menu, given by the codes of a category and its subcategory. */
export interface MenuPlace {
  category?: string;
  subCategory?: string;
}

/** In pixels. A category becomes the current one when its start is closer to the bar than this. */
const reach = 100;

export const placeName = ({ category = "", subCategory }: MenuPlace) =>
  subCategory ? `${category}/${subCategory}` : category;

/**
 * Returns the current category and subcategory. `topOf` returns how far below the bar a category
 * begins.
 */
export function placeInSight(
  categories: readonly Pick<DecodedMenuCategory, "code" | "subCategories">[],
  topOf: (name: string) => number | undefined,
): MenuPlace {
  const isReached = (place: MenuPlace) => {
    const top = topOf(placeName(place));
    return top !== undefined && top < reach;
  };
  const found = categories.findLast(({ code }) => isReached({ category: code }));
  if (!found) return {};
  const { code: category, subCategories } = found;
  const inner = subCategories.findLast(({ code }) => isReached({ category, subCategory: code }));
  return { category, subCategory: inner?.code };
}
