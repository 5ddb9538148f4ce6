import type { PriceRange } from "../../list/wine-filters";

const step = 5;

/** Rounds a price to a multiple of 5, or to the exact limit near either end. */
export function snapPrice(price: number, { min, max }: PriceRange): number {
  if (price <= min + step / 2) return min;
  if (price >= max - step / 2) return max;
  return Math.max(min, Math.min(Math.round(price / step) * step, max));
}

export type End = keyof PriceRange;

/**
 * Returns the end that a touch moves: the nearer one, or the one that can move there if both have
 * the same price.
 */
export function endNear(price: number, { min, max }: PriceRange): End {
  if (min === max) return price < min ? "min" : "max";
  return Math.abs(price - min) <= Math.abs(price - max) ? "min" : "max";
}

/** Moves one end of the range, but not beyond the other end. */
export const withEnd = (range: PriceRange, end: End, price: number): PriceRange =>
  end === "min"
    ? { ...range, min: Math.min(price, range.max) }
    : { ...range, max: Math.max(price, range.min) };
