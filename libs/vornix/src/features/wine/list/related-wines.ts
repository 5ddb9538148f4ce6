import type { Wine } from "vornix/api/types/wine-list-types";

/**
 * The wine that the guest looks at. Without a price, no other wine matches. Any other missing field
 * matches all wines.
 */
interface WineToTradeUp {
  wineID?: string;
  varietal?: string;
  vintage?: string;
  region?: string;
  subregion?: string;
  price?: number;
}

const mostShown = 2;

/** Returns wines of the same kind that cost 31 to 50 percent more, two at most. */
export function dearerWines(
  wines: readonly Wine[],
  { wineID, varietal, vintage, region, subregion, price = Number.NaN }: WineToTradeUp,
): Wine[] {
  const place = subregion?.replaceAll("'", "");
  // Prices are compared in hundredths of a cent, because 10 * 1.31 is a little more than 13.10.
  const cents = Math.round(price * 100);
  const isDearer = ({ bottlePrice = Number.NaN }: Wine) => {
    const other = Math.round(bottlePrice * 100) * 100;
    return other >= cents * 131 && other <= cents * 150;
  };
  return wines
    .filter(
      (wine) =>
        wine.wineID !== wineID &&
        (!varietal || wine.varietalName === varietal) &&
        (!vintage || wine.vintage === vintage) &&
        (!region || wine.regionName === region || !place || wine.subregionName === place) &&
        isDearer(wine),
    )
    .slice(0, mostShown);
}
