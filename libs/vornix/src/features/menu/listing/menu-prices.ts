import type { PricingFormat } from "vornix/foundation/prices";

type Format = PricingFormat | null | undefined;

/** Formats a price as the brand's menu does: "$12.50", "$13", "13", "12.50" or "12.5". */
export function writePrice(amount: number, format: Format): string {
  switch (format) {
    case "$xx":
      return `$${amount.toFixed(0)}`;
    case "xx":
      return amount.toFixed(0);
    case "xx.xx":
      return amount.toFixed(2);
    case "a38":
      return String(Number(amount.toFixed(2)));
    default:
      return `$${amount.toFixed(2)}`;
  }
}

/**
 * Reformats the price in a text such as "+$1.50". Returns the text unchanged if it contains no
 * number or several.
 */
export function rewritePrice(text: string, format: Format): string {
  const ungrouped = text.replace(/(\d),(?=\d)/g, "$1");
  const numbers = ungrouped.match(/\d+(\.\d+)?|\.\d+/g);
  if (numbers?.length !== 1) return text;
  const around = ungrouped.replace(/[\d.]/g, "").replace("$", "");
  return around + writePrice(Number(numbers[0]), format);
}
