import type { FilterNames, Wine } from "vornix/api/types/wine-list-types";
import { getWineSizeByBottleSize, pairingCodes } from "./group-wines";

export type FilterName = keyof typeof FilterNames;
type ListFilter = Exclude<FilterName, "PRICE">;

export interface PriceRange {
  min: number;
  max: number;
}

interface PriceFilter {
  MIN: number;
  MAX: number;
  /** The lowest and the highest price that can be chosen. */
  MIN_LIMIT: number;
  MAX_LIMIT: number;
}

/** All filters with their options. An option is true if it is chosen. */
export type WineFilters = Record<ListFilter, Record<string, boolean>> & { PRICE: PriceFilter };

/** The chosen options, and the price range. */
export type ActiveFilters = Record<ListFilter, string[]> & { PRICE: PriceRange };

/** For each filter, a function that returns a wine's options. */
const optionsOf: Record<ListFilter, (wine: Wine) => (string | undefined)[]> = {
  REGION: ({ regionName }) => [regionName],
  FLAVOR: ({ flavorName }) => [flavorName],
  VINTAGE: ({ vintage }) => [vintage?.trim()],
  SIZE: ({ bottleSize }) => [getWineSizeByBottleSize(bottleSize)],
  VARIETAL: ({ varietalName }) => [varietalName],
  PAIRINGS: pairingCodes,
};
const listFilters = Object.keys(optionsOf) as ListFilter[];

const forEachList = <Value>(make: (name: ListFilter) => Value) =>
  Object.fromEntries(listFilters.map((name) => [name, make(name)])) as Record<ListFilter, Value>;

/** Returns the filters for these wines, with nothing chosen. */
export function filtersFor(wines: readonly Wine[]): WineFilters {
  const prices = wines
    .map(({ bottlePrice }) => bottlePrice)
    .filter((price) => typeof price === "number");
  const [lowest, highest] = prices.length ? [Math.min(...prices), Math.max(...prices)] : [0, 0];
  return {
    ...forEachList((name) => {
      const options = wines.flatMap(optionsOf[name]).filter(Boolean);
      return Object.fromEntries(options.map((option) => [option, false]));
    }),
    PRICE: { MIN: lowest, MAX: highest, MIN_LIMIT: lowest, MAX_LIMIT: highest },
  };
}

export function withNothingChosen({ PRICE, ...lists }: WineFilters): WineFilters {
  return {
    ...forEachList((name) =>
      Object.fromEntries(Object.keys(lists[name]).map((option) => [option, false])),
    ),
    PRICE: { ...PRICE, MIN: PRICE.MIN_LIMIT, MAX: PRICE.MAX_LIMIT },
  };
}

export const withOptionFlipped = (filters: WineFilters, name: ListFilter, option: string) => ({
  ...filters,
  [name]: { ...filters[name], [option]: !filters[name][option] },
});

/** Sets the price range. A price near a limit selects the exact limit. */
export function withPrices(filters: WineFilters, { min, max }: PriceRange): WineFilters {
  const { MIN_LIMIT, MAX_LIMIT } = filters.PRICE;
  const MIN = min <= Math.round(MIN_LIMIT) ? MIN_LIMIT : min;
  const MAX = max >= Math.round(MAX_LIMIT) ? MAX_LIMIT : max;
  return { ...filters, PRICE: { MIN, MAX, MIN_LIMIT, MAX_LIMIT } };
}

export function chosenIn(filters: WineFilters): ActiveFilters {
  const chosen = forEachList((name) =>
    Object.keys(filters[name]).filter((option) => filters[name][option]),
  );
  return { ...chosen, PRICE: { min: filters.PRICE.MIN, max: filters.PRICE.MAX } };
}

export const narrowsPrices = ({ PRICE }: ActiveFilters, { MIN_LIMIT, MAX_LIMIT }: PriceFilter) =>
  PRICE.min !== MIN_LIMIT || PRICE.max !== MAX_LIMIT;

export const isAnythingChosen = (chosen: ActiveFilters, limits: PriceFilter): boolean =>
  listFilters.some((name) => isActive(name)(chosen)) || narrowsPrices(chosen, limits);

/** Returns a function that tells whether any option of the filter is chosen. */
export const isActive =
  (name: ListFilter) =>
  (chosen: ActiveFilters): boolean =>
    chosen[name].length > 0;

/**
 * Returns a function that tells whether a wine has a chosen option of the filter. Of several chosen
 * pairings, only the first counts.
 */
export const passes =
  (name: ListFilter) =>
  (wine: Wine, chosen: ActiveFilters): boolean => {
    const wanted = name === "PAIRINGS" ? chosen.PAIRINGS.slice(0, 1) : chosen[name];
    return optionsOf[name](wine).some((option) => option && wanted.includes(option));
  };

export const passesPrices = ({ bottlePrice = Number.NaN }: Wine, { PRICE }: ActiveFilters) =>
  PRICE.min <= bottlePrice && bottlePrice <= PRICE.max;

export function filterWines(wines: readonly Wine[], chosen: ActiveFilters, limits: PriceFilter) {
  const tests = listFilters.filter((name) => isActive(name)(chosen)).map(passes);
  if (narrowsPrices(chosen, limits)) tests.push(passesPrices);
  return wines.filter((wine) => tests.every((test) => test(wine, chosen)));
}

/** An active filter, which the guest can remove. */
export interface FilterChip {
  filterName: FilterName;
  value: string;
}

const chipOrder = ["REGION", "FLAVOR", "VINTAGE", "SIZE", "PRICE", "VARIETAL", "PAIRINGS"] as const;

export function chipsFor(filters: WineFilters): FilterChip[] {
  const chosen = chosenIn(filters);
  const { min, max } = chosen.PRICE;
  const prices = narrowsPrices(chosen, filters.PRICE) ? [`$${min} to $${max}`] : [];
  return chipOrder.flatMap((filterName) =>
    (filterName === "PRICE" ? prices : chosen[filterName]).map((value) => ({ filterName, value })),
  );
}
