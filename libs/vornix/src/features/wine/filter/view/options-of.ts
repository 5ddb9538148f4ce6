import { WineSize } from "vornix/api/types/wine-list-types";
import type { WineFilters } from "../../list/wine-filters";

const sizes: string[] = [WineSize.HALF_BOTTLE, WineSize.BOTTLE, WineSize.LARGE_FORMAT];
const placeOf = (size: string) => (sizes.includes(size) ? sizes.indexOf(size) : sizes.length);

/** Returns the options of a filter, sorted by character code. Sizes start with the smallest. */
export function optionsOf(filters: WineFilters | undefined, name: string) {
  const options = filters?.[name as keyof WineFilters] ?? {};
  const entries = Object.entries(options)
    .map(([filterOptionName, isChecked]) => ({ filterOptionName, isChecked: isChecked === true }))
    .sort((a, b) => (a.filterOptionName < b.filterOptionName ? -1 : 1));
  return name === "SIZE"
    ? entries.sort((a, b) => placeOf(a.filterOptionName) - placeOf(b.filterOptionName))
    : entries;
}
