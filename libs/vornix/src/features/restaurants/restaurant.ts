import { action, computed, observable, observableRef, reaction } from "mobx";
import type {
  ListedRestaurant,
  PhoneDetail,
  RestaurantDetails,
} from "vornix/api/types/restaurant-types";
import { Base, type Store } from "vornix/core/base";
import type { Position } from "vornix/core/platform-util";
import type { Root } from "vornix/core/root";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { holidaysOfThisWeek } from "vornix/foundation/holidays";
import { PlatformType } from "vornix/foundation/platform-type";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { CurrentRestaurant } from "./current-restaurant";
import { defaultPlace } from "./default-place";
import { DetailsPage } from "./details/details-page";
import { RestaurantDetailModel } from "./details/restaurant-detail-model";
import { GuestRestaurants } from "./guest-restaurants";
import { NearestRestaurant } from "./nearest-restaurant";
import { phoneOfType } from "./phone-of-type";
import type { RestaurantInterface } from "./restaurant-interface";
import { mergeRestaurants, nearestFirst } from "./search-results";

declare module "vornix/core/page-stores" {
  interface PageStores {
    restaurant: Restaurant;
  }
}

type RestaurantNumber = string | number | null | undefined;

/**
 * The store for restaurants: the one that the guest orders from, the one whose page is open, the
 * nearest ones, and the guest's recent and favourite ones.
 */
export class Restaurant extends Base implements Store, RestaurantInterface {
  /** The restaurant that the guest orders from. */
  @observableRef accessor detail: RestaurantDetails | null = null;
  /** The position around which the nearest restaurant is searched. */
  @observableRef accessor locationData: Position | null = null;
  @observableRef accessor _restaurantSearchResults: ListedRestaurant[] = [];
  @observableRef accessor recentRestaurants: ListedRestaurant[] = [];
  @observableRef accessor favoriteRestaurants: ListedRestaurant[] = [];
  /** The loading flag of the restaurant's page. */
  @observable accessor loading = true;

  readonly restaurantDetailModel = new RestaurantDetailModel();
  private readonly current = new CurrentRestaurant(this);
  private readonly nearest = new NearestRestaurant(this);
  private readonly detailsPage = new DetailsPage(this);
  private readonly guestRestaurants = new GuestRestaurants(this);

  constructor(readonly rootStore: Root) {
    super();
  }

  setupReactions() {
    const { user, common } = this.rootStore;
    this.installReactions([
      reaction(
        () => [user.userProfile, common.appAttributes],
        () => this.feedDetailModel(),
      ),
      reaction(
        () => user.favoriteLocations,
        () => void ignoreFailure(this.getFavLocations()),
      ),
    ]);
  }

  async init() {
    this.feedDetailModel();
  }

  async refresh() {}
  async reset() {}

  private feedDetailModel() {
    const { user, common } = this.rootStore;
    this.restaurantDetailModel.setUserProfile(user.userProfile);
    this.restaurantDetailModel.setAppAttributes(common.appAttributes ?? null);
  }

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  // The restaurant that the guest orders from

  get currentRestaurant() {
    return this.detail;
  }
  get restaurantId() {
    return this.detail?.atgRestaurantId ?? null;
  }
  get isLocationWaitListEnabledForMenuHeader() {
    return this.detail?.features?.waitListEnabled;
  }

  setRestaurantDetail = (restaurant: RestaurantDetails | null) => this.current.choose(restaurant);

  expectRestaurant = (number: string | number) => this.current.expect(String(number));

  /**
   * Sets `detail` to the order session's restaurant if necessary. Returns false only if the session
   * has no restaurant, or if loading fails.
   */
  async determineCookiedLocation(sessionNumber: RestaurantNumber, currentNumber: RestaurantNumber) {
    if (!sessionNumber) return false;
    return this.current.follow(String(sessionNumber), String(currentNumber));
  }

  // The nearest restaurant

  determineLocation = () => this.nearest.determine();
  setCurrentLocation = () => this.nearest.search();

  @action setDefaultLocationDetails() {
    const unknown = { accuracy: null, altitudeAccuracy: null, heading: null, speed: null };
    const position = {
      coords: { ...defaultPlace, altitude: 0, ...unknown },
      timestamp: Date.now(),
    };
    this.locationData = position;
  }

  @computed get restaurantSearchResults() {
    return nearestFirst(this._restaurantSearchResults);
  }

  @action mergeSearchResults(found: ListedRestaurant[]) {
    this._restaurantSearchResults = mergeRestaurants(this._restaurantSearchResults, found);
  }

  // The page of a restaurant

  /**
   * Loads a restaurant for the open restaurant page. With a `purpose`, only returns the restaurant.
   */
  fetchLocationRestaurant(
    position: Position | null | undefined,
    restaurantNumber: RestaurantNumber,
    purpose?: "CREATE_ACCOUNT" | "RESERVATION" | null,
    isSilent = false,
  ) {
    const number = String(restaurantNumber);
    if (purpose) return this.detailsPage.lookUp(number);
    return this.detailsPage.open(position, number, isSilent);
  }

  getTargetersForCurrentRestaurant: DetailsPage["loadTargeters"] = (...query) =>
    this.detailsPage.loadTargeters(...query);

  async fetchTargetter(restaurantNumber: string, isApp: boolean) {
    const { configs, concept } = this.rootStore.common.appAttributes ?? {};
    if (!isSwitchedOn(configs?.enableTargeter)) return;
    await this.getTargetersForCurrentRestaurant(
      configs?.targeterPath,
      restaurantNumber,
      concept?.conceptCode,
      isApp ? undefined : "WEB",
    );
  }

  @computed get isRestaurantFavorite() {
    const { isLoggedIn, favoriteLocations } = this.rootStore.user;
    const shown = this.restaurantDetailModel.selectedRestaurantInLocation;
    return (
      isLoggedIn &&
      favoriteLocations.some(
        ({ restaurantNumber, isFavorite }) =>
          isFavorite && String(restaurantNumber) === shown?.restaurantNumber,
      )
    );
  }

  // The guest's own restaurants

  getRecentLocations = () => this.guestRestaurants.loadRecent();
  getFavLocations = () => this.guestRestaurants.loadFavorites();

  /** Never rejects. In the app, a failure shows an error. */
  async getUserLocations() {
    const loads = [this.getRecentLocations(), this.getFavLocations()];
    const failed = (await Promise.allSettled(loads)).find((load) => load.status === "rejected");
    if (failed && this.isApp) {
      const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
      this.rootStore.appMessages.showError(title, failed.reason.message);
    }
  }

  // Phone numbers, hours, messages and redirects

  getRestaurantPhoneNumberByType = (phones: PhoneDetail[] | null | undefined, type: string) =>
    phoneOfType(phones, type);

  getRestaurantCurrentWeekClosedStatus(holidays: string[] | null | undefined, timeZone?: string) {
    return timeZone ? holidaysOfThisWeek(timeZone, holidays) : [];
  }

  showCancelWaitlistSuccessMessage() {
    this.rootStore.appMessages.showError(
      t("text.rd.from_leave_waitlist_flow_header", "Waitlist cancellation"),
      t(
        "text.rd.from_leave_waitlist_flow_body",
        "You have been successfully removed from the waitlist.",
      ),
    );
  }

  getBaseDomainURL() {
    return this.rootStore.platformUtil.getBaseDomainURL();
  }

  redirectToReservations() {
    if (!this.isApp) this.rootStore.platformUtil.goToURL("/reservations");
  }

  handleFetchRestaurantError() {
    const page = "/locations/location-search?invalidRest=true";
    if (!this.isApp) this.rootStore.platformUtil.redirectToURL(page);
  }
}
