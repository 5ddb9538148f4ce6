import type { DecodedMenuCategory } from "../../listing/decoded-menu";

/** Where in the menu the guest is, by the codes of the categories. */
export interface MenuPlace {
  category?: string;
  subCategory?: string;
}

/** A category counts as reached a little before its name is at the bar. */
const reach = 100;

export const placeName = ({ category = "", subCategory }: MenuPlace) =>
  subCategory ? `${category}/${subCategory}` : category;

/**
 * The last category that has come up to the bar, and within it the last of its own categories.
 * `topOf` tells how far below the bar a place begins.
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
