import type { Menu, MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { isSwitchedOn } from "vornix/foundation/switches";
import { decodeMenuItem, type MenuSituation } from "./decode-menu-item";
import type {
  DecodedMenuCategory,
  DecodedMenuItem,
  DecodedMenuSubCategory,
  DecodedMenuSubSubCategory,
} from "./decoded-menu";
import { presentEntries } from "./present-entries";

const icon = "appetizers.svg";

/** Turns a restaurant's menu into what its screens draw. */
export const decodeMenu = (
  menu: Menu | null | undefined,
  situation: MenuSituation,
): DecodedMenuCategory[] =>
  presentEntries(menu?.subCategories).map((category) => decodeCategory(category, situation));

/** All items in the order of the menu; one that stands in two places is listed twice. */
export const listMenuItems = (categories: readonly DecodedMenuCategory[]): DecodedMenuItem[] =>
  categories.flatMap(({ items, subCategories }) => [
    ...items,
    ...subCategories.flatMap((sub) => [
      ...sub.items,
      ...(sub.subSubCategories ?? []).flatMap((subSub) => subSub.items),
    ]),
  ]);

function decodeCategory(
  category: MenuCategoryRecord,
  situation: MenuSituation,
): DecodedMenuCategory {
  const { appAttributes } = situation;
  const rules = new BrandRules(appAttributes?.currentConceptCode);
  const externalLinkUrl = rules.externalLinkUrl(category.slug);
  const isDescribed = isSwitchedOn(appAttributes?.configs.displaySubcategoryDescription);
  return {
    ...decodeSection(category, situation),
    ...picturesOf(category),
    longDescription: externalLinkUrl || !isDescribed ? "" : category.longDescription,
    subCategories: presentEntries(category.menucategories).map((child) =>
      decodeSubCategory(child, situation),
    ),
    externalLinkUrl,
    isSarvanMenuCategory: category.isSarvanMenuCategory,
  };
}

const decodeSubCategory = (
  category: MenuCategoryRecord,
  situation: MenuSituation,
): DecodedMenuSubCategory => ({
  ...decodeSection(category, situation),
  ...picturesOf(category),
  // Links to these places are made of the name in this form: "Soups-and Salads".
  slug: category.name.replace(" ", "-"),
  longDescription: category.longDescription,
  subSubCategories: category.menucategories?.length
    ? presentEntries(category.menucategories).map((child) => decodeSection(child, situation))
    : undefined,
});

function decodeSection(
  { name, slug, menu }: MenuCategoryRecord,
  situation: MenuSituation,
): DecodedMenuSubSubCategory {
  const items = presentEntries(menu);
  return {
    name,
    code: slug,
    slug,
    itemCount: items.length,
    items: items
      .filter((item) => isOffered(item, situation.orderType))
      .map((item) => decodeMenuItem(item, situation)),
    icon,
  };
}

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
