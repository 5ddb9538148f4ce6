import { computed, observable, observableRef, runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu } from "vornix/api/types/menu-types";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { OrderChanges } from "vornix/core/common/order-changes";
import type { Messages } from "vornix/core/messages/messages";
import type { StoreFlags } from "vornix/core/page-stores";
import type { Position } from "vornix/core/platform-util";
import type { Root } from "vornix/core/root";
import { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { CartModel } from "vornix/features/cart/items/cart-model";
import { UnavailableItemsModel } from "vornix/features/cart/items/unavailable-items-model";
import { TimeModel } from "vornix/features/cart/times/time-model";
import { defaultMenuNumber } from "vornix/features/menu/default-menu";
import { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import { MenuListModel } from "vornix/features/menu/listing/menu-list-model";
import { OrderTypeSelectionOptInModel } from "vornix/features/menu/listing/order-type-selection-opt-in-model";
import { SearchModel } from "vornix/features/menu/listing/search-model";
import { OrderFacts } from "vornix/features/menu/order-facts";
import { OrderHistoryModel } from "vornix/features/orders/history/order-history-model";
import { OrderSettingsModel } from "vornix/features/restaurants/order-settings/order-settings-model";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";
import { ResponseOrder } from "vornix/foundation/guards/response-order";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { isSwitchedOn } from "vornix/foundation/switches";
import type { UnclearAdd } from "./cart/add-once";

/** The data of the menu store. */
export class MenuListState extends Base {
  // The flags with which the store was created

  readonly fromConfirmation: boolean;
  readonly fromRestDetails: boolean;
  readonly fromLocationSearch: boolean;
  readonly fromPrivateDining: boolean;
  readonly fromMyAccount: boolean;
  readonly fromEclub: boolean;
  readonly fromMenuList: boolean;
  readonly opensBeforeMenu: boolean;

  // Models

  /** Data that several models share. */
  readonly orderFacts = new OrderFacts();
  readonly menuListModel: MenuListModel;
  readonly orderHistoryModel: OrderHistoryModel;
  readonly orderSettingsModel: OrderSettingsModel;
  readonly timeModel: TimeModel;
  readonly breadSticksModel = new BreadSticksModel();
  readonly cartModel: CartModel;
  readonly searchModel: SearchModel;
  readonly unavailableItemsModel: UnavailableItemsModel;
  readonly orderTypeSelectionOptInModel = new OrderTypeSelectionOptInModel();
  readonly menuDetailModel: MenuDetailModel;
  /** The dish that the guest adds without opening its page. */
  @observableRef accessor menuQuickAddModel: MenuDetailModel;
  /** The cart line that is being edited. */
  @observableRef accessor menuEditModel: MenuDetailModel;

  appMessages: Messages;
  analyticsModel: AnalyticsModel;

  // Other values

  @observableRef accessor appAttributes: AppAttributes | null = null;
  @observable accessor loading = { menuList: false };
  /** The menu, which `menuListModel` decodes. */
  @observableRef accessor menuList: Menu | null = null;
  @observableRef accessor _restaurantDetail: RestaurantDetails | null = null;
  /** The guest's position, or the place that they searched. */
  @observableRef accessor _locationData: Position | null = null;
  @observableRef accessor restaurantSearchResults: ListedRestaurant[] | undefined;
  @observable accessor showSearchThisArea = false;
  @observable accessor cartItemCount: number | null | undefined = null;
  @observable accessor isCartShown = false;
  @observable accessor showHeaderHamburgerMenu = false;
  @observable accessor showGeoFenceAlert = false;
  /** For developers: handles arrivals at the restaurant even if the order is over. */
  @observable accessor byPassGeofenceOrderStatus = false;
  @observable accessor locationTimeExplicitlySelected = false;
  @observable accessor isOrderHistoryLoading = false;
  /** True while the account's orders load, and after a failure. */
  @observable accessor areOrdersUnknown = false;
  /** For analytics: the id of the guest's account, or a generated one. */
  @observable accessor userUniqueId: string | null = null;

  /** The action that waits until the guest has chosen a restaurant, or confirmed it and the time. */
  pendingAction: (() => Promise<unknown>) | null = null;
  unclearAdd: UnclearAdd | null = null;
  /** The restaurant of the order, kept in case the services lose their session. */
  orderedFrom: string | number | undefined;
  /** True if the restaurant was selected again because the services had lost their session. */
  isChosenAgain = false;
  /** The time of the expired confirmation for which a dine-in order was cleared. */
  expiredConfirmation: number | string | undefined;

  // Guards against requests that overtake each other

  readonly orderChanges: OrderChanges;
  readonly restaurantChanges = new OneAfterAnother();
  readonly arrivals = new OneAfterAnother();
  readonly sessions = new LatestRequest();
  readonly searches = new ResponseOrder();
  /** True after all restaurants were listed, and false after a search around a place. */
  @observable accessor hasAllRestaurants = false;
  readonly suggestions = new LatestRequest();
  readonly menuLoads = new LatestRequest();
  readonly dishLoads = new LatestRequest();
  readonly dishRecommendations = new LatestRequest();
  readonly openedOrders = new LatestRequest();

  constructor(
    readonly rootStore: Root,
    flags: StoreFlags = {},
  ) {
    super();
    const { platformUtil, appMessages, common, user } = rootStore;
    this.fromConfirmation = Boolean(flags.fromConfirmation);
    this.fromRestDetails = Boolean(flags.fromRestDetails);
    this.fromLocationSearch = Boolean(flags.fromLocationSearch);
    this.fromPrivateDining = Boolean(flags.fromPrivateDining);
    this.fromMyAccount = Boolean(flags.fromMyAccount);
    this.fromEclub = Boolean(flags.fromEclub);
    this.fromMenuList = Boolean(flags.fromMenuList);
    this.opensBeforeMenu = Boolean(flags.opensBeforeMenu);

    this.appMessages = appMessages;
    this.orderChanges = common.orderChanges;
    this.analyticsModel = user.analyticsModel;
    this.menuListModel = new MenuListModel(platformUtil, this.orderFacts);
    this.orderHistoryModel = new OrderHistoryModel(platformUtil, this.orderFacts);
    this.orderSettingsModel = new OrderSettingsModel(platformUtil);
    this.timeModel = new TimeModel(platformUtil);
    this.menuDetailModel = this.newDish();
    this.menuQuickAddModel = this.newDish();
    this.cartModel = new CartModel();
    this.menuEditModel = this.newDish(true);
    this.searchModel = new SearchModel(platformUtil, user.analyticsModel);
    this.unavailableItemsModel = new UnavailableItemsModel(platformUtil);
  }

  /** Creates the model for a dish that the guest customizes. */
  newDish(isEdited = false) {
    return new MenuDetailModel(this.rootStore.platformUtil, isEdited, this.orderFacts);
  }

  // The platform

  get isApp() {
    return this.rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  }

  get currentChannel() {
    return this.isApp ? "APP" : "WEB";
  }

  marketingCloudVisitorId() {
    return this.rootStore.marketingCloudVisitorId();
  }

  // The restaurant

  get restaurantId(): string | undefined {
    return this.orderSettingsModel.currentRestaurantId;
  }

  @computed get restaurantNumber(): string | undefined {
    const number = this.orderSettingsModel.currentRestaurant?.restaurantNumber;
    return number === undefined ? undefined : String(number);
  }

  /** True if the order has a restaurant, even if its details are still loading. */
  get hasRestaurant(): boolean {
    return Boolean(this.restaurantNumber || this.session?.restaurantDetails?.restaurantNumber);
  }

  /** Returns the signed-in guest's preferred restaurant. */
  processUserPreferredLocations() {
    return this.rootStore.user.userProfile?.preferredRestaurantList;
  }

  /** True if no restaurant has loaded, and the default menu can't be shown instead. */
  @computed get isLocationSelectionMandatory(): boolean {
    if (this.restaurantId) return false;
    return Boolean(this.cartModel.noOfCartItems) || !defaultMenuNumber(this.configs);
  }

  /** True on the web while a link starts a dine-in order. Such a link names the restaurant. */
  get escapeLocationSelectionForDIPO(): boolean {
    if (this.isApp) return false;
    const history = this.rootStore.platformUtil.navHistory() as { state?: { url?: string } };
    return Boolean(history?.state?.url?.includes("orderType=dinein")) && !this.isDipo;
  }

  get locationData() {
    return this._locationData;
  }

  setLocationData(position?: Position | null) {
    if (!position) return;
    runInAction(() => {
      this._locationData = position;
    });
    const { latitude, longitude } = position.coords;
    this.rootStore.user.analyticsModel.dispatchSetLocationDataEvent(latitude, longitude);
  }

  /** True if the phone may watch for the guest's arrival at the restaurant. */
  @computed get enableGeoFence(): boolean {
    const isOffered = Boolean(this._restaurantDetail?.features?.enableGeoFence);
    return isOffered && isSwitchedOn(this.configs.enableGeoFence);
  }

  /** The radius of the geofence around the restaurant, in metres. */
  @computed get geoFenceLocationRadius(): number {
    const ofRestaurant = this._restaurantDetail?.geoFenceLocationRadius;
    return ofRestaurant || Number(this.configs.geoFenceLocationRadius) || 0;
  }

  get customMapMarker() {
    return this.configs.mapMarkerUrl;
  }

  /** The URL of the map style, taken from the setting for static map pictures. */
  @computed get mapStyle(): string | undefined {
    const { mapBoxStaticAPI, mapBoxAccessToken } = this.configs;
    if (!mapBoxStaticAPI) return undefined;
    return `${mapBoxStaticAPI.split("/static")[0]}?access_token=${mapBoxAccessToken}`;
  }

  // The order

  protected get session() {
    return this.rootStore.user.sessionDetails;
  }

  /** True for dine-in orders that are placed ahead. */
  @computed get isDipo() {
    return this.session?.orderContext?.orderTypeValue === ORDER_TYPES.ORDER_AHEAD;
  }

  @computed get showDateAndTime() {
    const { locationTimeConfirmed, pickupDateTimeSelected } = this.orderSettingsModel;
    return locationTimeConfirmed || pickupDateTimeSelected;
  }

  @computed get hidePickupTime() {
    const [today] = this.orderSettingsModel.currentRestaurant?.restaurantHours ?? [];
    return Boolean(today?.isRestaurantClosed) && !this.locationTimeExplicitlySelected;
  }

  /** How many minutes the guest's confirmation of restaurant and time is valid. */
  @computed get locationTimeConfirmExpiredThreshold() {
    return Number(this.configs.locationTimeConfirmExpiredThreshold || 15);
  }

  protected get configs(): Partial<AppAttributes["configs"]> {
    return this.appAttributes?.configs ?? {};
  }

  // Recommendations

  get menuDetailsRecommendationsThreshold() {
    return Number(this.configs.productDetailsSmartRecThreshold);
  }
  get menuDetailsRecommendationsMboxName() {
    return this.configs.productDetailsSmartRecMboxName;
  }
  get upsellRecommendationsThreshold() {
    return Number(this.configs.shoppingCartSmartRecThreshold);
  }
  get upsellRecommendationsMboxName() {
    return this.configs.shoppingCartSmartRecMboxName;
  }
  get menuBrowsesmartRecThreshold() {
    return Number(this.configs.menuBrowseSmartRecThreshold);
  }
  get frequentlyOrderedRecommendationsMboxName() {
    return this.configs.menuBrowseSmartRecMboxName;
  }
  get frequentlyOrderedRecommendationsThreshold() {
    return Number(this.configs.menuGridSmartRecThreshold);
  }
  get guestPicksRecommendationsMboxName() {
    return this.configs.menuGridSmartRecMboxName;
  }
}
