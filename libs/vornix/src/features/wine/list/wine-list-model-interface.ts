import type { Wine, WineListResponse } from "vornix/api/types/wine-list-types";
import type { Category, GroupedWines, SubCategory } from "./group-wines";
import type { ActiveFilters, FilterName, PriceRange, WineFilters } from "./wine-filters";

/** Members that the group's own pages use. */
export interface WineListModelInterface {
  // The restaurant's wines
  restaurantNumber: string | number | undefined;
  winesList: WineListResponse | undefined;
  winesObjectForUI: GroupedWines | undefined;
  winePairingCodesAndNames: Record<string, string>;

  // Categories
  activeCategory: Category | undefined;
  subCategoriesList: SubCategory[] | undefined;
  currentWinesForFilters: Wine[];
  wineResults: Wine[];
  readonly categories: Category[];
  processActiveCategoryChange: () => void;
  readonly displayWines: boolean;

  // Filters: changes go into `currentFilters` until they are applied
  filters: WineFilters | undefined;
  currentFilters: WineFilters | undefined;
  activeFilterName: FilterName | "Sort By";
  readonly filterCategories: readonly string[];
  setupFiltersObject: () => void;
  onFilterControlPress: (
    value: string | PriceRange,
    filterName?: FilterName | "Sort By",
    applyNow?: boolean,
    setUpFirst?: boolean,
  ) => void;
  clearFilters: () => void;
  getActiveFilters: () => ActiveFilters | undefined;
  readonly isFilteringActive: boolean;
  applyFilters: () => void;

  // Tests of single filters
  isRegionFilterActive: (chosen: ActiveFilters) => boolean;
  isFlavorFilterActive: (chosen: ActiveFilters) => boolean;
  isVintageFilterActive: (chosen: ActiveFilters) => boolean;
  isWineSizeFilterActive: (chosen: ActiveFilters) => boolean;
  isVarietyFilterActive: (chosen: ActiveFilters) => boolean;
  isPairingFilterActive: (chosen: ActiveFilters) => boolean;
  isPriceFilterActive: (chosen: ActiveFilters) => boolean;
  isWineSatisfyingRegionFilter: (wine: Wine, chosen: ActiveFilters) => boolean;
  isWineSatisfyingFlavorFilter: (wine: Wine, chosen: ActiveFilters) => boolean;
  isWineSatisfyingVintageFilter: (wine: Wine, chosen: ActiveFilters) => boolean;
  isWineSatisfyingWineSizeFilter: (wine: Wine, chosen: ActiveFilters) => boolean;
  isWineSatisfyingVarietyFilter: (wine: Wine, chosen: ActiveFilters) => boolean;
  isWineSatisfyingWinePairingsFilter: (wine: Wine, chosen: ActiveFilters) => boolean;
  isWineSatisfyingPriceFilter: (wine: Wine, filters: ActiveFilters) => boolean;

  // Search
  searchResults: Wine[];
  loading: boolean;
  searchText: string | null | undefined;
  readonly isSearchActive: boolean;
  filterWines: () => void;

  // Sorting
  sortBy: string | undefined;
  sortWines: () => void;

  // Other members
  getWineSizeByBottleSize: (
    milliliters?: number | null,
  ) => "HALF_BOTTLE" | "LARGE_FORMAT" | "BOTTLE";
  wineContainsWinePairings: (wine: Wine) => boolean;
  getWinesForCategoryWithSubCategories: (groups: Record<string, Wine[]>) => Wine[];
  removeDuplicatesFromArrayOfObjects: <Item extends object>(
    items: Item[],
    field: keyof Item,
  ) => Item[];
  reset: () => Promise<void>;
}
