/*
 * Keeps the raw menu together with the data that affect it, and turns them into decoded categories
 * for display. Most setters only store their value; setMenuDetailData also decodes, by handing the
 * menu and a snapshot of the current situation to decodeMenu. The flat dish list, the default
 * category and the recommendation lists are computed from the decoded categories, so they follow
 * as soon as these are replaced. Flags stored in the dishes, such as availability or favorite,
 * stay as they were until the next decoding.
 */
import { action, computed, observable, observableRef } from "mobx";
import type { Favorites, Menu } from "vornix/api/types/menu-types";
import type { RestaurantDay } from "vornix/api/types/restaurant-types";
import type { PickupTimes, TimedMeal } from "vornix/api/types/times-types";
import { toInteger } from "vornix/foundation/conversions";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { readIndicatorSettings } from "../item/indicators";
import { decodeMenu, listMenuItems } from "./decode-menu";
import type { MenuSituation } from "./decode-menu-item";
import type { DecodedMenuCategory, DecodedMenuItem } from "./decoded-menu";
import { describeHappyHours } from "./happy-hours";
import { MenuDisplayRules } from "./menu-display-rules";
import type { MenuListModelInterface } from "./menu-list-model-interface";

type FavoriteItem = Favorites["favorites"][number];
type Recommendations = readonly { id: string }[] | null | undefined;

/**
 * The menu, decoded for the current order. `categories` isn't a computed value: when other data
 * have changed, call `updateMenuItemsAvailabity`.
 */
export class MenuListModel extends MenuDisplayRules implements MenuListModelInterface {
  /**
   * Only replacing the array notifies observers. Changing it in place would leave the computed
   * lists out of date.
   */
  @observableRef accessor categories: DecodedMenuCategory[] = [];
  @observableRef accessor _menuDetail: Menu | null | undefined;
  /**
   * The order type and restaurant of the last decoding, as a JSON text. The initial empty string
   * equals no such text, so the first updateForOtherOrder decodes.
   */
  private decodedFor = "";

  @observableRef accessor _lunchSlots: TimedMeal | null | undefined;
  @observableRef accessor _currentTime: PickupTimes["currentTime"] | undefined;
  @observableRef accessor restaurantHourList: RestaurantDay[] | null | undefined;

  @observable accessor isLoggedIn = false;
  @observableRef accessor favorites: FavoriteItem[] = [];
  @observableRef accessor _recommendationsList: Recommendations;
  @observableRef accessor _checkoutSmartRecommendationsList: Recommendations;
  @observableRef accessor _frequentlyOrderedItems: { productList?: string[] } | null | undefined;
  @observable accessor PdfMenuURL: string | null | undefined;

  // The menu

  @action setMenuDetailData(menu?: Menu | null) {
    this._menuDetail = menu;
    this.updateMenuItemsAvailabity();
  }

  /** Decodes the menu again with the current data. */
  @action updateMenuItemsAvailabity() {
    this.categories = decodeMenu(this._menuDetail, this.situation);
    this.decodedFor = this.orderAndRestaurant;
  }

  /**
   * Decodes the menu unless it is already decoded for this order type and restaurant. Decoding is
   * slow.
   */
  updateForOtherOrder() {
    // Only the order type and restaurant are compared. After a change of favorites, sold-out
    // dishes or pickup time, call updateMenuItemsAvailabity directly. An empty result is never
    // taken as up to date.
    const isOld = this.decodedFor !== this.orderAndRestaurant || !this.categories.length;
    if (isOld) this.updateMenuItemsAvailabity();
  }

  /**
   * Leaves decodedFor alone, so the given categories stay until the next decoding replaces them.
   */
  @action setCategories(categories: DecodedMenuCategory[]) {
    this.categories = categories;
  }

  @computed get menuListData() {
    return { categories: this.categories };
  }

  /**
   * A dish that is in two categories appears twice.
   */
  @computed get menulistItems(): DecodedMenuItem[] {
    return listMenuItems(this.categories);
  }

  /** The slug of the category at which the menu opens by default. */
  @computed get defaultCategoryCode(): string | null {
    const code = this.brandRules.getDefaultCategoryCode(
      this._lunchSlots,
      this._currentTime,
      this.isDineinOrder,
    );
    const first = this.categories[0]?.slug;
    // Only top-level categories are searched. If the brand's code is "appetizers" and the menu has
    // just "soups", the result is "soups"; with no categories at all it is "appetizers".
    const opensAtFirst =
      this.brandRules.shouldShowFirstCategoryByDefault() ||
      !this.categories.some(({ slug }) => slug === code);
    return first && opensAtFirst ? first : code;
  }

  /** The times of the happy hour. Empty unless the brand has a web page about it. */
  @computed get happyHourDescription(): string {
    const hasPage = this.categories.some(
      ({ slug, externalLinkUrl }) => slug === "happy-hour" && externalLinkUrl,
    );
    return hasPage ? describeHappyHours(this.restaurantHourList).join("\n") : "";
  }

  // The order

  setOrderTypeValue(orderType?: number | null) {
    this.facts.cartOrderType = orderType;
  }

  /**
   * Sets both values in one action, so observers never see the new lunch times with the old clock.
   * Leaving out an argument clears its value.
   */
  @action setLunchSlotsAndCurrentTime(
    lunch?: TimedMeal | null,
    restaurantTime?: PickupTimes["currentTime"],
  ) {
    this._lunchSlots = lunch;
    this._currentTime = restaurantTime;
  }

  @computed get isDineinOrder() {
    return this.orderType === ORDER_TYPES.ORDER_AHEAD;
  }

  /**
   * True for catering only; a to-go delivery doesn't count.
   */
  @computed get isDeliveryFlowEnabled() {
    return this.orderType === ORDER_TYPES.CATERING_DELIVERY;
  }

  // Favorites and recommendations

  @action setUserLoggedInData(isLoggedIn?: boolean | null) {
    this.isLoggedIn = Boolean(isLoggedIn);
  }

  @action setFavorites(favorites: FavoriteItem[]) {
    this.favorites = favorites;
  }

  @action setFavorite(favorite: FavoriteItem) {
    // Creates a new array because the field tracks only its reference. The dish's own favorite
    // flag changes at the next decoding.
    this.favorites = [...this.favorites, favorite];
  }

  @action setRecommendationData(recommendations?: Recommendations) {
    this._recommendationsList = recommendations;
  }

  @action setCheckoutSmartRecommendationList(recommendations?: Recommendations) {
    this._checkoutSmartRecommendationsList = recommendations;
  }

  @action setFrequentlyOrderItemData(items?: { productList?: string[] } | null) {
    this._frequentlyOrderedItems = items;
  }

  @action setPdfMenuUrl(url?: string | null) {
    this.PdfMenuURL = url;
  }

  @computed get recommendations(): DecodedMenuItem[] {
    const { menuBrowseSmartRecThreshold, menuGridSmartRecThreshold } = this.configs;
    // Every route other than the full listing uses the grid's limit.
    const most =
      this.route === "menuListing" ? menuBrowseSmartRecThreshold : menuGridSmartRecThreshold;
    // Unavailable dishes are removed before the cut, so they don't use up places. A missing limit
    // counts as 0 and shows nothing.
    return this.findAvailable(this._recommendationsList).slice(0, toInteger(most, 0));
  }

  @computed get checkoutsmartrecommendations(): DecodedMenuItem[] {
    const most = toInteger(this.configs.shoppingCartSmartRecThreshold, 0);
    return this.findAvailable(this._checkoutSmartRecommendationsList).slice(0, most);
  }

  @computed get frequentlyOrderedItems(): DecodedMenuItem[] {
    // Only ids are given here, so they are wrapped to fit findAvailable. No limit applies.
    return this.findAvailable(this._frequentlyOrderedItems?.productList?.map((id) => ({ id })));
  }

  isItemSuggested(id: string): boolean {
    return this.suggestedIds.has(id);
  }

  @computed private get suggestedIds(): ReadonlySet<string> {
    // Turning the setting off empties this set, and with it the marks on dishes, but not the
    // `recommendations` list.
    const list = this.enableMenuItemsSmartRec ? this._recommendationsList : null;
    return new Set(list?.map(({ id }) => id));
  }

  /** The available dishes by id. If a dish is in several categories, the first entry counts. */
  @computed private get availableItems(): ReadonlyMap<string, DecodedMenuItem> {
    const available = this.menulistItems.filter(({ isUnavailable }) => !isUnavailable);
    // A Map keeps the last value for a repeated key, so the reversal makes the first entry win.
    // The filter has already made a new array, which means that reversing in place doesn't disturb
    // menulistItems.
    return new Map(available.reverse().map((item) => [item.id, item]));
  }

  private findAvailable(list: Recommendations): DecodedMenuItem[] {
    // Keeps the order of the given list. An id without an available dish yields an empty array,
    // which flatMap drops.
    return (list ?? []).flatMap(({ id }) => this.availableItems.get(id) ?? []);
  }

  private get orderAndRestaurant() {
    // Compares the restaurant's details by content, so an equal copy of the session doesn't cause
    // another decoding.
    return JSON.stringify([this.orderType, this.facts.session?.restaurantDetails]);
  }

  /**
   * Collects the current values anew on each read. decodeMenu works only with these, so whatever
   * should affect a decoded dish has to be passed here.
   */
  private get situation(): MenuSituation {
    return {
      appAttributes: this.facts.appAttributes,
      brandRules: this.brandRules,
      indicatorSettings: readIndicatorSettings(this.facts.appAttributes),
      orderType: this.orderType,
      restaurant: this.facts.session?.restaurantDetails,
      pickupTime: this.facts.timeOfOrder,
      soldOutIds: this.unavailableProducts,
      favoriteIds: new Set(this.favorites.map(({ productId }) => productId)),
      suggestedIds: this.suggestedIds,
      isPriceHidden: this.isPriceHidden,
      isDescribed: this.isShowCategoryDescription,
    };
  }
}
