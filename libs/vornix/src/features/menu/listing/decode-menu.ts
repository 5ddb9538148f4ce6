/*
 * Walks the menu's three levels of categories and decodes the dishes of each with the same
 * `decodeSection`. Dishes that don't suit the order type are left out there, but the original
 * count is kept. `decodeMenu` then uses that count to tell a category emptied by the order type
 * from one that had no dishes at all. `listMenuItems` flattens the result again.
 */
import type { Menu, MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import { readEach } from "vornix/foundation/lists";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { decodeMenuItem, type MenuSituation } from "./decode-menu-item";
import type {
  DecodedMenuCategory,
  DecodedMenuItem,
  DecodedMenuSubCategory,
  DecodedMenuSubSubCategory,
} from "./decoded-menu";

const icon = "appetizers.svg";

/** Converts a restaurant's menu to the data that the screens render. */
export const decodeMenu = (
  menu: Menu | null | undefined,
  situation: MenuSituation,
): DecodedMenuCategory[] =>
  (menu?.subCategories ?? [])
    .map((category) => decodeCategory(category, situation))
    .filter((category) => category.externalLinkUrl || !isEmptied(category));

/** Returns all dishes in the menu's order. A dish in two categories is listed twice. */
export const listMenuItems = (categories: readonly DecodedMenuCategory[]): DecodedMenuItem[] =>
  categories.flatMap(sectionsOf).flatMap(({ items }) => items);

/**
 * Goes depth first: the category itself, then each subcategory directly followed by its own
 * children. `listMenuItems` gets its order from this.
 */
const sectionsOf = (category: DecodedMenuCategory): DecodedMenuSubSubCategory[] => [
  category,
  ...category.subCategories.flatMap((sub) => [sub, ...(sub.subSubCategories ?? [])]),
];

/** Whether a category has dishes, but none for this type of order. */
function isEmptied(category: DecodedMenuCategory) {
  // `itemCount` is taken before filtering. A category with 5 dishes, none of them offered, is
  // therefore emptied, while one with 0 dishes throughout is kept.
  const withDishes = sectionsOf(category).filter(({ itemCount }) => itemCount > 0);
  // The length check is needed because `every` is true for an empty list, which would drop
  // categories without dishes.
  return withDishes.length > 0 && withDishes.every(({ items }) => !items.length);
}

function decodeCategory(
  category: MenuCategoryRecord,
  situation: MenuSituation,
): DecodedMenuCategory {
  // A category with an external link stays in the menu even if emptied, and its description is
  // blanked.
  const externalLinkUrl = situation.brandRules.externalLinkUrl(category.slug);
  return {
    ...decodeSection(category, situation),
    ...picturesOf(category),
    longDescription: externalLinkUrl || !situation.isDescribed ? "" : category.longDescription,
    subCategories: (category.menucategories ?? []).map((child) =>
      decodeSubCategory(child, situation),
    ),
    externalLinkUrl,
    isSarvanMenuCategory: category.isSarvanMenuCategory,
  };
}

/**
 * The new `slug` must follow the spread to replace the one from `decodeSection`. `code` keeps the
 * slug of the record, so here the two can differ.
 */
const decodeSubCategory = (
  category: MenuCategoryRecord,
  situation: MenuSituation,
): DecodedMenuSubCategory => ({
  ...decodeSection(category, situation),
  ...picturesOf(category),
  // Replaces only the first space: "Soups and Salads" becomes "Soups-and Salads".
  slug: category.name.replace(" ", "-"),
  longDescription: category.longDescription,
  subSubCategories: category.menucategories?.map((child) => decodeSection(child, situation)),
});

function decodeSection(
  { name, slug, menu }: MenuCategoryRecord,
  situation: MenuSituation,
): DecodedMenuSubSubCategory {
  // The full list gives `itemCount`. With 5 dishes of which 2 are "TOGO_ONLY", an order-ahead menu
  // still counts 5, though at most 3 are decoded.
  const items = menu ?? [];
  return {
    name,
    code: slug,
    slug,
    itemCount: items.length,
    items: readEach(
      items.filter((item) => isOffered(item, situation.orderType)),
      (item) => decodeMenuItem(item, situation),
    ),
    icon,
  };
}

/**
 * An undefined order type takes the second branch, so "DINEIN_ONLY" dishes are hidden until the
 * type is known. Bulk items are left out only for ordering ahead.
 */
const isOffered = (
  { applicableOrderTypes, isBulkItem }: MenuItemRecord,
  orderType: number | undefined,
) =>
  orderType === ORDER_TYPES.ORDER_AHEAD
    ? applicableOrderTypes !== "TOGO_ONLY" && !isBulkItem
    : applicableOrderTypes !== "DINEIN_ONLY";

const picturesOf = ({
  imageURL,
  imageAltText,
  mobileBrowseImageURL,
  mobileBrowseImageAltText,
}: MenuCategoryRecord) => ({
  imageURL,
  imageAltText,
  mobileBrowseImageURL,
  mobileBrowseImageAltText,
});
