import { WineSize } from "vornix/api/types/wine-list-types";
import type { WineFilters } from "../../list/wine-filters";

const sizes: string[] = [WineSize.HALF_BOTTLE, WineSize.BOTTLE, WineSize.LARGE_FORMAT];
const placeOf = (size: string) => (sizes.includes(size) ? sizes.indexOf(size) : sizes.length);

/** The options of a list, in the order of their letters; sizes from the smallest. */
export function optionsOf(filters: WineFilters | undefined, name: string) {
  const options = filters?.[name as keyof WineFilters] ?? {};
  const entries = Object.entries(options)
    .map(([filterOptionName, isChecked]) => ({ filterOptionName, isChecked: isChecked === true }))
    .sort((a, b) => (a.filterOptionName < b.filterOptionName ? -1 : 1));
  return name === "SIZE"
    ? entries.sort((a, b) => placeOf(a.filterOptionName) - placeOf(b.filterOptionName))
    : entries;
}
