import type { DeliveryAddressResponse } from "vornix/api/services/restaurant-service";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Messages } from "vornix/core/messages/messages";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import type { DateValue } from "vornix/foundation/dates";
import type { DeliveryModel } from "./delivery-model";

/** The group's own pages use these members. */
export interface DeliveryInterface {
  readonly appMessages: Messages;
  readonly deliveryModel: DeliveryModel;
  readonly timeModel: TimeModel;
  readonly isTogo: boolean;

  // State
  readonly orderId: string;
  readonly isDeliveryLoading: boolean;
  readonly isDeliverySwitchLoading: boolean;
  readonly isDeliveryPageLoading: boolean;
  readonly isEarlyHours: boolean;
  readonly isAfterHours: boolean;

  // Address, restaurant and times
  searchAddressSuggestions: (text: string) => Promise<void>;
  getDeliveryRestaurants: () => Promise<ListedRestaurant | undefined>;
  fetchTimes: (
    isPickup?: boolean,
    restaurantNumber?: string | number | null,
    date?: DateValue | null,
  ) => Promise<boolean>;
  onDeliveryAddressContinue: () => Promise<void>;
  clearValues: () => void;

  // Delivery by courier
  createQuote: (time: Date) => Promise<DeliveryQuote | undefined>;
  onTogoDeliveryContinue: () => Promise<void>;
  confirmTogoDelivery: (startTimeInMs?: number) => Promise<void>;

  // Catering
  setDeliveryAddress: (
    restaurantNumber?: string | number,
  ) => Promise<DeliveryAddressResponse | null>;
  changeDeliveryRestaurant: (restaurant: ListedRestaurant) => Promise<void>;
  setDeliveryTime: () => Promise<void>;
  loadDeliveryDateAndTimePage: () => Promise<void>;

  // Switching to pickup
  deliveryToPickupSwitch: (restaurantNumber?: string | number) => Promise<void>;
  onOrderPickupPress: () => Promise<void>;
  selectRestaurant: (restaurantNumber: string | number) => Promise<void>;

  // Analytics
  dispatchTogoDeliveryQuote: () => void;
  dispatchDeliveryFormStartEvent: (formType: string) => void;
}
