import type { ItemIndicators, MenuIndicator } from "vornix/features/menu/item/indicators";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";

/** Called when the guest presses "ADD" on a card. */
export type AddHandler = (isSimpleProduct: boolean | undefined, id: string, slug: string) => void;

/** The data of a dish for its card, whatever kind of card that is. */
export interface DishOnCard {
  id: string;
  slug: string;
  menuItemName: string;
  /**
   * The server's text, such as "$9.99", "Bowl $6.99" or "$12 - $18". Empty if prices are hidden.
   */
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
  /** The dish can only be ordered for a later day, as `unAvailableMessage` explains. */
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
