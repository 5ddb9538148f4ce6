import { useMenuList } from "vornix/features/ordering/use-menu-list";

/**
 * True for brands that list restaurants by state instead of around a place. The caller must be an
 * observer.
 */
export const useIsByState = () => useMenuList().orderSettingsModel.shouldShowLocationSearchByState;
