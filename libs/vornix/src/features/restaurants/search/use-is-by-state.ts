import { useMenuList } from "vornix/features/menu/use-menu-list";

/** The brand lists its restaurants by state instead of around a place. An observer follows it. */
export const useIsByState = () => useMenuList().orderSettingsModel.shouldShowLocationSearchByState;
