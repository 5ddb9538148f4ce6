import type { CheckLine } from "vornix/api/types/check-types";
import {
  isItemExcludedFromDigitalCheck,
  isModifierHasPrefix,
} from "vornix/foundation/digital-check";

interface Price {
  itemName: string;
  /** The price of one piece, in dollars. */
  itemPrice?: number;
  quantity?: number;
  discountPrice?: number;
}

/** A line of the check as guests see it, with its options in one flat list. */
export interface CheckItem extends Price {
  modifiers: Price[];
}

const isHidden = ({ menuItemName = "", voidItem }: CheckLine) =>
  Boolean(voidItem) || isItemExcludedFromDigitalCheck(menuItemName);

/** Returns the name that guests see for an item's name at the till. */
type NameOf = (tillName: string) => string;
const unchanged: NameOf = (name) => name;

const priceOf = (line: CheckLine, nameOf: NameOf): Price => ({
  itemName: nameOf(line.menuItemName ?? ""),
  itemPrice: line.unitPrice?.value,
  quantity: line.quantity,
  discountPrice: line.adjustments?.adjustment?.[0]?.amount?.value,
});

/** Converts the check's lines. Leaves out voided and internal ones. */
export const checkItems = (lines: CheckLine[] | undefined, nameOf = unchanged): CheckItem[] =>
  (lines ?? [])
    .filter((line) => !isHidden(line))
    .map((line) => ({ ...priceOf(line, nameOf), modifiers: modifiersOf(line, nameOf) }));

function modifiersOf(line: CheckLine, nameOf: NameOf): Price[] {
  const options = line.modifiers?.orderLineItem ?? [];
  const modifiers: Price[] = [];
  for (let index = 0; index < options.length; index += 1) {
    const option = options[index];
    if (isHidden(option)) continue;
    const price = priceOf(option, nameOf);
    // A prefix such as "No" and the option after it become one line.
    if (isModifierHasPrefix(price.itemName) && index + 1 < options.length) {
      index += 1;
      price.itemName += ` ${options[index].menuItemName ?? ""}`;
    }
    price.itemName = price.itemName.replace("+", "-");
    modifiers.push(price, ...modifiersOf(option, nameOf));
  }
  return modifiers;
}
