import type { SessionDetails } from "vornix/api/types/user-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Logger } from "vornix/foundation/logger";
import { afterRender } from "vornix/foundation/timing";
import { changeFailed, showDialog } from "../dialog";
import { loadPageData } from "../menu/load-menu";
import type { MenuList } from "../menu-list";
import { openRestaurantSearch } from "./open-search";
import { listAllRestaurants, searchAround, takesToGoOrders } from "./search-restaurants";
import { selectRestaurant } from "./select-restaurant";

/** Prepares the store for the session's restaurant, or for a session without one. */
export async function prepareRestaurant(store: MenuList, session: SessionDetails | null) {
  if (!session || store.escapeLocationSelectionForDIPO) return;
  try {
    const named = session.restaurantDetails?.restaurantNumber;
    if (!named && store.orderedFrom && !store.isChosenAgain) {
      // The services have lost their session, so the restaurant is selected again, but not twice in
      // a row.
      store.isChosenAgain = true;
      inBackground(store.selectRestaurant(store.orderedFrom));
      return;
    }
    if (named) {
      store.orderedFrom = named;
      store.isChosenAgain = false;
    }
    const number = store.orderedFrom;
    // An error is shown only if this restaurant has just been selected.
    const { resturantSelectedForChangeNumber: chosen } = store.orderSettingsModel;
    const isChosen = number !== undefined && String(chosen) === String(number);
    const isCurrent = () => number !== undefined && String(number) === store.restaurantNumber;
    const isRestored = (await store._loadCookiedLocation(number)) || isCurrent();
    if (store.fromPrivateDining) return;
    const location = locateGuest(store);
    if (isRestored) {
      inBackground(location);
      if (!store.menuList && !store.loading.menuList) inBackground(loadPageData(store));
      await listForStates(store, number);
      return;
    }
    if (isChosen) showDialog(store, changeFailed());
    const isLocated = await location;
    if (store.isLocationSelectionMandatory || isLocated) {
      await findRestaurant(store, isLocated, number);
      return;
    }
    const menu = loadPageData(store);
    if (store.opensBeforeMenu) inBackground(menu);
    else await menu;
  } catch (failure) {
    Logger.log(failure);
  }
}

/**
 * In the app, passes the phone's position to the store. Resolves with true if it has done so. May
 * show the system's prompt.
 */
async function locateGuest(store: MenuList): Promise<boolean> {
  const { user } = store.rootStore;
  if (!store.isApp) return false;
  if (user.foreGroundLocationPermissions?.status === "denied") return false;
  if (!user.currentUserLocation) await user.obtainUserGeoCoordinates();
  if (!user.currentUserLocation) return false;
  store.setLocationData(user.currentUserLocation);
  return true;
}

async function listForStates(store: MenuList, number?: string | number) {
  const { restaurantSearchResults, shouldShowLocationSearchByState } = store.orderSettingsModel;
  if (shouldShowLocationSearchByState && !restaurantSearchResults?.length) {
    await listAllRestaurants(store, number);
  }
}

async function findRestaurant(store: MenuList, isLocated: boolean, number?: string | number) {
  if (store.fromRestDetails) return;
  if (!store.orderSettingsModel.shouldShowLocationSearchByState) {
    // If the order's restaurant couldn't be loaded, the guest selects another one.
    if (number) await openRestaurantSearch(store);
    else if (await store.selectNearestRestaurant()) return;
    if (isLocated && !store.restaurantId) await loadPageData(store);
    return;
  }
  const isOnListPage = store.fromLocationSearch || store.fromMyAccount || store.fromEclub;
  if (!isOnListPage && store.isApp && !number) await store.selectNearestRestaurant();
  else await listAllRestaurants(store, number);
  if (!isOnListPage) await openRestaurantSearch(store);
}

/**
 * In the app, selects the nearest restaurant that takes to-go orders. Resolves with true if there
 * is one, without waiting until it has loaded. Without a position or any result, opens the
 * restaurant search.
 */
export async function selectNearest(store: MenuList): Promise<boolean> {
  if (!store.isApp) return false;
  const { orderSettingsModel: settings, rootStore } = store;
  const position = rootStore.user.currentUserLocation;
  if (!position) {
    await openRestaurantSearch(store);
    return false;
  }
  store.setLocationData(position);
  await searchAround(store, position.coords);
  const results = settings.restaurantSearchResults ?? [];
  const nearest = results.find(takesToGoOrders);
  if (nearest) {
    inBackground(moveToNearest(store, nearest.restaurantNumber));
    settings.proposeLocationState(nearest.contactDetail.address.stateName ?? "all");
  } else if (!results.length) await openRestaurantSearch(store);
  return nearest !== undefined;
}

/** Selects a restaurant after the pending render, unless the order has one by then. */
async function moveToNearest(store: MenuList, number: string | number) {
  const { orderSettingsModel: settings, rootStore } = store;
  const isPlaced = () =>
    Boolean(rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber);
  settings.setResturantSelectedForChangeNumber(number);
  rootStore.restaurant?.expectRestaurant(number);
  await afterRender();
  await store.restaurantChanges.next(async () => {
    if (!isPlaced()) await selectRestaurant(store, number);
    else if (settings.resturantSelectedForChangeNumber === number) {
      settings.setResturantSelectedForChangeNumber(null);
    }
  });
  if (!isPlaced() && !store.restaurantId) await loadPageData(store);
}
