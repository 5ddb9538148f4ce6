import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { loadWinesHere } from "vornix/features/wine/load-wines-here";
import { type Navigator, openRoute } from "../../../navigation/open-route";

/** Opens the guest's waitlist entry, the form to join, or the choice of a restaurant. */
export function openWaitlist(root: Root, navigation: Navigator) {
  const { joinWaitlist, menuList } = root;
  if (joinWaitlist?.joinWaitlistModel?.waitListId) return openRoute(navigation, "WaitlistDetails");
  const restaurant = knownOrderRestaurant(root);
  const isOpen = restaurant && !restaurant.restaurantHours?.[0]?.isRestaurantClosed;
  if (isOpen && restaurant.features?.waitListOn) return openRoute(navigation, "JoinWaitlist");
  runInAction(() => {
    if (menuList?.menuListModel) menuList.menuListModel.showRestStatusFlag = true;
  });
  openRoute(navigation, "LocationChangeOverlay");
}

/** Opens the wine list of the guest's restaurant, or the choice of a restaurant. */
export async function openWineList(store: Root, navigation: Navigator) {
  if (!knownOrderRestaurant(store) || !store.wineList) openRoute(navigation, "WineListStack");
  else if (await loadWinesHere(store)) openRoute(navigation, "WineListLocation");
}

/** Opens the wine locker, or its introduction until the guest has finished that. */
export async function openWineLocker({ wineLocker }: Root, navigation: Navigator) {
  const isFirstVisit = await wineLocker?.shouldShowWineLockerOnboarding();
  openRoute(navigation, isFirstVisit ? "WineLockerOnboarding" : "WineLockerLanding");
}

export function openTogoDelivery({ platformUtil, delivery }: Root, navigation: Navigator) {
  platformUtil.dispatchEvent("AnalyticsEvent", "generalClick", {
    LinkName: "pq|more|togo-delivery",
  });
  delivery?.clearValues();
  openRoute(navigation, "TogoDelivery");
}
