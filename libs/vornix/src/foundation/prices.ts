/** A brand's price format: with or without "$", and with cents always or only if necessary. */
export type PricingFormat = "$xx" | "$xx.xx" | "xx" | "xx.xx" | "a38";

/** Formats 12.5 as "$12.50" in the format "$xx.xx", and as "$12.5" in "$xx" or without a format. */
export function getFormattedPriceByBrand(
  price: number | null | undefined,
  format?: PricingFormat | string | null,
): string {
  if (price == null || Number.isNaN(price)) return "";
  const withCents = price.toFixed(2);
  const shortest = String(Number(withCents));
  switch (format) {
    case "$xx.xx":
      return `$${withCents}`;
    case "xx.xx":
      return withCents;
    case "xx":
    case "a38":
      return shortest;
    default:
      return `$${shortest}`;
  }
}

export const formatPriceOC = getFormattedPriceByBrand;

/** Formats "1234567" as "1,234,567". */
export function formatWithCommaValue(text: string): string;
export function formatWithCommaValue(text: string | null | undefined): string | undefined;
export function formatWithCommaValue(text: string | null | undefined): string | undefined {
  return text?.replace(/\d(?=(\d{3})+(?!\d))/g, "$&,");
}

/** Formats the number in a text with two decimals: "$12.5" becomes "$12.50". */
export function showFormattedDecimals(value: string | number): string {
  if (typeof value === "number") return value.toFixed(2);
  return value.replace(/\d[\d,]*(\.\d*)?|\.\d+/, (number) => {
    const decimals = Number.parseFloat(number.replaceAll(",", "")).toFixed(2);
    return number.includes(",") ? formatWithCommaValue(decimals) : decimals;
  });
}
