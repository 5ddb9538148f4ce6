/*
 * Describes the menu item on screen, with its category taken from the page details and the web
 * path. Without an item the record keeps its shape, but the price and product fields are
 * undefined.
 */
import type { PlatformUtil } from "../../platform-util";
import { type PageDetails, pathParts } from "./page-record";

/** What analytics needs of a menu item. */
export interface ItemOnScreen {
  id?: string | number;
  name?: string;
  description?: string;
  price?: number;
  /** The selected size, if any. */
  selectedSKU?: { optionId?: string } | null;
}

export function productRecord(
  platform: PlatformUtil,
  item: ItemOnScreen | undefined,
  page: PageDetails | undefined,
) {
  // Undefined in the phone app, where menuType and primaryCategory therefore stay undefined too.
  const path = pathParts(platform);
  return {
    category: {
      menuType: path?.[2],
      pageType: page?.productCategoryPageType || page?.pageType,
      primaryCategory: path?.join("|"),
    },
    price: { basePrice: item?.price },
    productInfo: {
      productId: item?.id,
      productName: item?.name,
      productSku: item?.selectedSKU?.optionId,
      productDetails: item?.description,
    },
  };
}
