import { runInAction } from "mobx";
import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { DeliveryRestaurants, ListedRestaurant } from "vornix/api/types/restaurant-types";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import type { Coordinates } from "vornix/foundation/location";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { Delivery } from "./delivery";
import { countryCodeOf, type DeliveryLocation } from "./delivery-location";
import type { DeliveryModel } from "./delivery-model";

const { TOGO_DELIVERY, CATERING_DELIVERY } = ORDER_TYPES;
const none: DeliveryRestaurants = {
  deliveryLocations: [],
  deliveryResultsCount: 0,
  pickUpLocations: [],
  pickUpResultsCount: 0,
};

/** Finds the restaurants that deliver to the guest's address. */
export class RestaurantFinder {
  private readonly searches = new LatestRequest();

  constructor(private readonly store: Delivery) {}

  /**
   * Resolves to the first restaurant that delivers. A failed search also removes the restaurants of
   * the previous address.
   */
  async find(): Promise<ListedRestaurant | undefined> {
    const { deliveryModel, appMessages, isTogo } = this.store;
    const isNewest = this.searches.start();
    const address = deliveryModel.selectedUserLocation;
    const position = address && (await this.store.places.locate(address));
    if (!isNewest()) return undefined;
    if (!position) {
      this.keep(none);
      return undefined;
    }
    const [failure, found] = await handle(
      ApiServices.Restaurant.getDeliveryRestaurants(
        this.queryFor(address, position),
        { ...position, resultsPerPage: 50 },
        isTogo,
      ),
    );
    if (!isNewest()) return undefined;
    this.keep(found ?? none);
    if (failure) {
      if (isTogo) {
        deliveryModel.isUnableDeliveryModelOpen = true;
        this.store.reportFailure(failure);
      } else appMessages.showError("Error", "Something went wrong");
      return undefined;
    }
    deliveryModel.isDeliveryRestaurantApiCallStatus = true;
    const [restaurant] = found.deliveryLocations;
    if (restaurant) this.reportFound(address);
    else this.reportNone();
    return restaurant;
  }

  private queryFor(address: DeliveryLocation, position: Coordinates) {
    const { deliveryModel, isTogo } = this.store;
    return {
      ...addressFields(deliveryModel, address),
      ...position,
      orderType: isTogo ? TOGO_DELIVERY : CATERING_DELIVERY,
    };
  }

  private keep({ deliveryLocations, pickUpLocations }: DeliveryRestaurants) {
    const { deliveryModel } = this.store;
    runInAction(() => {
      deliveryModel.deliveryRestaurantsAvailable = deliveryLocations;
      deliveryModel.nearbyRestaurants = pickUpLocations;
      deliveryModel.deliveryFrom = deliveryLocations[0];
      deliveryModel.donotDeliver = false;
    });
  }

  private reportFound(address: DeliveryLocation) {
    const { deliveryModel, rootStore, isTogo } = this.store;
    const { analyticsModel } = rootStore.user;
    deliveryModel.isUnableDeliveryLocationPage = false;
    const formType = isTogo ? "Togo Delivery Address" : "Catering Delivery Address";
    analyticsModel.dispatchFormSubmitEvent({ formType, address });
    if (isTogo) return;
    analyticsModel.isDeliveryFormDirty = false;
    skipToday(this.store);
  }

  private reportNone() {
    this.store.showNotDeliverable();
    this.store.rootStore.user.analyticsModel.dispatchTogoDeliveryErrorEvent(
      "Unable to Deliver",
      "We are unable to deliver to the address entered",
    );
  }
}

/** The address in the restaurant service's format. */
export const addressFields = (
  { suiteOrApartmentNumber, otherDetails, selectedAddressType }: DeliveryModel,
  address: DeliveryLocation,
) => ({
  addressLine1: address.addressLine1,
  addressLine2: suiteOrApartmentNumber,
  companyName: selectedAddressType === "Home" ? "" : otherDetails,
  city: address.city,
  state: address.state,
  zipcode: address.zipCode,
  country: countryCodeOf(address),
  type: selectedAddressType,
});

/** Selects tomorrow if today is selected, because catering needs a day's notice. */
export function skipToday({ timeModel }: Delivery) {
  const day = moment(timeModel.selectedDay);
  if (!day.isSame(timeModel.restaurantNow, "day")) return;
  timeModel.choice.lookAt(day.add(1, "day"));
}
