import ApiServices from "vornix/api/api-services";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { formatDate } from "vornix/foundation/dates";
import { handle } from "vornix/foundation/handle";
import type { Delivery } from "./delivery";
import { addressFields, leaveToday } from "./find-restaurants";

/**
 * Catering that the restaurant's own driver brings: the order gets the guest's address and the
 * restaurant that delivers there, and then a day, a time and the number of guests.
 */
export class CateringDelivery {
  /** The restaurant that the order really has. */
  private acceptedNumber: string | undefined;

  constructor(private readonly store: Delivery) {}

  /** Null when no restaurant delivers. */
  async handOverAddress(restaurantNumber?: string | number) {
    const { deliveryModel, rootStore, restaurants } = this.store;
    const address = addressFields(deliveryModel, deliveryModel.selectedUserLocation ?? {});
    const number = restaurantNumber || (await restaurants.find())?.restaurantNumber;
    if (!number) return null;
    const token = await rootStore.user.getTokenSilentIfLoggedIn();
    const { orderId } = this.store;
    const order = { ...address, restaurantNum: Number(number), orderId };
    const answer = (await ApiServices.Restaurant.setDeliveryAddress(order, token)) ?? {};
    if (answer.status === "error") return answer;
    this.acceptedNumber = String(number);
    if (answer.orderId) deliveryModel.orderId = answer.orderId;
    await this.store.fetchTimes(false, number);
    return answer;
  }

  async continueToTime() {
    const isSameAddress = this.store.watchAddress();
    const [failure, answer] = await handle(this.store.setDeliveryAddress());
    if (!isSameAddress()) return;
    if (failure || answer?.status === "error") this.showRefusedAddress();
    else if (answer && this.store.deliveryModel.donotDeliver) this.store.showNotDeliverable();
    else if (answer) {
      this.store.rootStore.platformUtil.navigateToRoute("/delivery/restaurant-date-and-time");
    }
  }

  /** The restaurant shown is the one that the order has, also when it refuses another. */
  async changeRestaurant(restaurant: ListedRestaurant) {
    const { deliveryModel } = this.store;
    const before = deliveryModel.deliveryFrom;
    deliveryModel.isSelectRestaurantPopupOpen = false;
    if (restaurant.restaurantNumber === before?.restaurantNumber) return;
    deliveryModel.deliveryFrom = restaurant;
    leaveToday(this.store);
    const [failure, answer] = await handle(
      this.store.setDeliveryAddress(restaurant.restaurantNumber),
    );
    const isRefused = failure || answer?.status === "error";
    if (!isRefused || deliveryModel.deliveryFrom !== restaurant) return;
    const accepted = deliveryModel.deliveryRestaurantsAvailable.find(
      ({ restaurantNumber }) => String(restaurantNumber) === this.acceptedNumber,
    );
    deliveryModel.deliveryFrom = accepted ?? before;
    void this.store.times.load({});
    this.showRefusedAddress();
  }

  async setTime() {
    const { deliveryModel, timeModel, rootStore, orderId, appMessages } = this.store;
    const { user, platformUtil } = rootStore;
    const date = formatDate(timeModel.selectedCalendarDate) ?? "";
    const time = timeModel.selectedTimeSlot?.startTime ?? "";
    const { noOfGuests, deliveryFrom } = deliveryModel;
    try {
      await ApiServices.Restaurant.setDeliveryTime(
        date,
        time,
        noOfGuests ?? 0,
        deliveryFrom?.duration,
        deliveryFrom?.miles?.toString(),
        orderId,
        await user.getTokenSilentIfLoggedIn(),
      );
      this.forgetPickupTime();
      const formType = "Catering Delivery Date Time";
      user.analyticsModel.dispatchFormSubmitEvent({
        formType,
        date,
        time,
        numberOfGuests: noOfGuests,
      });
      await user.updateSession();
      platformUtil.navigateToRoute("/menu");
    } catch (failure) {
      appMessages.showError("Error", serverWords(failure) || "Something went wrong.");
    }
  }

  /** The menu shows the order's time, too. */
  private forgetPickupTime() {
    const timeModel = this.store.rootStore.menuList?.timeModel;
    if (!timeModel) return;
    timeModel.setRecentTimeSelectionFromAPi(null);
    timeModel.resetTimeModel();
    timeModel.setPickupTimeResponse(null);
    timeModel.currentRequestedDate = null;
  }

  private showRefusedAddress() {
    this.store.appMessages.showError("We're Sorry", "We can't deliver to the provided address");
  }
}

interface RefusedCall {
  response?: { data?: { errors?: { errorMessage?: string }[] } };
}

const serverWords = (failure: unknown) =>
  (failure as RefusedCall | undefined)?.response?.data?.errors?.[0]?.errorMessage;
