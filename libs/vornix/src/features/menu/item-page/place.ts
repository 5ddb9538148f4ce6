import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";

/** Where the guest customizes a dish: on its page, in the quick-add sheet, or in the cart's. */
export type ItemPlace = "menu-details" | "quick-add" | "edit-cart";

export function detailModelOf(menuList: MenuList, place: ItemPlace = "menu-details") {
  const { menuEditModel } = menuList;
  return place === "edit-cart" ? menuEditModel : menuList.getModelFromType(place);
}

/** Returns the model of the dish that the guest customizes at the given place. */
export const useDetailModel = (place?: ItemPlace): MenuDetailModel =>
  detailModelOf(useMenuList(), place);

/** Returns whether the model that all dish pages share holds this dish. */
export const useIsCurrentDish = (menuId: string | undefined): boolean =>
  useDetailModel("menu-details").selectedMenuItemDetail?.id === menuId;
