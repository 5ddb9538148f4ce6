import { CATEGORIES, Name, type Wine, WineSize } from "vornix/api/types/wine-list-types";

/** Wines grouped by a common value, such as the grape "Merlot". */
type WineGroups = Record<string, Wine[]>;

/** A restaurant's wines by category, in the order of the tabs. */
export interface GroupedWines {
  varietalName: WineGroups;
  flavorName: WineGroups;
  regionName: WineGroups;
  NinetyPointClub: Wine[];
  pairings: WineGroups;
  halfBottles: Wine[];
  largeFormat: Wine[];
}

export interface Category {
  name: string;
  code: keyof GroupedWines;
  /** True if the wines are grouped, and the guest first chooses a group. */
  hasSubCategories: boolean;
}

export interface SubCategory {
  key: string;
  /** The name that the guest sees. */
  value: string;
}

export function groupWines(wines: readonly Wine[]): GroupedWines {
  const ofSize = (size: string) =>
    wines.filter(({ bottleSize }) => getWineSizeByBottleSize(bottleSize) === size);
  return {
    varietalName: groupBy(wines, ({ varietalName }) => [varietalName]),
    flavorName: groupBy(wines, ({ flavorName }) => [flavorName]),
    regionName: groupBy(wines, ({ regionName }) => [regionName]),
    NinetyPointClub: wines.filter(isWinePartOfNinetyPointClub),
    pairings: groupBy(wines, pairingCodes),
    halfBottles: ofSize(WineSize.HALF_BOTTLE),
    largeFormat: ofSize(WineSize.LARGE_FORMAT),
  };
}

export const categoriesOf = (grouped: GroupedWines): Category[] =>
  (Object.keys(grouped) as Category["code"][]).map((code) => ({
    name: CATEGORIES[code].replaceAll("_", " "),
    code,
    hasSubCategories: !Array.isArray(grouped[code]),
  }));

/** Returns the wines of all groups. A wine in several groups is returned only once. */
export const winesOfGroups = (groups: WineGroups): Wine[] => [
  ...new Set(Object.values(groups).flat()),
];

/** Returns the kind of bottle for a size. A wine without a size counts as an ordinary bottle. */
export function getWineSizeByBottleSize(milliliters?: number | null): keyof typeof WineSize {
  const size = milliliters ?? 750;
  if (size <= 375) return WineSize.HALF_BOTTLE;
  return size <= 750 ? WineSize.BOTTLE : WineSize.LARGE_FORMAT;
}

export const pairingCodes = ({ winePairingCodes }: Wine): string[] =>
  winePairingCodes?.map(({ winePairingCode }) => winePairingCode) ?? [];

/** Returns `known` with the names of further pairings. */
export function namePairings(known: Record<string, string>, wines: readonly Wine[]) {
  const names = { ...known };
  for (const { winePairingCodes } of wines) {
    for (const { winePairingCode, name } of winePairingCodes ?? []) {
      names[winePairingCode] ||= name;
    }
  }
  return names;
}

export const isWinePartOfNinetyPointClub = ({ badges }: Wine) =>
  Boolean(badges?.some(({ name }) => name === Name.The90PtClub));

/**
 * Groups the wines by the names that `namesOf` returns. Integer names come first, as in any object.
 */
function groupBy(wines: readonly Wine[], namesOf: (wine: Wine) => (string | undefined)[]) {
  const groups = new Map<string, Wine[]>();
  for (const wine of wines) {
    for (const name of namesOf(wine)) {
      if (!name) continue;
      const group = groups.get(name);
      if (group) group.push(wine);
      else groups.set(name, [wine]);
    }
  }
  return Object.fromEntries(groups);
}
