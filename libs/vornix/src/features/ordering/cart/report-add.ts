import type { CommerceItem } from "vornix/api/types/order-types";
import { priceWithoutOptions } from "vornix/core/analytics/data-layer/cart-record";
import type { MenuList } from "../menu-list";
import type { DishToAdd } from "./add-request";

/** The names of an add in analytics, by `fromPage` and `addedFrom`. */
const places: Record<string, [cartAddLocation: string, primaryCategory: string]> = {
  "menu menu-list": ["menu list", "menu"],
  "menu suggested-menu": ["recommendations-menu list", "menu"],
  "menu-detail menu-list": ["product details", "menu"],
  "menu smart-recommendations": ["recommendations-product details", "recommendations"],
  "menu guest-favourites": ["recommendations-guest favourites", "recommendations"],
  "cart cart-item-duplicate": ["cart-item-duplicate", "cart"],
  "menu upsell-recommendation": ["recommendations-upsell", "recommendations"],
  "reorder reorder": ["reorder", "reorder"],
};

export function reportAdd(
  store: MenuList,
  dish: DishToAdd,
  line: CommerceItem,
  isWholeOrder = false,
) {
  const { analyticsModel, breadSticksModel } = store;
  const { fromPage, addedFrom, isRecommended = false } = dish;
  const path = store.isApp ? "" : store.rootStore.platformUtil.getLocationPathName();
  const [subCategory1, subCategory2] = isWholeOrder ? [] : path.split("/").slice(2);
  const [cartAddLocation, category] = places[`${fromPage} ${addedFrom}`] ?? ["menu-list", "menu"];
  const [menuType, pageType, primaryCategory] = isWholeOrder
    ? ["quick-add", fromPage, "menu"]
    : [fromPage, "Menu", category];
  analyticsModel.reportAddToCart({
    menuType,
    pageType,
    primaryCategory,
    subCategory1,
    subCategory2,
    basePrice: priceWithoutOptions(line),
    totalPrice: line.priceInfo?.listPrice,
    currency: "USD",
    addOns: line.subItem,
    productId: dish.productId,
    productName: line.displayName,
    productDetails: line.productRef?.description,
    productSku: line.catalogRefId,
    recommended: isRecommended,
    reorder: isWholeOrder,
    isDuplicate: addedFrom === "cart-item-duplicate",
    breadsticks: line.breadCount,
    totalBreadCount: breadSticksModel.totalBreadCount,
    extra: { "&&events": "event158=1" },
    cartAddLocation,
    specialInstructions: line.itemInstructions,
  });
  if (isRecommended) analyticsModel.dispatchFromSmartRecommendationEvent();
}
