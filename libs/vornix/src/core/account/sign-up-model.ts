/*
 * Holds the state of the form for a new account in MobX observables and derives the validation
 * from it. The phone number, the restaurant and its zip code are accessor pairs over underscored
 * fields, so a written value is normalized or completed before it is stored. A selected restaurant
 * goes through `toPreferredRestaurant` and then through the `restaurantDetails` setter. Validation
 * reads the model itself by its public names, and `resetValues()` returns the observable fields to
 * their initial values.
 */
import { action, computed, observable, observableRef } from "mobx";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { object, string } from "yup";
import { actionWrite } from "../action-write";
import { fieldErrors, hasErrors } from "../forms/field-errors";
import type { PlatformUtil } from "../platform-util";
import { emailAddress, mandatory, personName, phoneNumber } from "./account-rules";
import {
  noRestaurant,
  type PreferredRestaurant,
  toPreferredRestaurant,
} from "./preferred-restaurant";
import type { SignUpModelInterface } from "./sign-up-model-interface";

/** The social account to link to the new account. */
export interface SocialLinkData {
  email?: string;
  mediaType?: string;
  socialUID?: string;
}

export type OnRestaurantSelect = (
  restaurantNumber: string,
  restaurant: RestaurantRecord,
) => unknown;

/**
 * The keys must match public members of the model, because `errors` passes the model itself as the
 * values to check. The birthday has no rule here, so it can't make the form invalid.
 */
const rules = () =>
  object({
    firstName: personName(),
    lastName: personName(),
    email: emailAddress().required(mandatory),
    password: string().required(mandatory),
    phoneNumber: phoneNumber().required(mandatory),
    restaurantZipCode: string().required(mandatory),
  });

/** The form for a new account. */
export class SignUpModel implements SignUpModelInterface {
  @observable accessor firstName = "";
  @observable accessor lastName = "";
  @observable accessor email = "";
  @observable accessor password = "";
  @observable accessor _phoneNumber = "";
  /** The birthday, as a date or as "MM/DD/YYYY". */
  @observableRef accessor dob: string | Date = "";
  @observable accessor subscribeToOffers = true;

  /**
   * Tracked by reference, so a change needs a new object. Writing into the current one would
   * notify no observer, and could alter the shared `noRestaurant`.
   */
  @observableRef accessor _restaurantDetails: PreferredRestaurant = noRestaurant;
  @observable accessor restaurantLatitude: number | null = null;
  @observable accessor restaurantLongitude: number | null = null;

  @observableRef accessor socialLinkData: SocialLinkData = {};
  /** Only the group's own pages use this. */
  @observable accessor isSignUpActive = false;
  @observable accessor primaryEclubChecked = false;
  /** Other brands' clubs that the guest joins. */
  @observable accessor eClubSubscriptions: string[] = [];

  /** The vertical position of each field. Only the group's own pages use this. */
  @observable accessor errorsYPosition: Record<string, number> = {};

  constructor(readonly platformUtil?: PlatformUtil) {}

  get phoneNumber() {
    return this._phoneNumber;
  }

  /**
   * The normalizer gets the stored number as well as the typed text, so the result can depend on
   * both.
   */
  @actionWrite set phoneNumber(typed: string) {
    this._phoneNumber = normalizePhoneNumber(typed, this._phoneNumber);
  }

  get restaurantDetails(): PreferredRestaurant {
    return this._restaurantDetails;
  }

  /**
   * Fields that `restaurant` lacks come from `noRestaurant`. A field that is present but undefined
   * would overwrite its default in the spread, so the second address line gets its own: undefined
   * becomes "", while null would stay null.
   */
  @actionWrite set restaurantDetails(restaurant: PreferredRestaurant) {
    const { restaurantAddressLineTwo = "" } = restaurant;
    this._restaurantDetails = { ...noRestaurant, ...restaurant, restaurantAddressLineTwo };
  }

  get restaurantZipCode() {
    return this._restaurantDetails.restaurantZipCode;
  }

  /**
   * Replaces the zip code alone. The other details of an earlier restaurant stay as they were.
   */
  @actionWrite set restaurantZipCode(restaurantZipCode: string) {
    this._restaurantDetails = { ...this._restaurantDetails, restaurantZipCode };
  }

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  /**
   * Assigns through the setter, which fills in the defaults and supplies the MobX action.
   */
  setPreferredLocationDetails(restaurant: Partial<RestaurantRecord>) {
    this.restaurantDetails = toPreferredRestaurant(restaurant);
  }

  /** Opens the restaurant search, which calls `onRestaurantSelect` when the guest selects one. */
  navigateToPreferredLocationForMobileApp(onRestaurantSelect: OnRestaurantSelect) {
    // A model that was created without `platformUtil` does nothing here, and the callback is never
    // called.
    this.platformUtil?.navigateToRoute("/PreferredLocation", [
      { name: "locationScreenHeaderTitle", value: "Select Preferred Location" },
      { name: "onRestaurantSelect", value: onRestaurantSelect },
      { name: "isPreferredLocationScreen", value: true },
      { name: "isFormCreateAccountConfirmation", value: true },
    ]);
  }

  @action setErrorsYPosition(field: string, position: number) {
    this.errorsYPosition[field] = position;
  }

  @action setPrimaryEclubChecked(checked: boolean) {
    this.primaryEclubChecked = checked;
  }

  /**
   * Runs as one action, so observers react once to the empty form. A new field of the form must be
   * added here too, or its value survives the reset.
   */
  @action resetValues() {
    this.firstName = "";
    this.lastName = "";
    this.email = "";
    this.password = "";
    this._phoneNumber = "";
    this.dob = "";
    this.subscribeToOffers = true;
    this._restaurantDetails = noRestaurant;
    this.restaurantLatitude = null;
    this.restaurantLongitude = null;
    this.socialLinkData = {};
    this.isSignUpActive = false;
    this.primaryEclubChecked = false;
    this.eClubSubscriptions = [];
    this.errorsYPosition = {};
  }
}
