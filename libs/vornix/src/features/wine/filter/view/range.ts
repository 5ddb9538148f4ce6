import type { PriceRange } from "../../list/wine-filters";

const step = 5;

/** Round prices, and at either end the very limit, whatever it is. */
export function snapPrice(price: number, { min, max }: PriceRange): number {
  if (price <= min + step / 2) return min;
  if (price >= max - step / 2) return max;
  return Math.max(min, Math.min(Math.round(price / step) * step, max));
}

export type End = keyof PriceRange;

/** The end that a finger means: the nearer one, and of two in one place the one that can move. */
export function endNear(price: number, { min, max }: PriceRange): End {
  if (min === max) return price < min ? "min" : "max";
  return Math.abs(price - min) <= Math.abs(price - max) ? "min" : "max";
}

/** One end stops at the other. */
export const withEnd = (range: PriceRange, end: End, price: number): PriceRange =>
  end === "min"
    ? { ...range, min: Math.min(price, range.max) }
    : { ...range, max: Math.max(price, range.min) };
