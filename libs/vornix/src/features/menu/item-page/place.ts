import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { useMenuList } from "../use-menu-list";

/** Where the guest puts a dish together: on its page, in the menu's sheet, or in the cart's. */
export type ItemPlace = "menu-details" | "quick-add" | "edit-cart";

export function detailModelOf(menuList: MenuList, place: ItemPlace = "menu-details") {
  const { menuEditModel } = menuList;
  return place === "edit-cart" ? menuEditModel : menuList.getModelFromType(place);
}

/** The model of the dish that is being put together there. */
export const useDetailModel = (place?: ItemPlace): MenuDetailModel =>
  detailModelOf(useMenuList(), place);

/** Pages of dishes can lie upon one another and share a model, which then holds the uppermost's. */
export const useIsDishOf = (menuId: string | undefined): boolean =>
  useDetailModel("menu-details").selectedMenuItemDetail?.id === menuId;
