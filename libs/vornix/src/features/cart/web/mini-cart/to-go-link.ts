import type { MenuList } from "vornix/features/ordering/menu-list";

/** Where a guest begins an order that they fetch; some franchises take these on a site of their own. */
export function toGoLink({ appAttributes, menuListModel, orderSettingsModel }: MenuList) {
  const { actionButtonLinks, features } = orderSettingsModel.currentRestaurant ?? {};
  const outside = features?.franchiseLocation && actionButtonLinks?.thirdPartyToGoLink;
  if (outside) return { href: outside, hrefAttrs: { target: "_blank" } };
  const isPQ = appAttributes?.concept?.conceptCode?.toLowerCase() === "pq";
  const category = isPQ ? null : menuListModel.defaultCategoryCode;
  return { href: category ? `/menu/${category}` : "/order-online" };
}
