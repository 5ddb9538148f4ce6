import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";

/** True on the site, except on its page to find a restaurant. */
export const isBrief = ({ isApp, orderSettingsModel }: MenuList): boolean =>
  !isApp && !orderSettingsModel.isFromLocationSearchPage;

/** The caller must be an observer. */
export const useIsBrief = () => isBrief(useMenuList());
