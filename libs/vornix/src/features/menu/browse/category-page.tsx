import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import type { MenuList } from "vornix/features/menu/menu-list/menu-list";
import { siteAddress } from "vornix/features/menu/site-address";
import { useMenuList } from "vornix/features/menu/use-menu-list";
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

/** Leads to that page on the web site. In the app, a press on what it holds has to. */
export const CategoryPageLink = observer(({ category, children }: CategoryPageLinkProps) => (
  <LinkComp href={categoryPage(useMenuList(), category)}>{children}</LinkComp>
));

/** The press within a `CategoryPageLink`. */
export function openCategoryPage(menuList: MenuList, category: DecodedMenuCategory) {
  if (!menuList.isApp) return;
  void menuList.rootStore.platformUtil.openLink(siteAddress(categoryPage(menuList, category)));
}
