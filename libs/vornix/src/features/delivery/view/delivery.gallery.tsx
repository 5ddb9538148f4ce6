import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Delivery } from "../delivery";
import { DeliveryAddress } from "./address/delivery-address";
import { DeliveryResturantAndTime } from "./details/delivery-resturant-and-time";
import { DeliveryErrorModals } from "./refusals/delivery-error-modals";
import { DeliveryStage } from "./testing/delivery-stage";

const query = new URLSearchParams(location.search);

const place = (number: string, name: string, street1: string, miles: number) =>
  ({
    atgRestaurantId: number,
    restaurantNumber: number,
    restaurantName: name,
    mapBoxDistance: miles,
    phoneNumber: "(407) 555-0136",
    contactDetail: { address: { street1, city: "Orlando", stateCode: "FL", zipCode: "32839" } },
  }) as unknown as ListedRestaurant;

const nearby = [
  place("1001", "Orlando", "4120 Conroy Road", -1),
  place("1002", "Kissimmee", "18 Lake Street", 12.4),
  place("1003", "Tampa", "500 Bay Road", 77),
  place("1004", "Jacksonville", "7 Beach Boulevard", 125),
];

const chosen = ({ deliveryModel: model }: Delivery) => {
  model.locationSearchString = "12 Main Street, Orlando, FL 32801, United States";
  model.suiteOrApartmentNumber = "4 B";
  model.isAddressSelected = true;
  model.deliveryFrom = nearby[0];
  const soon = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  model.setTogoDeliveryQuote({
    quoteId: "q1",
    dropOffEta: soon(40),
    dropOffDeadline: soon(70),
  } as never);
};

export const Address = () => (
  <DeliveryStage>
    <DeliveryAddress />
  </DeliveryStage>
);

export const Searching = () => (
  <DeliveryStage
    prepare={({ deliveryModel: model }) => {
      const features = ["Orlando, Florida 32801", "Tampa, Florida 33602", "Boston"].map((town) => ({
        text: "Main Street",
        place_name: `12 Main Street, ${town}, United States`,
      }));
      model.locationSearchString = "12 main";
      model.suggestionsOpen = true;
      model.setAddressSuggestionsData({ features } as never, "12 main");
    }}
  >
    <DeliveryAddress />
  </DeliveryStage>
);

export const Quote = () => (
  <DeliveryStage prepare={chosen}>
    <DeliveryResturantAndTime />
  </DeliveryStage>
);

export const NotAvailable = () => (
  <DeliveryStage
    prepare={(delivery) => {
      chosen(delivery);
      delivery.deliveryModel.nearbyRestaurants = nearby;
      delivery.deliveryModel.donotDeliver = true;
    }}
  >
    <DeliveryResturantAndTime />
  </DeliveryStage>
);

/** Shows the dialog whose type is in the URL's `type` parameter, such as `&type=4`. */
export const Refused = () => (
  <DeliveryStage
    prepare={({ rootStore }) => {
      rootStore.common.showDeliveryErrorPopUp(Number(query.get("type") ?? 5));
    }}
  >
    <DeliveryErrorModals />
  </DeliveryStage>
);
