import { action, observable } from "mobx";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { actionWrite } from "vornix/core/action-write";
import type { Messages } from "vornix/core/messages/messages";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { type CheckInProblem, parkingProblem, vehicleProblem } from "./check-in-problems";
import { CurbsideCheck } from "./curbside-check";
import type { CurbsideModelInterface } from "./curbside-model-interface";
import { vehiclePicture } from "./vehicle-pictures";

/** The guest enters the number of the parking spot, or describes where it is. */
type ParkingInput = "SIGNAGEINPUT" | "DESCRIPTIONINPUT";

/**
 * The data of the curbside check-in: the order's check, and what the guest enters about the car and
 * its parking spot.
 */
export class CurbsideModel extends CurbsideCheck implements CurbsideModelInterface {
  @observable accessor vehicleType: string | undefined;
  @observable accessor vehicleColor: string | undefined;
  @observable accessor inputMode: ParkingInput = "SIGNAGEINPUT";
  @observable accessor _parkingSpotValue: number | string | null | undefined;
  @observable accessor _parkingDescription: string | null | undefined;
  /** Where the guest opened the check-in, for example in a text message. */
  @observable accessor checkInSource: CurbsideCheckinSource | undefined;
  /**
   * When the phone was last reported inside the restaurant's geofence, in ISO 8601. Null after it
   * has left.
   */
  @observable accessor geoFenceEntryTimestamp: string | null = null;

  @observable accessor vehicleOffCanvasShown = false;
  @observable accessor restaurantOffCanvasShown = false;
  @observable accessor showModal = false;
  /** A ref that the group's own pages can use for the input of the spot's number. */
  parkingSignInputFieldRef: { current: unknown } = { current: null };

  constructor(private readonly appMessages: Messages) {
    super();
  }

  /** Sets the check, and resets the vehicle to that of the order. */
  @action setCheckSummaryData(check: CheckSummary) {
    this.checkSummary = check;
    const { vehicleType, vehicleColor } = check.orderSummary?.vehicleInformation ?? {};
    this.vehicleType = vehicleType;
    this.vehicleColor = vehicleColor;
  }

  @action setRestaurantData(restaurant: RestaurantDetails) {
    this.restaurant = restaurant;
    this.inputMode = this.isNumParkingSpotsAvailable ? "SIGNAGEINPUT" : "DESCRIPTIONINPUT";
  }

  @actionWrite set setGeoFenceEntryTimestamp(time: string | null) {
    this.geoFenceEntryTimestamp = time;
  }

  get parkingSpotValue() {
    return this._parkingSpotValue;
  }

  /** Accepts only the numbers 1 to 99, or no value. */
  @actionWrite set parkingSpotValue(spot: number | string | null | undefined) {
    const isSpot = /^\d{1,2}$/.test(String(spot)) && Number(spot) > 0;
    if (spot === null || spot === undefined || isSpot) this._parkingSpotValue = spot;
  }

  get parkingDescription() {
    return this._parkingDescription;
  }

  @actionWrite set parkingDescription(text: string | null | undefined) {
    this._parkingDescription = text?.slice(0, this.maxCharacterLimitForDesc);
  }

  @action forgetParking() {
    this._parkingSpotValue = undefined;
    this._parkingDescription = undefined;
  }

  get parkingSpotNumberVisible() {
    return this.inputMode === "SIGNAGEINPUT";
  }
  get isParkingSpotAvailable() {
    return this.parkingSpotNumberVisible ? this.parkingSpotValue : null;
  }
  get isParkingDescriptionAvailable() {
    return this.parkingSpotNumberVisible ? null : this.parkingDescription;
  }

  /** The vehicle's drawing as SVG markup. */
  get vehicleSVG() {
    return vehiclePicture(this.vehicleType);
  }

  /** Closes the vehicle's sheet if its data is complete. */
  setVehicleDetails() {
    if (this.isVehicleDataValid()) this.vehicleOffCanvasShown = false;
  }

  isVehicleDataValid() {
    return this.showProblem(vehicleProblem(this));
  }

  isCheckinDataValid() {
    return this.showProblem(vehicleProblem(this) ?? parkingProblem(this));
  }

  private showProblem(problem: CheckInProblem | null) {
    if (!problem) return true;
    const options = { undismissible: true, okBtnText: problem.button };
    this.appMessages.showError("", problem.message, null, options);
    return false;
  }
}
