import { useMenuList } from "vornix/features/menu/use-menu-list";
import type { MenuList } from "vornix/features/ordering/menu-list";

/**
 * Over the site's other pages the search only lets the guest choose a restaurant; all else about it
 * stands on the page for finding one, and in the app.
 */
export const isBrief = ({ isApp, orderSettingsModel }: MenuList): boolean =>
  !isApp && !orderSettingsModel.isFromLocationSearchPage;

/** For an observer. */
export const useIsBrief = () => isBrief(useMenuList());
