import type { ItemIndicators, MenuIndicator } from "./indicators";
import type { IMenuItemOptionVariant, IMenuItemPropertyVariant } from "./variants";

/*
 * The view data of a dish: plain objects, which are replaced when something in them changes.
 */

export interface MenuItemView {
  id: string;
  code: string;
  /** True if the dish has a size with a price. */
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
  /** The dish isn't available at the order's time, but can be ordered in advance. */
  isAdvanceOrderingProduct: boolean;
  productAvailableStartDate?: string;
  slug: string;
  breadCrumbSlug: string;
  /** The price for the guest's choices and quantity. */
  price: number;
  /** The dish's price in the menu. */
  displayPrice?: string;
  isPriceHidden: boolean;
  indicators: ItemIndicators;
  sodiumIndicator: MenuIndicator | null;
  /** The dish contains alcohol, which this order can't include. `toolTipMessage` may say why. */
  isAlcohol: boolean;
  toolTipMessage: string;
  legalDisclaimer?: string;
  winePairingIds?: string[];
}

/** A size in the size selector. */
export interface SkuView {
  id: string;
  name: string;
  price?: number;
  displayPrice?: string;
  isSelected: boolean;
  /** The size is a drink that has to be ordered from the server at the table. */
  isBeverageItem: boolean;
  isUnavailable: boolean;
}

/** The selected size with its groups of options. */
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
  /** The names of all options selected in the group and below it. */
  selectedDescription?: string;
  stepNumber: number;
  options: readonly ConfigOptionView[];
  errorMessage: string;
  isInvalid: boolean;
  isAlcohol: boolean;
  /** The number of changed options, such as " 2 Added", or "". */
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
