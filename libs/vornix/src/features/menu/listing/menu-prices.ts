import type { PricingFormat } from "vornix/foundation/prices";

type Format = PricingFormat | null | undefined;

/** A price as the brand's menu writes it: "$12.50", or "$13", "13", "12.50" or "12.5". */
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
 * Writes the price in a text of the servers the brand's way. What stands around it, such as a sign,
 * moves before it; a text without a price stays as it is.
 */
export function rewritePrice(text: string, format: Format): string {
  const ungrouped = text.replace(/(\d),(?=\d)/g, "$1");
  const amount = Number.parseFloat(ungrouped.replace(/[^\d.]/g, ""));
  if (Number.isNaN(amount)) return text;
  return ungrouped.replace(/[\d.]/g, "").replace("$", "") + writePrice(amount, format);
}
