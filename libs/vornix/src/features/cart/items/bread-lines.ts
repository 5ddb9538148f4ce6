import type { CommerceItem } from "vornix/api/types/order-types";
import { toInteger } from "vornix/foundation/conversions";

export interface BreadLine {
  breadCount: number;
  displayName: string;
}

/** Returns the bread that comes with a line of the cart and with its options. */
export function breadOfItem({ breadCount, displayName, quantity, subItem }: CommerceItem) {
  const sources = [
    { breadCount, displayName },
    ...(subItem ?? []).map((option) => ({
      breadCount: option.breadCount,
      displayName: option.configOptionName || option.displayName || "",
    })),
  ];
  return sources
    .map((source) => ({ ...source, breadCount: toInteger(source.breadCount, 0) }))
    .filter((source) => source.breadCount > 0)
    .map((source) => ({ ...source, breadCount: quantity * source.breadCount, quantity }));
}

/** Returns a list with a check's packed item if it is bread, or else an empty list. */
export function breadOfCheck(packed: { name: string; quantity: number | string }): BreadLine[] {
  const breadCount = toInteger(packed.quantity, 0);
  const name = /extra stick/i.test(packed.name) ? "Extra Breadsticks" : packed.name;
  if (!(breadCount > 0) || !/stick|croissant/i.test(name)) return [];
  return [{ breadCount, displayName: breadCount === 1 ? name.replace(/s$/, "") : name }];
}
