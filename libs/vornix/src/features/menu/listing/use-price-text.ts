import { useBrandRules } from "vornix/widgets/brand/use-brand-rules";
import { writePrice } from "./menu-prices";

/** Returns a function that formats prices as the brand's menu does. */
export function usePriceText() {
  const format = useBrandRules().pricingFormat();
  return (price: number) => writePrice(price, format);
}
