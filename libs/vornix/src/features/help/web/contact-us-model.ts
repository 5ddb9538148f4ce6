import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { phonePattern } from "vornix/core/account/account-rules";
import { type FieldErrors, fieldErrors, hasErrors } from "vornix/core/forms/field-errors";
import { KVFormBaseModel } from "vornix/core/forms/kv-form-base-model";
import { showField } from "vornix/core/forms/show-field";
import { touched } from "vornix/core/forms/touched";
import type { PlatformUtil } from "vornix/core/platform-util";
import { normalizePhoneNumber } from "vornix/foundation/phone";
import { mixed, object, string } from "yup";
import type { ContactUsModelInterface } from "./contact-us-model-interface";
import { visitTimes } from "./visit-times";

const longest = "Maximum 32 characters are allowed";
const name = string().min(2, "Minimum 2 characters required").max(32, longest);

const rules = () =>
  object({
    firstName: name.required("Please enter your first name"),
    lastName: name.required("Please enter your last name"),
    email: string().email("Please enter a valid email").required("Please enter your email address"),
    phoneNumber: string()
      .matches(phonePattern, "Please enter a valid phone number")
      .required("Please enter your phone number"),
    feedbackType: string().required("Please select feedback type"),
    location: mixed().required("Please select restaurant location"),
    comment: string().required("Please enter your comments"),
    checkOrConfirmationNumber: string().max(16, "Please enter a valid number"),
    serverName: string().max(32, longest),
  });

const empty = {
  firstName: "",
  lastName: "",
  email: "",
  phoneNumber: "",
  feedbackType: "",
  location: null,
  dateOfVisit: "",
  timeOfVisit: "",
  checkOrConfirmationNumber: "",
  serverName: "",
  comment: "",
} as const;

export class ContactUsModel extends KVFormBaseModel implements ContactUsModelInterface {
  @touched @observable accessor firstName: string | undefined = "";
  @touched @observable accessor lastName: string | undefined = "";
  @touched @observable accessor email: string | undefined = "";
  @observable accessor _phoneNumber: string | undefined = "";
  @touched @observable accessor feedbackType = "";
  @touched @observableRef accessor location: RestaurantRecord | null = null;
  @observableRef accessor _dateOfVisit: Date | "" = "";
  @touched @observable accessor timeOfVisit = "";
  @observable accessor _checkOrConfirmationNumber = "";
  @touched @observable accessor serverName = "";
  @touched @observable accessor comment = "";

  /** The fields that show their errors. */
  @observableRef accessor dirtyFields: Readonly<Record<string, true>> = {};
  @observableRef accessor appAttributes: AppAttributes | undefined;

  constructor(readonly platformUtil: PlatformUtil) {
    super();
  }

  get phoneNumber() {
    return this._phoneNumber;
  }
  @touched set phoneNumber(typed: string | undefined) {
    this._phoneNumber = normalizePhoneNumber(typed, this._phoneNumber ?? "");
  }

  get dateOfVisit() {
    return this._dateOfVisit;
  }
  /** Clears the time of the visit if it isn't possible on the new day. */
  @touched set dateOfVisit(day: Date | "") {
    this._dateOfVisit = day;
    if (!this.timeSlots.includes(this.timeOfVisit)) this.timeOfVisit = "";
  }

  get checkOrConfirmationNumber() {
    return this._checkOrConfirmationNumber;
  }
  @touched set checkOrConfirmationNumber(typed: string) {
    if (/^\d*$/.test(typed)) this._checkOrConfirmationNumber = typed;
  }

  @action setAppAttributes(attributes: AppAttributes | undefined) {
    this.appAttributes = attributes;
  }
  @action markFieldAsDirty(field: string) {
    this.dirtyFields = { ...this.dirtyFields, [field]: true };
  }
  @action resetDirtyFields() {
    this.dirtyFields = {};
  }
  @action resetValues() {
    const { dirtyFields } = this;
    Object.assign(this, empty);
    this.dirtyFields = dirtyFields;
  }

  @computed private get faults() {
    return fieldErrors(rules, this);
  }
  get isValid() {
    return !hasErrors(this.faults);
  }
  @computed get errors(): FieldErrors {
    const faults = Object.entries(this.faults);
    return Object.fromEntries(faults.filter(([field]) => field in this.dirtyFields));
  }

  /** Shows the errors of all fields, and scrolls to an invalid one. */
  @action handleInvalidForm() {
    for (const field in empty) this.markFieldAsDirty(field);
    showField(this, Object.keys(this.errors)[0]);
  }

  @computed get commentMaxLength() {
    return Number(this.appAttributes?.configs.contactusFormCommentLength) || 2000;
  }
  /** The slots depend on the clock, so they aren't cached. */
  get timeSlots() {
    return visitTimes(this.dateOfVisit);
  }
}
