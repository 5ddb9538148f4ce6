/*
 * Describes a dish for callers that only read it: its menu data, its sizes and the state of the
 * guest's choices. The properties are read-only, so a caller changes a dish through the methods,
 * which load a record, rebuild the sizes, clear choices or bring out errors, or by setting
 * `selected` on one of its sizes.
 */
import type { ProductDetail, SkuDetail } from "vornix/api/types/menu-details-types";
import type { Indicator } from "vornix/api/types/menu-types";
import type { AdvanceOrdering, DayPart } from "vornix/foundation/ordering/item-availability";
import type { Choice } from "./choice";
import type { SKU } from "./sku";

/** The restaurant group's own pages use these members. */
export interface MenuItemDetailInterface {
  setRawMenuDetailAPIResponse: (record: ProductDetail) => void;
  /**
   * Replaces the `SKU` objects, so sizes that a caller fetched earlier no longer belong to the
   * dish.
   */
  processSKUEntries: () => void;
  readonly filteredMenuSkuBeansWithoutPrice: SkuDetail[];

  // The dish's data
  readonly id: string;
  readonly menuId: string;
  readonly name: string;
  readonly description: string | undefined;
  readonly longDescription: string | undefined;
  readonly seoMetaDescription: string | undefined;
  readonly legalDisclaimer: string | undefined;
  readonly keywords: string[] | undefined;
  readonly imageURL: string | undefined;
  readonly mobileAppLargeImage: string | undefined;
  readonly mobileAppSmallImage: string | undefined;
  readonly price: number | undefined;
  readonly displayPrice: string | undefined;
  readonly calories: string | undefined;
  readonly indicators: Indicator[] | undefined;
  readonly dayPartInfo: DayPart[] | undefined;
  readonly advacedOrderingInfo: AdvanceOrdering[] | undefined;
  readonly defaultSelectedSku: string | undefined;
  readonly isToGo: boolean | undefined;
  /**
   * Unlike `isToGo`, never undefined: a dish without that setting counts as dine-in only.
   */
  readonly isDineInOnly: boolean;
  readonly displayItemInstruction: boolean | undefined;
  readonly isDisplayCourseForOrderAhead: boolean | undefined;
  readonly defaultCourse: string | undefined;
  readonly alternateCourse: string | undefined;

  // Sizes and choices
  readonly options: SKU[];
  readonly isComplex: boolean;
  readonly isMultiSku: boolean;
  readonly winePairingIds: string[] | undefined;
  /**
   * Null unless exactly one size is selected. The alcohol members are then undefined and
   * `itemTotalPrice` falls back to `price`.
   */
  readonly selectedSKU: SKU | null;
  readonly isAlcohol: boolean | undefined;
  readonly alcoholSubClassification: string | undefined;
  readonly isInValid: boolean;
  readonly itemTotalPrice: number | undefined;
  findSKU: (id: string) => SKU | null;
  findSelectionTreeForOptionBySelectedId: (id: string) => Choice[];
  clearTree: (keptSkuIds?: readonly string[]) => void;
  markDirty: () => void;
  readonly pretty: object;
}
