import type { AdvanceOrdering, DayPart } from "vornix/foundation/ordering/item-availability";

/** A value of a group's `renderingOption`. */
export const IRenderingOption = { CHECK_BOX: "CHECK_BOX" } as const;

interface Media {
  largeImage?: { url?: string; imgAltText?: string };
  smallImage?: { url?: string; imgAltText?: string };
}

export interface Indicator {
  code?: string;
  imageUrl?: string;
  legendText?: string;
}

/** An item of the menu, as the server sends it. */
export interface MenuProduct {
  id: string;
  slug?: string;
  displayName: string;
  description?: string;
  longDescription?: string;
  price?: { value?: number; formattedPrice?: string };
  /** `cal` is a text such as "520 cal". */
  nutrition?: { cal?: string; fdamessage?: string };
  media?: Media;
  configs?: {
    isOnlineTogoSupported?: boolean;
    isAlcohol?: boolean;
    isBeverageItem?: boolean;
    isSimpleProduct?: boolean;
    isBulkItem?: boolean;
    applicableOrderTypes?: unknown;
  };
  alcoholSubClassification?: string;
  indicators?: Indicator[];
  dayPartInfo?: DayPart[];
  advanceOrdering?: AdvanceOrdering[];
  winePairingIds?: string[];
  keywords?: string[];
}

export interface MenuCategory {
  id: string;
  slug?: string;
  displayName: string;
  legalDisclaimer?: string;
  longDescription?: string;
  media?: Media;
  subCategories?: MenuCategory[];
  products?: MenuProduct[];
}

/** A category in the app's format, from the menu service or the outside beer menu. */
export interface MenuCategoryRecord {
  id: string;
  name: string;
  slug: string;
  imageURL?: string;
  imageAltText?: string;
  mobileBrowseImageURL?: string;
  mobileBrowseImageAltText?: string;
  mobileAppImageURL?: string;
  legalDisclaimer?: string;
  longDescription?: string;
  isToGo?: boolean;
  menucategories?: MenuCategoryRecord[] | null;
  menu?: MenuItemRecord[];
  /** True for the outside beer menu. */
  isSarvanMenuCategory: boolean;
}

export interface MenuItemRecord {
  id: string;
  name: string;
  slug: string;
  /** The slugs of the item's categories, joined by "/". */
  breadCrumbSlug: string;
  imageURL?: string;
  imgAltText?: string;
  mobileAppSmallImage?: string;
  mobileAppLargeImage?: string;
  description?: string;
  longDescription?: string;
  price?: number;
  formattedPrice?: string;
  priceList?: unknown[];
  displayMarketPrice?: boolean;
  greyOut?: boolean;
  calories: string | null;
  nutritionalFDAMessage?: string;
  displayCalorie?: string;
  specialInfoIcons?: Indicator[];
  dayPartInfo?: DayPart[];
  advanceOrdering?: AdvanceOrdering[];
  isComplex: boolean;
  isDineInOnly: boolean;
  isSimpleProduct?: boolean;
  isBulkItem?: boolean;
  isAlcohol?: boolean;
  isBeverageItem?: boolean;
  alcoholSubClassification?: string;
  applicableOrderTypes?: unknown;
  winePairingIds?: string[];
  keywords?: string[];
  /** Style, strength and origin of a beer. */
  fields?: [string | undefined, string, string | undefined];
}

export interface Menu {
  subCategories: MenuCategoryRecord[];
}

/** What a restaurant has sold out. */
export interface UnavailableItemsData {
  modifiersMap: Record<string, true>;
  productsMap: Record<string, true>;
  skuIds?: string[];
  productIds?: string[];
  status?: string;
}

export interface Favorites {
  favorites: { productId?: string; giftListId?: string; giftListItemId?: string }[];
}
