import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { CommerceOrder, PickupConfirmation } from "vornix/api/types/order-types";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { PickupTimes } from "vornix/api/types/times-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { followGuest } from "vornix/features/orders/arrival/follow-guest";
import { notifyRestaurant } from "vornix/features/orders/arrival/notify-restaurant";
import { openCheckIn } from "vornix/features/orders/arrival/open-check-in";
import { awaitedOrderKey } from "vornix/features/orders/check/awaited-order";
import type { LocationSearchEntry } from "vornix/features/restaurants/order-settings/place-search";
import { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
import { getDateInSuperScriptForm } from "vornix/foundation/dates";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { oneAtATimeForEach } from "vornix/foundation/guards/one-at-a-time-for-each";
import type { Coordinates } from "vornix/foundation/location";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES as tabs } from "vornix/foundation/restaurant-constants";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { addFromPage } from "./cart/add-from-page";
import { placeAndTime } from "./cart/add-request";
import * as lines from "./cart/change-lines";
import { keepOrderType, loadCart, populateCart } from "./cart/keep-order";
import * as dishSheets from "./cart/open-dish";
import { beginCheckout } from "./checkout/begin-checkout";
import { leaveCart, offeredKey } from "./checkout/offer-more";
import { showDialog } from "./dialog";
import { describeCartError } from "./errors/cart-errors";
import { describeCheckoutError } from "./errors/checkout-errors";
import { describeCommerceFault } from "./errors/commerce-faults";
import { lastAdd } from "./errors/last-add";
import { describeTimeError } from "./errors/time-errors";
import { cancelChange, continueWithout, type RefusedLine } from "./errors/unavailable-lines";
import type { FETCH_TIME_TYPE } from "./fetch-time-type";
import * as guestDishes from "./menu/guest-dishes";
import { dishFromMenu, loadDish } from "./menu/load-dish";
import { dropMenu, loadAvailability, loadPageData, menuKey } from "./menu/load-menu";
import { breadCrumbsOf, kindOfSlug } from "./menu/place-in-menu";
import * as recommendations from "./menu/recommendations";
import type { MenuListInterface } from "./menu-list-interface";
import { MenuListState } from "./menu-list-state";
import { orderAllAgain, orderDishAgain } from "./reorder/order-again";
import * as pastOrders from "./reorder/past-orders";
import { describeChangeError } from "./restaurant/change-errors";
import * as waitlist from "./restaurant/closed-for-waitlist";
import { openRestaurantSearch } from "./restaurant/open-search";
import * as popups from "./restaurant/order-type-popups";
import * as preparation from "./restaurant/prepare-restaurant";
import * as results from "./restaurant/result-lists";
import * as saved from "./restaurant/saved-places";
import * as places from "./restaurant/search-places";
import { listAllRestaurants, searchAround, takesToGoOrders } from "./restaurant/search-restaurants";
import { selectRestaurant } from "./restaurant/select-restaurant";
import { followRestaurant } from "./session/follow-restaurant";
import { followConfirmation, followSession, keepTimeAhead } from "./session/follow-session";
import { menuListReactions } from "./session/reactions";
import { syncAttributes } from "./session/sync-models";
import { describeLaterPickup, followLeadTime } from "./times/another-day";
import * as confirmation from "./times/confirm";
import { fetchNextDayIfNeeded, fetchTimes } from "./times/fetch-times";
import { setPartySize } from "./times/party-size";
import { sendTime, sendTimeAndRestaurant, setOrderTime } from "./times/set-time";
import { askAboutLateDelivery, switchToPickup } from "./times/switch-to-pickup";

declare module "vornix/core/page-stores" {
  interface PageStores {
    menuList: MenuList;
  }
}

type RestaurantNumber = string | number;
type Asap = boolean | null;
type FollowUp = (() => unknown) | null;

/** How long the message about an added dish is shown, in milliseconds. */
const messageTime = 10_000;

/**
 * The store of an order, from the choice of a restaurant to the checkout. The folders beside this
 * file implement most of its operations.
 */
export class MenuList extends MenuListState implements Store, MenuListInterface {
  private hasStarted = false;

  // Life cycle

  setupReactions() {
    this.installReactions(menuListReactions(this));
  }

  /** Also called after an order was placed, to start the next one. */
  async init() {
    const { common, platformUtil, user } = this.rootStore;
    await this.restoreModels();
    const isNextOrder = this.hasStarted;
    // A menu that was stored earlier may be outdated.
    if (!isNextOrder) await ignoreFailure(platformUtil.clearSessionStorage([menuKey]));
    this.hasStarted = true;
    this.appMessages = this.rootStore.appMessages;
    this.timeModel.resetTimeModel();
    this.timeModel.offer.requestedDay = null;
    // The loaded times may be those of the previous order's day.
    if (isNextOrder) this.timeModel.setCapacitySlotsResponse(null);
    this.cartItemCount = this.cartModel.noOfCartItems;
    inBackground(this.populateRecentLocationSearchKeywords());
    this._processAppAttributes(common.appAttributes ?? null);
    await this._processSessionDetails(user.sessionDetails);
    await this._processUserProfile(user.isLoggedIn);
    if (this.isApp) await this.fetchRecentOrdersFromLocalStorage();
    this.orderSettingsModel.isFromLocationSearchPage = this.fromLocationSearch;
    if (isNextOrder) inBackground(this.fetchTimes());
  }

  async refresh() {}
  async reset() {}

  /** Removes the previous restaurant's data. */
  async storeReset() {
    this.menuListModel.setRecommendationData(null);
    this.orderSettingsModel.setLocationTimeConfirmData(false);
    dropMenu(this);
    this.timeModel.resetTimeModel();
    if (this.isApp) this.orderTypeSelectionOptInModel.resetValues();
    await this.rootStore.platformUtil.clearSessionStorage([menuKey, offeredKey]);
  }

  async whenAppActive() {
    const { common, user } = this.rootStore;
    common.timeAtAppActive = Date.now();
    if (!user.currentUserLocation) return;
    const { latitude, longitude } = user.currentUserLocation.coords;
    const state = GeoFenceNotificationRegionState.Inside;
    const region = { latitude, longitude, radius: this.geoFenceLocationRadius, state };
    await this.validateGeoFence(null, region, true);
  }

  // Reacting to the rest of the app

  _processAppAttributes = (attributes: AppAttributes | null) => syncAttributes(this, attributes);
  _processSessionDetails = (session: SessionDetails | null) => followSession(this, session);
  processSessionPickupDateTime({ orderContext }: SessionDetails) {
    const { actualPickupDate, actualPickupDateTime } = orderContext;
    const isChosen = Boolean(actualPickupDateTime || actualPickupDate);
    this.orderSettingsModel.setPickupDatetimeselected(isChosen);
  }
  processSessionLocationConfirmed = (confirmed?: PickupConfirmation | null) =>
    followConfirmation(this, confirmed);
  validateSessionRequestedPickupTime = (session: SessionDetails | null) =>
    keepTimeAhead(this, session);
  processSelectedRestaurant = (restaurant: RestaurantDetails) => followRestaurant(this, restaurant);

  /** Calls are ignored while an earlier one is loading the guest's orders. */
  _processUserProfile = oneAtATime(async (isLoggedIn: boolean) => {
    this.menuListModel.setUserLoggedInData(isLoggedIn);
    if (!isLoggedIn) return;
    await pastOrders.showOrdersOfAccount(this);
    const preferred = this.processUserPreferredLocations()?.restaurantNumber;
    if (preferred && !this.hasRestaurant) inBackground(this.selectRestaurant(preferred));
  });

  // Choosing a restaurant

  /** Changes wait for each other, so that the last selection wins. */
  selectRestaurant = (
    number: RestaurantNumber,
    asap?: Asap,
    setsTime = false,
    isDineIn = false,
  ): Promise<boolean> =>
    this.restaurantChanges.next(() => selectRestaurant(this, number, { asap, setsTime, isDineIn }));
  prepareLocation = (session: SessionDetails | null) =>
    preparation.prepareRestaurant(this, session);
  _loadCookiedLocation = async (number?: RestaurantNumber) =>
    (await this.rootStore.restaurant?.determineCookiedLocation(number, this.restaurantNumber)) ??
    false;
  selectNearestRestaurant = oneAtATime(() => preparation.selectNearest(this), "join");
  _parseChangeLocationError = (failure: unknown, number: RestaurantNumber) =>
    describeChangeError(this, failure, number);
  openLocationSearchModal = () => openRestaurantSearch(this);
  waitlistWhenRestaurantClosed = () => waitlist.offerOtherRestaurant(this);
  restaurantsAndShowErrWaitlist = () => waitlist.showWaitlistUnavailable(this);

  // Searching restaurants

  searchRestaurants = (point: Coordinates, withDistances = false) =>
    searchAround(this, point, withDistances);
  searchRestaurantsWithoutDistanceCalculations = (point: Coordinates) =>
    searchAround(this, point, false);
  _searchRestaurants = this.searchRestaurants;
  getAllRestaurants = (ofState?: RestaurantNumber) => listAllRestaurants(this, ofState);
  filterNotTogoRestaurants = (restaurants: ListedRestaurant[]) =>
    restaurants.filter(takesToGoOrders);
  searchRestaurantsUsingText = (text: string) => places.searchByText(this, text);
  searchAddressSuggestions = (text: string) => places.suggestPlaces(this, text);
  searchRestaurantsWithUserLocation = () => places.searchAroundGuest(this);
  fetchRestaurantsForSearchString = () => places.searchAgain(this);
  getStateBasedOnCoords = (latitude: number, longitude: number) =>
    places.findPlaces(`${longitude},${latitude}`);
  setStateBasedOnUserCoords = () => places.chooseOwnState(this);

  reCalculateRestaurantsLocalTime = () => results.refreshOldResults(this);
  restSearchResultsWithIsfavorite(restaurants?: ListedRestaurant[]) {
    const marked = results.markFavorites(this, restaurants);
    this.orderSettingsModel.setRestaurantSearchResultsData(marked);
    return marked;
  }
  get locationCoordsArrayForMap() {
    return results.restaurantsOnMap(this);
  }
  getLocationSearchTabs() {
    const tab = this.orderSettingsModel.locationSearchTab;
    return {
      isNearbyThreeTabLocationsTab: tab === tabs.NEARBY,
      isFavoriteLocationsTab: tab === tabs.FAVORITES,
      isRecentLocationsTab: tab === tabs.RECENT,
    };
  }

  saveRecentLocationSearchEntry = (entry: LocationSearchEntry) => saved.saveSearch(this, entry);
  populateRecentLocationSearchKeywords = () => saved.loadSearches(this);
  saveToMyLocations = (number: RestaurantNumber) => saved.saveRestaurant(this, number);
  saveWaitlistRestaurantToMyLocations = this.saveToMyLocations;
  openMyLocationSlider = () => saved.showSavedRestaurants(this);

  // Order types

  showSwitchToGoPopupForJW = (restaurantName: string, followUp: FollowUp = null) =>
    popups.askBeforeWaitlist(this, restaurantName, followUp);
  showSwitchToGoPopupForVM = (
    to: { restaurantName: string; restaurantNum: RestaurantNumber; isAsapSelected?: Asap },
    followUp: FollowUp = null,
  ) => {
    const { restaurantName, restaurantNum: number, isAsapSelected: asap } = to;
    popups.askBeforeMenu(this, restaurantName, { number, asap }, followUp);
  };
  showSwitchToGoPopup = (
    to: { restaurantNumber: RestaurantNumber; isAsapSelected?: Asap },
    followUp: FollowUp = null,
  ) =>
    popups.askBeforeMove(this, { number: to.restaurantNumber, asap: to.isAsapSelected }, followUp);
  /** Shows the dialog of `describeDeliveryMove`, or only returns it if `isShown` is false. */
  handleExternalDeliveryNotEnabled = async (
    isShown = false,
    offersDelivery = false,
    number: RestaurantNumber = "",
    flow = "TOGO",
    followUp: FollowUp = null,
  ) => {
    const move = { offersDelivery, number, flow, followUp };
    const dialog = await popups.describeDeliveryMove(this, move);
    if (!isShown) return dialog;
    showDialog(this, dialog);
    return null;
  };
  switchBetweenExternalDeliveryEnabledLocations = (number: RestaurantNumber) =>
    popups.moveDelivery(this, number);
  get orderTypeDescription() {
    return popups.describeOrderType(this);
  }
  get showTogoDeliveryModal() {
    return popups.isDeliveryOffered(this);
  }

  // The menu and its dishes

  _loadPageData = () => loadPageData(this);
  _loadAvailability = () => loadAvailability(this);
  _loadRecommendations = () => recommendations.loadRecommendations(this);
  _getRecommendationsFromApi = () => recommendations.loadMenuRecommendations(this);
  getRecommendations = (request: recommendations.DishRecommendationsRequest) =>
    recommendations.loadDishRecommendations(this, request);
  loadMenuDetail = (itemId: string, categorySlug?: string, isFromRecommended?: boolean) =>
    loadDish(this, itemId, categorySlug, isFromRecommended);
  prepareMenuDetailsDataFromMenuList(itemId: string) {
    const item = this.menuListModel.menulistItems.find(({ id }) => id === itemId);
    return item && dishFromMenu(item);
  }
  isMenuOrSubCategory = (slug: string) => kindOfSlug(this, slug);
  get breadCrumbLinks() {
    return breadCrumbsOf(this);
  }
  _loadFrequentlyOrderedItem = () => guestDishes.loadOftenOrdered(this);
  _getUserFavorites = () => guestDishes.loadFavorites(this);
  saveToFavorites = (productId: string) => guestDishes.addFavorite(this, productId);
  removeFromFavorites = (productId: string) => guestDishes.removeFavorite(this, productId);

  // The order's time

  fetchTimes = (
    date?: ClockTime | null,
    reason?: FETCH_TIME_TYPE,
    isNextDay?: boolean,
    restaurantNumber?: RestaurantNumber,
  ): Promise<boolean> => fetchTimes(this, { date, reason, isNextDay, restaurantNumber });
  /** If this fails, a dialog shows why, and the promise resolves with false. */
  setOrderPickupTime = (time?: ClockTime | null, validateCartItems?: boolean): Promise<boolean> =>
    setOrderTime(this, time, validateCartItems);
  _setOrderPickupTime = (time?: ClockTime | null, validateCartItems = true) =>
    sendTime(this, time, validateCartItems);
  /** Keeps the order's type. The third parameter is ignored. */
  setOrderPickupTimeAndLocation = (
    time?: ClockTime | null,
    restaurantNumber?: RestaurantNumber,
    _?: unknown,
  ) => this._setOrderPickupTimeAndLocation(time, restaurantNumber);
  _setOrderPickupTimeAndLocation = (
    time?: ClockTime | null,
    restaurantNumber?: RestaurantNumber,
    orderType?: number,
  ) => sendTimeAndRestaurant(this, time, restaurantNumber, orderType);
  _showOrderPickupTimeError = async (failure: unknown) =>
    showDialog(this, await this._parseOrderPickupTimeError(failure));
  _handleAsapNotAvailablePickup = () => describeLaterPickup(this);
  advanceDateIfNeeded = async (
    isNextDay: boolean | undefined,
    reason: FETCH_TIME_TYPE | undefined,
    date: ClockTime,
    response: PickupTimes,
  ) => {
    await fetchNextDayIfNeeded(this, response, { date, reason, isNextDay });
  };
  getTimeSlotsBasedOnLeadTime = (minutes: number) => followLeadTime(this, minutes);
  setCateringDeliveryPartySize = (partySize: number, orderId?: string | null) =>
    setPartySize(this, partySize, orderId);

  timeLocationConfirmation = (productId: string, type?: string, isFrom?: string) =>
    confirmation.openQuickAdd(this, productId, type, isFrom);
  onLocationTimeConfirm = oneAtATime((skipsPending?: boolean) =>
    confirmation.confirmPlaceAndTime(this, skipsPending),
  );
  onLocationConfirmChange = async () => confirmation.changeRestaurantInstead(this);
  onTimeConfirmChange = async () => confirmation.changeTimeInstead(this);

  /** Resolves with true if the switch has succeeded. */
  deliveryToPickupSwitch = async (opensMenu = false, number?: RestaurantNumber) => {
    const isPickup = await this.switchOnce(number);
    if (isPickup && opensMenu) this.rootStore.platformUtil.navigateToRoute("/menu");
    return isPickup;
  };
  private readonly switchOnce = oneAtATime(
    (number?: RestaurantNumber) => switchToPickup(this, number),
    "join",
  );
  showCateringDeliveryAnonymousErrorDialog = () => askAboutLateDelivery(this);

  /** The time model's `displayDate`, split into day and time. */
  get displayDate(): [day: string, time: string | undefined] {
    const [day = "", date, time] = this.timeModel.displayDate?.split(",") ?? [];
    return [date ? getDateInSuperScriptForm(`${day},${date}`) : day, time];
  }

  // The cart

  addToCart = oneAtATimeForEach(
    (
      productId?: string,
      type?: string,
      isSimpleProduct?: boolean,
      isFrom?: string,
      isRecommended?: boolean,
    ) => {
      const add = { productId, type, isSimpleProduct, isFrom, isRecommended };
      return addFromPage(this, this.getModelFromType(type), add);
    },
    (productId, type) => productId || type,
  );
  prePareMenuItemForQuickAdd = oneAtATimeForEach(
    (productId: string, isSimple?: boolean, isFrom?: string, isRecommended?: boolean) =>
      dishSheets.quickAdd(this, productId, isSimple, isFrom, isRecommended),
    (productId) => productId,
  );
  addRecommendedItemToCart = (productId: string, isSimple?: boolean, isFrom?: string) =>
    dishSheets.addRecommended(this, productId, isSimple, isFrom);
  getModelFromType(type?: string) {
    return type === "quick-add" ? this.menuQuickAddModel : this.menuDetailModel;
  }
  updateQuantity(quantity: number, type?: string) {
    const model = type === "edit-cart" ? this.menuEditModel : this.getModelFromType(type);
    if (quantity >= 1) model.quantity = quantity;
  }

  prepareForCartItemEdit = (row: CartItemRow) => dishSheets.openLine(this, row);
  editCartItem = this.prepareForCartItemEdit;
  updateCart = oneAtATime(() => lines.saveEditedLine(this));
  toggleItemCourse = oneAtATimeForEach((row: CartItemRow) => lines.switchCourse(this, row), rowId);
  deleteCartItem = oneAtATimeForEach((row: CartItemRow) => lines.removeLine(this, row), rowId);
  duplicateCartItem = oneAtATimeForEach((row: CartItemRow) => lines.copyLine(this, row), rowId);
  deleteMultipleCartItem = (refused: RefusedLine[]) => lines.removeLines(this, refused);
  /** Resolves with true if the cart was emptied. */
  clearCart = () => lines.emptyCart(this);

  _loadCart = () => loadCart(this);
  async callOrderDetailsOnCartOprn() {
    this.cartModel.isCartDetailsLoading = true;
    await this._loadCart();
    this.cartModel.isCartDetailsLoading = false;
  }
  _setOrderTypeValue = (order: CommerceOrder) => keepOrderType(this, order);
  _getLocationTimePayloadForAddToCart = () => placeAndTime(this);
  populateCartDetails = (order?: CommerceOrder | null) => populateCart(this, order);

  /**
   * Returns false if a catering delivery is below the minimum amount, and shows a message about it.
   */
  checkCartValidity(): boolean {
    const { totalCartAmount, minDeliveryAmmount } = this.cartModel;
    const isDelivered = this.menuListModel.orderType === ORDER_TYPES.CATERING_DELIVERY;
    const isTooSmall = isDelivered && totalCartAmount < minDeliveryAmmount;
    if (isTooSmall) this.cartModel.setNotQualifiedDeliveryMessageVisibility(true);
    return !isTooSmall;
  }

  /** Shows the message about an added dish. Another dish restarts its timer. */
  showItemAddedMessage() {
    const show = (isShown: boolean) => this.cartModel.setItemAddedToCartMessageVisibility(isShown);
    const timer = setTimeout(() => show(false), messageTime);
    this.own("item-added message", () => clearTimeout(timer));
    show(true);
  }

  // Arrival at the restaurant

  validateGeoFence = (_event: unknown, region: unknown, isSilent?: boolean) =>
    this.arrivals.next(() => followGuest(this, region, isSilent));
  notifyGuestArrival = (check: CheckSummary) => notifyRestaurant(this, check);
  handleOnDeviceNotification = () => openCheckIn(this.rootStore);
  removePOSTokenFromLocalStorage = () =>
    this.rootStore.platformUtil.removeFromLocalStorage(awaitedOrderKey);
  get enableGeoFencePushNotification(): boolean {
    const { features } = this.rootStore.restaurant?.detail ?? {};
    const { enableGeoFencePushNotification: isOnForBrand } = this.appAttributes ?? {};
    return features?.enableGeoFencePushNotification || isOnForBrand || false;
  }

  // Error dialogs

  handleOrderError = async (failure: unknown, isReorder = false) =>
    showDialog(this, await this._parseCartError(failure, isReorder));
  _showCheckoutError = async (failure: unknown) =>
    showDialog(this, await this._parseCheckoutErrors(failure));
  _parseCartError = (failure: unknown, isReorder = false) =>
    describeCartError(this, failure, lastAdd(this, isReorder));
  _parseOrderPickupTimeError = (failure: unknown) => describeTimeError(this, failure);
  _parseCheckoutErrors = (failure: unknown) => describeCheckoutError(this, failure);
  parseOrderError = (failure: unknown, isReorder = false) =>
    describeCommerceFault(this, failure, lastAdd(this, isReorder));
  handleUnavailableItemsModalCTAClick = (refused: RefusedLine[]) => continueWithout(this, refused);
  handleUnavailableItemsModalCancelClick = () => cancelChange(this);

  // Past orders

  reOrderAddToCart = oneAtATimeForEach(
    (orderId: string, itemId: string) => orderDishAgain(this, orderId, itemId),
    (orderId, itemId) => `${orderId} ${itemId}`,
  );
  reOrderAddAllToCart = oneAtATimeForEach(
    (orderId: string) => orderAllAgain(this, orderId),
    (orderId) => orderId,
  );
  _doReAddToCart = async (isReorder: boolean) => {
    await lastAdd(this, isReorder).tryAgain?.();
  };
  getAndSetOrderHistoryForReorder = (orderId: string, force?: boolean) =>
    pastOrders.preparePastOrder(this, orderId, force);
  getAndSetOrderHistoryItemSummary = (orderId: string) => pastOrders.openPastOrder(this, orderId);
  checkAndGetOrderDetailsForOrderHistoryItem = (orderId: string) =>
    pastOrders.loadPastOrder(this, orderId);
  fetchRecentOrdersFromLocalStorage = () => pastOrders.showOrdersOfPhone(this);
  _getUserProfileOrders = () => pastOrders.loadOrderSummaries(this);
  _getOrderHistory = () => pastOrders.loadOrderHistory(this);

  // Starting the checkout

  _loadSmartRecommendationForCheckOut = oneAtATime(() => leaveCart(this));
  doCheckout = oneAtATime(() => beginCheckout(this), "join");
  tryCheckout = this.doCheckout;
  saveSmartRecommendationCheckOutSession = (value: string) =>
    this.rootStore.platformUtil.saveInSessionStorage(offeredKey, value);
  loadSmartRecommendationCheckOutConfirmationData = async () =>
    (await this.rootStore.platformUtil.getFromSessionStorage(offeredKey)) === "true";

  // Helpers for screens

  dispatchInitialUserLocationModal() {
    this.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "LOCATION_MODAL_SHOWN", {});
  }
  dispatchCartViewEvent() {
    const { breadStickItems, totalBreadCount } = this.breadSticksModel;
    const totals = { totalBreadCount, "&&events": "event165=1" };
    this.analyticsModel.dispatchCartViewEvent([breadStickItems, totals]);
  }
  dispatchMenuBrowseEvent() {
    this.analyticsModel.dispatchMenuBrowseEvent({ "&&events": "event163=1" });
  }
  getWaitlistId() {
    return this.rootStore.platformUtil.getFromLocalStorage(storageKeys.WAITLIST_ID);
  }
  async getPDFMenuURL() {
    const number = this._restaurantDetail?.restaurantNumber;
    const link = await ApiServices.Restaurant.getRestaurantPDFMenuURL(number);
    if (this._restaurantDetail?.restaurantNumber === number) this.menuListModel.setPdfMenuUrl(link);
  }
  /** Does nothing, because the search reacts to `searchText`. */
  menuSearchDebounceHandler(_text?: string) {}

  private async restoreModels() {
    const { platformUtil } = this.rootStore;
    const { menuListModel, orderSettingsModel, orderTypeSelectionOptInModel } = this;
    const optIn = orderTypeSelectionOptInModel;
    await this.persist(platformUtil, "Session", "MENU_LIST_MODEL_INFO", menuListModel);
    await this.persist(platformUtil, "Local", "ORDER_SETTINGS_MODEL_INFO", orderSettingsModel);
    await this.persist(platformUtil, "Session", "ORDER_TYPE_SELECTION_OPT_IN_MODEL", optIn);
  }
}

const rowId = ({ id }: CartItemRow) => id;
