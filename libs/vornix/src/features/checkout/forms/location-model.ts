import { observable, observableRef } from "mobx";
import type { SessionDetails } from "vornix/api/types/user-types";
import { persistedUnderscored } from "vornix/core/persistence/persisted";
import type { LocationModelInterface } from "./location-model-interface";

/** The restaurant that prepares the order. */
export interface OrderRestaurant {
  restaurantName: string;
  address1: string;
  address2: string;
  city: string;
  /** The state's code, such as "FL". */
  state: string;
  zip: string;
  phoneNumber: string;
  lat?: string;
  lng?: string;
  countryCode?: string;
  resturantNumber?: string;
}

/** The address that the order is delivered to. */
export interface OrderAddress {
  address1?: string;
  /** The suite or apartment. */
  address2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  country?: string;
  latitude?: number;
  longitude?: number;
  stateCode?: string;
  countyCode?: string;
}

const unknownRestaurant: OrderRestaurant = {
  restaurantName: "",
  address1: "",
  address2: "",
  city: "",
  state: "",
  zip: "",
  phoneNumber: "",
  lat: "",
  lng: "",
};

/** The order's restaurant and delivery address. */
export class LocationModel implements LocationModelInterface {
  @observable accessor location = unknownRestaurant;
  @observable accessor deliveryAddress: OrderAddress | undefined;
  /** A stored copy of the delivery address's suite. */
  @persistedUnderscored @observable accessor deliveryAddressTwo = "";
  /** Street and town of the services' address when the checkout started. */
  @persistedUnderscored @observable accessor knownStreet: string | undefined;
  /** The suites that the services may have for it: their own, and those of orders sent since. */
  @persistedUnderscored @observableRef accessor knownSuites: string[] = [];
  /** Where the order went when the guest last left its details on the site. */
  @persistedUnderscored @observable accessor shownPlace: string | undefined;
  @observableRef accessor sessionDetails: SessionDetails | null | undefined;
  @observable accessor locationDateTime: { actualPickupDateTime?: Date | null } = {};
}
