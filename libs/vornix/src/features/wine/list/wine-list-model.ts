import { action, computed, observable, observableRef } from "mobx";
import { FilterNames, type Wine, type WineListResponse } from "vornix/api/types/wine-list-types";
import { actionWrite } from "vornix/core/action-write";
import { withoutAccents } from "../plain-text";
import { sortByField } from "../sort-by-field";
import {
  type Category,
  categoriesOf,
  type GroupedWines,
  getWineSizeByBottleSize,
  pairingCodes,
  type SubCategory,
  winesOfGroups,
} from "./group-wines";
import {
  type ActiveFilters,
  chosenIn,
  type FilterName,
  filtersFor,
  filterWines,
  isActive,
  isAnythingChosen,
  narrowsPrices,
  type PriceRange,
  passes,
  passesPrices,
  type WineFilters,
  withNothingChosen,
  withOptionFlipped,
  withPrices,
} from "./wine-filters";
import type { WineListModelInterface } from "./wine-list-model-interface";

const sortPanel = "Sort By";

const sortFields: Record<string, keyof Wine> = {
  Country: "countryName",
  Price: "bottlePrice",
  Region: "regionName",
  Vintage: "vintage",
  "Bottle Size": "bottleSize",
  Varietal: "varietalName",
};

/** One restaurant's wine list, with the guest's category, filters, search and sorting. */
export class WineListModel implements WineListModelInterface {
  // The restaurant's wines

  @observable accessor restaurantNumber: string | number | undefined;
  @observableRef accessor winesList: WineListResponse | undefined;
  @observableRef accessor winesObjectForUI: GroupedWines | undefined;
  @observableRef accessor winePairingCodesAndNames: Record<string, string> = {};

  // Categories

  /** When this changes, the store calls `processActiveCategoryChange`. */
  @observableRef accessor activeCategory: Category | undefined;
  @observableRef accessor subCategoriesList: SubCategory[] | undefined;
  /** All wines of the category. Those that pass the filters are in `wineResults`. */
  @observableRef accessor currentWinesForFilters: Wine[] = [];
  @observableRef accessor wineResults: Wine[] = [];

  @computed get categories() {
    return this.winesObjectForUI ? categoriesOf(this.winesObjectForUI) : [];
  }

  @action processActiveCategoryChange() {
    const { activeCategory, winesObjectForUI } = this;
    if (!activeCategory || !winesObjectForUI) return;
    if (this.isFilteringActive) this.clearFilters();
    const wines = winesObjectForUI[activeCategory.code];
    const isGrouped = !Array.isArray(wines);
    const names = activeCategory.code === "pairings" ? this.winePairingCodesAndNames : {};
    this.subCategoriesList = isGrouped
      ? Object.keys(wines).map((key) => ({ key, value: names[key] ?? key }))
      : [];
    this.currentWinesForFilters = isGrouped ? winesOfGroups(wines) : wines;
    this.wineResults = this.currentWinesForFilters;
    this.sortWines();
  }

  /** True if the screen lists wines, false if it lists the category's groups. */
  @computed get displayWines() {
    return this.isSearchActive || !this.activeCategory?.hasSubCategories || this.isFilteringActive;
  }

  // Filters: changes go into `currentFilters` until they are applied

  @observableRef accessor filters: WineFilters | undefined;
  @observableRef accessor currentFilters: WineFilters | undefined;
  /** The filter whose options the filter screen shows. */
  @observable accessor activeFilterName: FilterName | typeof sortPanel = "REGION";

  /** The filter screen's entries. Grapes and pairings are chosen as groups of a category instead. */
  readonly filterCategories = [
    ...Object.values(FilterNames).filter((name) => name !== "VARIETAL" && name !== "PAIRINGS"),
    sortPanel,
  ] as const;

  /** Prepares the filters for the wines of the category, unless a filter is active already. */
  @action setupFiltersObject() {
    if (this.isFilteringActive) return;
    this.filters = filtersFor(this.currentWinesForFilters);
    this.currentFilters = this.filters;
  }

  @action onFilterControlPress(
    value: string | PriceRange,
    filterName: FilterName | typeof sortPanel = this.activeFilterName,
    applyNow = false,
    setUpFirst = false,
  ) {
    if (setUpFirst) this.setupFiltersObject();
    if (!this.currentFilters || filterName === sortPanel) return;
    if (typeof value === "object") this.currentFilters = withPrices(this.currentFilters, value);
    else if (filterName !== "PRICE") {
      this.currentFilters = withOptionFlipped(this.currentFilters, filterName, value);
    }
    if (applyNow) this.applyFilters();
  }

  @action clearFilters() {
    if (this.filters) this.currentFilters = withNothingChosen(this.filters);
  }

  getActiveFilters() {
    return this.currentFilters && chosenIn(this.currentFilters);
  }

  @computed get isFilteringActive() {
    const chosen = this.getActiveFilters();
    return Boolean(chosen && this.filters && isAnythingChosen(chosen, this.filters.PRICE));
  }

  @action applyFilters() {
    const chosen = this.getActiveFilters();
    if (!chosen || !this.filters) return;
    this.wineResults = filterWines(this.currentWinesForFilters, chosen, this.filters.PRICE);
    this.filters = this.currentFilters;
    this.sortWines();
  }

  // Tests of single filters

  isRegionFilterActive = isActive("REGION");
  isFlavorFilterActive = isActive("FLAVOR");
  isVintageFilterActive = isActive("VINTAGE");
  isWineSizeFilterActive = isActive("SIZE");
  isVarietyFilterActive = isActive("VARIETAL");
  isPairingFilterActive = isActive("PAIRINGS");
  isPriceFilterActive = (chosen: ActiveFilters) =>
    Boolean(this.filters && narrowsPrices(chosen, this.filters.PRICE));
  isWineSatisfyingRegionFilter = passes("REGION");
  isWineSatisfyingFlavorFilter = passes("FLAVOR");
  isWineSatisfyingVintageFilter = passes("VINTAGE");
  isWineSatisfyingWineSizeFilter = passes("SIZE");
  isWineSatisfyingVarietyFilter = passes("VARIETAL");
  isWineSatisfyingWinePairingsFilter = passes("PAIRINGS");
  isWineSatisfyingPriceFilter = passesPrices;

  // Search

  @observable accessor _searchText: string | undefined;
  @observableRef accessor searchResults: Wine[] = [];
  /** True while a search waits for the guest to stop typing. */
  @observable accessor loading = false;

  get searchText() {
    return this._searchText;
  }

  @actionWrite set searchText(text: string | null | undefined) {
    this._searchText = text ? withoutAccents(text) : undefined;
  }

  @computed get isSearchActive() {
    return (this._searchText?.length ?? 0) > 2;
  }

  /** Searches the whole wine list, not only the category. */
  @action filterWines() {
    const text = this._searchText?.toLowerCase().trim() ?? "";
    const wines = this.winesList?.wines ?? [];
    this.searchResults = this.isSearchActive
      ? wines.filter((wine) => searchableText(wine).includes(text))
      : [];
    this.sortWines();
    this.loading = false;
  }

  // Sorting

  @observable accessor sortBy: string | undefined;

  @action sortWines() {
    if (!this.sortBy) return;
    const shown = this.isSearchActive ? "searchResults" : "wineResults";
    this[shown] = sortByField(this[shown], sortFields[this.sortBy] ?? "name");
  }

  // Other members

  getWineSizeByBottleSize = getWineSizeByBottleSize;
  wineContainsWinePairings = (wine: Wine) => pairingCodes(wine).length > 0;
  getWinesForCategoryWithSubCategories = winesOfGroups;
  removeDuplicatesFromArrayOfObjects = <Item extends object>(items: Item[], field: keyof Item) =>
    items.filter((item, at) => items.findIndex((other) => other[field] === item[field]) === at);

  /** Clears the search and the sorting. The wine list, its category and its filters stay. */
  @action async reset() {
    this.searchText = undefined;
    this.searchResults = [];
    this.sortBy = undefined;
    const shown = new Set(this.wineResults);
    this.wineResults = this.currentWinesForFilters.filter((wine) => shown.has(wine));
  }
}

function searchableText(wine: Wine) {
  const { name, varietalName, flavorName, countryName, regionName, vintage, subregionName } = wine;
  const texts = [name, varietalName, flavorName, countryName, regionName, vintage, subregionName];
  return withoutAccents(texts.join(" ")).toLowerCase();
}
