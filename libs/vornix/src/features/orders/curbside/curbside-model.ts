import { action, observable } from "mobx";
import type { CheckSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { actionWrite } from "vornix/core/action-write";
import type { Messages } from "vornix/core/messages/messages";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { type CheckInProblem, parkingProblem, vehicleProblem } from "./check-in-problems";
import type { CurbsideModelInterface } from "./curbside-model-interface";
import { HeldCheck } from "./held-check";
import { vehiclePicture } from "./vehicle-pictures";

/** A spot has a number on a sign, or the guest says where it is. */
type ParkingInput = "SIGNAGEINPUT" | "DESCRIPTIONINPUT";

/**
 * The check-in of a guest who waits in the car for an order: the order's check, and what the guest
 * tells of the car and its parking spot.
 */
export class CurbsideModel extends HeldCheck implements CurbsideModelInterface {
  @observable accessor vehicleType: string | undefined;
  @observable accessor vehicleColor: string | undefined;
  @observable accessor inputMode: ParkingInput = "SIGNAGEINPUT";
  @observable accessor _parkingSpotValue: number | string | null | undefined;
  @observable accessor _parkingDescription: string | null | undefined;
  /** From where the guest came to the check-in. */
  @observable accessor checkInSource: CurbsideCheckinSource | undefined;
  /** When the phone last came near the restaurant, in ISO 8601. */
  @observable accessor geoFenceEntryTimestamp: string | null = null;

  @observable accessor vehicleOffCanvasShown = false;
  @observable accessor restaurantOffCanvasShown = false;
  @observable accessor showModal = false;
  /** The field of the spot's number, to be focused. */
  parkingSignInputFieldRef: { current: unknown } = { current: null };

  constructor(private readonly appMessages: Messages) {
    super();
  }

  /** The guest may come in another car than the one they named with the order. */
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

  /** Only 1 to 99 can be entered. */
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

  /** For web pages, which colour it. */
  get vehicleSVG() {
    return vehiclePicture(this.vehicleType);
  }

  /** Closes the sheet of the vehicle when it is complete. */
  setVehicleDetails() {
    if (this.isVehicleDataValid()) this.vehicleOffCanvasShown = false;
  }

  isVehicleDataValid() {
    return this.tell(vehicleProblem(this));
  }

  isCheckinDataValid() {
    return this.tell(vehicleProblem(this) ?? parkingProblem(this));
  }

  private tell(problem: CheckInProblem | null) {
    if (!problem) return true;
    const options = { undismissible: true, okBtnText: problem.button };
    this.appMessages.showError("", problem.message, null, options);
    return false;
  }
}
