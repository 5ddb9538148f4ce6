import type { ItemIndicators, MenuIndicator } from "./indicators";
import type { IMenuItemOptionVariant, IMenuItemPropertyVariant } from "./variants";

/** What the item page draws: plain records, each replaced by a new one when something in it changes. */

export interface MenuItemView {
  id: string;
  code: string;
  /** Some size of it is on offer. */
  isComplex: boolean;
  name: string;
  description?: string;
  longDescription?: string;
  seoMetaDescription?: string;
  calorieCount?: string;
  imageUrl?: string;
  imgAltText: string;
  isDineInOnly: boolean;
  isFavourite: boolean;
  isNew: boolean;
  isSuggested: boolean;
  isUnavailable: boolean;
  unAvailableMessage: string;
  /** It can't be had at the chosen time, but on a later day. */
  isAdvanceOrderingProduct: boolean;
  productAvailableStartDate?: string;
  slug: string;
  breadCrumbSlug: string;
  /** For the chosen size and options, times the quantity. */
  price: number;
  /** Of the dish as the menu lists it. */
  displayPrice?: string;
  isPriceHidden: boolean;
  indicators: ItemIndicators;
  sodiumIndicator: MenuIndicator | null;
  /** It holds alcohol that the order can't take; the message says why. */
  isAlcohol: boolean;
  toolTipMessage: string;
  legalDisclaimer?: string;
  winePairingIds?: string[];
}

/** A size, as the selector of sizes lists it. */
export interface SkuView {
  id: string;
  name: string;
  price?: number;
  displayPrice?: string;
  isSelected: boolean;
  /** A drink that guests get from their server, not from the app. */
  isBeverageItem: boolean;
  isUnavailable: boolean;
}

/** The selected size with everything that can be chosen about it. */
export interface SelectedSkuView {
  id: string;
  code: string;
  name: string;
  description?: string;
  price?: number;
  properties: readonly ConfigPropertyViewData[];
}

/** A group of options. */
export interface ConfigPropertyViewData {
  id: string;
  code: string;
  name?: string;
  description?: string;
  variant?: IMenuItemPropertyVariant;
  required: boolean;
  isMandatory: boolean;
  isExpanded: boolean;
  isDefaultExpanded: boolean;
  showRequiredLabel: boolean;
  multiSelect: boolean;
  /** The names of all that is chosen in it and below it. */
  selectedDescription?: string;
  stepNumber: number;
  options: readonly ConfigOptionView[];
  errorMessage: string;
  isInvalid: boolean;
  isAlcohol: boolean;
  /** " 2 Added", or nothing. */
  selectedCount: string;
  showDescriptionBox: boolean;
  title: string | null;
  placeholder: string;
  parentOptionVariant?: IMenuItemOptionVariant;
  isDirty: boolean;
  depth: number;
  floor: number;
  selected: boolean;
}

export interface ConfigOptionView {
  id: string;
  code: string;
  value: string;
  selectedId: string;
  skuId: string;
  name?: string;
  skuDisplayName?: string;
  selectionDisplayName?: string;
  description?: string;
  longDescription?: string;
  selectedDescription: string;
  imageUrl?: string;
  showImage: boolean;
  isSelected: boolean;
  optionType?: string;
  price?: number;
  displayPrice?: string;
  variant: IMenuItemOptionVariant;
  isUnavailable: boolean;
  isDisabled: boolean;
  isBeverageItem: boolean;
  isAlcohol: boolean;
  properties: readonly ConfigPropertyViewData[];
}
