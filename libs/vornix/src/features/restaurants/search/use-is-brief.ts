import { useMenuList } from "vornix/features/menu/use-menu-list";
import type { MenuList } from "vornix/features/ordering/menu-list";

/**
 * True in the search that opens over the site's other pages, where the guest can only choose a
 * restaurant. The app and the site's search page show more.
 */
export const isBrief = ({ isApp, orderSettingsModel }: MenuList): boolean =>
  !isApp && !orderSettingsModel.isFromLocationSearchPage;

/** Returns `isBrief` for the current store. The caller must be an observer. */
export const useIsBrief = () => isBrief(useMenuList());
