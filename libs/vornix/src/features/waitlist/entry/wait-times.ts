import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { WaitlistRestaurant, WaitTimes } from "vornix/api/types/waitlist-types";
import { restaurantOfOrder } from "vornix/features/restaurants/restaurant-of-order";
import { Errors } from "vornix/foundation/error-texts";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import type { JoinWaitlist } from "../join-waitlist";
import { showClosed, showFailure } from "./dialogs";

const isSameRestaurant = (one?: WaitlistRestaurant, other?: WaitlistRestaurant) =>
  String(one?.restaurantNumber) === String(other?.restaurantNumber);

const askFor = (restaurantNum: string | number) =>
  handle(ApiServices.Waitlist.getWaitTime({ restaurantNum: String(restaurantNum) }));

export class WaitTimesLoader {
  private readonly forForm = new LatestRequest();

  constructor(private readonly store: JoinWaitlist) {}

  /**
   * Loads a restaurant's wait times for the form to join. `wanted` defaults to the order's
   * restaurant. In the app, does nothing if the guest has an entry.
   */
  async loadForForm(wanted?: string | number) {
    const { store } = this;
    const { joinWaitlistModel: model } = store;
    const isNewest = this.forForm.start();
    const hasEntry = () => store.isApp && Boolean(model.waitListId);
    if (hasEntry()) return;
    const restaurantNumber = wanted ?? (await restaurantOfOrder(store.rootStore));
    if (!isNewest()) return;
    if (!restaurantNumber) return this.askForRestaurant();

    const [failure, response] = await askFor(restaurantNumber);
    // The form must not change while the guest joins, nor their entry afterwards.
    if (!isNewest() || model.waitListId || model.isCTALoading) return;
    if (response?.restaurantDetail) {
      this.show(response, response.restaurantDetail);
    } else {
      if (!failure) store.isWaitlistError = true;
      showFailure(store, failure, Errors.GET_WAIT_TIME);
    }
  }

  private show(response: WaitTimes, restaurant: WaitlistRestaurant) {
    const { store } = this;
    const { joinWaitlistModel: model } = store;
    const before = model.restaurantDetail;
    store.analyticsModel.setRestaurantDetailData(restaurant);
    runInAction(() => {
      model.restaurantDetail = restaurant;
      store.isWaitlistError = !restaurant.waitlistEnabled;
      if (!restaurant.waitlistEnabled) return;
      model.estimatedTime = response.estimatedTime;
      model.waitListTimeDetails = response.waitListTimeDetails;
      if (!model.partySize || !isSameRestaurant(before, restaurant)) {
        model.partySize = restaurant.partySizeInfo?.restDefaultPartySize;
      }
    });
    if (!restaurant.waitlistEnabled) showClosed(store, restaurant.waitlistUnavailableMessage);
  }

  private askForRestaurant() {
    const { platformUtil, user } = this.store.rootStore;
    if (!this.store.isApp) platformUtil.navigateToRoute("/locations/location-search");
    else if (!user.foregroundLocationPermissionGranted) user._promptForLocationPermissions = true;
  }

  /** Reloads the entry, then the wait times of its restaurant. */
  async loadForEntry() {
    const { store } = this;
    const { joinWaitlistModel: model } = store;
    await store.entryReload.startForChange();
    const { waitListId, restaurantDetail } = model;
    if (!waitListId || !restaurantDetail?.restaurantNumber) return;
    const [failure, response] = await askFor(restaurantDetail.restaurantNumber);
    if (model.waitListId !== waitListId) return;
    if (!response) {
      showFailure(store, failure, Errors.GET_WAIT_TIME);
      return;
    }
    runInAction(() => {
      model.waitListTimeDetails = response.waitListTimeDetails;
      // Keeps an earlier value, which the form to join may have shown.
      model.estimatedTime ??= response.estimatedTime;
      store.isWaitlistError = false;
    });
  }

  async loadRestaurant(restaurantNumber: string | number) {
    const [failure, response] = await askFor(restaurantNumber);
    if (response) this.store.joinWaitlistModel.restaurantDetail = response.restaurantDetail;
    else showFailure(this.store, failure, Errors.GET_WAIT_TIME);
  }
}
