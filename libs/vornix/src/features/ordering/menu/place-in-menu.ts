import type { MenuList } from "../menu-list";

const noLink = { name: "", link: "" };

/** Returns the breadcrumb links to the categories of the open dish. */
export function breadCrumbsOf({ menuDetailModel, menuListModel }: MenuList) {
  const links = { categoryName: noLink, subCategoryName: noLink, subSubCategoryName: noLink };
  const [first, second, third] = menuDetailModel.menuItem.breadCrumbSlug?.split("/") ?? [];
  const category = menuListModel.categories.findLast(({ code }) => code === first);
  if (!category) return links;
  links.categoryName = { name: category.name, link: first };
  const below = category.subCategories.findLast(({ code }) => code === second);
  if (!below) return links;
  links.subCategoryName = { name: below.name, link: second };
  const last = below.subSubCategories?.findLast(({ code }) => code === third);
  if (last) links.subSubCategoryName = { name: last.name, link: third };
  return links;
}

/** Returns "CATEGORY" for the slug of a second-level category, and "MENU" for the id of a dish. */
export function kindOfSlug({ menuList, menuListModel }: MenuList, slug: string) {
  if (!menuList) return undefined;
  const categories = menuList.subCategories.flatMap(({ menucategories }) => menucategories ?? []);
  if (categories.some((category) => category.slug === slug)) return "CATEGORY";
  return menuListModel.menulistItems.some(({ id }) => id === slug) ? "MENU" : undefined;
}
