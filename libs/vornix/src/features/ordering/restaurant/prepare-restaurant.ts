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

/**
 * Gives the store the restaurant that the session names. Without one, it finds the nearest, lists
 * them all or lets the guest choose, as the app's settings and the open screens want it.
 */
export async function prepareRestaurant(store: MenuList, session: SessionDetails | null) {
  if (!session || store.escapeLocationSelectionForDIPO) return;
  try {
    const named = session.restaurantDetails?.restaurantNumber;
    if (!named && store.orderedFrom && !store.isChosenAgain) {
      // The services have lost their session. Should they do so again, the app goes on by itself.
      store.isChosenAgain = true;
      inBackground(store.selectRestaurant(store.orderedFrom));
      return;
    }
    if (named) {
      store.orderedFrom = named;
      store.isChosenAgain = false;
    }
    const number = store.orderedFrom;
    // A start stays quiet, but who has just chosen a restaurant waits for it.
    const { resturantSelectedForChangeNumber: chosen } = store.orderSettingsModel;
    const isChosen = number !== undefined && String(chosen) === String(number);
    const isCurrent = () => number !== undefined && String(number) === store.restaurantNumber;
    const isRestored = (await store._loadCookiedLocation(number)) || isCurrent();
    if (store.fromPrivateDining) return;
    // Only who still needs a restaurant has to wait for the phone to find its position.
    const location = locateGuest(store);
    if (isRestored) {
      inBackground(location);
      // Its menu couldn't be loaded before.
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

/** Answers whether the phone knows where the guest is. A browser is asked in the search itself. */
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
    // The order stays at its restaurant, though that can't be shown now, until the guest moves it.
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
 * Chooses the nearest restaurant that takes orders, or lets the guest search. Answers whether there
 * is one: its menu follows it, and nobody has to wait for either.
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

/**
 * The guest sees the app first. Who asks for a restaurant meanwhile, also with a link to order ahead
 * for a table, gets that one. Should the services refuse the nearest, guests can still look at the
 * default menu.
 */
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
