import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant, RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { BrandRules } from "vornix/foundation/brand-rules";
import { PlatformType } from "vornix/foundation/platform-type";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { PlaceSearch } from "./place-search";
import { savedRestaurant } from "./saved-restaurants";
import { groupByState, groupsOf, namesOf } from "./state-groups";

/** The results of the restaurant search, around a place or by state. */
export class RestaurantSearch extends PlaceSearch {
  @observableRef accessor _appAttributes: AppAttributes | null = null;

  constructor(readonly platformUtil: PlatformUtil) {
    super();
  }

  @action setAppAttributes(attributes: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  // Search results

  @observableRef accessor _restaurantSearchResults: ListedRestaurant[] | undefined;
  @observable accessor isLocationsListLoading = false;
  /** Whether the search around a place lists only restaurants that take to-go orders. */
  @observable accessor filterTogo = false;
  @observable accessor isFromLocationSearchPage = false;
  @observable accessor isFromContactUsPage = false;
  @observable accessor appShouldShowInternationalLocations = false;

  @computed get restaurantSearchResults() {
    if (this.platformUtil.PLATFORM_TYPE === PlatformType.APP) return this._restaurantSearchResults;
    return this._restaurantSearchResults?.filter((restaurant) =>
      this.filterRestaurants(restaurant, this.isFromLocationSearchPage),
    );
  }

  filterRestaurants({ features }: RestaurantRecord, isFromLocationSearchPage: boolean) {
    return (
      isFromLocationSearchPage ||
      this.isFromContactUsPage ||
      Boolean(features?.locationDetailEnabled)
    );
  }

  @action setRestaurantSearchResultsData(restaurants: ListedRestaurant[] | undefined) {
    this._restaurantSearchResults = restaurants;
  }

  @action setIsLocationsListLoading(isLoading: boolean) {
    this.isLocationsListLoading = isLoading;
  }

  @action setFilterTogo(isFiltered: boolean) {
    this.filterTogo = isFiltered;
  }

  // Results by state ("all" selects every state)

  @observable accessor selectedLocationState = "all";
  private isStateChosen = false;
  @observable accessor selectedLocationStateForPreferredFlow = "all";

  @computed get allRests() {
    const showsAbroad =
      this.isFromLocationSearchPage ||
      this.appShouldShowInternationalLocations ||
      this.isFromContactUsPage;
    return groupByState(
      this._restaurantSearchResults ?? [],
      showsAbroad ? t("label.locationsearch.i18nlist", "International Locations") : undefined,
    );
  }

  @computed get allSortedLocations() {
    return namesOf(this.allRests);
  }

  @computed get restaurantsByState() {
    return groupsOf(this.allRests, this.selectedLocationState);
  }

  @computed private get preferableRests() {
    if (this.isFromContactUsPage) return this.allRests;
    return this.allRests
      .map(({ state, restaurants }) => ({
        state,
        restaurants: restaurants.filter(({ features }) => features?.allowPreferredLocation),
      }))
      .filter(({ restaurants }) => restaurants.length > 0);
  }

  @computed get allSortedLocationsAllowedForPreferredLocation() {
    return namesOf(this.preferableRests);
  }

  @computed get restaurantsByStateForPreferredLocationFlow() {
    const isByState = this.shouldShowLocationSearchByState;
    return groupsOf(
      this.preferableRests,
      isByState ? this.selectedLocationStateForPreferredFlow : "all",
    );
  }

  @computed get escapeBelliskLocationsFilterForLocationDropdown() {
    const brandRules = new BrandRules(this._appAttributes?.currentConceptCode);
    return Boolean(brandRules.escapeBelliskLocationsFilterForLocationDropdown());
  }

  /**
   * The states that have a restaurant with online orders, or all states, depending on the brand.
   */
  @computed get allSortedLocationWithoutBellisklocations() {
    if (this.escapeBelliskLocationsFilterForLocationDropdown) return this.allSortedLocations;
    return namesOf(
      this.allRests.filter(({ restaurants }) =>
        restaurants.some(({ features }) => features?.onlineTogoEnabled),
      ),
    );
  }

  @computed get shouldShowLocationSearchByState() {
    return isSwitchedOn(this._appAttributes?.configs.locationSearchByState);
  }

  @action setSelectedLocationState(state: string) {
    this.selectedLocationState = state;
    this.isStateChosen = true;
  }

  /** Selects a state, unless `setSelectedLocationState` has already selected one. */
  @action proposeLocationState(state: string) {
    if (!this.isStateChosen) this.selectedLocationState = state;
  }

  @action setSelectedLocationStateForPreferredFlow(state: string) {
    this.selectedLocationStateForPreferredFlow = state;
  }

  // Restaurants that the guest chose before

  @observableRef accessor _savedRestaurants: RestaurantRecord[] | undefined;
  @observable accessor mylocationLoading = false;
  @observable accessor showMyLocations = false;

  @computed get savedResturants() {
    return this.decodeSavedResturant(this._savedRestaurants);
  }

  decodeSavedResturant(restaurants?: readonly RestaurantRecord[] | null) {
    return (restaurants ?? []).map(savedRestaurant);
  }

  @action setSavedRestaurants(restaurants: RestaurantRecord[]) {
    this._savedRestaurants = restaurants;
  }

  @action toggleMyLocationLoading(isLoading: boolean) {
    this.mylocationLoading = isLoading;
  }

  @action setShowMyLocations(show: boolean) {
    this.showMyLocations = show;
  }
}
