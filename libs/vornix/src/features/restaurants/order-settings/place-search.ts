import { action, observable, observableRef, observableShallow } from "mobx";
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import { actionWrite } from "vornix/core/action-write";
import { persisted } from "vornix/core/persistence/persisted";
import { WEB_LOCATION_SEARCH_TAB_NAMES } from "vornix/foundation/restaurant-constants";

/** A place that the guest has searched for. */
export interface LocationSearchEntry {
  searchString: string;
  label: string;
  lat: number;
  long: number;
}

/** The state of the search for a place: its text and suggestions, tabs, panels and map. */
export class PlaceSearch {
  // Search text and suggestions

  /** Tells the group's own pages whether to show restaurants, or suggestions for the text. */
  @observable accessor locationSearchMode: "RESTAURANT" | "ADDRESS_SUGGESTION" = "RESTAURANT";
  @observable accessor _locationSearchString = "";
  @observable accessor locationSearchLabel = "";
  @observableRef accessor addressSuggestions: PlaceSuggestions | never[] | undefined;
  @observable accessor isSearchResultsLoading = false;
  @persisted @observableRef accessor locationSearchedTerm: LocationSearchEntry | null = null;
  @observableRef accessor savedLocationSearchEntries: LocationSearchEntry[] = [];

  get locationSearchString() {
    return this._locationSearchString;
  }

  @actionWrite set locationSearchString(text: string) {
    this._locationSearchString = text;
    this.locationSearchMode = "ADDRESS_SUGGESTION";
  }

  @actionWrite set locationSearchStringWithoutSearchMode(text: string) {
    this._locationSearchString = text;
  }

  @action closeSearchMode() {
    this.locationSearchMode = "RESTAURANT";
  }

  @action setAddressSuggestionsData(suggestions: PlaceSuggestions | never[]) {
    this.addressSuggestions = suggestions;
  }

  @action clearAddressSuggestionsData() {
    this.addressSuggestions = undefined;
  }

  @action setIsSearchResultLoading(isLoading: boolean) {
    this.isSearchResultsLoading = isLoading;
  }

  get searchedLocationDetail() {
    return this.locationSearchedTerm;
  }

  @actionWrite set searchedLocationDetail(entry: LocationSearchEntry | null) {
    this.locationSearchedTerm = entry;
  }

  @action setSavedLocationSearchEntries(entries: LocationSearchEntry[] | null) {
    this.savedLocationSearchEntries = entries ?? [];
  }

  // Tabs, panels and the map

  @observable accessor locationSearchTab: number = WEB_LOCATION_SEARCH_TAB_NAMES.NEARBY;
  /** The index of the result that is highlighted in the list and on the map. */
  @observable accessor activeLocationListIndex = 0;
  /** The list's rows. The group's own pages add them. */
  @observableShallow accessor nearbyRestaurantRefs: unknown[] = [];
  @observable accessor isMapVisibleOnMobileSearch = true;
  @observableRef accessor initialDimensionOfWebMap: { height: number; width: number } | undefined;
  @observable accessor isScrollEnableOnLocationPinClick = false;
  /** Makes the site's map mark the guest's position instead of the searched place. */
  @observable accessor showYouAreHere = false;
  @observable accessor showUserCurrentLocation = true;
  @observableRef accessor openHoursDisplayOrder: unknown;
  @observable accessor showLocationSettings = false;
  @observable accessor isLocationSettingsVisible = false;

  @action setLocationSearchTab(tab: number) {
    this.locationSearchTab = tab;
    this.activeLocationListIndex = 0;
  }

  @action setNearbyRestaurantRefs(row: unknown) {
    this.nearbyRestaurantRefs.push(row);
  }

  @action setNearbyRestaurantRefsToEmpty() {
    this.nearbyRestaurantRefs = [];
  }

  @action setIsMapVisibleOnMobileSearch(isVisible: boolean) {
    this.isMapVisibleOnMobileSearch = isVisible;
  }

  @action setInitialDimensionOfWebMap(size: { height: number; width: number }) {
    this.initialDimensionOfWebMap = size;
  }

  @action setIsScrollEnableOnLocationPinClick(isEnabled: boolean) {
    this.isScrollEnableOnLocationPinClick = isEnabled;
  }

  @action setShowLocationSettings(show: boolean) {
    this.showLocationSettings = show;
  }

  @action setLocationSettingVisibility() {
    this.isLocationSettingsVisible = !this.isLocationSettingsVisible;
  }
}
