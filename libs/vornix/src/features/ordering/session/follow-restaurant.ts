import { action } from "mobx";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { afterRender } from "vornix/foundation/timing";
import { FETCH_TIME_TYPE } from "../fetch-time-type";
import { loadPageData } from "../menu/load-menu";
import type { MenuList } from "../menu-list";

/** Gives the restaurant's data to the models. */
export const syncRestaurant = action(function syncRestaurant(
  store: MenuList,
  restaurant: RestaurantDetails,
) {
  const { orderSettingsModel } = store;
  store._restaurantDetail = restaurant;
  store.menuListModel.restaurantHourList = restaurant.restaurantHours;
  store.orderFacts.restaurantId = restaurant.atgRestaurantId;
  store.orderFacts.takesItemInstructions = Boolean(restaurant.enableItemLevelInstruction);
  store.cartModel.setRestaurantDetailData(restaurant);
  store.analyticsModel.setRestaurantDetailData(restaurant);
  store.breadSticksModel.isBreadCountEnabled = restaurant.features?.breadCountEnable;
  orderSettingsModel.setRestaurantDetailData(restaurant);
  const phone = phoneOfType(restaurant.contactDetail.phoneDetail, "Primary");
  orderSettingsModel.setRestPhoneNumber(phone?.phoneNumber ?? "");
});

/** Applies a new restaurant to the store, and loads its menu and its times. */
export async function followRestaurant(store: MenuList, restaurant: RestaurantDetails) {
  syncRestaurant(store, restaurant);
  store.orderSettingsModel.showRestaurantSearchModal = false;
  const times = afterRender().then(() => store.fetchTimes(null, FETCH_TIME_TYPE.NEW_LOCATION));
  await Promise.all([times, loadPageData(store)]);
}
