import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { restaurantOfOrder } from "vornix/features/restaurants/restaurant-of-order";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import type { Reservation } from "../reservation";

const chosenKey = storageKeys.RESERVATION_RESTAURANT;

type RestaurantNumber = string | number | null | undefined;

/** Loads the restaurants that take reservations, and selects the one for the form. */
export class RestaurantChoice {
  private readonly choices = new LatestRequest();

  constructor(private readonly store: Reservation) {}

  private get model() {
    return this.store.reservationModel;
  }

  /** Keeps the form's restaurant, even if a list of restaurants is still loading. */
  settle() {
    this.choices.start();
  }

  async load(wanted?: RestaurantNumber) {
    const { appMessages, platformUtil } = this.store.rootStore;
    const isNewest = this.choices.start();
    this.model.isLocationsListLoading = true;
    // The last form may have opened the list because it had no restaurant.
    this.model.isChangeLocationModalOpen = false;
    const [[failure, restaurants]] = await Promise.all([
      handle(ApiServices.Reservation.getReservationRestaurants()),
      wanted || restaurantOfOrder(this.store.rootStore),
    ]);
    this.model.isLocationsListLoading = false;
    if (restaurants?.length) this.model.locationsList = restaurants;
    if (!isNewest() || this.store.isEditReservation) return;
    if (failure) {
      this.store.explain(failure, "");
      appMessages.showError("", "Unable to fetch restaurants.", null, {
        undismissible: true,
        okBtnText: "OK",
        okBtnOnClick: () => platformUtil.navigateToRoute("/home"),
      });
    } else if (restaurants?.length) inBackground(this.prepare(restaurants, wanted));
  }

  /**
   * Selects the wanted restaurant. Without one, tries the order's, the form's and the one chosen
   * last. Opens the list of restaurants if none is found.
   */
  async prepare(restaurants: RestaurantRecord[], wanted?: RestaurantNumber) {
    const { model, store } = this;
    const find = (number: RestaurantNumber) => store.getRestaurantFromNumber(restaurants, number);
    const restaurant = wanted
      ? find(wanted)
      : (find(store.restNumFromSession()) ??
        find(store.restaurantNumber) ??
        find(await this.readChosen()));
    if (restaurant) {
      model.restDetails = restaurant;
      return this.searchAt(restaurant);
    }
    model.isChangeLocationModalOpen = true;
    await store.rootStore.user.obtainUserGeoCoordinates();
    await this.listStateOfGuest();
  }

  async select(restaurant: RestaurantRecord) {
    const { model, store } = this;
    this.settle();
    model.isChangeLocationModalOpen = false;
    inBackground(this.rememberChosen(restaurant));
    if (String(restaurant.restaurantNumber) !== store.restaurantNumber) {
      model.restDetails = restaurant;
    }
    store.validateDefaultValues();
    await this.searchAt(restaurant);
  }

  /** Stores the choice, so that `prepare` can select it in a new form. */
  private rememberChosen({ restaurantNumber }: RestaurantRecord) {
    const { platformUtil } = this.store.rootStore;
    return platformUtil.saveInSessionStorage(chosenKey, String(restaurantNumber));
  }

  private async readChosen() {
    const { platformUtil } = this.store.rootStore;
    const [, number] = await handle(platformUtil.getFromSessionStorage(chosenKey));
    return number;
  }

  private async searchAt({ contactDetail, closedDays }: RestaurantRecord) {
    this.model.selectedLocationState = contactDetail?.address?.stateName ?? "";
    this.skipClosedDays(closedDays);
    await this.store.tables.search();
  }

  /** Moves the form's date forward if it is in the past, or if the restaurant is closed then. */
  skipClosedDays(closedDays: string[] = []) {
    const day = moment.max(moment().startOf("day"), moment(this.model.reservationDateinTimestamp));
    while (closedDays.includes(day.format("MM/DD/YYYY"))) day.add(1, "day");
    this.model.reservationDateinTimestamp = day.toDate();
  }

  /** If no restaurant is chosen, tries to select the guest's state in the list of restaurants. */
  async listStateOfGuest() {
    const { model, store } = this;
    const position = store.rootStore.user.currentUserLocation;
    if (model.restDetails || !position) return;
    const { latitude, longitude } = position.coords;
    const [, response] = await handle(store.getStateBasedOnCoords(latitude, longitude));
    const place = response && "features" in response ? response.features[0] : undefined;
    const region = place?.context?.findLast(({ id }) => id.includes("region."));
    const state = region?.text.trim().toLowerCase();
    const isListed = model.allReservationsStates.some((listed) => listed.toLowerCase() === state);
    // The guest may have chosen a restaurant or another state meanwhile.
    const isWanted = !model.restDetails && model.selectedLocationState === "all";
    if (state && isListed && isWanted) model.selectedLocationState = state;
  }
}
