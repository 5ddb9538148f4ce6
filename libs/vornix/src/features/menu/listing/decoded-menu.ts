import type { MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import type { ItemIndicators, MenuIndicator } from "../item/indicators";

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
  /** A drink that guests of a dine-in order get from their server. It can't be ordered here. */
  isBeverageItem: boolean;
  isPriceHidden: boolean;
  sodiumIndicator: MenuIndicator | null;
  displayPrice?: string;
  /** The dish isn't available at the order's time, but can be ordered in advance. */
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
  /** The URL of a web page to which the category links. */
  externalLinkUrl?: string;
  isSarvanMenuCategory: boolean;
}
