import type { AdvanceOrdering, DayPart } from "vornix/foundation/ordering/item-availability";
import type { Indicator } from "./menu-types";

/** A value of `renderingOption`. */
export const IRenderingOption = { TEMPERATURE_SLIDER: "TEMPERATURE_SLIDER" } as const;

export interface Price {
  value?: number;
  formattedPrice?: string;
}

interface Picture {
  url?: string;
  imgAltText?: string;
}

interface DrinkOrFood {
  isAlcohol?: boolean;
  isBeverageItem?: boolean;
  isFoodItem?: boolean;
}

/** A menu item with its sizes and options. */
export interface ProductDetail {
  id: string;
  displayName: string;
  description?: string;
  longDescription?: string;
  legalDisclaimer?: string;
  seoMetaDescription?: string;
  keywords?: string[];
  media?: { largeImage?: Picture; smallImage?: Picture };
  price?: Price;
  nutrition?: { cal?: string | null; fdaMessage?: string };
  configs?: {
    defaultSelectedSku?: string;
    isToGoEnabled?: boolean;
    displayCourseForOrderAhead?: boolean;
  };
  course?: { defaultCourse?: string; alternateCourse?: string };
  dayPartInfo?: DayPart[];
  advanceOrdering?: AdvanceOrdering[];
  indicators?: Indicator[];
  displayItemInstruction?: boolean;
  applicableOrderTypes?: unknown;
  breadCount?: number;
  skus: SkuDetail[];
}

/** A size or portion. Guests can't order it if it has no price. */
export interface SkuDetail {
  id: string;
  displayName: string;
  description?: string;
  price: Price;
  configs?: DrinkOrFood & { isCollapsible?: boolean };
  alcoholSubClassification?: string;
  winePairingIds?: string[];
  nutritionalInfo?: { ingredientName: string; facts: unknown }[];
  configurationProperty?: PropertyDetail[];
}

export interface PropertyDetail {
  propertyId: string;
  heading?: string;
  displayName?: string;
  adminDisplayName?: string;
  description?: string;
  /** For example "CHECK_BOX" for a multiple choice. */
  renderingOption?: string;
  configs?: { isMandatory?: boolean; isCollapsible?: boolean };
  defaultSelectedConfigOption?: string;
  configurationOption?: OptionDetail[];
}

export interface OptionDetail {
  configOptionId: string;
  /** The option's id in the cart. */
  newSelectedId: string;
  optionType?: string;
  displayName?: string;
  description?: string;
  longDescription?: string;
  price?: Price;
  media?: { largeImage?: Picture; smallImage?: Picture; thumbnailImage?: Picture };
  configs?: DrinkOrFood;
  alcoholSubClassification?: string;
  configurationProperty?: PropertyDetail[];
}
