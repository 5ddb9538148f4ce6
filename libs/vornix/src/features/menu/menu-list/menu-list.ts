import ApiServices from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { Store } from "vornix/core/base";
import { GeoFenceNotificationRegionState } from "vornix/foundation/curbside";
import { handle } from "vornix/foundation/handle";
import { feedSession, processAppAttributes } from "./feed-models";
import { MenuListState } from "./menu-list-state";

declare module "vornix/core/page-stores" {
  interface PageStores {
    menuList: MenuList;
  }
}

/**
 * The way of an order from the choice of a restaurant to the checkout: its menu, the dish that the
 * guest puts together, the time, the cart, and past orders that are ordered again.
 *
 * This class is the list of what the store can do. The work stands in the files beside it, one for
 * each concern, and what the store knows in `MenuListState`.
 */
export class MenuList extends MenuListState implements Store {
  // Life cycle

  async init() {
    const { rootStore } = this;
    await this.restoreModels();
    this.appMessages = rootStore.appMessages;
    this.analyticsModel = rootStore.user.analyticsModel;
    this.cartItemCount = this.cartModel.noOfCartItems;
    this._processAppAttributes(rootStore.common.appAttributes ?? null);
    await this._processSessionDetails(rootStore.user.sessionDetails);
    this.orderSettingsModel.isFromLocationSearchPage = this.fromLocationSearch;
  }

  async refresh() {}

  async reset() {}

  /** Drops what belongs to the restaurant before. */
  async storeReset() {
    this.menuListModel.setRecommendationData(null);
    this.orderSettingsModel.setLocationTimeConfirmData(false);
    this.menuList = null;
    this._unavailableItems = null;
    this.timeModel.resetTimeModel();
    const { platformUtil } = this.rootStore;
    await platformUtil.clearSessionStorage(["MENU_LIST", "UPSELL_CHECKOUT_CONFIRMATION"]);
    if (this.isApp) this.orderTypeSelectionOptInModel.resetValues();
  }

  async whenAppActive() {
    const { common, user } = this.rootStore;
    common.timeAtAppActive = Date.now();
    if (!user.currentUserLocation) return;
    const { latitude, longitude } = user.currentUserLocation.coords;
    const state = GeoFenceNotificationRegionState.Inside;
    const region = { latitude, longitude, radius: this.geoFenceLocationRadius, state };
    await this.validateGeoFence?.(null, region, true);
  }

  // Following the app

  _processAppAttributes = (attributes: AppAttributes | null) =>
    processAppAttributes(this, attributes);
  _processSessionDetails = async (session: SessionDetails | null) => feedSession(this, session);

  // Small services to the screens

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
    return this.rootStore.platformUtil.getFromLocalStorage("WAITLIST_ID");
  }

  async getPDFMenuURL() {
    const number = this._restaurantDetail?.restaurantNumber;
    this.menuListModel.setPdfMenuUrl(await ApiServices.Restaurant.getRestaurantPDFMenuURL(number));
  }

  /** The search follows its text by itself. */
  menuSearchDebounceHandler(_text?: string) {}

  private async restoreModels() {
    const { platformUtil } = this.rootStore;
    const { menuListModel, orderSettingsModel, orderTypeSelectionOptInModel } = this;
    const menuKey = "MENU_LIST_MODEL_INFO";
    this.own(menuKey, () => platformUtil.releasePersisted(menuKey, menuListModel));
    await handle(platformUtil.hydrateUsingSessionStorage(menuKey, menuListModel));

    const settingsKey = "ORDER_SETTINGS_MODEL_INFO";
    this.own(settingsKey, () => platformUtil.releasePersisted(settingsKey, orderSettingsModel));
    await handle(platformUtil.hydrateUsingLocalStorage(settingsKey, orderSettingsModel));

    const optInKey = "ORDER_TYPE_SELECTION_OPT_IN_MODEL";
    this.own(optInKey, () => platformUtil.releasePersisted(optInKey, orderTypeSelectionOptInModel));
    await handle(platformUtil.hydrateUsingSessionStorage(optInKey, orderTypeSelectionOptInModel));
  }
}
