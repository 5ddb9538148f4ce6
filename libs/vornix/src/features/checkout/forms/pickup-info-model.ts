import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { phoneNumber } from "vornix/core/account/account-rules";
import { actionWrite } from "vornix/core/action-write";
import { fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import type { Messages } from "vornix/core/messages/messages";
import { persisted, persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import { toInteger } from "vornix/foundation/conversions";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { object, string } from "yup";
import { reportMissingDetails, showMissingDetails } from "./missing-details";
import { onlyWhile } from "./only-while";
import type { PickupInfoModelInterface } from "./pickup-info-model-interface";

const personName = () =>
  string()
    .matches(/^[A-Za-z ]*$/, "Only alphabets are allowed for this field")
    .max(32, "Max. characters allowed are 32")
    .required("This field is mandatory");

const curbsidePhone = () =>
  string()
    .required("Please enter phone number")
    .test("phone", "Phone number is not valid", (text) => phoneNumber().isValidSync(text));

const rules = () =>
  object({
    vehicleType: onlyWhile("isVehicleAsked", string().required("Please select vehicle type")),
    pickupPerson: onlyWhile("isPickingOrder", personName()),
    vehicleColor: onlyWhile("isVehicleAsked", string().required("Please select vehicle color")),
    curbSideMobile: onlyWhile("isCurbsidePickupSelected", curbsidePhone()),
    pickupPersonMobile: onlyWhile("receiverMobile", phoneNumber()),
  });

/**
 * The person who picks up the order, and the car for curbside pickup. The device stores both for
 * the next order.
 */
export class PickupInfoModel implements PickupInfoModelInterface {
  /** True if somebody other than the guest picks up or receives the order. */
  @persisted @observable accessor _isPickingOrder = false;
  @persistedUnderscored @observable accessor pickupPerson: string | undefined;
  @persisted @observable accessor _pickupPersonMobile: string | undefined;

  @persistedUnderscored @observable accessor vehicleType: string | undefined;
  @persistedUnderscored @observable accessor vehicleColor: string | undefined;
  @persisted @observable accessor _curbSideMobile: string | undefined;
  @persisted @observable accessor isOfAccount = false;

  /** Directions for the driver of a catering delivery. */
  @persistedUnderscored @observable accessor deliveryDriverInfo: string | undefined;
  /** The id of the order that the directions are for. All tabs of the site share both. */
  @persisted @observable accessor orderOfDriverInfo: string | null | undefined;
  /** Street and town that the directions are for. */
  @persisted @observable accessor streetOfDriverInfo: string | undefined;

  @observable accessor lotSidePickupAvailable = true;
  @observable accessor inRestaurantPickupAvailable = false;
  /** False for catering deliveries. */
  @observable accessor isPickupEligible = false;
  @observable accessor isCurbsidePickupSelected = false;
  @observable accessor isCurbsideNotificationEnabled = false;

  /** The element to scroll to on a web page. */
  componentRef: unknown;

  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  get isPickingOrder() {
    return this._isPickingOrder;
  }

  @actionWrite set isPickingOrder(isSomebodyElse: boolean) {
    this._isPickingOrder = isSomebodyElse;
    if (!isSomebodyElse) this.pickupPerson = "";
  }

  get pickupPersonMobile() {
    return this._pickupPersonMobile;
  }

  @actionWrite set pickupPersonMobile(typed: string | undefined) {
    this._pickupPersonMobile = normalizePhoneNumber(typed, this._pickupPersonMobile ?? "");
  }

  /** The phone number of another person who receives a catering delivery, or an empty text. */
  get receiverMobile() {
    return this.isPickingOrder && !this.isPickupEligible ? this.pickupPersonMobile : "";
  }

  get curbSideMobile() {
    return this._curbSideMobile;
  }

  @actionWrite set curbSideMobile(typed: string | undefined) {
    this._curbSideMobile = normalizePhoneNumber(typed, this._curbSideMobile ?? "");
  }

  get isVehicleAsked() {
    return this.isPickupEligible && this.isCurbsidePickupSelected;
  }

  get driver_instruction_max_length() {
    return toInteger(this._appAttributes?.configs.checkout_driver_instruction_maxlength) || 50;
  }

  @computed get errors() {
    return fieldErrors(rules, this);
  }

  @computed get isValid() {
    return !hasErrors(this.errors);
  }

  handleInvalidModel(appMessages: Messages, isMobile = false) {
    showMissingDetails(appMessages, "checkout.pickupInfoModel.pickupInfoInvalid", () => {
      void this.platformUtil.scrollToElement(this.componentRef, isMobile ? 30 : 0);
    });
    const intent = "Error modal for missing pickup information";
    reportMissingDetails(this.platformUtil, intent, "PickupInfo-Error-Modal");
  }
}
