import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { siteAddress } from "vornix/features/menu/site-address";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { LinkComp } from "vornix/widgets/tracking/link-comp";

/** Some brands tell of a category on a page of their web site; each restaurant has its happy hour. */
export function categoryPage(
  { orderSettingsModel }: MenuList,
  category: DecodedMenuCategory,
): string {
  const { slug, externalLinkUrl = "" } = category;
  return (slug === "happy-hour" && orderSettingsModel.happyHourLink) || externalLinkUrl;
}

interface CategoryPageLinkProps {
  category: DecodedMenuCategory;
  children: ReactNode;
}

/**
 * Leads to that page on the web site, if the category has one. In the app, a press on what it holds
 * has to.
 */
export const CategoryPageLink = observer(({ category, children }: CategoryPageLinkProps) => {
  const menuList = useMenuList();
  if (!category.externalLinkUrl) return children;
  return <LinkComp href={categoryPage(menuList, category)}>{children}</LinkComp>;
});

/** The press within a `CategoryPageLink`. */
export function openCategoryPage(menuList: MenuList, category: DecodedMenuCategory) {
  if (!menuList.isApp) return;
  void menuList.rootStore.platformUtil.openLink(siteAddress(categoryPage(menuList, category)));
}

/** The same for a category that may stand in the menu itself. */
export function openCategory(
  menuList: MenuList,
  category: DecodedMenuCategory,
  goTo: (code: string) => void,
) {
  if (category.externalLinkUrl) openCategoryPage(menuList, category);
  else goTo(category.code);
}
