import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import type { MenuList } from "vornix/features/menu/menu-list/menu-list";
import { siteAddress } from "vornix/features/menu/site-address";

/** Some brands tell of a category on a page of their web site; each restaurant has its happy hour. */
export function openCategoryPage(menuList: MenuList, category: DecodedMenuCategory) {
  const { slug, externalLinkUrl = "" } = category;
  const { happyHourLink } = menuList.orderSettingsModel;
  const page = (slug === "happy-hour" && happyHourLink) || externalLinkUrl;
  void menuList.rootStore.platformUtil.openLink(siteAddress(page));
}
