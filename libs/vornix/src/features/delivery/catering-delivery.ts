import ApiServices from "vornix/api/api-services";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { formatDate } from "vornix/foundation/dates";
import { handle } from "vornix/foundation/handle";
import type { Delivery } from "./delivery";
import { addressFields, skipToday } from "./find-restaurants";

/**
 * The delivery of a catering order. Sets the order's address and restaurant, then its day, time and
 * number of guests.
 */
export class CateringDelivery {
  /** The number of the restaurant that the service accepted last. */
  private acceptedNumber: string | undefined;

  constructor(private readonly store: Delivery) {}

  /** Sends the address and the restaurant. Resolves to null if it finds no restaurant. */
  async sendAddress(restaurantNumber?: string | number) {
    const { deliveryModel, rootStore, restaurants } = this.store;
    const address = addressFields(deliveryModel, deliveryModel.selectedUserLocation ?? {});
    const number = restaurantNumber || (await restaurants.find())?.restaurantNumber;
    if (!number) return null;
    const sent = rootStore.common.orderChanges.next((token) => {
      const { orderId } = this.store;
      const order = { ...address, restaurantNum: Number(number), orderId };
      return ApiServices.Restaurant.setDeliveryAddress(order, token);
    });
    const response = (await sent) ?? {};
    if (response.status === "error") return response;
    this.acceptedNumber = String(number);
    // Replaces a suite that was typed at the checkout before.
    rootStore.user.userProfileModel.setSuiteSynced("false");
    if (response.orderId) deliveryModel.orderId = response.orderId;
    await this.store.fetchTimes(false, number);
    return response;
  }

  async continueToTime() {
    const isSameAddress = this.store.watchAddress();
    const [failure, response] = await handle(this.store.setDeliveryAddress());
    if (!isSameAddress()) return;
    if (failure || response?.status === "error") this.showRefusedAddress();
    else if (response && this.store.deliveryModel.donotDeliver) this.store.showNotDeliverable();
    else if (response) {
      this.store.rootStore.platformUtil.navigateToRoute("/delivery/restaurant-date-and-time");
    }
  }

  /** Selects another restaurant, unless the service refuses it. */
  async changeRestaurant(restaurant: ListedRestaurant) {
    const { deliveryModel } = this.store;
    const before = deliveryModel.deliveryFrom;
    deliveryModel.isSelectRestaurantPopupOpen = false;
    if (restaurant.restaurantNumber === before?.restaurantNumber) return;
    deliveryModel.deliveryFrom = restaurant;
    skipToday(this.store);
    const [failure, response] = await handle(
      this.store.setDeliveryAddress(restaurant.restaurantNumber),
    );
    const isRefused = failure || response?.status === "error";
    if (!isRefused || deliveryModel.deliveryFrom !== restaurant) return;
    const accepted = deliveryModel.deliveryRestaurantsAvailable.find(
      ({ restaurantNumber }) => String(restaurantNumber) === this.acceptedNumber,
    );
    deliveryModel.deliveryFrom = accepted ?? before;
    void this.store.times.load({});
    this.showRefusedAddress();
  }

  async setTime() {
    const { deliveryModel, timeModel, rootStore, appMessages } = this.store;
    const { common, user, platformUtil } = rootStore;
    const date = formatDate(timeModel.selectedDay) ?? "";
    const time = timeModel.selectedSlot?.startTime ?? "";
    const { noOfGuests, deliveryFrom } = deliveryModel;
    try {
      await common.orderChanges.next((token) =>
        ApiServices.Restaurant.setDeliveryTime(
          date,
          time,
          noOfGuests ?? 0,
          deliveryFrom?.duration,
          deliveryFrom?.miles?.toString(),
          this.store.orderId,
          token,
        ),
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
      appMessages.showError("Error", serverMessage(failure) || "Something went wrong.");
    }
  }

  /** Clears the pickup time in the menu store. */
  private forgetPickupTime() {
    const timeModel = this.store.rootStore.menuList?.timeModel;
    if (!timeModel) return;
    timeModel.resetTimeModel();
    timeModel.order.change = null;
  }

  private showRefusedAddress() {
    this.store.appMessages.showError("We're Sorry", "We can't deliver to the provided address");
  }
}

interface RefusedCall {
  response?: { data?: { errors?: { errorMessage?: string }[] } };
}

const serverMessage = (failure: unknown) =>
  (failure as RefusedCall | undefined)?.response?.data?.errors?.[0]?.errorMessage;
