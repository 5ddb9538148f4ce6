import type { CheckLine } from "vornix/api/types/check-types";
import {
  isItemExcludedFromDigitalCheck,
  isModifierHasPrefix,
} from "vornix/foundation/digital-check";

interface Price {
  itemName: string;
  /** Of one, in dollars. */
  itemPrice?: number;
  quantity?: number;
  discountPrice?: number;
}

/** One line of the check as guests see it, with its options in one flat list. */
export interface CheckItem extends Price {
  modifiers: Price[];
}

const isHidden = ({ menuItemName = "", voidItem }: CheckLine) =>
  Boolean(voidItem) || isItemExcludedFromDigitalCheck(menuItemName);

/** What guests read for the name that the till has. */
type NameOf = (tillName: string) => string;
const unchanged: NameOf = (name) => name;

const priceOf = (line: CheckLine, nameOf: NameOf): Price => ({
  itemName: nameOf(line.menuItemName ?? ""),
  itemPrice: line.unitPrice?.value,
  quantity: line.quantity,
  discountPrice: line.adjustments?.adjustment?.[0]?.amount?.value,
});

/** Leaves out what the kitchen wrote for itself, and what was taken back. */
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
    // "No" and the like say how the option after them is wanted: the two make one line.
    if (isModifierHasPrefix(price.itemName) && index + 1 < options.length) {
      index += 1;
      price.itemName += ` ${options[index].menuItemName ?? ""}`;
    }
    price.itemName = price.itemName.replace("+", "-");
    modifiers.push(price, ...modifiersOf(option, nameOf));
  }
  return modifiers;
}
