import type { MenuList } from "vornix/features/ordering/menu-list";

/** Returns the link for starting a pickup order. */
export function toGoLink({ appAttributes, menuListModel, orderSettingsModel }: MenuList) {
  const { actionButtonLinks, features } = orderSettingsModel.currentRestaurant ?? {};
  const outside = features?.franchiseLocation && actionButtonLinks?.thirdPartyToGoLink;
  if (outside) return { href: outside, hrefAttrs: { target: "_blank" } };
  const isPQ = appAttributes?.concept?.conceptCode?.toLowerCase() === "pq";
  const category = isPQ ? null : menuListModel.defaultCategoryCode;
  return { href: category ? `/menu/${category}` : "/order-online" };
}
