import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { restaurantAhead } from "vornix/features/restaurants/restaurant-of-order";
import { loadWinesHere } from "vornix/features/wine/load-wines-here";
import { type Navigator, openRoute } from "../../../navigation/open-route";

/* Rows of the More menu whose way depends on what the guest has chosen before. */

/** Leads to the guest's place on a waitlist, to the form for one, or to a restaurant that has one. */
export function openWaitlist(root: Root, navigation: Navigator) {
  const { joinWaitlist, menuList } = root;
  if (joinWaitlist?.joinWaitlistModel?.waitListId) return openRoute(navigation, "WaitlistDetails");
  const restaurant = restaurantAhead(root);
  const isOpen = restaurant && !restaurant.restaurantHours?.[0]?.isRestaurantClosed;
  if (isOpen && restaurant.features?.waitListOn) return openRoute(navigation, "JoinWaitlist");
  runInAction(() => {
    if (menuList?.menuListModel) menuList.menuListModel.showRestStatusFlag = true;
  });
  openRoute(navigation, "LocationChangeOverlay");
}

/** The list of the guest's restaurant, or the choice of one. */
export async function openWineList(store: Root, navigation: Navigator) {
  if (!restaurantAhead(store) || !store.wineList) openRoute(navigation, "WineListStack");
  else if (await loadWinesHere(store)) openRoute(navigation, "WineListLocation");
}

/** The first visit begins with a word on what a wine locker is. */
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
