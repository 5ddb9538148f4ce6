import type { MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import type { ItemIndicators, MenuIndicator } from "../item/indicators";

/** The menu's data as the screens render them, decoded for the current order. */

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
  /** The dish contains alcohol, which this order can't include. `toolTipMessage` may say why. */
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
  /** In dine-in orders: a drink that has to be ordered from the server at the table. */
  isBeverageItem: boolean;
  isPriceHidden: boolean;
  sodiumIndicator: MenuIndicator | null;
  displayPrice?: string;
  /** The dish isn't available now, but can be ordered for a later day. */
  isAdvanceOrderingProduct: boolean;
  productAvailableStartDate?: string;
}

type CategoryPicture =
  "imageURL" | "imageAltText" | "mobileBrowseImageURL" | "mobileBrowseImageAltText";

interface Section {
  name: string;
  code: string;
  slug: string;
  /** The number of dishes, including those left out for this type of order. */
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
  /** The URL of the category's page on the brand's web site, if it has one. */
  externalLinkUrl?: string;
  isSarvanMenuCategory: boolean;
}
