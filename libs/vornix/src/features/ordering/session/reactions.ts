import { reaction } from "mobx";
import { inBackground } from "vornix/foundation/guards/in-background";
import { loadPageData } from "../menu/load-menu";
import type { MenuList } from "../menu-list";
import { followRestaurant, syncRestaurant } from "./follow-restaurant";
import { followSession } from "./follow-session";
import { syncAttributes } from "./sync-models";

export function menuListReactions(store: MenuList) {
  const { rootStore, cartModel, menuListModel, orderSettingsModel: settings, timeModel } = store;
  const { common, user } = rootStore;
  return [
    reaction(
      () => common.appAttributes,
      (attributes) => syncAttributes(store, attributes ?? null),
    ),
    reaction(
      () => user.sessionDetails,
      (session) => inBackground(followSession(store, session)),
    ),
    reaction(
      () => [user.userProfile, user.isLoggedIn],
      () => {
        if (user.isLoggedIn) inBackground(store._processUserProfile(true));
      },
    ),

    // The restaurant
    reaction(
      () => user.currentUserLocation,
      (position) => {
        const isWanted = user.sessionDetails && !store.hasRestaurant;
        if (position && isWanted && !settings.shouldShowLocationSearchByState) {
          inBackground(store.selectNearestRestaurant());
        }
      },
    ),
    reaction(
      () => rootStore.restaurant?.detail,
      (restaurant, previous) => {
        if (!restaurant) return;
        if (restaurant.restaurantNumber === previous?.restaurantNumber) {
          // Only its hours are new. The guest may be choosing a time or another restaurant.
          syncRestaurant(store, restaurant);
          if (!store.menuList && !store.loading.menuList) inBackground(loadPageData(store));
          return;
        }
        store.locationTimeExplicitlySelected = false;
        inBackground(followRestaurant(store, restaurant));
      },
    ),
    reaction(
      () => settings.showRestaurantSearchModal,
      (isOpen) => {
        settings.setShowLocationSettings(true);
        if (isOpen) return;
        settings.setFilterTogo(false);
        if (!store.hasRestaurant) store.pendingAction = null;
      },
    ),
    reaction(
      () => store.restaurantId,
      (_, previous) => {
        const { pendingAction } = store;
        if (previous || !pendingAction) return;
        store.pendingAction = null;
        inBackground(pendingAction());
      },
    ),
    reaction(
      () => [store.restaurantSearchResults, user.favoriteLocations],
      () => void store.restSearchResultsWithIsfavorite(store.restaurantSearchResults),
    ),

    // The time
    reaction(
      () => timeModel.ownSlot?.startTimeInMs,
      () => {
        store.orderFacts.pickupTime = timeModel.selectedSlot;
        menuListModel.updateMenuItemsAvailabity();
      },
    ),
    reaction(
      () => settings.showTimeSidebar,
      (isOpen) => {
        if (!isOpen) return;
        timeModel.resetTimeModel();
        inBackground(store.fetchTimes());
      },
    ),
    reaction(
      () => settings.showOrderSettingsConfirmationModal,
      (isOpen) => {
        if (!isOpen) store.pendingAction = null;
      },
    ),

    // The cart
    reaction(
      () => [cartModel.orderId, store.isCartShown],
      () => {
        const isMissing = !cartModel.orderId && store.isCartShown && common.orderID;
        if (isMissing) inBackground(store.callOrderDetailsOnCartOprn());
      },
    ),
    reaction(
      () => cartModel.noOfCartItems,
      (count) => {
        store.cartItemCount = count;
      },
    ),

    // The offer of delivery
    reaction(
      () => store.showTogoDeliveryModal,
      (isShown) => {
        if (!isShown || !store.fromMenuList) return;
        store.analyticsModel.dispatchInitialTogoDeliveryModalEvent();
      },
    ),
  ];
}
