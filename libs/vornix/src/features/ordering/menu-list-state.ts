import { computed, observable, observableRef, runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu } from "vornix/api/types/menu-types";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { Messages } from "vornix/core/messages/messages";
import type { StoreFlags } from "vornix/core/page-stores";
import type { Position } from "vornix/core/platform-util";
import type { Root } from "vornix/core/root";
import { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import { CartModel } from "vornix/features/cart/items/cart-model";
import { UnavailableItemsModel } from "vornix/features/cart/items/unavailable-items-model";
import { TimeModel } from "vornix/features/cart/times/time-model";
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
import { defaultMenuNumber } from "../menu/default-menu";
import type { AddInDoubt } from "./cart/add-once";

/**
 * What the menu store holds: its models, its own few values, and what follows from them and from
 * the servers' settings.
 */
export class MenuListState extends Base {
  // For which screens the store was made. A store that others use later keeps its marks.

  readonly fromConfirmation: boolean;
  readonly fromRestDetails: boolean;
  readonly fromLocationSearch: boolean;
  readonly fromPrivateDining: boolean;
  readonly fromMyAccount: boolean;
  readonly fromEclub: boolean;
  readonly fromMenuList: boolean;
  readonly opensBeforeMenu: boolean;

  // Its models

  /** The menu, its dishes and the past orders read here what holds for all of them. */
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
  /** Another one for each item that is added without its page. */
  @observableRef accessor menuQuickAddModel: MenuDetailModel;
  /** Another one for each line of the cart that is changed. */
  @observableRef accessor menuEditModel: MenuDetailModel;

  appMessages: Messages;
  analyticsModel: AnalyticsModel;

  // Its own values

  @observableRef accessor appAttributes: AppAttributes | null = null;
  @observable accessor loading = { menuList: false };
  /** The menu as the service sent it. */
  @observableRef accessor menuList: Menu | null = null;
  @observableRef accessor _restaurantDetail: RestaurantDetails | null = null;
  /** Around here restaurants are searched. */
  @observableRef accessor _locationData: Position | null = null;
  @observableRef accessor restaurantSearchResults: ListedRestaurant[] | undefined;
  /** The map has been moved away from what was searched. */
  @observable accessor showSearchThisArea = false;
  @observable accessor cartItemCount: number | null | undefined = null;
  @observable accessor isCartShown = false;
  @observable accessor showHeaderHamburgerMenu = false;
  @observable accessor showGeoFenceAlert = false;
  /** For developers: arrivals count whatever the order's state is. */
  @observable accessor byPassGeofenceOrderStatus = false;
  /** The guest has chosen a time at this restaurant. */
  @observable accessor locationTimeExplicitlySelected = false;
  @observable accessor isOrderHistoryLoading = false;
  /** The account's orders haven't come in: an empty list then says nothing about the account. */
  @observable accessor areOrdersUnknown = false;
  /** Names the guest to analytics, also one who isn't signed in. */
  @observable accessor userUniqueId: string | null = null;

  /** What the guest wanted to add before restaurant and time were confirmed. */
  pendingAction: (() => Promise<unknown>) | null = null;
  addInDoubt: AddInDoubt | null = null;
  /** Where the services have the order, also when their session has forgotten it. */
  orderedFrom: string | number | undefined;
  /** It has, and the restaurant was chosen again: once is enough. */
  isChosenAgain = false;
  /** The time of the confirmation with which a dine-in order has ended. */
  expiredConfirmation: number | string | undefined;

  // What may overtake itself

  readonly orderChanges = new OneAfterAnother();
  readonly restaurantChanges = new OneAfterAnother();
  readonly arrivals = new OneAfterAnother();
  readonly sessions = new LatestRequest();
  readonly searches = new ResponseOrder();
  /** The last search wasn't for those around a place. */
  @observable accessor hasAllRestaurants = false;
  readonly timeLoads = new ResponseOrder();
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
    const { platformUtil, appMessages, user } = rootStore;
    this.fromConfirmation = Boolean(flags.fromConfirmation);
    this.fromRestDetails = Boolean(flags.fromRestDetails);
    this.fromLocationSearch = Boolean(flags.fromLocationSearch);
    this.fromPrivateDining = Boolean(flags.fromPrivateDining);
    this.fromMyAccount = Boolean(flags.fromMyAccount);
    this.fromEclub = Boolean(flags.fromEclub);
    this.fromMenuList = Boolean(flags.fromMenuList);
    this.opensBeforeMenu = Boolean(flags.opensBeforeMenu);

    this.appMessages = appMessages;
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

  /** For a dish that the guest puts together. */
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

  /** The order has a restaurant, though its details may still be on their way. */
  get hasRestaurant(): boolean {
    return Boolean(this.restaurantNumber || this.session?.restaurantDetails?.restaurantNumber);
  }

  /** The one that the signed-in guest prefers. */
  processUserPreferredLocations() {
    return this.rootStore.user.userProfile?.preferredRestaurantList;
  }

  /** A guest may look at the default menu without a restaurant, but order nothing from it. */
  @computed get isLocationSelectionMandatory(): boolean {
    if (this.restaurantId) return false;
    return Boolean(this.cartModel.noOfCartItems) || !defaultMenuNumber(this.configs);
  }

  /** On the web a guest may come from a table's own page, which knows the restaurant. */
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

  /** Whether the restaurant is told when a guest comes near. */
  @computed get enableGeoFence(): boolean {
    const isOffered = Boolean(this._restaurantDetail?.features?.enableGeoFence);
    return isOffered && isSwitchedOn(this.configs.enableGeoFence);
  }

  /** In metres around the restaurant; within them a guest has arrived. */
  @computed get geoFenceLocationRadius(): number {
    const ofRestaurant = this._restaurantDetail?.geoFenceLocationRadius;
    return ofRestaurant || Number(this.configs.geoFenceLocationRadius) || 0;
  }

  get customMapMarker() {
    return this.configs.mapMarkerUrl;
  }

  /** The style of the maps, whose setting names their pictures. */
  @computed get mapStyle(): string | undefined {
    const { mapBoxStaticAPI, mapBoxAccessToken } = this.configs;
    if (!mapBoxStaticAPI) return undefined;
    return `${mapBoxStaticAPI.split("/static")[0]}?access_token=${mapBoxAccessToken}`;
  }

  // The order

  protected get session() {
    return this.rootStore.user.sessionDetails;
  }

  /** A dine-in order, placed ahead of the visit. */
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

  /** Minutes for which the guest's confirmation of restaurant and time holds. */
  @computed get locationTimeConfirmExpiredThreshold() {
    return Number(this.configs.locationTimeConfirmExpiredThreshold || 15);
  }

  // How many recommendations there are at each place, and what the service calls the place

  protected get configs(): Partial<AppAttributes["configs"]> {
    return this.appAttributes?.configs ?? {};
  }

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
