import type { ItemIndicators, MenuIndicator } from "vornix/features/menu/item/indicators";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";

/** The callback for the add button of a dish's card. */
export type AddHandler = (isSimpleProduct: boolean | undefined, id: string, slug: string) => void;

export interface DishOnCard {
  id: string;
  slug: string;
  menuItemName: string;
  /** A text such as "$9.99", "Starting at $9.99" or "$12 - $18". */
  displayPrice?: string;
  calorieCount?: string | null;
  nutritionalFDAMessage?: string | null;
  indicators?: ItemIndicators;
  sodiumIndicator?: MenuIndicator | null;
  imageURL?: string;
  imgAltText?: string;
  isSimpleProduct?: boolean;
  isSuggested?: boolean;
  isUnavailable?: boolean;
  /** The dish isn't available at the order's time, but can be ordered in advance. */
  isAdvanceOrderingProduct?: boolean;
  unAvailableMessage?: string;
  isBeverageItem?: boolean;
  isDineInOnly?: boolean;
  /** The dish contains alcohol, which this order can't include. `toolTipMessage` may say why. */
  isAlcohol?: boolean;
  toolTipMessage?: string;
  longDescription?: string;
  winePairingIds?: string[];
}

export const cardOf = (item: DecodedMenuItem): DishOnCard => ({
  id: item.id,
  slug: item.slug,
  menuItemName: item.name,
  displayPrice: item.displayPrice,
  calorieCount: item.calorieCount,
  nutritionalFDAMessage: item.nutritionalFDAMessage,
  indicators: item.indicators,
  sodiumIndicator: item.sodiumIndicator,
  imageURL: item.imageUrl,
  imgAltText: item.imgAltText,
  isSimpleProduct: item.isSimpleProduct,
  isSuggested: item.isSuggested,
  isUnavailable: item.isUnavailable,
  isAdvanceOrderingProduct: item.isAdvanceOrderingProduct,
  unAvailableMessage: item.unAvailableMessage,
  isBeverageItem: item.isBeverageItem,
  isDineInOnly: item.isDineInOnly,
  isAlcohol: item.isAlcohol,
  toolTipMessage: item.toolTipMessage,
  longDescription: item.longDescription,
  winePairingIds: item.winePairingIds,
});
