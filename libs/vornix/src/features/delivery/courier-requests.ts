import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import { formatAMPM, formatDate } from "vornix/foundation/dates";
import type { Coordinates } from "vornix/foundation/location";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { Delivery } from "./delivery";
import { countryCodeOf, type DeliveryLocation, stateCodeOf } from "./delivery-location";
import { DeliveryModeType } from "./delivery-model";

export const quoteRequest = (
  store: Delivery,
  time: ClockTime<Date>,
  address: DeliveryLocation,
  position: Coordinates,
) => ({
  dropOffAddress: {
    ...dropOff(store, address),
    ...position,
    state: address.state,
    stateCode: stateCodeOf(address),
    countyCode: countryCodeOf(address),
  },
  pickupRestaurantNumber: store.deliveryModel.deliveryFrom?.restaurantNumber,
  pickupDate: formatDate(time),
  pickupTime: formatAMPM(time),
  ...mode(store),
});

export const deliveryRequest = (
  store: Delivery,
  time: ClockTime<Date>,
  address: DeliveryLocation,
  position: Coordinates,
  quote: DeliveryQuote,
) => ({
  deliveryDate: formatDate(time),
  deliveryTime: formatAMPM(time),
  ...mode(store),
  restaurantNum: store.deliveryModel.deliveryFrom?.restaurantNumber,
  quote: {
    created: quote.created,
    expires: quote.expires,
    quoteId: quote.quoteId,
    dropOffEta: quote.dropOffEta,
    dropOffDeadline: quote.dropOffDeadline,
    deliveryFee: quote.deliveryFee,
    deliveryChannel: quote.deliveryChannel,
    pickupEta: quote.pickupEta,
  },
  dropOffAddress: { ...dropOff(store, address), ...position },
  validateCartItems: true,
  orderId: store.orderId,
});

export const dropOff = ({ deliveryModel }: Delivery, address: DeliveryLocation) => ({
  addressLine1: address.addressLine1,
  addressLine2: deliveryModel.suiteOrApartmentNumber,
  state: stateCodeOf(address),
  city: address.city,
  zipcode: address.zipCode,
  country: countryCodeOf(address),
});

function mode({ deliveryModel, timeModel }: Delivery) {
  const isLater = deliveryModel.deliveryMode === DeliveryModeType.LATER;
  return {
    scheduledSelected: isLater,
    asapSelected: !isLater && timeModel.togoDeliveryAsapEnabled,
  };
}
