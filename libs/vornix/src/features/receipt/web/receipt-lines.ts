import type { CheckLine } from "vornix/api/types/check-types";
import { type CheckItem, checkItems } from "vornix/features/mobile-pay/check/check-items";
import { inDollars } from "./in-dollars";

/** The names of fees at the till, and their names on the receipt. */
const fees = new Map([
  ["Fixed Delivery Fee (External)", "Delivery Fee"],
  ["Delivery Fee (10%)", "Delivery Fee"],
  ["Variable Service Fee (External Delivery)", "Service Fee"],
]);

/** Matches the marks that tills add to a dish's name, such as "TG". */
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

/** Returns the lines of a check for its receipt, without those that aren't meant for guests. */
export const receiptLines = (lines: CheckLine[] | undefined): ReceiptLine[] =>
  checkItems(lines, nameOnReceipt).map((item) => ({
    ...entry(item),
    modifiers: item.modifiers.map(entry),
  }));
