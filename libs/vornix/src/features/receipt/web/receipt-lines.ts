import type { CheckLine } from "vornix/api/types/check-types";
import { type CheckItem, checkItems } from "vornix/features/mobile-pay/check/check-items";
import { inDollars } from "./in-dollars";

/** Fees that tills keep apart for the restaurant's own books. */
const fees = new Map([
  ["Fixed Delivery Fee (External)", "Delivery Fee"],
  ["Delivery Fee (10%)", "Delivery Fee"],
  ["Variable Service Fee (External Delivery)", "Service Fee"],
]);

/** What tills write into a name for the kitchen: the kind of order, the part of the menu, marks. */
const marks = /^(\$|(D|TG|AP)\s)|\((CYO|Lighter Fare)\)|[*$]/g;

const nameOnReceipt = (tillName: string) => (fees.get(tillName) ?? tillName).replace(marks, "");

interface Entry {
  itemName: string;
  itemPrice?: string;
  quantity?: number;
}

export interface ReceiptLine extends Entry {
  modifiers: Entry[];
}

const entry = ({ itemName, itemPrice, quantity }: CheckItem["modifiers"][number]): Entry => ({
  itemName,
  itemPrice: inDollars(itemPrice),
  quantity,
});

/** The lines of a check as guests read them. What isn't meant for them is left out. */
export const receiptLines = (lines: CheckLine[] | undefined): ReceiptLine[] =>
  checkItems(lines, nameOnReceipt).map((item) => ({
    ...entry(item),
    modifiers: item.modifiers.map(entry),
  }));
