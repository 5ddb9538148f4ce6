import type { MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import type { ItemIndicators, MenuIndicator } from "../item/indicators";

/** The menu as its screens draw it, for the order in hand. */

type CopiedItemField =
  | "id"
  | "name"
  | "nutritionalFDAMessage"
  | "price"
  | "imgAltText"
  | "isDineInOnly"
  | "isComplex"
  | "slug"
  | "breadCrumbSlug"
  | "isSimpleProduct"
  | "fields"
  | "applicableOrderTypes"
  | "isBulkItem"
  | "displayCalorie"
  | "alcoholSubClassification"
  | "description"
  | "longDescription"
  | "winePairingIds";

export interface DecodedMenuItem extends Pick<MenuItemRecord, CopiedItemField> {
  code: string;
  /** It holds alcohol that the restaurant may not hand out with this order; the message says why. */
  isAlcohol: boolean;
  toolTipMessage: string;
  calorieCount?: string | null;
  imageUrl?: string;
  indicators: ItemIndicators;
  isFavourite: boolean;
  isUnavailable: boolean;
  unAvailableMessage: string;
  isSuggested: boolean;
  isNew: boolean;
  /** Guests of a dine-in order get it from their server, not from the app. */
  isBeverageItem: boolean;
  isPriceHidden: boolean;
  sodiumIndicator: MenuIndicator | null;
  displayPrice?: string;
  /** It can't be had now, but be ordered for a later day. */
  isAdvanceOrderingProduct: boolean;
  productAvailableStartDate?: string;
}

type CategoryPicture =
  "imageURL" | "imageAltText" | "mobileBrowseImageURL" | "mobileBrowseImageAltText";

interface Section {
  name: string;
  code: string;
  slug: string;
  /** Counts also the items that the type of the order leaves out. */
  itemCount: number;
  items: DecodedMenuItem[];
  icon: string;
}

export type DecodedMenuSubSubCategory = Section;

export interface DecodedMenuSubCategory extends Section, Pick<MenuCategoryRecord, CategoryPicture> {
  longDescription?: string;
  subSubCategories?: DecodedMenuSubSubCategory[];
}

export interface DecodedMenuCategory extends Section, Pick<MenuCategoryRecord, CategoryPicture> {
  longDescription?: string;
  subCategories: DecodedMenuSubCategory[];
  /** The category is a page of the brand's web site. */
  externalLinkUrl?: string;
  isSarvanMenuCategory: boolean;
}
