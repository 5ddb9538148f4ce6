import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import type { CheckItem } from "../../check/check-items";

export interface CheckRow {
  name: string;
  /** For the whole quantity, in dollars. */
  price: number;
  quantity: number;
  kind: "item" | "option" | "discount" | "option's discount";
}

type Priced = Pick<CheckItem, "itemName" | "itemPrice" | "quantity" | "discountPrice">;

/**
 * Returns a check's lines and discounts. A discount of one item's full price follows the item's
 * line, and the other discounts come last as one sum.
 */
export function checkRows(items: CheckItem[], checkLevelDiscount = 0): CheckRow[] {
  let discount = toCents(checkLevelDiscount);
  const rowsOf = (line: Priced, isOption = false): CheckRow[] => {
    const { itemName: name, itemPrice, discountPrice, quantity = 1 } = line;
    const price = toDollars(toCents(itemPrice) * quantity);
    const row: CheckRow = { name, price, quantity, kind: isOption ? "option" : "item" };
    const taken = toCents(discountPrice);
    if (taken <= 0 || taken !== toCents(itemPrice)) return [row];
    discount -= taken;
    return [row, discountRow(taken, isOption ? "option's discount" : "discount")];
  };
  const rows = items.flatMap((item) => [
    ...rowsOf(item),
    ...item.modifiers.flatMap((modifier) => rowsOf(modifier, true)),
  ]);
  return discount > 0 ? [...rows, discountRow(discount, "discount")] : rows;
}

const discountRow = (cents: number, kind: CheckRow["kind"]): CheckRow => ({
  name: "Discount Applied",
  price: toDollars(cents),
  quantity: 1,
  kind,
});
