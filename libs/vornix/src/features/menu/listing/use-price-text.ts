import { useBrandRules } from "vornix/widgets/brand/use-brand-rules";
import { writePrice } from "./menu-prices";

/** Writes prices as the brand's menu does, also where there is no menu. */
export function usePriceText() {
  const format = useBrandRules().pricingFormat();
  return (price: number) => writePrice(price, format);
}
