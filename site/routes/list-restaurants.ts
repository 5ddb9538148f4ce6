import type { Root } from "vornix/core/root";

/** For pages on which guests choose a restaurant for a form. */
export const listRestaurants = ({ menuList }: Root) =>
  menuList?.hasAllRestaurants || menuList?.getAllRestaurants();
